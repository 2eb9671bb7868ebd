using System.Numerics;

namespace Client.Gameplay.Merge2.Holding;

public interface IM2ContentItemFlyAnimator
{
    /// <summary>The callback runs once: near the end of the flight, or when it cannot start.</summary>
    void ShowObjectAnimation(string contentId, Vector3 fromCoords, Vector3 toCoords, float duration, Action callback);
}
