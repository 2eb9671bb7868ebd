using Client.Gameplay.Ringroll;
using Core.Patterns.StateMachines;

namespace Client.Gameplay.States;

public sealed class RingrollGameplayState(
    IStateCommandSwitcher<GameplayStateCommandEnum> commandSwitcher, IRegs regs, IRingrollActivity activity)
    : ModeGameplayState(commandSwitcher, activity)
{
    bool _isSecondTry;

    /// <summary>
    /// The player has nowhere else to go, so a board that stands is tried once more. Without the board there is no game, and the player is told.
    /// </summary>
    protected override async Task OnEnterFailedAsync()
    {
        if (_isSecondTry || !activity.IsInitCompleted)
        {
            regs.Resolve<IEventBus>()!.Fire(new StartupFailedEvent(nameof(GameplayStateEnum.Ringroll)));
            return;
        }
        _isSecondTry = true;
        try { await EnterModeAsync(); }
        finally { _isSecondTry = false; }
    }
}
