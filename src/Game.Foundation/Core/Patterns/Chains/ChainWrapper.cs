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

    public void Run(TParams args)
    {
        if (_firstHandler == null) args.EndChain();
        else _firstHandler.RunStep(args);
    }

    public List<ChainHandler> GetFlattenHandlers()
    {
        var handlers = new List<ChainHandler>();
        for (var handler = _firstHandler; handler != null; handler = handler.NextHandler) handlers.Add(handler);
        return handlers;
    }
}
