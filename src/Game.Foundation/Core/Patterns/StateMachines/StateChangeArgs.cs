namespace Core.Patterns.StateMachines;

/// <summary>Travels through one change: the old state's exit, the transition, the new state's entry. Features derive from it to carry data.</summary>
public class StateChangeArgs(Action? onCompleted = null)
{
    public void Completed() => onCompleted?.Invoke();
}

public class StateEnterArgs : StateChangeArgs;

public class StateExitArgs : StateChangeArgs;
