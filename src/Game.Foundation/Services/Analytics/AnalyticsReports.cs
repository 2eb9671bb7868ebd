namespace Services.Analytics;

public static class AnalyticsReports
{
    static readonly AnalyticsTypeEnum[] Receivers = [AnalyticsTypeEnum.Engine, AnalyticsTypeEnum.AppMetrica, AnalyticsTypeEnum.Firebase];

    /// <summary>Sends an event, with the common parameters, to the three receivers of the game's own events.</summary>
    /// <param name="eventName">In lower case, like all event names.</param>
    /// <param name="parameters">Called once for each receiver: some may want a value in another form.</param>
    public static void Report(
        this IAnalyticsService analytics, string eventName, Func<AnalyticsTypeEnum, Dictionary<string, object?>> parameters) => analytics.CallEvent(
        Receivers.ToDictionary(static receiver => receiver, receiver => new AnalyticEventData(eventName, parameters(receiver))), addCommonParams: true);
}
