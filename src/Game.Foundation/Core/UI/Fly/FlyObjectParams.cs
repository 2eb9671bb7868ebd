using System.Numerics;

namespace Core.UI.Fly;

/// <summary>What one flying object is given.</summary>
/// <param name="Size">Of an icon, in units of the canvas.</param>
/// <param name="FlyItemsCount">How many icons fly.</param>
/// <param name="CountCarriedByOneFlyItem">The last one carries the rest too.</param>
/// <param name="AttractorTransform">The target on the fly canvas; without one the icons fly nowhere.</param>
/// <param name="CustomSpriteId">Empty for the template's own icon.</param>
public readonly record struct FlyObjectParams(
    float MinDuration,
    float MaxDuration,
    float Size,
    int TotalCount,
    int FlyItemsCount,
    int CountCarriedByOneFlyItem,
    RectTransform? AttractorTransform,
    Vector3 Origin,
    Action<FlyItemArriveInfo> ItemArrivedCallback,
    Callback CompleteCallback,
    string CustomSpriteId);
