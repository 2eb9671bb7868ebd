using Core.Patterns.StateMachines;
using Services.JsonSerialization;

namespace Client.Gameplay;

[JsonByName]
public enum GameplayStateEnum
{
    Uninited = 0,
    Init = 1,
    Ringroll = 10,
    RoomBuild = 20,
    Merge2 = 30,
    Tower = 40,
    ScrewSort = 50,
    LuckyBox = 60,
}

[JsonByName]
public enum GameplayStateCommandEnum
{
    None = 0,
    SwitchToBuild = 1,
    SwitchToRingroll = 2,
    SwitchToMerge2 = 3,
    SwitchToTower = 4,
    SwitchToLuckyBox = 5,
}

/// <summary>Knows the current game mode and carries out switches: the new mode is entered when the old one has been left completely.</summary>
public sealed class GameplayStateMachine(
    IReadOnlyDictionary<GameplayStateEnum, IState> states,
    IStateMachineModel<GameplayStateEnum, GameplayStateCommandEnum> model,
    IGameTimeService gameTimeService)
    : StateMachineBase<GameplayStateEnum, IState, GameplayStateCommandEnum>(states, model, gameTimeService)
{
    /// <summary>Until then no command is carried out.</summary>
    public new void Init() => base.Init();

    protected override void AfterDispose() { }
}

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

public static class GameplayEvents
{
    /// <summary>Once per accepted switch, after the old mode has been left.</summary>
    public sealed class GameplayStateChanged(GameplayStateEnum newStateType) : GameEvent
    {
        public GameplayStateEnum NewStateType { get; } = newStateType;
    }
}
