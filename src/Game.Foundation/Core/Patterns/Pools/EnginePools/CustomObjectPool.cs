namespace Core.Patterns.Pools.EnginePools;

/// <summary>Keeps objects for later, at most so many; the rest is destroyed.</summary>
public sealed class CustomObjectPool<T> : IObjectPoolHandle<T>, IDisposable where T : notnull
{
    readonly Stack<T> _idle;
    readonly Func<T> _createFunc;
    readonly Action<T>? _actionOnGet, _actionOnRelease, _actionOnDestroy;
    readonly bool _collectionCheck;
    readonly int _maxSize;

    public CustomObjectPool(
        Func<T> createFunc, Action<T>? actionOnGet = null, Action<T>? actionOnRelease = null, Action<T>? actionOnDestroy = null,
        bool collectionCheck = true, int defaultCapacity = 10, int maxSize = 10000)
    {
        ArgumentNullException.ThrowIfNull(createFunc);
        if (maxSize <= 0) throw new ArgumentException("Max Size must be greater than 0", nameof(maxSize));
        (_createFunc, _actionOnGet, _actionOnRelease, _actionOnDestroy) = (createFunc, actionOnGet, actionOnRelease, actionOnDestroy);
        (_collectionCheck, _maxSize, _idle) = (collectionCheck, maxSize, new(defaultCapacity));
    }

    /// <summary>Made since the start or the last <see cref="Clear"/>.</summary>
    public int CountAll { get; private set; }
    public int CountActive => CountAll - CountInactive;
    public int CountInactive => _idle.Count;

    public async Task<T> GetAsync()
    {
        if (!_idle.TryPop(out var element))
        {
            element = _createFunc();
            CountAll++;
        }
        _actionOnGet?.Invoke(element);
        (element as IPoolableEntity<T>)?.OnSpawned(this);
        return element;
    }

    /// <summary>An object that is back already is left alone, if the pool checks for it.</summary>
    public void Release(T element)
    {
        if (_collectionCheck && _idle.Contains(element)) return;
        _actionOnRelease?.Invoke(element);
        if (_idle.Count < _maxSize) _idle.Push(element);
        else _actionOnDestroy?.Invoke(element);
    }

    /// <summary>Destroys what is idle; what is out stays with its holders.</summary>
    public void Clear()
    {
        if (_actionOnDestroy is not null)
            foreach (var element in _idle) _actionOnDestroy(element);
        _idle.Clear();
        CountAll = 0;
    }

    public void Dispose() => Clear();
}
