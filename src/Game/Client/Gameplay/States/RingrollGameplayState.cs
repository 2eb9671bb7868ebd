using Client.Gameplay.Ringroll;
using Core.Patterns.StateMachines;

namespace Client.Gameplay.States;

public sealed class RingrollGameplayState(IStateCommandSwitcher<GameplayStateCommandEnum> commandSwitcher, IRingrollActivity activity)
    : ModeGameplayState(commandSwitcher, activity);
