namespace Client.Gameplay.Merge2.Holding;

public interface IM2ContentItemProvider
{
    /// <summary>Null when there is no template for the item.</summary>
    Task<SceneObject?> GetFlyItemInstanceAsync(string contentId);

    void RemoveInstance(SceneObject instance);
    void PoolInstance(SceneObject instance);
}
