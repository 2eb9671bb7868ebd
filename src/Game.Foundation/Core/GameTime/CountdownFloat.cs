namespace Core.GameTime;

/// <summary>Counts seconds of the game's clock down. It can be started again at any time.</summary>
public sealed class CountdownFloat : IDisposable
{
    const float EPSILON = 0.001f;

    readonly IGameTimeService _gameTimeService;
    bool _isActive;
    float _elapsed, _total;

    public CountdownFloat(IGameTimeService gameTimeService)
    {
        _gameTimeService = gameTimeService;
        gameTimeService.ScaledTick += OnTick;
    }

    /// <summary>With the share of the time that is left, and once more with 1 when the time is up.</summary>
    public event Action<float>? ElapsedChangedNormalized;
    public event Action? TimeReached;

    /// <summary>Stands still as long as this is true.</summary>
    public Func<bool>? WaitsWhile { get; init; }

    public float ElapsedNormalized => Math.Clamp(_elapsed / MathF.Max(_total, EPSILON), 0, 1);

    public void Start(float duration)
    {
        _elapsed = _total = duration;
        _isActive = true;
    }

    public void Stop() => _isActive = false;

    void OnTick(TimeInfo time)
    {
        if (!_isActive || WaitsWhile?.Invoke() == true) return;
        _elapsed -= time.DeltaTime;
        ElapsedChangedNormalized?.Invoke(ElapsedNormalized);
        if (_elapsed >= EPSILON) return;
        _isActive = false;
        TimeReached?.Invoke();
        ElapsedChangedNormalized?.Invoke(1);
    }

    public void Dispose() => _gameTimeService.ScaledTick -= OnTick;
}
