namespace Core.Patterns.Pools.EnginePools;

public enum PoolType
{
    Stack = 10,

    /// <summary>There is no such pool.</summary>
    LinkedList = 20,
}

/// <param name="PoolType">Only stacks are made.</param>
/// <param name="MaxPoolSize">The most idle objects kept.</param>
/// <param name="StartPoolSize">Room for so many; none is made in advance.</param>
/// <param name="Creation">Makes one object.</param>
public sealed record PoolInitData<T>(PoolType PoolType, int MaxPoolSize, int StartPoolSize, Func<T> Creation);

public interface IPool<T>
{
    IObjectPoolHandle<T>? Pool { get; }
}

/// <summary>A pool whose descendants say what happens to an object on its way.</summary>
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
