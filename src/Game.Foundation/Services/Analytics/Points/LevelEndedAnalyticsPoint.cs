namespace Services.Analytics.Points;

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
