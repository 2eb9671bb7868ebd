using Services.JsonSerialization;

namespace Client.Gameplay.RoomBuild.Room;

[JsonByName]
public enum RoomLoopStateEnum
{
    /// <summary>Before the first room is shown.</summary>
    None = 0,

    RoomSwitchWaiting = 1,

    /// <summary>Only now are a step and a change of room accepted.</summary>
    IdleLoop = 2,
}
