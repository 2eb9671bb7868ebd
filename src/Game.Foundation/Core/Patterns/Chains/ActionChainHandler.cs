namespace Core.Patterns.Chains;

public sealed class ActionChainHandler(Action? action, ILogsService logsService) : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        action?.Invoke();
        TryRunNext(args);
    }
}
