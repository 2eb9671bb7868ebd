using System.Numerics;

namespace Core.UI.Fly;

/// <summary>A request to let icons fly to a counter.</summary>
/// <param name="Id">The reward's id.</param>
/// <param name="FlyAnimationId">The name under which the flight is announced. It also determines the size of the icons.</param>
/// <param name="AttractorType">Name of a <see cref="FlyAttractorTypeEnum"/> value.</param>
/// <param name="AttractorId">Null for any counter of the type.</param>
/// <param name="FlyTemplateType">The icons' template is "fly_" followed by this.</param>
/// <param name="Count">The amount that flies, which may be more than the icons.</param>
/// <param name="Origin">Where the icons start, in pixels of the screen.</param>
/// <param name="Duration">Seconds; the configured ones when not given.</param>
/// <param name="AttractorTransform">The target when no such counter is registered.</param>
public readonly record struct FlyParams(
    string Id,
    string FlyAnimationId,
    string AttractorType,
    string? AttractorId,
    string? FlyTemplateType,
    int Count,
    FlyCallback? Callback,
    Vector3 Origin,
    float SizeMultiplier = 1,
    float? Duration = null,
    string? CustomSpriteId = null,
    Transform? AttractorTransform = null);

/// <summary>
/// What the caller wants to do before, during and after the flight. If an action throws, this is logged and the flight goes on: others wait for its
/// end.
/// </summary>
public sealed class FlyCallback(Action<FlyParams>? beforeFly = null, Action? oneItemArrived = null, Action? flyEnd = null)
{
    public void RiseBeforeFly(FlyParams args) => Run(() => beforeFly?.Invoke(args));
    public void RiseOneItemArrived() => Run(oneItemArrived);
    public void RiseFlyEnd() => Run(flyEnd);

    static void Run(Action? action)
    {
        try { action?.Invoke(); }
        catch (Exception error) { EngineConsole.Error("An action around a flight failed.", error); }
    }
}
