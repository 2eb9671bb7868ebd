using System.Numerics;

namespace Client.Gameplay.Merge2.Holding;

public interface IM2ContentItemFlyAnimator
{
    /// <summary>The callback runs once: near the end of the flight, or when it cannot start.</summary>
    void ShowObjectAnimation(string contentId, Vector3 fromCoords, Vector3 toCoords, float duration, Action callback);
}

/// <summary>Copies of items that are held or fly.</summary>
public interface IM2ContentItemProvider
{
    /// <summary>Null when there is no template for the item.</summary>
    Task<SceneObject?> GetFlyItemInstanceAsync(string contentId);

    void RemoveInstance(SceneObject instance);
    void PoolInstance(SceneObject instance);
}
