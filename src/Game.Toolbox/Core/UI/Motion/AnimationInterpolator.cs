namespace Core.UI.Motion;

/// <summary>Animates a value over the game's time. It starts when it is created, and runs until it has arrived or is cancelled.</summary>
public sealed class AnimationInterpolator<T>
{
    readonly IGameTimeService _timeService;
    readonly Action<T> _mainAction;
    readonly Func<float, T> _interpolation;
    readonly float _duration;
    readonly Curve? _curve;
    readonly Action? _complete;
    float _timeLeft = 1;

    /// <param name="timeService">Provides the scaled time.</param>
    /// <param name="action">Called with the value in each frame.</param>
    /// <param name="interpolation">The value at a share of the way.</param>
    /// <param name="duration">Seconds.</param>
    /// <param name="curve">The share of the way for each share of the time.</param>
    /// <param name="complete">Run at the end, unless it was cancelled.</param>
    public AnimationInterpolator(
        IGameTimeService timeService, Action<T> action, Func<float, T> interpolation, float duration, Curve? curve = null, Action? complete = null)
    {
        (_timeService, _mainAction, _interpolation, _duration, _curve, _complete) = (timeService, action, interpolation, duration, curve, complete);
        CurrentValue = interpolation(1);
        timeService.ScaledTick += DoStep;
    }

    public bool IsOn { get; private set; } = true;
    public T CurrentValue { get; private set; }

    /// <summary>Ends it where it is, and runs what comes at the end.</summary>
    public void Stop()
    {
        Cancel();
        _complete?.Invoke();
    }

    public void Cancel()
    {
        _timeService.ScaledTick -= DoStep;
        IsOn = false;
    }

    void DoStep(TimeInfo time)
    {
        _timeLeft -= time.DeltaTime / _duration;
        CurrentValue = _interpolation(_curve?.At(1 - _timeLeft) ?? 1 - _timeLeft);
        _mainAction(CurrentValue);
        if (_timeLeft <= 0) Stop();
    }
}
