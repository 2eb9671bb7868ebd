using System.Collections;

namespace Core.Animations.State;

public static class Tweening
{
    /// <summary>A number over scaled time, as a routine.</summary>
    /// <param name="step">Told the value in each frame, the start at once and the end at last.</param>
    /// <param name="start">The first value.</param>
    /// <param name="end">The last value.</param>
    /// <param name="time">Seconds.</param>
    /// <param name="curve">Bends the way.</param>
    /// <param name="onDone">Run after the last value.</param>
    public static IEnumerator FloatFromTo(Action<float>? step, float start, float end, float time, Curve curve, Action? onDone = null)
    {
        for (float t = 0; t < 1; t += EngineTime.Delta / time)
        {
            step?.Invoke(start + (end - start) * curve.At(t));
            yield return null;
        }
        step?.Invoke(end);
        onDone?.Invoke();
    }
}
