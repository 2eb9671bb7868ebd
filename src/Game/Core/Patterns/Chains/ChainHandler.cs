namespace Core.Patterns.Chains;

/// <summary>One step of a flow. The chain goes on when the step calls <see cref="TryRunNext"/>, at once or later.</summary>
public abstract class ChainHandler(ILogsService logsService)
{
    public bool IsStarted { get; private set; }
    public bool IsCompleted { get; private set; }
    public bool IsExited { get; private set; }
    public string ClassName => field ??= GetType().Name;

    /// <summary>Taken away once it has been started: a chain runs once.</summary>
    public ChainHandler? NextHandler { get; private set; }

    protected ILogsService LogsService { get; } = logsService;

    public void Run(ChainParams args)
    {
        IsStarted = true;
        LocalChainStepRun(args);
    }

    public ChainHandler AddNextAndReturnLastAdded(ChainHandler next)
    {
        NextHandler = next;
        return next;
    }

    /// <summary>Passes on to the next handler, or ends the chain when there is none.</summary>
    public bool TryRunNext(ChainParams args)
    {
        IsCompleted = true;
        OnDispose();
        if (NextHandler is { IsStarted: false } next)
        {
            next.Run(args);
            NextHandler = null;
            return false;
        }

        Exit(args);
        return NextHandler != null;
    }

    public abstract void LocalChainStepRun(ChainParams args);

    /// <summary>The handler has passed on.</summary>
    protected virtual void OnDispose() { }

    /// <summary>Ends the chain here.</summary>
    protected void Exit(ChainParams? args)
    {
        IsExited = true;
        args?.EndChain();
    }
}
