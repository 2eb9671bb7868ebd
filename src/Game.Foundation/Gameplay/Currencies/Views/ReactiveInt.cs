using System.Collections;
using Core.Coroutines;

namespace Gameplay.Currencies.Views;

/// <summary>A whole number that counts towards its new value.</summary>
public sealed class ReactiveInt(ICoroutineService coroutineService, int value) : IDisposable
{
    /// <summary>Seconds.</summary>
    public const float AnimationDuration = 0.5f;

    Routine? _animation;
    bool _isDisposed;

    /// <summary>Also raised when the same value is set again.</summary>
    public event Action<int>? ValueChanged;

    /// <summary>Where it started, where it is going, and how far it has come, from 0 to 1.</summary>
    public event Action<int, int, float>? AnimationUpdated;

    public int Value { get; private set; } = value;

    public void SetValue(int value, bool animated)
    {
        if (_isDisposed) return;
        StopAnimation();
        if (animated && value != Value) _animation = coroutineService.StartCoroutine(CountTo(value));
        else Set(value);
    }

    public void StopAnimation()
    {
        coroutineService.StopCoroutine(_animation);
        _animation = null;
    }

    public void Dispose()
    {
        StopAnimation();
        (ValueChanged, AnimationUpdated) = (null, null);
        _isDisposed = true;
    }

    IEnumerator CountTo(int target)
    {
        int start = Value;
        for (float elapsed = EngineTime.Delta; elapsed < AnimationDuration; elapsed += EngineTime.Delta)
        {
            float progress = elapsed / AnimationDuration;
            Set((int)(start + ((long)target - start) * (double)progress));
            AnimationUpdated?.Invoke(start, target, progress);
            yield return null;
        }
        Set(target);
        AnimationUpdated?.Invoke(start, target, 1);
    }

    void Set(int value)
    {
        Value = value;
        ValueChanged?.Invoke(value);
    }
}
