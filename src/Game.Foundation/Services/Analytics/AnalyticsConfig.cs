namespace Services.Analytics;

public enum AnalyticsProjectConfigKeyEnum
{
    AnalyticsConfig = 0,
}

/// <summary>Which receivers get events, and which events they don't. Names count exactly as they are written.</summary>
public sealed class AnalyticsConfig(string[] allowedAnalytics, Dictionary<string, string[]?> eventsBlockedByAnalytics)
{
    public AnalyticsConfig() : this([], []) { }

    public string[] AllowedAnalytics { get; private set; } = allowedAnalytics;
    public Dictionary<string, string[]?> EventsBlockedByAnalytics { get; private set; } = eventsBlockedByAnalytics;

    public bool CheckIfAnalyticsAllowed(string analyticsName) => AllowedAnalytics.Contains(analyticsName);

    public bool CheckIfEventBlocked(string analyticsName, string eventName) =>
        EventsBlockedByAnalytics.GetValueOrDefault(analyticsName)?.Contains(eventName) == true;
}
