namespace Core.Patterns.Chains;

public sealed class Chain<T>(ChainHandler firstHandler)
    where T : ChainParams
{
    readonly ChainHandler _firstHandler = firstHandler;
    ChainHandler _lastHandler = firstHandler;

    public Chain<T> SetNext(ChainHandler handler)
    {
        _lastHandler = _lastHandler.AddNextAndReturnLastAdded(handler);
        return this;
    }

    public void Run(T args) => _firstHandler.Run(args);
}
