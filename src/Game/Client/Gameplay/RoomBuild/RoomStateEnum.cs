using Services.JsonSerialization;

namespace Client.Gameplay.RoomBuild;

[JsonByName]
public enum RoomStateEnum
{
    None = 0,
    Start = 30,
    InProgress = 40,

    /// <summary>All is built, and its rewards wait.</summary>
    GetRewards = 50,

    Done = 100,
}

public enum RoomStepTypeEnum
{
    NONE = 0,

    /// <summary>Paid in gold.</summary>
    BUILD = 1,

    /// <summary>Clears what is in the way of further steps; paid in keys.</summary>
    UNBLOCK = 2,
}

/// <summary>The parts of a change of room, each a command of its own.</summary>
public enum RoomSwitchStepEnum
{
    PreCheck = 0,
    ExitPrevRoom = 1,
    EnterNextRoom = 2,
    PostCheck = 3,
}
