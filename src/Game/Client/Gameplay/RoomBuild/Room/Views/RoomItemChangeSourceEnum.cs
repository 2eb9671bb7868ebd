using Services.JsonSerialization;

namespace Client.Gameplay.RoomBuild.Room.Views;

[JsonByName]
public enum RoomItemChangeSourceEnum
{
    /// <summary>The room is being shown.</summary>
    Init = 0,

    /// <summary>The player is looking.</summary>
    StepChange = 1,
}

[JsonByName]
public enum BuildRoomItemStateEnum
{
    Broken = 0,
    Ready = 10,
}
