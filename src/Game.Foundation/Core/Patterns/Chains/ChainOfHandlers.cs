namespace Core.Patterns.Chains;

public interface IHandlersChain
{
    void Run(Callback? callback);
}

/// <summary>The start-up of a mode, step by step.</summary>
public sealed class ChainOfHandlers(IReadOnlyList<InitChainHandler> initHandlers, ILogsService logsService) : IHandlersChain
{
    /// <summary>If a start-up takes longer than this many seconds, the log says which step it is waiting for.</summary>
    const float LongWait = 10;

    readonly List<InitChainHandler> _steps = [];
    bool _isFailed;

    public bool IsDone { get; private set; }

    public void Run(Callback? callback)
    {
        foreach (var handler in initHandlers)
            if (!TryBind(handler) && !handler.IsOptional)
            {
                callback?.Error(new CommonFailArgs(FailReasonEnum.Unknown, handler.ClassName));
                return;
            }
        _steps.Add(new ActionInitChainHandler(() => IsDone = true, logsService));

        var chain = new Chain<InitHandlerParams>(_steps[0]);
        foreach (var step in _steps.Skip(1)) chain.SetNext(step);
        chain.Run(new(new(() => callback?.Success(), fail =>
        {
            _isFailed = true;
            callback?.Error(fail);
        })));
        if (!IsDone) WatchWaitAsync().Forget();
    }

    /// <summary>Ends when the last step is done; fails when a step fails that isn't optional.</summary>
    public Task RunAsync()
    {
        var end = new TaskCompletionSource();
        Run(new(end.SetResult, fail => end.SetException(new InvalidOperationException($"The start-up failed at {fail.Reason}"))));
        return end.Task;
    }

    bool TryBind(InitChainHandler handler)
    {
        try
        {
            handler.Bind();
            _steps.Add(handler);
            return true;
        }
        catch (Exception error)
        {
            logsService.Exception($"{handler.ClassName} can't be bound: {error.Message}", error);
            return false;
        }
    }

    async Task WatchWaitAsync()
    {
        await MainLoop.Seconds(LongWait);
        if (!IsDone && !_isFailed)
            logsService.Error($"A start-up has waited for {LongWait} seconds: {_steps.Find(step => !step.IsCompleted)?.ClassName} has not ended");
    }
}
