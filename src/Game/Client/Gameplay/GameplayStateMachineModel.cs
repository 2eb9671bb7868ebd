using Core.Patterns.StateMachines;

namespace Client.Gameplay;

/// <summary>The dice board is the middle: every other mode can only be entered from it and only return to it.</summary>
/// <param name="modes">The modes that can be entered.</param>
public sealed class GameplayStateMachineModel(IReadOnlyDictionary<GameplayStateEnum, IState> modes, ILogsService logsService)
    : BaseStateMachineModel<GameplayStateEnum, GameplayStateCommandEnum>
{
    /// <summary>The state to which a switch leads.</summary>
    public static GameplayStateEnum TargetOf(GameplayStateCommandEnum command) => command switch
    {
        GameplayStateCommandEnum.None => GameplayStateEnum.Uninited,
        GameplayStateCommandEnum.SwitchToBuild => GameplayStateEnum.RoomBuild,
        GameplayStateCommandEnum.SwitchToRingroll => GameplayStateEnum.Ringroll,
        GameplayStateCommandEnum.SwitchToMerge2 => GameplayStateEnum.Merge2,
        GameplayStateCommandEnum.SwitchToTower => GameplayStateEnum.Tower,
        GameplayStateCommandEnum.SwitchToLuckyBox => GameplayStateEnum.LuckyBox,
        _ => throw new ArgumentOutOfRangeException(nameof(command), command, null),
    };

    protected override bool OnTryDoCommand(GameplayStateCommandEnum command, out GameplayStateEnum newState, StateChangeArgs? args)
    {
        newState = TargetOf(command);
        if (newState == State) return false;
        if (command != GameplayStateCommandEnum.None && IsAllowed(command) && modes.ContainsKey(newState)) return true;
        logsService.Warning($"{command} is refused: the mode is {State}{(modes.ContainsKey(newState) ? "" : $", and there is no {newState}")}");
        return false;
    }

    bool IsAllowed(GameplayStateCommandEnum command) => State switch
    {
        GameplayStateEnum.Uninited or GameplayStateEnum.Ringroll => true,
        GameplayStateEnum.RoomBuild or GameplayStateEnum.Merge2 or GameplayStateEnum.Tower or GameplayStateEnum.LuckyBox =>
            command == GameplayStateCommandEnum.SwitchToRingroll,
        _ => false,
    };
}
