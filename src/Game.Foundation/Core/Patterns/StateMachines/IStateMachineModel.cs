namespace Core.Patterns.StateMachines;

public interface IStateCommandSwitcher<in TCommand>
{
    /// <summary>False when the current state does not allow the command; the arguments are told either way.</summary>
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

    /// <summary>Asks the machine for a change without consulting the commands.</summary>
    void TrySetState(TState state, StateChangeArgs? args);

    event Action<TState, StateChangeArgs?> StateChangeTried;
    event Action Disposed;
    event Action<TState> StateEntered;

    void StateEnter(TState state);
}
