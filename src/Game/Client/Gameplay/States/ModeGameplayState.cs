using Core.Patterns.StateMachines;

namespace Client.Gameplay.States;

/// <summary>Enters and leaves the root of a mode.</summary>
public abstract class ModeGameplayState(IStateCommandSwitcher<GameplayStateCommandEnum> commandSwitcher, IActivity activity) : BaseStateImpl
{
    int _entry;

    protected IStateCommandSwitcher<GameplayStateCommandEnum> CommandSwitcher { get; } = commandSwitcher;

    protected override Task OnEnterStateAsync(StateChangeArgs? args) => EnterModeAsync();

    protected override async Task OnExitStateAsync(StateChangeArgs? args, Action onExitComplete)
    {
        _entry++;
        await activity.SetActiveAsync(false);
        onExitComplete();
    }

    protected async Task EnterModeAsync()
    {
        int entry = ++_entry;
        await activity.SetActiveAsync(true);
        if (activity.IsActive) return;
        // Not before the switch to this mode has been carried out.
        await MainLoop.NextFrame();
        if (entry == _entry) await OnEnterFailedAsync();
    }

    /// <summary>Sends the player back to the dice board.</summary>
    protected virtual Task OnEnterFailedAsync()
    {
        CommandSwitcher.TryDoCommand(GameplayStateCommandEnum.SwitchToRingroll, null);
        return Task.CompletedTask;
    }
}
