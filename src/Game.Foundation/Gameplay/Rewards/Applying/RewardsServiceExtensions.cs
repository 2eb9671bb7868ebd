using Gameplay.Rewards.Receiving;

namespace Gameplay.Rewards.Applying;

public static class RewardsServiceExtensions
{
    /// <summary>
    /// Gives all rewards now, so that none is lost when the game is closed while they fly, and answers the steps that show them one after the other.
    /// </summary>
    public static IEnumerable<ChainHandler> ReceiveAndShow(
        this IRewardsService rewardsService, RewardEntity[] rewards, string requestPoint, ApplyRewardFlyParams flyArgs)
    {
        RewardEntity[] given = [];
        rewardsService.Receive(new(rewards, requestPoint, new(result => given = result.UnpackedRewards.GetPackedRewards())));
        return given.Select(reward =>
            rewardsService.GetApplyOneRewardChainHandler(new(reward, requestPoint, flyArgs, new(), ApplyRewards: false)));
    }
}
