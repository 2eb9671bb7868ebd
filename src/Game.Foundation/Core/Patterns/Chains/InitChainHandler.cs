using Core.Coroutines;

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

/// <summary>What travels through a start-up chain.</summary>
public sealed class InitHandlerParams(Callback? callback) : ChainParams
{
    public override bool HearsErrors => callback is { HearsErrors: true };

    public override void EndChain() => callback?.Success();
    public override void Error(FailArgs errorMsg) => callback?.Error(errorMsg);
}

public sealed class ActionInitChainHandler(Action? action, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        action?.Invoke();
        Success(args);
    }
}

/// <summary>Lets a start-up chain wait for some frames.</summary>
public sealed class FramesDelayChainHandler(ICoroutineService coroutineService, int frames, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args) => coroutineService.DelayFramesAction(() => Success(args), frames);
}
