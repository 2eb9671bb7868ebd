namespace Gameplay.Rewards.Applying;

/// <summary>Lets the chain go on and runs its steps meanwhile, all at once.</summary>
public sealed class ApplyRewardsParallelChainHandler(ChainHandler[] steps, ILogsService logsService) : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        try
        {
            TryRunNext(args);
        }
        finally
        {
            // Each step gets its own parameters, so that the end of the chain is reported only once.
            foreach (var step in steps) step.Run(new ApplyRewardsParams());
        }
    }
}

/// <summary>For steps that run by themselves: nobody waits for their end.</summary>
public sealed class ApplyRewardsParams : ChainParams
{
    public override void EndChain() { }
    public override void Error(FailArgs failArgs) { }
}

public static class RewardsServiceExtensions
{
    /// <summary>
    /// Gives all rewards now, so that none is lost when the game is closed while they fly, and returns the steps that show them one after the other.
    /// </summary>
    public static IEnumerable<ChainHandler> ReceiveAndShow(
        this IRewardsService rewardsService, RewardEntity[] rewards, string requestPoint, ApplyRewardFlyParams flyArgs)
    {
        RewardEntity[] given = [];
        rewardsService.Receive(new(rewards, requestPoint, new(result => given = result.UnpackedRewards.GetPackedRewards())));
        return rewardsService.ShowGiven(given, requestPoint, flyArgs, new());
    }

    /// <summary>
    /// The steps that show rewards which have just been given, one after the other. The counter of a reward doesn't show it until it flies there.
    /// </summary>
    public static ChainHandler[] ShowGiven(
        this IRewardsService rewardsService, IEnumerable<RewardEntity> rewards, string requestPoint, ApplyRewardFlyParams flyArgs,
        ApplyRewardTooltipParams? tooltipArgs) =>
    [
        .. rewards.Select(reward =>
        {
            var step = rewardsService.GetApplyOneRewardChainHandler(new(reward, requestPoint, flyArgs, tooltipArgs, ApplyRewards: false));
            step.GiveAhead();
            return step;
        }),
    ];
}
