namespace Core.Patterns.Chains;

public sealed class ActionWithArgsChainHandler(Action<ChainParams>? action, ILogsService logsService) : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        action?.Invoke(args);
        TryRunNext(args);
    }
}
