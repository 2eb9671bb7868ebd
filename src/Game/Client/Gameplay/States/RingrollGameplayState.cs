using Client.Gameplay.Ringroll;
using Core.Patterns.StateMachines;

namespace Client.Gameplay.States;

public sealed class RingrollGameplayState(
    IStateCommandSwitcher<GameplayStateCommandEnum> commandSwitcher, IRegs regs, IRingrollActivity activity)
    : ModeGameplayState(commandSwitcher, activity)
{
    /// <summary>Without the board there is no game.</summary>
    protected override void OnEnterFailed() => regs.Resolve<IEventBus>()!.Fire(new StartupFailedEvent(nameof(GameplayStateEnum.Ringroll)));
}
