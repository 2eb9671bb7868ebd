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

/// <summary>Passes at its first tick. Each reset, by a combined condition, draws the time until it passes again.</summary>
public sealed class IntervalTimeConditionRuntime(IntervalGameConditionConfig config, IGameTimeService gameTime, IRandomService random)
    : ConditionRuntime(config)
{
    float _lastResetTime, _currentInterval;
    bool _isReady;

    protected internal override void OnStart() => Watch(h => gameTime.ScaledTick += h, h => gameTime.ScaledTick -= h, (TimeInfo _) =>
    {
        if (_isReady || !IsPassed) return;
        _isReady = true;
        Ready();
    });

    protected override bool Evaluate() => gameTime.SessionScaledTime - _lastResetTime > _currentInterval;

    protected override void AfterReset() =>
        (_lastResetTime, _currentInterval, _isReady) =
            (gameTime.SessionScaledTime, random.NextFloatInRange(config.IntervalSecMin, config.IntervalSecMax), false);
}

public sealed class IntervalTimeConditionRuntimeFactory(IGameTimeService gameTime, IRandomService random)
    : ConditionRuntimeFactory<IntervalGameConditionConfig>(config => new IntervalTimeConditionRuntime(config, gameTime, random));
