using Services.JsonSerialization;

namespace Client.Gameplay.RoomBuild.UIs;

/// <summary>What the screen shows. The numbers of the room's own states are the same.</summary>
[JsonByName]
public enum RoomBuildUIViewStateEnum
{
    None = 0,
    Started = 30,
    InProgressWaiting = 40,
    GetRewardsEntered = 50,
    GetRewardsWaiting = 60,
    DoneEntered = 100,
    DoneWaiting = 110,
}
