using System.Collections;
using Core.Coroutines;

namespace Core;

/// <summary>A shown value that runs after the actual one, for bars that fill.</summary>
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
    /// <param name="isImmediate">Shows it at once and tells nobody.</param>
    public void SetActualValue(T newValue, bool isImmediate = false)
    {
        _actualValue = newValue;
        if (isImmediate) Actualize(0);
    }

    /// <summary>
    /// Moves the shown value, from where it stands, to the actual one of this moment. Without a duration it is there at once, and nobody is told.
    /// </summary>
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

    /// <summary>The step may be a little more than 1 in the frame that passes it.</summary>
    protected abstract T UpdateDelayedValue(T startValue, T targetValue, float step);
}
