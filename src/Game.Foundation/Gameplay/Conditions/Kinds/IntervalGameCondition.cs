using Core.RandomValues;

namespace Gameplay.Conditions.Kinds;

/// <summary>Passes again and again, a random time after each reset.</summary>
public sealed class IntervalGameConditionConfig(int intervalSecMin, int intervalSecMax, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GameConditionTypeEnum.Interval), baseArgs)
{
    public IntervalGameConditionConfig() : this(0, 0) { }

    public int IntervalSecMin { get; private set; } = intervalSecMin;
    public int IntervalSecMax { get; private set; } = intervalSecMax;
}

/// <summary>Passes at its first tick, and from then on when the time drawn at the last reset has passed. A combined condition resets it.</summary>
public sealed class IntervalTimeConditionRuntime : ConditionRuntime
{
    readonly IntervalGameConditionConfig _config;
    readonly IGameTimeService _gameTimeService;
    readonly IRandomService _randomService;
    float _lastResetTime;
    float _currentInterval;
    bool _isReady;

    public IntervalTimeConditionRuntime(IntervalGameConditionConfig config, IGameTimeService gameTimeService, IRandomService randomService) : base(config)
    {
        (_config, _gameTimeService, _randomService) = (config, gameTimeService, randomService);
        gameTimeService.ScaledTick += OnScaledTick;
    }

    public override bool IsPassed => _gameTimeService.SessionScaledTime - _lastResetTime > _currentInterval;

    protected override void AfterReset()
    {
        _lastResetTime = _gameTimeService.SessionScaledTime;
        _currentInterval = _randomService.NextFloatInRange(_config.IntervalSecMin, _config.IntervalSecMax);
        _isReady = false;
    }

    protected override void OnDispose() => _gameTimeService.ScaledTick -= OnScaledTick;

    void OnScaledTick(TimeInfo time)
    {
        if (_isReady || !IsPassed) return;
        _isReady = true;
        Ready();
    }
}

public sealed class IntervalTimeConditionRuntimeFactory(IGameTimeService gameTimeService, IRandomService randomService)
    : ConditionRuntimeFactory<IntervalGameConditionConfig>
{
    protected override ConditionRuntime Make(IntervalGameConditionConfig config) => new IntervalTimeConditionRuntime(config, gameTimeService, randomService);
}
