namespace Core.Patterns.Chains;

/// <summary>
/// One step of a chain. The chain goes on when the step calls <see cref="TryRunNext"/>, at once or later. If a step throws, this is logged and
/// reported to the caller who started the chain. If the caller doesn't listen for errors, the chain goes on.
/// </summary>
public abstract class ChainHandler(ILogsService logsService)
{
    public bool IsStarted { get; private set; }
    public bool IsCompleted { get; private set; }
    public bool IsExited { get; private set; }
    public string ClassName => field ??= GetType().Name;

    /// <summary>Null once it has been started: a chain runs only once.</summary>
    public ChainHandler? NextHandler { get; private set; }

    /// <summary>If this step fails, the chain goes on without it.</summary>
    public bool IsOptional { get; init; }

    protected ILogsService LogsService { get; } = logsService;

    public void Run(ChainParams args)
    {
        IsStarted = true;
        RunStep(args);
    }

    public ChainHandler AddNextAndReturnLastAdded(ChainHandler next)
    {
        NextHandler = next;
        return next;
    }

    /// <summary>Starts the next handler, or ends the chain if there is none. A second call does nothing.</summary>
    public bool TryRunNext(ChainParams args)
    {
        if (IsCompleted) return false;
        IsCompleted = true;
        try { OnDispose(); }
        catch (Exception error) { LogsService.Exception($"{ClassName} can't be cleaned up: {error.Message}", error); }
        LogsService.Verbose($"[args = {args}]");
        if (NextHandler is { IsStarted: false } next)
        {
            next.Run(args);
            NextHandler = null;
            return false;
        }

        LogsService.Verbose($"[args = {args}]");
        Exit(args);
        return NextHandler is not null;
    }

    protected abstract void LocalChainStepRun(ChainParams args);

    /// <summary>Called when this step is done, before the next one starts.</summary>
    protected virtual void OnDispose() { }

    /// <summary>Ends the chain here.</summary>
    protected void Exit(ChainParams args)
    {
        IsExited = true;
        args.EndChain();
    }

    /// <summary>For an asynchronous step: starts the next handler when the task has ended.</summary>
    protected void PassOnAfter(Task step, ChainParams args) => PassOnAfterAsync(step, args).Forget();

    async Task PassOnAfterAsync(Task step, ChainParams args)
    {
        try
        {
            await step;
            TryRunNext(args);
        }
        catch (Exception error)
        {
            Fail(args, error);
        }
    }

    /// <summary>To be called when the step can't do its work.</summary>
    protected void Fail(ChainParams args, Exception error)
    {
        LogsService.Exception($"{ClassName} failed: {error.Message}", error);
        if (IsCompleted) return;
        if (!IsOptional && args.HearsErrors)
        {
            IsCompleted = true;
            args.Error(new CommonFailArgs(FailReasonEnum.Unknown, ClassName));
        }
        else TryRunNext(args);
    }

    public void RunStep(ChainParams args)
    {
        IsCompleted = false;
        try { LocalChainStepRun(args); }
        catch (Exception error) { Fail(args, error); }
    }
}

/// <summary>What travels through a chain from handler to handler.</summary>
public abstract class ChainParams
{
    /// <summary>Whether the caller listens for <see cref="Error"/>. If not, the chain skips a failed step, so that it reaches its end.</summary>
    public virtual bool HearsErrors => false;

    public abstract void EndChain();

    /// <summary>Reports an error to the caller who started the chain. This alone neither stops the chain nor lets it go on.</summary>
    public abstract void Error(FailArgs failArgs);
}

public class CallbackChainParams(Callback? onEndCallback) : ChainParams
{
    readonly Callback _onEndCallback = onEndCallback ?? Callback.Empty;

    public override bool HearsErrors => _onEndCallback.HearsErrors;

    public override void EndChain() => _onEndCallback.Success();
    public override void Error(FailArgs failArgs) => _onEndCallback.Error(failArgs);
    public override string ToString() => "[CallbackChainParams]";
}
