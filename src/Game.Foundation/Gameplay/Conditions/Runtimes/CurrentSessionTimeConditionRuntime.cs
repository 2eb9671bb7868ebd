using Gameplay.Conditions.Kinds;

namespace Gameplay.Conditions.Runtimes;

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
