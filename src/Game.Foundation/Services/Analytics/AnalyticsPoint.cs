namespace Services.Analytics;

/// <summary>Turns one thing that happens in a feature into analytics events.</summary>
public abstract class AnalyticsPoint
{
}

/// <summary>
/// Listens to one event of the bus for the whole run: a derived point subscribes in its constructor and calls the service once per event, with one
/// record for each receiver.
/// </summary>
public abstract class EventBusAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : AnalyticsPoint
{
    protected IAnalyticsService AnalyticsService { get; } = analyticsService;
    protected IEventBus EventBus { get; } = eventBus;
}
