namespace Core.Patterns.StateMachines;

/// <summary>Leaves the old state, enters the new one and passes the game clock's ticks on to the current one.</summary>
public abstract class StateMachineBase<TStateEnum, TImpl, TCommand> : IDisposable
    where TStateEnum : struct, Enum
    where TImpl : class, IState
{
    readonly IReadOnlyDictionary<TStateEnum, TImpl> _states;
    readonly IStateTransitionResolver<TStateEnum>? _transitionResolver;
    TImpl? _currentStateImpl;

    protected StateMachineBase(
        IReadOnlyDictionary<TStateEnum, TImpl> states,
        IStateMachineModel<TStateEnum, TCommand> model,
        IGameTimeService timeService,
        IStateTransitionResolver<TStateEnum>? transitionResolver = null)
    {
        (_states, Model, GameTimeService, _transitionResolver) = (states, model, timeService, transitionResolver);
    }

    public event Action<StateChangeInfo<TStateEnum, TImpl>>? StateChanged;

    public TStateEnum CurrentState => Model.State;

    protected IStateMachineModel<TStateEnum, TCommand> Model { get; }
    protected IGameTimeService GameTimeService { get; }

    /// <summary>The descendant's constructor calls it last.</summary>
    protected void Init()
    {
        Model.StateChangeTried += TryChange;
        Model.Disposed += Dispose;
        Model.OnCommandSuccess += Model.TrySetState;
        GameTimeService.ScaledTick += OnTick;
        GameTimeService.UnscaledTick += OnUnscaledTick;
        GameTimeService.ScaledLateTick += OnLateTick;
        AfterInit();
    }

    /// <summary>Changes at once, whatever else is under way.</summary>
    public void TryChange(TStateEnum newState, StateChangeArgs? args)
    {
        var previous = Model.State;
        var transition = _transitionResolver?.Resolve(previous, newState);
        if (_currentStateImpl is null) RunTransition();
        else _currentStateImpl.ExitState(args, RunTransition);

        void RunTransition()
        {
            if (transition is null) Enter(newState, previous, args);
            else transition.RunTransition(() => Enter(newState, previous, args), args);
        }
    }

    void Enter(TStateEnum newState, TStateEnum previous, StateChangeArgs? args)
    {
        if (!_states.TryGetValue(newState, out var state))
        {
            EngineConsole.Error($"{GetType().Name} has no state {newState} and stays in {Model.State}.");
            args?.Completed();
            return;
        }
        Model.State = newState;
        Model.Args = args;
        _currentStateImpl = state;
        state.EnterStateAcync(args).Forget();
        Model.StateEnter(newState);
        StateChanged?.Invoke(new(newState, state, previous));
    }

    void OnTick(TimeInfo time) => _currentStateImpl?.Update(time);
    void OnUnscaledTick(TimeInfo time) => _currentStateImpl?.FixedUpdate();

    protected virtual void OnLateTick(TimeInfo time) { }
    protected virtual void AfterInit() { }
    protected abstract void AfterDispose();

    public virtual void Dispose()
    {
        _currentStateImpl?.Dispose();
        Model.StateChangeTried -= TryChange;
        Model.Disposed -= Dispose;
        Model.OnCommandSuccess -= Model.TrySetState;
        GameTimeService.ScaledTick -= OnTick;
        GameTimeService.UnscaledTick -= OnUnscaledTick;
        GameTimeService.ScaledLateTick -= OnLateTick;
        AfterDispose();
    }
}
