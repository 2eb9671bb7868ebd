namespace Core.Patterns.StateMachines;

/// <summary>What runs between the old state's exit and the new state's entry.</summary>
public interface IStateTransition
{
    void RunTransition(Action? onComplete, StateChangeArgs? args);
}

public interface IStateTransitionResolver<in T>
{
    IStateTransition? Resolve(T fromState, T toState);
}

public sealed class ImmediateTransition : IStateTransition
{
    public void RunTransition(Action? onComplete, StateChangeArgs? args) => onComplete?.Invoke();
}
