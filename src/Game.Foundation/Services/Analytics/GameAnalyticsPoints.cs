namespace Services.Analytics;

/// <summary>Tells how long the game took to start.</summary>
public sealed class GameLoadedAnalyticsPoint : EventBusAnalyticsPoint
{
    readonly double _startTime = EngineTime.RealNow;

    public GameLoadedAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<CommonGameEvents.GameLoadingStepEvent>(OnGameLoadingStep);

    void OnGameLoadingStep(CommonGameEvents.GameLoadingStepEvent loading)
    {
        double seconds = EngineTime.RealNow - _startTime;
        AnalyticsService.Report(nameof(AnalyticEventTypeEnum.app_init_duration), _ => new()
        {
            [nameof(AnalyticParameterType.value)] = seconds,
            [nameof(AnalyticParameterType.step)] = loading.Step.ToString(),
        });
    }
}

public sealed class LevelStartedAnalyticsPoint : EventBusAnalyticsPoint
{
    public LevelStartedAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<CommonGameEvents.LevelStartedEvent>(OnLevelStarted);

    void OnLevelStarted(CommonGameEvents.LevelStartedEvent level)
    {
        AnalyticsService.CallEvent(new Dictionary<AnalyticsTypeEnum, AnalyticEventData>
        {
            [AnalyticsTypeEnum.Engine] = Create(),
            [AnalyticsTypeEnum.AppMetrica] = Create(),
            [AnalyticsTypeEnum.Firebase] = new(FirebaseNames.LevelStart, new() { [FirebaseNames.LevelName] = level.LevelInfo }),
        }, addCommonParams: true);

        AnalyticEventData Create() => new(nameof(AnalyticEventTypeEnum.level_start), new()
        {
            [nameof(AnalyticParameterType.level)] = level.LevelIndex,
            [nameof(AnalyticParameterType.level_id)] = level.LevelId,
        });
    }
}

public sealed class LevelEndedAnalyticsPoint : EventBusAnalyticsPoint
{
    public LevelEndedAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<CommonGameEvents.LevelEndedEvent>(OnLevelEnded);

    void OnLevelEnded(CommonGameEvents.LevelEndedEvent level) => AnalyticsService.CallEvent(new Dictionary<AnalyticsTypeEnum, AnalyticEventData>
    {
        [AnalyticsTypeEnum.Engine] = new(nameof(AnalyticEventTypeEnum.level_end), new()
        {
            [nameof(AnalyticParameterType.level_id)] = level.LevelInfo,
            [nameof(AnalyticParameterType.level)] = level.LevelIndex,
            [nameof(AnalyticParameterType.reason)] = "win",
        }),
        [AnalyticsTypeEnum.AppMetrica] = new(nameof(AnalyticEventTypeEnum.level_end), new()
        {
            [nameof(AnalyticParameterType.level_id)] = level.LevelInfo,
            [nameof(AnalyticParameterType.level)] = level.LevelIndex,
        }),
        [AnalyticsTypeEnum.Firebase] = new(FirebaseNames.LevelEnd, new() { [FirebaseNames.LevelName] = level.LevelInfo }),
    }, addCommonParams: true);
}
