namespace Core.Patterns.StateMachines;

/// <summary>Leaves the old state, enters the new one and passes the game clock's ticks on to the current one.</summary>
public abstract class StateMachineBase<TStateEnum, TImpl, TCommand> : IDisposable
    where TStateEnum : struct, Enum
    where TImpl : class, IState
{
    readonly IReadOnlyDictionary<TStateEnum, TImpl> _states;
    readonly IStateTransitionResolver<TStateEnum>? _transitionResolver;
    TImpl? _currentStateImpl;
    bool _isDisposed;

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

    /// <summary>From here on the machine follows its model. To be called once, when its states can be entered.</summary>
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

    /// <summary>
    /// Starts the change at once, even while another one is under way. <see cref="StateChangeArgs.Completed"/> is called at the end, even if
    /// something fails.
    /// </summary>
    public void TryChange(TStateEnum newState, StateChangeArgs? args)
    {
        if (!_states.TryGetValue(newState, out var state))
        {
            EngineConsole.Error($"{GetType().Name} has no state {newState} and stays in {CurrentState}.");
            args?.Completed();
            return;
        }
        var previous = Model.State;
        var entry = new OneTimeCallback(() => Enter(newState, state, previous, args));
        if (_currentStateImpl is null) RunTransition();
        else _currentStateImpl.ExitState(args, RunTransition);

        void RunTransition()
        {
            try
            {
                if (_transitionResolver?.Resolve(previous, newState) is { } transition) transition.RunTransition(() => entry.Invoke(), args);
                else entry.Invoke();
            }
            catch (Exception error)
            {
                EngineConsole.Error($"{GetType().Name} failed between {previous} and {newState}.", error);
                entry.Invoke();
            }
        }
    }

    void Enter(TStateEnum newState, TImpl state, TStateEnum previous, StateChangeArgs? args)
    {
        if (_isDisposed)
        {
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
        if (_isDisposed) return;
        _isDisposed = true;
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

public readonly record struct StateChangeInfo<TStateEnum, TImpl>(TStateEnum NewStateType, TImpl NewState, TStateEnum PrevState);

/// <summary>What runs between the old state's exit and the new state's entry.</summary>
public interface IStateTransition
{
    void RunTransition(Action? onComplete, StateChangeArgs? args);
}

public interface IStateTransitionResolver<in T>
{
    IStateTransition? Resolve(T fromState, T toState);
}
