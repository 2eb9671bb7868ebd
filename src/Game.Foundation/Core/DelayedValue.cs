using System.Collections;
using Core.Coroutines;

namespace Core;

/// <summary>A shown value that follows the actual one with a delay, for example in a progress bar.</summary>
public abstract class DelayedValue<T>(T currentValue, ICoroutineService coroutineService) where T : struct
{
    T _currentValue = currentValue, _actualValue = currentValue;
    Routine? _coroutine;

    /// <summary>The shown value has moved.</summary>
    public event Action<T>? ValueChanged;
    public event Action? ActualizationCompleted;

    public T CurrentValue
    {
        get => _currentValue;
        private set
        {
            _currentValue = value;
            ValueChanged?.Invoke(value);
        }
    }

    /// <param name="newValue">Where the shown value has to go.</param>
    /// <param name="isImmediate">Shows it at once, without raising an event.</param>
    public void SetActualValue(T newValue, bool isImmediate = false)
    {
        _actualValue = newValue;
        if (isImmediate) Actualize(0);
    }

    /// <summary>Animates the shown value from where it is to the actual one. Without a duration it jumps there, and no event is raised.</summary>
    public void Actualize(float duration)
    {
        coroutineService.StopCoroutine(_coroutine);
        if (duration > 0) _coroutine = coroutineService.StartCoroutine(StartActualizationAnimation(duration));
        else _currentValue = _actualValue;
    }

    public IEnumerator StartActualizationAnimation(float duration)
    {
        T start = CurrentValue, target = _actualValue;
        for (float step = 0; step < 1;)
        {
            step += EngineTime.Delta / duration;
            CurrentValue = UpdateDelayedValue(start, target, step);
            yield return null;
        }
        CurrentValue = UpdateDelayedValue(start, target, 1);
        ActualizationCompleted?.Invoke();
    }

    /// <summary>The step can exceed 1 a little; the last call passes exactly 1.</summary>
    protected abstract T UpdateDelayedValue(T startValue, T targetValue, float step);
}
