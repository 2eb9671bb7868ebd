namespace Core.GameTime;

/// <summary>The game's clock: can be slowed, sped up and stopped without touching the engine's time.</summary>
public interface IGameTimeService : IFrameTickEvents
{
    /// <summary>While false, time stands still and no event is raised.</summary>
    bool IsEnabled { get; set; }
    float Scale { get; set; }
    float SessionUnscaledTime { get; }
    float SessionScaledTime { get; }

    /// <summary>Seconds of the engine's frame, without regard to <see cref="Scale"/>.</summary>
    float DeltaTime { get; }

    event Action<TimeInfo> UnscaledTick;
    event Action<TimeInfo> ScaledTick;
    event Action<TimeInfo> ScaledLateTick;

    /// <summary>With the scaled seconds since the previous one.</summary>
    event Action<float> OneScaledSecondTicked;
}

public sealed class GameTimeService : IGameTimeService, IDisposable
{
    readonly IEngineLifecycle _engineLifecycle;
    readonly TickerWithInterval _oneSecondTicker;
    readonly EngineEvent<float> _frameTick = new(), _lateUpdateTick = new(), _oneScaledSecondTicked = new();
    readonly EngineEvent<TimeInfo> _unscaledTick = new(), _scaledTick = new(), _scaledLateTick = new();

    // Double: a float would stand still after some days.
    double _unscaledTime, _scaledTime;

    public GameTimeService(IEngineLifecycle engineLifecycle)
    {
        _engineLifecycle = engineLifecycle;
        engineLifecycle.FrameTick += OnFrameTick;
        engineLifecycle.LateUpdateTick += OnLateUpdateTick;
        _oneSecondTicker = new(this);
        _oneSecondTicker.IntervalTick += _oneScaledSecondTicked.Invoke;
    }

    public event Action<float> FrameTick { add => _frameTick.AddListener(value); remove => _frameTick.RemoveListener(value); }
    public event Action<float> LateUpdateTick { add => _lateUpdateTick.AddListener(value); remove => _lateUpdateTick.RemoveListener(value); }
    public event Action<TimeInfo> UnscaledTick { add => _unscaledTick.AddListener(value); remove => _unscaledTick.RemoveListener(value); }
    public event Action<TimeInfo> ScaledTick { add => _scaledTick.AddListener(value); remove => _scaledTick.RemoveListener(value); }
    public event Action<TimeInfo> ScaledLateTick { add => _scaledLateTick.AddListener(value); remove => _scaledLateTick.RemoveListener(value); }

    public event Action<float> OneScaledSecondTicked
    {
        add => _oneScaledSecondTicked.AddListener(value);
        remove => _oneScaledSecondTicked.RemoveListener(value);
    }

    public bool IsEnabled { get; set; } = true;
    public float Scale { get; set; } = 1;
    public float SessionUnscaledTime => (float)_unscaledTime;
    public float SessionScaledTime => (float)_scaledTime;
    public float DeltaTime => EngineTime.Delta;

    void OnFrameTick(float engineDelta)
    {
        if (!IsEnabled) return;
        float scaled = engineDelta * Scale, unscaled = EngineTime.UnscaledDelta;
        _unscaledTime += unscaled;
        _scaledTime += scaled;
        _frameTick.Invoke(scaled);
        _unscaledTick.Invoke(new(SessionUnscaledTime, unscaled));
        _scaledTick.Invoke(new(SessionScaledTime, scaled));
    }

    void OnLateUpdateTick(float engineDelta)
    {
        if (!IsEnabled) return;
        float scaled = engineDelta * Scale;
        _lateUpdateTick.Invoke(scaled);
        _scaledLateTick.Invoke(new(SessionScaledTime, scaled));
    }

    public void Dispose()
    {
        _engineLifecycle.FrameTick -= OnFrameTick;
        _engineLifecycle.LateUpdateTick -= OnLateUpdateTick;
        _oneSecondTicker.Dispose();
    }
}

/// <param name="TotalTime">Seconds since the clock started.</param>
/// <param name="DeltaTime">Seconds of this tick.</param>
public readonly record struct TimeInfo(float TotalTime, float DeltaTime)
{
    public int DeltaTimeMillis => (int)(DeltaTime * 1000);
}
