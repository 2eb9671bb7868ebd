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

public sealed class CurrentSessionTimeConditionRuntime(CurrentSessionTimeConditionConfig config, IEngineLifecycle lifecycle, IGameTimeService gameTime)
    : ConditionRuntime(config)
{
    readonly TickerWithInterval _ticker = new(lifecycle, () => config.TickInterval);

    protected internal override void OnStart()
    {
        _ticker.IntervalTick += _ =>
        {
            CheckIfReady();
            if (config.IsDisposeOnPass && IsPassed) Dispose();
        };
        CheckIfReady();
    }

    protected override bool Evaluate() => ConditionUtils.CheckComparisonIsPassed(config.CompareType, gameTime.SessionScaledTime, config.ThresholdSec);
    protected override void OnDispose() => _ticker.Dispose();
}

public sealed class CurrentSessionTimeConditionRuntimeFactory(IEngineLifecycle lifecycle, IGameTimeService gameTime)
    : ConditionRuntimeFactory<CurrentSessionTimeConditionConfig>(config => new CurrentSessionTimeConditionRuntime(config, lifecycle, gameTime));
