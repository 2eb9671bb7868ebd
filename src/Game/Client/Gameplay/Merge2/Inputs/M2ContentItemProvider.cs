using Services.Database.PooledTemplates;

namespace Client.Gameplay.Merge2.Holding;

/// <summary>Copies of items that are held or fly.</summary>
public interface IM2ContentItemProvider
{
    /// <summary>Null when there is no template for the item.</summary>
    Task<SceneObject?> GetFlyItemInstanceAsync(string contentId);

    void RemoveInstance(SceneObject instance);
    void PoolInstance(SceneObject instance);
}

public sealed class M2ContentItemProvider(ITemplatesPool itemObjectProvider) : IM2ContentItemProvider
{
    public Task<SceneObject?> GetFlyItemInstanceAsync(string contentId) => itemObjectProvider.GetInstanceAsync(contentId.ToLowerInvariant());
    public void RemoveInstance(SceneObject instance) => PoolInstance(instance);

    public void PoolInstance(SceneObject instance)
    {
        // Its next user may want it elsewhere.
        instance.Transform.SetParent(null);
        itemObjectProvider.ReturnInstanceToPool(instance);
    }
}
