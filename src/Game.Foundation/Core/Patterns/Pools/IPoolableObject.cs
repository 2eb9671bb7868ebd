using Core.UI;

namespace Core.Patterns.Pools;

/// <summary>A view that a <see cref="LocalPool{TKey,TView}"/> hands out and takes back.</summary>
public interface IPoolableObject : ITransformView
{
    void OnSpawned();
    void OnReturnToPool();
}
