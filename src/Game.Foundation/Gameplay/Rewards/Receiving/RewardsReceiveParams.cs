using Core.UI.Popups;

namespace Gameplay.Rewards.Receiving;

public enum PopupReceiveFlowEnum
{
    /// <summary>The player has the rewards before the popup shows them.</summary>
    RecieveBeforePopup = 0,

    /// <summary>The player gets them when the popup closes.</summary>
    BeforeApplyAnimation = 1,
}

/// <param name="RequestPoint">Who gives them.</param>
/// <param name="PopupType">Null to give them silently.</param>
/// <param name="SkipDelaySec">After which the popup closes by itself; never at 0.</param>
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
