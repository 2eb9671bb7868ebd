namespace Services.Analytics;

/// <summary>Turns one thing that happens in a feature into analytics events.</summary>
public abstract class AnalyticsPoint
{
}
