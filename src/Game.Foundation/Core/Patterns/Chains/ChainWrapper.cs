namespace Core.Patterns.Chains;

/// <summary>A chain that is put together step by step; an empty one ends at once.</summary>
public sealed class ChainWrapper<TParams> where TParams : ChainParams
{
    ChainHandler? _firstHandler;
    ChainHandler? _lastHandler;

    public void AppendLast(ChainHandler step)
    {
        _firstHandler ??= step;
        _lastHandler?.AddNextAndReturnLastAdded(step);
        _lastHandler = step;
    }

    public void AppendLast(IEnumerable<ChainHandler> steps)
    {
        foreach (var step in steps) AppendLast(step);
    }

    public void Run(TParams args)
    {
        if (_firstHandler is null) args.EndChain();
        else _firstHandler.RunStep(args);
    }

    public List<ChainHandler> GetFlattenHandlers()
    {
        var handlers = new List<ChainHandler>();
        for (var handler = _firstHandler; handler is not null; handler = handler.NextHandler) handlers.Add(handler);
        return handlers;
    }
}

public sealed class Chain<T> where T : ChainParams
{
    readonly ChainHandler _firstHandler;
    ChainHandler _lastHandler;

    public Chain(ChainHandler firstHandler) => _firstHandler = _lastHandler = firstHandler;

    public Chain<T> SetNext(ChainHandler handler)
    {
        _lastHandler = _lastHandler.AddNextAndReturnLastAdded(handler);
        return this;
    }

    public void Run(T args) => _firstHandler.Run(args);
}
