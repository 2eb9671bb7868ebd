using Services.JsonSerialization;

namespace Services.Analytics;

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
