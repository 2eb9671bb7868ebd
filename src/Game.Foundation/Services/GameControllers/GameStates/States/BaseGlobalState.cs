using Core.Patterns.StateMachines;

namespace Services.GameControllers.GameStates.States;

/// <summary>Nobody waits for what such a state starts when it is entered.</summary>
public abstract class BaseGlobalState : BaseStateImpl
{
    protected override Task OnEnterStateAsync(StateChangeArgs? args)
    {
        AfterEnterState(args);
        return Task.CompletedTask;
    }

    protected virtual void AfterEnterState(StateChangeArgs? args) { }
}
