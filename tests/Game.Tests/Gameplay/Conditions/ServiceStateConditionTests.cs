using Core.ServiceFramework;
using Game.Tests.Services;
using Gameplay.Conditions;
using Gameplay.Conditions.Kinds;

namespace Game.Tests.Gameplay.Conditions;

public sealed class ServiceStateConditionTests
{
    [Fact]
    public void ItWatchesTheNamedServiceAlsoWhenThatComesLater()
    {
        var controller = new ServicesController();
        var condition = new ServiceStateReachedConditionRuntimeFactory(controller, new RecordedLogs())
            .Create(new ServiceStateReachedConditionConfig(ServiceTypeEnum.IAPStore, ServiceStateEnum.READY, CompareTypeEnum.EQUAL));
        int passed = 0;
        condition.ConditionPassed += () => passed++;
        controller.RegisterService("Shop", new Store());
        var store = new Store();
        controller.RegisterService("IAPStore", store);
        Assert.False(condition.IsPassed);

        store.Change(ServiceStateEnum.READY);
        Assert.Equal((true, 1), (condition.IsPassed, passed));
        condition.Dispose();
        store.Change(ServiceStateEnum.READY);
        Assert.Equal(1, passed);
    }

    sealed class Store : IService
    {
        public event Action<ServiceStateEnum>? StateChanged;

        public string ServiceType => "IAPStore";
        public ServiceStateEnum ServiceState { get; private set; }
        public bool IsReady => false;
        public Task InitAsync() => Task.CompletedTask;

        public void Change(ServiceStateEnum state)
        {
            ServiceState = state;
            StateChanged?.Invoke(state);
        }
    }
}
