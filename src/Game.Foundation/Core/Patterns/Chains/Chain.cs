namespace Core.Patterns.Chains;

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
