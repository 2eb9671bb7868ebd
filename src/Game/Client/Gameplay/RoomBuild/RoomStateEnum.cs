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
