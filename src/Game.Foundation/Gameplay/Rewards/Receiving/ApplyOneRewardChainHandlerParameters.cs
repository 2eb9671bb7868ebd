using Core.UI.Fly;
using Core.UI.Tooltips;

namespace Gameplay.Rewards.Receiving;

/// <param name="ApplyRewards">False to only show the reward.</param>
public readonly record struct ApplyOneRewardChainHandlerParameters(
    RewardEntity? Reward, string RequestPoint, ApplyRewardFlyParams FlyArgs, ApplyRewardTooltipParams? TooltipArgs, bool ApplyRewards);

/// <param name="FlyOriginCoordsProvider">Where the flight and the tooltip start.</param>
/// <param name="RewardsFlyDuration">Seconds; the usual ones when not given.</param>
/// <param name="EndWaitingDurationMultiplier">The share of the flight after which the chain goes on.</param>
public sealed record ApplyRewardFlyParams(
    IFlyOriginProvider FlyOriginCoordsProvider, float? RewardsFlyDuration = null, FlyCallback? FlyCallback = null, float EndWaitingDurationMultiplier = 0.8f);

/// <param name="Duration">Seconds.</param>
public sealed record ApplyRewardTooltipParams(
    bool IsShowTooltip = true, TooltipTypeEnum TooltipType = TooltipTypeEnum.reward, float Size = 2.5f, float Duration = 0.8f);
