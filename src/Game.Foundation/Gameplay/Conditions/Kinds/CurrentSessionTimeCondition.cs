namespace Gameplay.Conditions.Kinds;

/// <summary>Compares the seconds played in this session.</summary>
public sealed class CurrentSessionTimeConditionConfig(
    int thresholdSec, float tickInterval, bool isDisposeOnPass, CompareTypeEnum compareType, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GameConditionTypeEnum.SessionTime), baseArgs)
{
    public CurrentSessionTimeConditionConfig() : this(0, 0, CompareTypeEnum.NONE) { }

    public CurrentSessionTimeConditionConfig(int thresholdSec, float tickInterval, CompareTypeEnum compareType, BaseConditionParams? baseArgs = null)
        : this(thresholdSec, tickInterval, false, compareType, baseArgs) { }

    public int ThresholdSec { get; private set; } = thresholdSec;

    /// <summary>Seconds between two checks.</summary>
    public float TickInterval { get; private set; } = tickInterval;

    public bool IsDisposeOnPass { get; private set; } = isDisposeOnPass;
    public CompareTypeEnum CompareType { get; private set; } = compareType;
}

public sealed class CurrentSessionTimeConditionRuntime : ConditionRuntime
{
    readonly CurrentSessionTimeConditionConfig _config;
    readonly IGameTimeService _gameTimeService;
    readonly TickerWithInterval _ticker;

    public CurrentSessionTimeConditionRuntime(
        CurrentSessionTimeConditionConfig config, IEngineLifecycle engineLifecycle, IGameTimeService gameTimeService) : base(config)
    {
        (_config, _gameTimeService) = (config, gameTimeService);
        _ticker = new(engineLifecycle, () => config.TickInterval);
        _ticker.IntervalTick += OnIntervalTick;
        CheckIfReady();
    }

    public override bool IsPassed =>
        ConditionUtils.CheckComparisonIsPassed(_config.CompareType, _gameTimeService.SessionScaledTime, _config.ThresholdSec);

    protected override void OnDispose() => _ticker.Dispose();

    void OnIntervalTick(float passedSec)
    {
        CheckIfReady();
        if (_config.IsDisposeOnPass && IsPassed) Dispose();
    }
}

public sealed class CurrentSessionTimeConditionRuntimeFactory(IEngineLifecycle engineLifecycle, IGameTimeService gameTimeService)
    : ConditionRuntimeFactory<CurrentSessionTimeConditionConfig>
{
    protected override ConditionRuntime Make(CurrentSessionTimeConditionConfig config) =>
        new CurrentSessionTimeConditionRuntime(config, engineLifecycle, gameTimeService);
}
