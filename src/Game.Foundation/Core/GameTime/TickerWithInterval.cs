namespace Core.GameTime;

public interface ITickable
{
    /// <summary>With the seconds since the previous one.</summary>
    event Action<float> IntervalTick;
}

/// <summary>Ticks each time an interval has passed. A long frame gives one tick that carries all of its time.</summary>
public sealed class TickerWithInterval : ITickable, IDisposable
{
    readonly IFrameTickEvents _source;
    readonly Func<float>? _intervalGetter;
    float _interval;
    float _elapsed;

    /// <param name="source">Gives the frames.</param>
    /// <param name="intervalGetter">Seconds, read now and at each <see cref="Reset"/>; without it, one second.</param>
    public TickerWithInterval(IFrameTickEvents source, Func<float>? intervalGetter = null)
    {
        (_source, _intervalGetter) = (source, intervalGetter);
        Reset();
        source.FrameTick += OnFrameTick;
    }

    public event Action<float>? IntervalTick;
    public event Action? FrameTick;

    public void Reset() => _elapsed = _interval = _intervalGetter?.Invoke() ?? 1;

    void OnFrameTick(float delta)
    {
        FrameTick?.Invoke();
        _elapsed -= delta;
        if (_elapsed >= 0) return;
        float passed = _interval - _elapsed;
        _elapsed = _interval;
        IntervalTick?.Invoke(passed);
    }

    public void Dispose() => _source.FrameTick -= OnFrameTick;
}

/// <summary>Counts the whole cycles that have passed, for things that recharge.</summary>
public sealed class CyclesTicker(float interval, int elapsedSeconds)
{
    double _passed = elapsedSeconds;

    /// <summary>Seconds since the first cycle that is counted here began.</summary>
    public double PassedSec => _passed;

    /// <summary>Seconds until the next whole cycle.</summary>
    public float ElapsedInSec => (float)(interval - _passed % interval);

    public void Tick(float seconds) => _passed += seconds;

    public int CyclesCount() => (int)Math.Floor(_passed / interval);

    /// <summary>Drops the counted cycles and keeps the rest.</summary>
    public void Actualize() => _passed = Math.Max(0, _passed - (double)interval * CyclesCount());

    public void Reset(int elapsedSeconds) => _passed = elapsedSeconds;
}
