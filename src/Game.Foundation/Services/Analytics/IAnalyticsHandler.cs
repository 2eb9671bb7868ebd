namespace Services.Analytics;

/// <summary>A receiver of analytics events.</summary>
public interface IAnalyticsHandler
{
    AnalyticsTypeEnum AnalyticsType { get; }
    void LogEvent(string eventName, Dictionary<string, object?> parameters);
}
