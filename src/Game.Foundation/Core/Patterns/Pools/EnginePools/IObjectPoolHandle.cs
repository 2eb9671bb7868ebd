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
