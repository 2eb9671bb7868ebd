namespace Core.Patterns.Chains;

public sealed class ActionInitChainHandler(Action? action, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        action?.Invoke();
        Success(args);
    }
}
