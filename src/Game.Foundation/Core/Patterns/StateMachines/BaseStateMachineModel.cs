namespace Core.Patterns.StateMachines;

public abstract class BaseStateMachineModel<TState, TCommand> : IStateMachineModel<TState, TCommand>, IDisposable where TState : struct, Enum
{
    public event Action? Disposed;
    public event Action<TState>? StateEntered;
    public event Action<TState, StateChangeArgs?>? OnCommandSuccess;
    public event Action<TState, StateChangeArgs?>? StateChangeTried;

    public TState State { get; set; }
    public StateChangeArgs? Args { get; set; }

    public bool TryDoCommand(TCommand command, StateChangeArgs? args)
    {
        if (!OnTryDoCommand(command, out var newState, args))
        {
            args?.Completed();
            return false;
        }
        OnCommandSuccess?.Invoke(newState, args);
        return true;
    }

    public void TrySetState(TState state, StateChangeArgs? args) => StateChangeTried?.Invoke(state, args);
    public void StateEnter(TState state) => StateEntered?.Invoke(state);
    public void Dispose() => Disposed?.Invoke();

    /// <summary>The table of commands: whether the current state allows this one, and where it leads.</summary>
    protected abstract bool OnTryDoCommand(TCommand command, out TState newState, StateChangeArgs? args);
}
