namespace Core.Patterns.StateMachines;

public interface IStateCommandSwitcher<in TCommand>
{
    /// <summary>False when the current state does not allow the command. <see cref="StateChangeArgs.Completed"/> is called in any case.</summary>
    bool TryDoCommand(TCommand command, StateChangeArgs? args);
}

public interface IStateCommandEvents<out TState>
{
    event Action<TState, StateChangeArgs?> OnCommandSuccess;
}

/// <summary>Holds the current state and decides where a command leads.</summary>
public interface IStateMachineModel<TState, in TCommand> : IStateCommandSwitcher<TCommand>, IStateCommandEvents<TState>
{
    TState State { get; set; }

    /// <summary>The arguments of the last change.</summary>
    StateChangeArgs? Args { get; set; }

    /// <summary>Asks the machine to go to this state, whether or not a command leads there.</summary>
    void TrySetState(TState state, StateChangeArgs? args);

    event Action<TState, StateChangeArgs?> StateChangeTried;
    event Action Disposed;
    event Action<TState> StateEntered;

    void StateEnter(TState state);
}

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
