using Core.Events;
using Core.Registry;
using Engine;
using Game.Tests.Gameplay;
using Game.Tests.Services.Profile;
using Services.Configuration;
using Services.JsonSerialization;
using Services.PushNotifications;

namespace Game.Tests.Services.PushNotifications;

public sealed class SchedulerTests : IDisposable
{
    readonly TestHost _host = new();
    readonly RecordedLogs _logs = new();
    readonly JsonParserService _json;

    public SchedulerTests()
    {
        _json = new(_logs);
        _json.RegisterConverter<PushSchedulerConfig>(new PushSchedulersTypeConverter());
        PushSchedulersTypeConverter.Register<TeaPlan>(PushSchedulerGroupEnum.GameTasks);
    }

    [Fact]
    public void APlanIsCarriedOutOnceThereIsSomebodyToDoIt()
    {
        var plan = new PushSchedulersConfig(PushSchedulerGroupEnum.GameTasks, new TeaPlan([new(14000, 30, "tea", "It is ready")]));
        var configuration = new FakeConfiguration { Values = { ["Tea"] = plan } };
        var regs = new RegsContainer("tea");
        var scheduler = new TeaScheduler(
            EventBus.Instance, regs.ResolveLazy<IPushNotificationsService>(), new KeyedConfigProxy<PushSchedulersConfig>("Tea", configuration));
        scheduler.Plan();

        var notifications = new PlannedNotifications();
        regs.Bind<IPushNotificationsService>(notifications);
        scheduler.Plan();
        Assert.Equal([new(14003, "tea", "It is ready", 150, true)], notifications.AllPlannedNotifications.Values);
    }

    [Theory]
    [InlineData("gametasks", true)]
    [InlineData("14000", true)]
    [InlineData("Offers", false)] // nobody has registered a plan of theirs
    [InlineData("Dinner", false)]
    public void APlanIsReadByItsType(string type, bool isKnown)
    {
        string text = $$$"""{"pushConfigs":{"14000":{"schedulerType":"{{{type}}}","pushConfigs":[{"id":7}]} } }""";
        Assert.Equal(isKnown, _json.TryDeserialize<PushSchedulersConfig>(text, out var read));
        if (isKnown) Assert.True(read!.TryGetPushSchedulerConfigById(7, out var plan) && plan is TeaPlan && !read.TryGetPushSchedulerConfigById(8, out _));
    }

    public void Dispose() => _host.Dispose();

    sealed class TeaPlan(PushNotificationConfig[] pushes) : PushSchedulerConfig(PushSchedulerGroupEnum.GameTasks, pushes)
    {
        public TeaPlan() : this([]) { }
    }

    sealed class TeaScheduler(IEventBus events, ILazy<IPushNotificationsService> notifications, IConfigProxy<PushSchedulersConfig> config)
        : EventBasedNotificationsScheduler(events, notifications, new RecordedScreen(), config)
    {
        public void Plan()
        {
            foreach (var push in GetPlan<TeaPlan>(PushSchedulerGroupEnum.GameTasks)!.PushConfigs) SchedulePush(3, 120, push, push.Title!, push.Body!);
        }
    }
}
