using Core.Events;
using Core.Logging;
using Core.Modes;
using Core.UI.Popups;
using Engine;
using Services.Navigation;

namespace Game.Tests.Services.Navigation;

public sealed class GameNavigationTests : IDisposable
{
    readonly TestHost _host = new();
    readonly RecordedLogs _logs = new();
    readonly GameNavigationService _service;

    public GameNavigationTests()
    {
        _service = new(EventBus.Instance, null!, _logs);
        _service.InitAsync().Forget();
    }

    [Fact]
    public void ItFollowsThePlayerThroughModesAndPopups()
    {
        var seen = new List<string>();
        _service.LocationChanged += change => seen.Add($"{change.NewScope.LocationInfo} {change.ChangeTypeInfo}");
        Go("Merge2", GameScopeChangeTypeEnum.AfterEnterCalled);
        Go("Ringroll", GameScopeChangeTypeEnum.None);
        EventBus.Instance.Fire(new PopupGameEvents.PopupStateChanged("Settings", PopupStateChangeEnum.AfterShowCalled));
        EventBus.Instance.Fire(new PopupGameEvents.PopupStateChanged("Settings", PopupStateChangeEnum.AfterHide));
        EventBus.Instance.Fire(new PopupGameEvents.PopupStateChanged("Settings", PopupStateChangeEnum.AfterHideAnimationEnd));
        Assert.Equal(
            [
                "Merge2_Uninited AfterEnterCalled_None", "Merge2_Settings AfterEnterCalled_AfterEnterCalled",
                "Merge2_None AfterEnterCalled_AfterExitCalled", "Merge2_Settings AfterEnterCalled_12",
            ], seen);
    }

    [Fact]
    public void AConditionPassesInAVisibleModeUntilItIsDisposed()
    {
        var root = new Root { Mode = { IsVisible = false } };
        var config = new GameNavigationCurrentPointConditionConfig("merge2", ["AfterEnterAnimationEnd", "no phase"]);
        var condition = new GameNavigationCurrentPointConditionRuntimeFactory(_service, _logs, root).Create(config);
        int passed = 0;
        condition.ConditionPassed += () => passed++;

        Go("Merge2", GameScopeChangeTypeEnum.AfterEnterCalled);
        Go("Merge2", GameScopeChangeTypeEnum.AfterEnterAnimationEnd);
        Assert.Equal(0, passed);
        root.Mode.IsVisible = true;
        EventBus.Instance.Fire(new ScopeGameEvents.GameControllerVisibilityChanged("Gameplay", true));
        Assert.Equal(1, passed);

        condition.Dispose();
        Go("Merge2", GameScopeChangeTypeEnum.AfterEnterAnimationEnd);
        Assert.Equal(1, passed);

        var unknown = new GameNavigationCurrentPointConditionRuntimeFactory(_service, _logs, root)
            .Create(new GameNavigationCurrentPointConditionConfig("Moon", []));
        Assert.False(unknown.IsPassed);
        Assert.Equal(["There is no game location \"Moon\""], _logs.At(LogslevelEnum.Error));
    }

    static void Go(string scope, GameScopeChangeTypeEnum phase) => EventBus.Instance.Fire(new ScopeGameEvents.GameControllerScopeChanged(scope, phase));

    public void Dispose() => _host.Dispose();

    sealed class Root : IGameRoot
    {
        public Mode Mode { get; } = new();
        public bool IsInited => true;
        public IActivity GetControllerByLocation(GameLocationEnum locationType) => Mode;
        public T? GetScope<T>() where T : class => null;
        public void SetGameInteractive(bool isInteractive) { }
        public void Init() { }
    }

    sealed class Mode : IActivity
    {
        public event Action<bool>? EnabledChanged { add { } remove { } }
        public bool IsActive => true;
        public bool IsVisible { get; set; }
        public Transform Root => throw new NotSupportedException();
        public Task ForceInitAsync(global::Core.Common.Callback? initCallback) => Task.CompletedTask;
        public void SetActive(bool isActive) { }
        public Task SetActiveAsync(bool isActive) => Task.CompletedTask;
    }
}
