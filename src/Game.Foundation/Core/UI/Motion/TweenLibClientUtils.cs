using System.Numerics;

namespace Core.UI.Motion;

public static class TweenLibClientUtils
{
    /// <summary>Starts the motion and returns it; null if the type has none.</summary>
    /// <param name="animationType">Which one.</param>
    /// <param name="target">What moves; what fades must have a canvas group.</param>
    /// <param name="duration">Seconds.</param>
    /// <param name="amplitude">How far it moves, or the scale or alpha that the type calls "target".</param>
    /// <param name="ease">How it spreads over the time.</param>
    public static Tween? GetRoomItemAnimationTween(TweenLibAnimationTypeEnum animationType, Transform target, float duration, float amplitude, Ease ease)
    {
        Tween? tween = animationType switch
        {
            TweenLibAnimationTypeEnum.Immediate => new Sequence(target).AppendInterval(duration),
            TweenLibAnimationTypeEnum.LocalScale_OneToZero => Scale(1, 0),
            TweenLibAnimationTypeEnum.LocalScale_ZeroToOne => Scale(0, 1),
            TweenLibAnimationTypeEnum.LocalScale_OneToTarget => Scale(1, amplitude),
            TweenLibAnimationTypeEnum.LocalScale_TargetToOne => Scale(amplitude, 1),
            TweenLibAnimationTypeEnum.ScaleCurrentToTarget => target.ScaleTo(amplitude, duration),
            TweenLibAnimationTypeEnum.MoveY_UpToZero => Move(new(0, -amplitude, 0), Vector3.Zero),
            TweenLibAnimationTypeEnum.MoveLocalY_FromZero => Move(Vector3.Zero, new(0, amplitude, 0)),
            TweenLibAnimationTypeEnum.MoveLocalY_ToZero => Move(new(0, amplitude, 0), Vector3.Zero),
            TweenLibAnimationTypeEnum.MoveDownFromZero => Move(Vector3.Zero, new(0, -amplitude, 0)),
            TweenLibAnimationTypeEnum.MoveBackToZero => Move(new(0, 0, -amplitude), Vector3.Zero),
            TweenLibAnimationTypeEnum.MoveLocalZ_ToZero => Move(new(0, 0, amplitude), Vector3.Zero),
            TweenLibAnimationTypeEnum.MoveLocalZ_FromZero => Move(Vector3.Zero, new(0, 0, amplitude)),
            TweenLibAnimationTypeEnum.MoveLeftToZero => Move(new(-amplitude, 0, 0), Vector3.Zero),
            TweenLibAnimationTypeEnum.MoveLocalX_ToZero => Move(new(amplitude, 0, 0), Vector3.Zero),
            TweenLibAnimationTypeEnum.MoveLocalX_FromZero => Move(Vector3.Zero, new(amplitude, 0, 0)),
            TweenLibAnimationTypeEnum.AlphaZeroToTarget => Fade(0, amplitude),
            TweenLibAnimationTypeEnum.AlphaTargetToZero => Fade(amplitude, 0),
            _ => null,
        };
        return animationType == TweenLibAnimationTypeEnum.Immediate ? tween : tween?.SetEase(ease);

        Tween Scale(float from, float to) => target.ScaleTo(to, duration).From(new(from));
        Tween Move(Vector3 from, Vector3 to) => target.MoveLocalTo(to, duration).From(from);

        Tween Fade(float from, float to)
        {
            var group = target.SceneObject.Get<CanvasGroup>()
                ?? throw new InvalidOperationException($"\"{target.SceneObject.Name}\" has no canvas group to fade.");
            return group.FadeTo(to, duration).From(from);
        }
    }
}

public static class TweenLibUtils
{
    /// <param name="normalizedTime">Clamped to the range from 0 to 1.</param>
    /// <param name="easeTypeString">Name of an <see cref="Ease"/>, letter for letter; an unknown one throws.</param>
    public static float GetEaseValue(float normalizedTime, string easeTypeString) => Easing.At(Easing.Parse(easeTypeString), normalizedTime);

    /// <summary>Lets the target swell once, to draw attention to it.</summary>
    public static Sequence ShowAttention(Transform target, float duration) => new Sequence(target)
        .Append(target.ScaleTo(1.2f, duration / 2))
        .Append(target.ScaleTo(1, duration / 2))
        .SetEase(Ease.OutQuad);
}

/// <summary>The ways in which a thing comes and goes.</summary>
public enum TweenLibAnimationTypeEnum
{
    None = 0,
    Immediate = 1,
    LocalScale_OneToZero = 2,
    LocalScale_ZeroToOne = 3,
    MoveY_UpToZero = 20,
    MoveLocalY_FromZero = 24,
    MoveLocalY_ToZero = 28,
    MoveDownFromZero = 32,
    MoveBackToZero = 40,
    MoveLocalZ_ToZero = 41,
    MoveLocalZ_FromZero = 42,
    MoveLeftToZero = 60,
    MoveLocalX_ToZero = 61,
    MoveLocalX_FromZero = 62,
    ScaleCurrentToTarget = 70,
    LocalScale_TargetToOne = 71,
    AlphaZeroToTarget = 72,
    AlphaTargetToZero = 73,
    LocalScale_OneToTarget = 74,
}
