namespace Core.Patterns.Pools.EnginePools;

public interface IObjectPoolHandle<T>
{
    int CountInactive { get; }

    Task<T> GetAsync();
    void Release(T element);
    void Clear();
}

/// <summary>An object that wants to know the pool it came from.</summary>
public interface IPoolableEntity<T>
{
    void OnSpawned(IObjectPoolHandle<T> pool);
}

/// <summary>Gives an object back when it is disposed.</summary>
public readonly struct PooledInstance<T>(T value, IObjectPoolHandle<T> pool) : IDisposable
{
    public void Dispose() => pool.Release(value);
}

/// <summary>Keeps released objects for later, up to a maximum. Any others are destroyed.</summary>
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

    /// <summary>How many objects were made since the start or the last <see cref="Clear"/>.</summary>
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

    /// <summary>Ignores an object that has already been released, if the pool checks for that.</summary>
    public void Release(T element)
    {
        if (_collectionCheck && _idle.Contains(element)) return;
        _actionOnRelease?.Invoke(element);
        if (_idle.Count < _maxSize) _idle.Push(element);
        else _actionOnDestroy?.Invoke(element);
    }

    /// <summary>Destroys the idle objects. Those in use stay with their owners.</summary>
    public void Clear()
    {
        if (_actionOnDestroy is not null)
            foreach (var element in _idle) _actionOnDestroy(element);
        _idle.Clear();
        CountAll = 0;
    }

    public void Dispose() => Clear();
}

public enum PoolType
{
    Stack = 10,

    /// <summary>There is no such pool.</summary>
    LinkedList = 20,
}

/// <param name="PoolType">Only stacks are made.</param>
/// <param name="MaxPoolSize">How many idle objects are kept at most.</param>
/// <param name="StartPoolSize">The initial capacity; no objects are made in advance.</param>
/// <param name="Creation">Makes one object.</param>
public sealed record PoolInitData<T>(PoolType PoolType, int MaxPoolSize, int StartPoolSize, Func<T> Creation);

public interface IPool<T>
{
    IObjectPoolHandle<T>? Pool { get; }
}

/// <summary>A pool whose subclasses decide what happens when an object is taken, returned or destroyed.</summary>
public abstract class EnginePool<T>(PoolInitData<T> initData) : IPool<T> where T : notnull
{
    public IObjectPoolHandle<T>? Pool => initData.PoolType != PoolType.Stack ? null : field ??= new CustomObjectPool<T>(
        CreatePooledItem, OnTakeFromPool, OnReturnedToPool, OnDestroyPoolObject, collectionCheck: true, initData.StartPoolSize, initData.MaxPoolSize);

    public T CreatePooledItem() => initData.Creation();

    protected abstract void OnReturnedToPool(T target);
    protected abstract void OnTakeFromPool(T target);
    protected abstract void OnDestroyPoolObject(T target);
}

public sealed class SceneObjectPool(PoolInitData<SceneObject> initData) : EnginePool<SceneObject>(initData)
{
    protected override void OnReturnedToPool(SceneObject target)
    {
        target.Transform.SetParent(null, keepWorldPlacement: true);
        target.SetActive(false);
    }

    protected override void OnTakeFromPool(SceneObject target) => target.SetActive(true);
    protected override void OnDestroyPoolObject(SceneObject target) => target.Destroy();
}
