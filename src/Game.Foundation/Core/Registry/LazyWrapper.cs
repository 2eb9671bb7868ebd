namespace Core.Registry;

public sealed class LazyWrapper<T> : ILazy<T>
{
    readonly Func<T?> _factory;
    readonly EventWrapper _changeEvent;
    T? _value;

    public LazyWrapper(Func<T?> factory, EventWrapper changeEvent)
    {
        ArgumentNullException.ThrowIfNull(factory);
        (_factory, _changeEvent) = (factory, changeEvent);
        changeEvent.Raised += CheckValue;
    }

    public event Action? ValueFound;

    public T? Value => _value ??= _factory();

    void CheckValue()
    {
        if (Value is null) return;
        _changeEvent.Raised -= CheckValue;
        ValueFound?.Invoke();
    }
}
