using Core.UI.Popups;

namespace Gameplay.Rewards.Applying;

public enum PopupReceiveFlowEnum
{
    /// <summary>The player has the rewards before the popup shows them.</summary>
    RecieveBeforePopup = 0,

    /// <summary>The player gets them when the popup closes.</summary>
    BeforeApplyAnimation = 1,
}

/// <param name="RequestPoint">The feature that gives them.</param>
/// <param name="PopupType">Null to give them silently.</param>
/// <param name="SkipDelaySec">Seconds after which the popup closes by itself; 0 for never.</param>
public sealed record RewardsReceiveParams(
    IEnumerable<RewardEntity> Rewards,
    string RequestPoint,
    RewardsReceiveCallback? Callback = null,
    IPopupId? PopupType = null,
    float SkipDelaySec = 0,
    PopupReceiveFlowEnum ReceiveFlowType = PopupReceiveFlowEnum.RecieveBeforePopup,
    string? Title = null);

public sealed class RewardsReceiveCallback(Action<ReceivedRewardsResult>? success, Action<FailArgs>? error = null)
    : Callback<ReceivedRewardsResult>(success, error);

public sealed record ReceivedRewardsResult(UnpackedRewards UnpackedRewards);

/// <summary>Names under which features ask for rewards.</summary>
public enum RewardRequestPointEnum
{
    None = 0,
    TowerReward = 1,
    RoomReward = 2,
    FieldCoverClick = 3,
    ChargerFull = 4,
    RoomBuildStep = 5,
    M2OrderReward = 6,
    M2MissionReward = 7,
    M2AddItemToField = 8,
    RoomHiddenPrize = 9,
    PenaltyProtected = 10,
    MultiplierItemUsed = 11,
    SpeedupItemUsed = 12,
    M2RemoveItemFromField = 13,
    PlayerLevelUp = 14,
    M2SellContent = 15,
    OpenChanceCard = 16,
    DailyBonus = 17,
    GameTasksCheckpoint = 18,
    M2ContentDiscovery = 19,
    LuckyBox = 20,
}
