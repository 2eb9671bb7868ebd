using Client.Gameplay;
using Client.Gameplay.States;
using Core.Common;
using Core.Events;
using Core.GameTime;
using Core.Logging;
using Core.Modes;
using Core.Patterns.StateMachines;
using Core.Registry;
using Engine;
using Game.Tests.Services;

namespace Game.Tests.Core.Modes;

public sealed class ModeTests : IDisposable
{
    readonly TestHost _host = new();
    readonly RecordedLogs _logs = new();
    readonly List<string> _phases = [];
    readonly TestMode _mode;

    public ModeTests()
    {
        GlobalRegs.Regs.Bind<ILogsService>(_logs);
        GlobalRegs.Regs.Bind<IEventBus>(EventBus.Instance);
        EventBus.Instance.Subscribe<ScopeGameEvents.GameControllerScopeChanged>(change => _phases.Add(change.ChangeType.ToString()));
        _mode = TestMode.Instance;
    }

    [Fact]
    public void AModeIsEnteredWhileItStillInitialisesAndLeftAgain()
    {
        _mode.ForceInitAsync(null).Forget();
        var entering = _mode.SetActiveAsync(true);
        Assert.False(entering.IsCompleted || _mode.IsActive);
        _mode.EndInit();
        _host.Frame();
        Assert.True(entering.IsCompletedSuccessfully && _mode.IsActive);
        _mode.SetActiveAsync(false);
        Assert.Equal(["BeforeEnterCalled", "AfterEnterCalled", "AfterEnterAnimationEnd", "BeforeExitCalled", "AfterExitCalled"], _phases);
        Assert.Equal(1, _mode.Inits);
    }

    [Fact]
    public void WhoLeavesWhileAModeInitialisesDoesNotFindItActiveLater()
    {
        var entering = _mode.SetActiveAsync(true);
        _mode.SetActiveAsync(false);
        _mode.EndInit();
        Assert.True(entering.IsCompletedSuccessfully);
        Assert.False(_mode.IsActive);
    }

    [Fact]
    public void AModeCanBeEnteredAfterAFailedFirstTime()
    {
        FailArgs? failure = null;
        _mode.InitError = new InvalidOperationException("no template");
        Assert.True(_mode.ForceInitAsync(new(errorCallback: fail => failure = fail)).IsFaulted);
        Assert.Equal("no template", failure?.Reason);
        _mode.SetActiveAsync(true);
        Assert.Equal((false, 0), (_mode.IsActive, _phases.Count));

        _mode.InitError = null;
        _mode.SetActiveAsync(true);
        _mode.EndInit();
        Assert.True(_mode.IsActive);

        _mode.ExitError = new InvalidOperationException("no camera");
        _mode.SetActiveAsync(false);
        Assert.Equal("AfterExitCalled", _phases[^1]);
        Assert.Equal(["[e = no template]", "[e = no camera]"], _logs.At(LogslevelEnum.Error));
    }

    /// <summary>The player stays in the mode, even if a feature fails when it hears of the change, or something fails afterwards.</summary>
    [Fact]
    public void AFailureAfterAModeHasBeenEnteredLeavesItEntered()
    {
        _mode.EndInit();
        _mode.EnabledChanged += static _ => throw new InvalidOperationException();
        _mode.EnterAnimationCompleted += static () => throw new InvalidOperationException();
        _mode.SetActiveAsync(true);
        Assert.Equal((true, "AfterEnterAnimationEnd"), (_mode.IsActive, _phases[^1]));

        _mode.EnteredError = new InvalidOperationException("no sound");
        _mode.SetActiveAsync(true);
        Assert.True(_mode.IsActive);
        Assert.Equal(["[e = no sound]"], _logs.At(LogslevelEnum.Error));
    }

    /// <summary>What each mode allows, and that a mode that can't be entered sends the player back to the board.</summary>
    [Fact]
    public void TheBoardIsTheOnlyWayBetweenModes()
    {
        var states = new Dictionary<GameplayStateEnum, IState>
        {
            [GameplayStateEnum.Ringroll] = new UninitedGameplayState(),
            [GameplayStateEnum.RoomBuild] = new UninitedGameplayState(),
        };
        var model = new GameplayStateMachineModel(states, _logs);
        states[GameplayStateEnum.Merge2] = new TestState(model, _mode);
        var machine = new GameplayStateMachine(states, model, new GameTimeService(new SceneObject("bootstrap").Add<EngineLifecycle>()));
        machine.Init();

        (GameplayStateCommandEnum Command, GameplayStateEnum Then)[] switches =
        [
            (GameplayStateCommandEnum.SwitchToRingroll, GameplayStateEnum.Ringroll),
            (GameplayStateCommandEnum.SwitchToRingroll, GameplayStateEnum.Ringroll),
            (GameplayStateCommandEnum.SwitchToTower, GameplayStateEnum.Ringroll),
            (GameplayStateCommandEnum.SwitchToBuild, GameplayStateEnum.RoomBuild),
            (GameplayStateCommandEnum.SwitchToMerge2, GameplayStateEnum.RoomBuild),
            (GameplayStateCommandEnum.SwitchToRingroll, GameplayStateEnum.Ringroll),
            (GameplayStateCommandEnum.None, GameplayStateEnum.Ringroll),
        ];
        foreach (var (command, then) in switches)
        {
            int answers = 0;
            model.TryDoCommand(command, new(() => answers++));
            Assert.Equal((then, 1), (machine.CurrentState, answers));
        }
        Assert.Equal(3, _logs.At(LogslevelEnum.Warning).Count());

        _mode.InitError = new InvalidOperationException();
        model.TryDoCommand(GameplayStateCommandEnum.SwitchToMerge2, null);
        Assert.Equal(GameplayStateEnum.Merge2, machine.CurrentState);
        _host.Frames(2);
        Assert.Equal(GameplayStateEnum.Ringroll, machine.CurrentState);
    }

    public void Dispose() => _host.Dispose();

    sealed class TestState(IStateCommandSwitcher<GameplayStateCommandEnum> switcher, IActivity mode) : ModeGameplayState(switcher, mode);

    sealed class TestMode : ActivitySingleton<TestMode>
    {
        readonly TaskCompletionSource _initEnd = new();

        public int Inits { get; private set; }
        public Exception? InitError { get; set; }
        public Exception? ExitError { get; set; }
        public Exception? EnteredError { get; set; }

        protected override string ScopeName => "Merge2";

        public void EndInit() => _initEnd.SetResult();

        protected override Task TryInitAsync(Callback? initCallback)
        {
            Inits++;
            return InitError is null ? _initEnd.Task : Task.FromException(InitError);
        }

        protected override Task OnEnterAsync(Action afterEnter, Action afterEnterAnimationCompleted)
        {
            afterEnter();
            if (EnteredError is not null) throw EnteredError;
            afterEnterAnimationCompleted();
            return Task.CompletedTask;
        }

        protected override Task OnExitAsync(Action afterExit)
        {
            if (ExitError is not null) throw ExitError;
            afterExit();
            return Task.CompletedTask;
        }
    }
}
