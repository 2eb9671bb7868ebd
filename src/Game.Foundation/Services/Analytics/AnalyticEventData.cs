using Core;
using Services.JsonSerialization;

namespace Services.Analytics;

/// <param name="Parameters">Numbers, booleans, texts or null by name. The common parameters are written into it.</param>
public readonly record struct AnalyticEventData(string EventName, Dictionary<string, object?>? Parameters)
{
    public override string ToString() => $"EventName: {EventName}, Parameters: {Parameters.AsString()}";
}

/// <summary>Names of events that are sent as they stand.</summary>
public enum AnalyticEventTypeEnum
{
    retention_day = 0,
    popup_opened = 1,
    ad_impression = 2,
    ad_impression_custom = 3,
    ad_run_called = 4,
    level_start = 5,
    level_end = 6,
    af_login = 7,
    af_level_achieved = 8,
    af_tutorial_completion = 9,
    af_purchase = 10,
    app_update_clicked = 11,
    auth_success = 12,
    ab = 13,
    app_synced = 14,
    rating_selected = 15,
    app_init_duration = 16,
    tutorial_step_started = 17,
    room_exit = 18,
    hidden_prize_taken = 19,
    navigated = 20,
    analytic_handler_added = 21,
    reward_received = 22,
}

/// <summary>The receivers of analytics events, as flags. Configurations know them by these names.</summary>
[Flags]
[JsonByName]
public enum AnalyticsTypeEnum
{
    Firebase = 1,
    Engine = 2,
    Appsflyer = 4,
    AppMetrica = 8,
    MyTracker = 16,
    None = 16,
}
