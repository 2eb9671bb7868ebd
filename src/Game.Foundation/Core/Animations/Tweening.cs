using System.Collections;

namespace Core.Animations.State;

public static class Tweening
{
    /// <summary>A routine that animates a number from start to end in scaled time.</summary>
    /// <param name="step">Called with the value in each frame: first with the start, and last with the end.</param>
    /// <param name="start">The first value.</param>
    /// <param name="end">The last value.</param>
    /// <param name="time">Seconds.</param>
    /// <param name="curve">The share of the way for each share of the time.</param>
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
