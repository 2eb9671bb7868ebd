using Services.JsonSerialization;

namespace Client.Gameplay.RoomBuild.Room.HiddenPrizes;

/// <summary>What a room shows of its prize.</summary>
[JsonByName]
public enum HiddenPrizeStateEnum
{
    ActualizeWaiting = 0,
    HiddenCountingEntered = 1,
    HiddenCountingWaiting = 2,
    ShowEntered = 3,

    /// <summary>The prize waits for a tap.</summary>
    ShowWaiting = 4,

    GetRewardEntered = 5,
    GetRewardWaiting = 6,
}
