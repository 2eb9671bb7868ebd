namespace Core.Patterns.Chains;

/// <summary>Must be the last step: the end of the inner chain is the end of the whole.</summary>
public sealed class SubChainHandler(ChainWrapper<ChainParams> subChain, ILogsService logsService) : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args) => subChain.Run(args);
}
