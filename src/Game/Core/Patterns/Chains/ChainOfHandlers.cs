namespace Core.Patterns.Chains;

/// <summary>The start-up chain of a mode.</summary>
public sealed class ChainOfHandlers(IReadOnlyList<InitChainHandler> initHandlers, ILogsService logsService) : IHandlersChain
{
    public bool IsDone { get; private set; }

    public void Run(Callback? callback)
    {
        foreach (var handler in initHandlers)
            handler.Bind();

        var chain = new ChainWrapper<InitHandlerParams>();
        foreach (var handler in initHandlers)
            chain.AppendLast(handler);
        chain.AppendLast(new ActionInitChainHandler(() => IsDone = true, logsService));
        chain.Run(new InitHandlerParams(callback));
    }
}
