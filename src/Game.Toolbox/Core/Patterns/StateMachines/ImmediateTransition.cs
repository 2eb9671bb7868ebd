namespace Core.Patterns.StateMachines;

public sealed class ImmediateTransition : IStateTransition
{
    public void RunTransition(Action? onComplete, StateChangeArgs? args) => onComplete?.Invoke();
}
