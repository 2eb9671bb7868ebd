namespace Services.Analytics.Points;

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
