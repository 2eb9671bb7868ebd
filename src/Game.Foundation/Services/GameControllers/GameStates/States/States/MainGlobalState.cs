using Core.Patterns.StateMachines;

namespace Services.GameControllers.GameStates.States.States;

/// <summary>Activates the gameplay hub, which runs the game modes from then on.</summary>
public sealed class MainGlobalState(IActivity activity, IEventBus eventBus) : BaseGlobalState
{
    protected override void AfterEnterState(StateChangeArgs? args) => ActivateAsync().Forget();

    async Task ActivateAsync()
    {
        await activity.SetActiveAsync(true);
        if (!activity.IsActive) eventBus.Fire(new StartupFailedEvent(nameof(GameLocationEnum.Gameplay)));
    }
}
