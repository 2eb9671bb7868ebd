namespace Services.Analytics;

/// <summary>The one door for analytics events.</summary>
public interface IAnalyticsService : IService
{
    /// <summary>Replaces an earlier receiver with the same flag.</summary>
    void Register(IAnalyticsHandler analyticsHandler);

    void CallEvent(IReadOnlyDictionary<AnalyticsTypeEnum, AnalyticEventData>? events, bool addCommonParams);
}
