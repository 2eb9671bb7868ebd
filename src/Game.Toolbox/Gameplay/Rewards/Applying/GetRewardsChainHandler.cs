using Core.UI.Popups;

namespace Gameplay.Rewards.Applying;

/// <summary>Gives a fixed set of rewards as one step of a chain.</summary>
public abstract class GetRewardsChainHandler(
    IRewardsService rewardsService, IEnumerable<RewardEntity> rewards, ILogsService logsService, string requestPoint, Callback? callback)
    : ChainHandler(logsService)
{
    protected void Receive(ChainParams args, IPopupId? popup, float skipDelay, PopupReceiveFlowEnum flow) => rewardsService.Receive(new(
        rewards, requestPoint,
        new(_ =>
        {
            TryRunNext(args);
            callback?.Success();
        }, error =>
        {
            TryRunNext(args);
            callback?.Error(error);
        }),
        popup, skipDelay, flow));
}

public sealed class GetRewardsNoPopupChainHandler(
    IRewardsService rewardsService, IEnumerable<RewardEntity> rewards, ILogsService logsService, string requestPoint, Callback? callback = null)
    : GetRewardsChainHandler(rewardsService, rewards, logsService, requestPoint, callback)
{
    protected override void LocalChainStepRun(ChainParams args) => Receive(args, null, 0, PopupReceiveFlowEnum.RecieveBeforePopup);
}

/// <summary>Goes on when the player has closed the popup.</summary>
/// <param name="autoskipDuration">Seconds after which the popup closes by itself; 0 for never.</param>
public sealed class GetRewardsWithPopupChainHandler(
    IRewardsService rewardsService, IEnumerable<RewardEntity> rewards, ILogsService logsService, float autoskipDuration, string requestPoint,
    Callback? callback = null)
    : GetRewardsChainHandler(rewardsService, rewards, logsService, requestPoint, callback)
{
    protected override void LocalChainStepRun(ChainParams args) =>
        Receive(args, new GettingRewardsPopupId(), autoskipDuration, PopupReceiveFlowEnum.BeforeApplyAnimation);
}
