using System.Numerics;

namespace Content.Ui.Kit;

/// <summary>The small motions that all elements share. Things are rubber: they overshoot once and settle.</summary>
public static class Moves
{
    /// <summary>A short pulse, for example when a counter has received something.</summary>
    public static void Hop(this SceneObject thing, float height = 1.2f) =>
        new Sequence(thing.Transform)
            .Append(thing.Transform.ScaleTo(height, 0.08f).SetEase(Ease.OutQuad))
            .Append(thing.Transform.ScaleTo(1, 0.16f).SetEase(Ease.OutBack));

    /// <summary>Shakes the element like a head that says no.</summary>
    public static void Refuse(this SceneObject thing)
    {
        var place = thing.RectTransform!;
        float moved = 0;
        Sound.Play("not_possible");
        Tweens.Value(0, 1, 0.25f, share => place.LocalPosition = Aside(place.LocalPosition, share), thing).SetEase(Ease.Linear);

        Vector3 Aside(Vector3 from, float share)
        {
            float aside = share >= 1 ? 0 : 10 * MathF.Sin(share * MathF.Tau * 3);
            from.X += aside - moved;
            moved = aside;
            return from;
        }
    }

    /// <summary>Comes out of nothing.</summary>
    public static ValueTween<Vector3> Pop(this Transform thing) => thing.ScaleTo(1, 0.3f).From(new(0.01f)).SetEase(Ease.OutBack);

    /// <summary>Comes out of nothing at a moment of a clip; before that it can't be seen.</summary>
    public static AnimationClip Pop(this AnimationClip clip, Transform thing, float start, float end) =>
        clip.Scale(thing, 0.01f, 0.01f, end: start).Scale(thing, 0.01f, 1, Ease.OutBack, start, end);
}
