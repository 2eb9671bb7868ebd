using Services.PushNotifications;

namespace Client.Gameplay.Ringroll.Configuration;

/// <summary>The board's configuration keys; the key is the value's name.</summary>
public enum RingrollProjectConfigKeyEnum
{
    Economy_DiceRoll = 0,
    Economy_RollProbabilities_Welcome = 1,
    Economy_RollProbabilities_Default = 2,
    Economy_RollProbabilities_PayingPlayer = 3,
    Economy_DiceRechargeThreshold = 4,
    Economy_DiceMultipliers = 5,
    DiceRoll = 6,
    DiceRollAnimConfig = 7,
    DiceView = 8,
    Economy_RingrollPrices = 9,
    Economy_FieldCoverClickConfig = 10,
    RingrollField = 11,
    RingrollConfig = 12,
    RingrollUIConfig = 13,
    RingrollActorConfig = 14,
    Economy_RentsConfig = 15,
    Economy_ChargerConfig = 16,
    Economy_PercentConfig = 17,
    Economy_MarketConfig = 18,

    /// <summary>Nothing reads it.</summary>
    Economy_JailConfig = 19,

    Economy_InslotConfig = 20,
    Economy_InSlotRewardConvertConfig = 21,
    JailViewConfig = 22,
    FieldCoverClickConfig = 23,
    Catapult = 24,
    StatusPanelConfig = 25,
    SpeedupsConfig = 26,
    RollMultiplierButtonEnabled = 27,
    IdleCamRotationParams = 28,
    IdleCamMoveParams = 29,
    IdleCamZoomParams = 30,
    IdleCamControlParams = 31,
    RollFollowCamMoveParams = 32,
    RollFollowCamRotationParams = 33,
    RollFollowCamZoomParams = 34,
    RollSmallNumberFollowCamZoomParams = 35,
    RollLargeNumberFollowCamZoomParams = 36,

    /// <summary>Not used: the gift is configured in <see cref="ReturnByPushTapProjectConfigKeyEnum.ReturnByTapsConfig"/>.</summary>
    Economy_RingrollPushRewards = 37,

    RingrollPushSchedulersConfig = 38,
    GoToBuildButtonAttentionConfig = 39,
    GoToM2ButtonAttentionConfig = 40,
    GameTasksButtonAttentionConfig = 41,
    ChallengeConfig = 42,
}
