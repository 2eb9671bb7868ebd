namespace Core.Patterns.Chains;

public sealed class ActionInitChainHandler(Action? action, ILogsService logsService) : InitChainHandler(logsService)
{
    public override void LocalChainStepRun(ChainParams args)
    {
        action?.Invoke();
        Success(args);
    }

    protected override void OnBind() { }
}
