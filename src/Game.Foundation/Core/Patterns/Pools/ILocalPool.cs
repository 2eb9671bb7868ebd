namespace Core.Patterns.Pools;

public interface ILocalPool<TKey, TView> where TKey : notnull where TView : class, IPoolableObject
{
    IReadOnlyDictionary<TKey, TView> ActiveInstances { get; }

    bool ReturnToPoolById(TKey key, bool setLastInHierarchy = false);

    /// <summary>The view that the key already has, or an idle one; null when there is none left and no factory.</summary>
    TView? GetById(TKey key);

    void ReturnAllToPool();
}
