using Core.Patterns.StateMachines;

namespace Services.GameControllers.GameStates.States.States;

/// <summary>Activates the gameplay hub, which runs the game modes from then on.</summary>
public sealed class MainGlobalState(IActivity activity) : BaseGlobalState
{
    protected override void AfterEnterState(StateChangeArgs? args) => activity.SetActiveAsync(true).Forget();
}
