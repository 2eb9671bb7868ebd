using Services.PushNotifications;

namespace Client.Gameplay.RoomBuild.Room.HiddenPrizes;

/// <summary>Configuration keys of the hidden prizes.</summary>
public enum HIddenPrizeProjectConfigKeyEnum
{
    Economy_HiddenPrizeRewardConfig = 0,
    Economy_HiddenPrizeTimings = 1,
    HiddenPrizePushSchedulersConfig = 2,

    /// <summary>Not used: the gift is configured in <see cref="ReturnByPushTapProjectConfigKeyEnum.ReturnByTapsConfig"/>.</summary>
    Economy_HiddenPrizePushRewards = 3,
}
