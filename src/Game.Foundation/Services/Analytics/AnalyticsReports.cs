namespace Services.Analytics;

public static class AnalyticsReports
{
    static readonly AnalyticsTypeEnum[] Receivers = [AnalyticsTypeEnum.Engine, AnalyticsTypeEnum.AppMetrica, AnalyticsTypeEnum.Firebase];

    /// <summary>Tells the three receivers of the game's own events, with the common parameters.</summary>
    /// <param name="eventName">In lower case, as all of them.</param>
    /// <param name="parameters">Asked once for each receiver: they may want a value in another form.</param>
    public static void Report(
        this IAnalyticsService analytics, string eventName, Func<AnalyticsTypeEnum, Dictionary<string, object?>> parameters) => analytics.CallEvent(
        Receivers.ToDictionary(static receiver => receiver, receiver => new AnalyticEventData(eventName, parameters(receiver))), addCommonParams: true);
}
