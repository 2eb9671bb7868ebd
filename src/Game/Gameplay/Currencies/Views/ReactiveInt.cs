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
        ValueChanged = null;
        _isDisposed = true;
    }

    IEnumerator CountTo(int target)
    {
        long start = Value;
        for (float elapsed = EngineTime.Delta; elapsed < AnimationDuration; elapsed += EngineTime.Delta)
        {
            Set((int)(start + (target - start) * (double)(elapsed / AnimationDuration)));
            yield return null;
        }
        Set(target);
    }

    void Set(int value)
    {
        Value = value;
        ValueChanged?.Invoke(value);
    }
}
