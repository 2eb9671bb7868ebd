using System.Numerics;

namespace Core.UI.Motion;

public enum TweenAnimationTypeEnum
{
    MoveLocal = 1,
    RotateLocal = 2,
    ScaleLocal = 3,
}

public enum TweenActionEnum
{
    In = 1,
    Idle = 2,
    BackToOrigin = 3,
}

/// <param name="Duration">Seconds.</param>
public sealed record TweenActionDescr(TweenActionEnum Type, float Duration, Ease Ease = Easing.Default);

/// <summary>How one property of a thing runs to its end value, rests, and comes back.</summary>
/// <param name="Delay">Seconds before the first action.</param>
public sealed record TweenAnimationDescriptionVector3(
    TweenAnimationTypeEnum Type, Vector3 StartValue, Vector3 EndValue, float Delay, IReadOnlyList<TweenActionDescr> Actions);
