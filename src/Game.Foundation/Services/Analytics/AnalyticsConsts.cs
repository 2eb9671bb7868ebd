namespace Services.Analytics;

public static class AnalyticsConsts
{
    public static IReadOnlyDictionary<string, object?> DEFAULT_CONFIG => new Dictionary<string, object?>
    {
        [nameof(AnalyticsProjectConfigKeyEnum.AnalyticsConfig)] = new AnalyticsConfig(
            [nameof(AnalyticsTypeEnum.Engine), nameof(AnalyticsTypeEnum.Firebase), nameof(AnalyticsTypeEnum.AppMetrica)],
            new()
            {
                [nameof(AnalyticsTypeEnum.Engine)] =
                [
                    "popup_opened", "navigated", "soft_purchase_success", "soft_purchase_fail", "soft_currency_changed", "reward_received", "room_exit",
                    "dice_roll_started", "m2_merge", "m2_remove", "m2_add_to_field", "m2_mission_done", "m2_order_done", "m2_level_changed",
                ],
            }),
    };
}

public enum AnalyticsProjectConfigKeyEnum
{
    AnalyticsConfig = 0,
}

/// <summary>Which receivers get events, and which events are blocked for each of them. Names are case-sensitive.</summary>
public sealed class AnalyticsConfig(string[] allowedAnalytics, Dictionary<string, string[]?> eventsBlockedByAnalytics)
{
    public AnalyticsConfig() : this([], []) { }

    public string[] AllowedAnalytics { get; private set; } = allowedAnalytics;
    public Dictionary<string, string[]?> EventsBlockedByAnalytics { get; private set; } = eventsBlockedByAnalytics;

    public bool CheckIfAnalyticsAllowed(string analyticsName) => AllowedAnalytics.Contains(analyticsName);

    public bool CheckIfEventBlocked(string analyticsName, string eventName) =>
        EventsBlockedByAnalytics.GetValueOrDefault(analyticsName)?.Contains(eventName) == true;
}
