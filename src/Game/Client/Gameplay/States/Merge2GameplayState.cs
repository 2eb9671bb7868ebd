using Client.Gameplay.Merge2;
using Core.Patterns.StateMachines;

namespace Client.Gameplay.States;

public sealed class Merge2GameplayState(IStateCommandSwitcher<GameplayStateCommandEnum> commandSwitcher, IM2Activity activity)
    : ModeGameplayState(commandSwitcher, activity);
