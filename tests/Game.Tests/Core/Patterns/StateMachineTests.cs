using Core.GameTime;
using Core.Patterns.StateMachines;
using Engine;

namespace Game.Tests.Core.Patterns;

public sealed class StateMachineTests : IDisposable
{
    readonly TestHost _host = new();
    readonly Model _model = new();
    readonly State _day = new(), _night = new();
    readonly Machine _machine;
    int _completed;

    public StateMachineTests()
    {
        var clock = new GameTimeService(new SceneObject("bootstrap").Add<EngineLifecycle>());
        _machine = new(new() { [Light.Day] = _day, [Light.Night] = _night }, _model, clock);
        _machine.TryChange(Light.Day, null);
    }

    StateChangeArgs Args => new(() => _completed++);

    [Fact]
    public void ACommandLeadsWhereTheTableSays()
    {
        var changes = new List<StateChangeInfo<Light, IState>>();
        _machine.StateChanged += changes.Add;
        Assert.False(_model.TryDoCommand(Command.Rise, Args));
        Assert.Equal((Light.Day, 1), (_machine.CurrentState, _completed));

        Assert.True(_model.TryDoCommand(Command.Set, Args));
        Assert.Equal((Light.Night, 2), (_machine.CurrentState, _completed));
        Assert.Equal([new(Light.Night, _night, Light.Day)], changes);

        _host.Frames(2);
        Assert.Equal((0, 2), (_day.Updates, _night.Updates));
        _model.Dispose();
        _host.Frame();
        Assert.Equal(2, _night.Updates);
    }

    [Fact]
    public void TheOldStateHoldsUntilItsExitEnds()
    {
        Action? leave = null;
        _day.OnExit = done => leave = done;
        _model.TryDoCommand(Command.Set, Args);
        _host.Frame();
        Assert.Equal((Light.Day, 0), (_machine.CurrentState, _completed));
        leave!();
        leave();
        Assert.Equal((Light.Night, 1, 1), (_machine.CurrentState, _completed, _night.Entries));
    }

    [Fact]
    public void AChangeEndsOnceWhateverFails()
    {
        _day.OnExit = _ => throw new InvalidOperationException();
        _night.OnEnter = () => throw new InvalidOperationException();
        _machine.StateChanged += _ => throw new InvalidOperationException();
        _model.TryDoCommand(Command.Set, Args);
        Assert.Equal((Light.Night, 1, 1), (_machine.CurrentState, _completed, _night.Entries));

        _model.TrySetState(Light.Eclipse, Args);
        Assert.Equal((Light.Night, 2), (_machine.CurrentState, _completed));
    }

    public void Dispose() => _host.Dispose();

    enum Light { None, Day, Night, Eclipse }

    enum Command { Rise, Set }

    sealed class Model : BaseStateMachineModel<Light, Command>
    {
        protected override bool OnTryDoCommand(Command command, out Light newState, StateChangeArgs? args)
        {
            newState = command == Command.Rise ? Light.Day : Light.Night;
            return newState != State;
        }
    }

    sealed class Machine : StateMachineBase<Light, IState, Command>
    {
        public Machine(Dictionary<Light, IState> states, Model model, IGameTimeService time) : base(states, model, time) => Init();
        protected override void AfterDispose() { }
    }

    sealed class State : BaseStateImpl
    {
        public Action<Action>? OnExit;
        public Action? OnEnter;
        public int Entries, Updates;

        protected override Task OnEnterStateAsync(StateChangeArgs? args)
        {
            Entries++;
            OnEnter?.Invoke();
            return Task.CompletedTask;
        }

        protected override Task OnExitStateAsync(StateChangeArgs? args, Action onExitComplete)
        {
            if (OnExit is null) return base.OnExitStateAsync(args, onExitComplete);
            OnExit(onExitComplete);
            return Task.CompletedTask;
        }

        protected override void OnUpdate(TimeInfo timeInfo) => Updates++;
    }
}
