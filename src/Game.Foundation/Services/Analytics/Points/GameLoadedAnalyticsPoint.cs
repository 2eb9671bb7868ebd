namespace Services.Analytics.Points;

/// <summary>Tells how long the game took to start.</summary>
public sealed class GameLoadedAnalyticsPoint : EventBusAnalyticsPoint
{
    readonly double _startTime = EngineTime.RealNow;

    public GameLoadedAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<CommonGameEvents.GameLoadingStepEvent>(OnGameLoadingStep);

    void OnGameLoadingStep(CommonGameEvents.GameLoadingStepEvent loading)
    {
        double seconds = EngineTime.RealNow - _startTime;
        AnalyticsService.CallEvent(new Dictionary<AnalyticsTypeEnum, AnalyticEventData>
        {
            [AnalyticsTypeEnum.Engine] = Create(),
            [AnalyticsTypeEnum.AppMetrica] = Create(),
            [AnalyticsTypeEnum.Firebase] = Create(),
        }, addCommonParams: true);

        AnalyticEventData Create() => new(nameof(AnalyticEventTypeEnum.app_init_duration), new()
        {
            [nameof(AnalyticParameterType.value)] = seconds,
            [nameof(AnalyticParameterType.step)] = loading.Step.ToString(),
        });
    }
}
