namespace Core.Patterns.Chains;

/// <summary>One step of a mode's start-up.</summary>
public abstract class InitChainHandler(ILogsService logsService) : ChainHandler(logsService)
{
    public void Bind() => OnBind();

    /// <summary>Runs for every handler of the chain before the first step.</summary>
    protected virtual void OnBind() { }

    protected void Success(ChainParams args) => TryRunNext(args);
    protected void Error(ChainParams args, string errMsg) => Fail(args, new InvalidOperationException(errMsg));
}
