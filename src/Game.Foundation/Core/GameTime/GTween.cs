using System.Collections;
using System.Numerics;

namespace Core.Coroutines;

/// <summary>
/// Small motions as routines, to be started on a component or yielded from another routine. If its object is destroyed, a motion just ends.
/// </summary>
public static class GTween
{
    /// <param name="report">Called with the value in each frame: first with the start, and last with the target.</param>
    /// <param name="start">The first value.</param>
    /// <param name="target">The last value.</param>
    /// <param name="time">Seconds.</param>
    /// <param name="ease">How it spreads over the time.</param>
    /// <param name="timeAlternatives">Goes on in real time while the game's time is slowed to less than half or stands still.</param>
    /// <param name="onComplete">Runs after the last value.</param>
    public static IEnumerator FloatAnim(
        Action<float> report, float start, float target, float time, EasingType ease, bool timeAlternatives = false, Action? onComplete = null)
    {
        for (float t = 0; t < 1; t += (timeAlternatives && EngineTime.Scale < 0.5f ? EngineTime.UnscaledDelta : EngineTime.Delta) / time)
        {
            report(start + (target - start) * Ease(ease, t));
            yield return null;
        }
        report(target);
        onComplete?.Invoke();
    }

    public static IEnumerator MoveTo(Transform? objectToMove, Vector3 newPos, float time, EasingType ease, Action? doAfterMove = null) =>
        Animate(objectToMove, static place => place.Position, static (place, value) => place.Position = value, newPos, time, ease, doAfterMove);

    public static IEnumerator MoveRectTransformTo(RectTransform? objectToMove, Vector2 newPos, float time, EasingType ease) => Animate(
        objectToMove, static place => new(place.AnchoredPosition, 0), static (place, value) => place.AnchoredPosition = new(value.X, value.Y),
        new(newPos, 0), time, ease);

    public static IEnumerator ScaleTo(
        Transform? objectToScale, Vector3 startScale, Vector3 targetScale, float time, EasingType ease, Action? doAfterScaleDone = null) =>
        Animate(objectToScale, _ => startScale, static (place, value) => place.LocalScale = value, targetScale, time, ease, doAfterScaleDone);

    /// <summary>Goes beyond the end and settles there.</summary>
    public static float Berp(float start, float end, float value)
    {
        float v = Math.Clamp(value, 0, 1), left = 1 - v;
        float share = (v + MathF.Pow(left, 2.2f) * MathF.Sin(v * MathF.PI * (0.2f + 2.5f * v * v * v))) * (1 + 1.2f * left);
        return start + (end - start) * share;
    }

    static IEnumerator Animate<T>(
        T? target, Func<T, Vector3> startGetter, Action<T, Vector3> set, Vector3 end, float time, EasingType ease, Action? onComplete = null)
        where T : Transform
    {
        if (!target.Exists()) yield break;
        var start = startGetter(target);
        for (float t = 0; t < 1; t += EngineTime.Delta / time)
        {
            set(target, start + (end - start) * Ease(ease, t));
            yield return null;
            if (!target.Exists()) yield break;
        }
        set(target, end);
        onComplete?.Invoke();
    }

    static float Ease(EasingType ease, float progress) => ease switch
    {
        EasingType.Step => progress < 0.5f ? 0 : 1,
        EasingType.Sine => Easing.At(Engine.Ease.InOutSine, progress),
        EasingType.Quadratic => Easing.At(Engine.Ease.InOutQuad, progress),
        EasingType.Cubic => Easing.At(Engine.Ease.InOutCubic, progress),
        EasingType.Quartic => Easing.At(Engine.Ease.InOutQuart, progress),
        EasingType.Quintic => Easing.At(Engine.Ease.InOutQuint, progress),
        _ => Easing.At(Engine.Ease.Linear, progress),
    };
}

/// <summary>How a <see cref="GTween"/> spreads over its time: all but the first two begin and end gently.</summary>
public enum EasingType
{
    /// <summary>Jumps to the end after half of the time.</summary>
    Step = 0,
    Linear = 1,
    Sine = 2,
    Quadratic = 3,
    Cubic = 4,
    Quartic = 5,
    Quintic = 6,
}
