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
            // Each ends for itself: the chain's own end is reported once.
            foreach (var step in steps) step.Run(new ApplyRewardsParams());
        }
    }
}
