using Services.Analytics;

namespace Services.Navigation;

/// <summary>Tells which modes and popups the player goes to and leaves.</summary>
public sealed class GameLocationChangedAnalyticsPoint : EventBusAnalyticsPoint
{
    public GameLocationChangedAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<GameNavigationEvents.GameNavigationScopeChangedEvent>(OnScopeChanged);

    void OnScopeChanged(GameNavigationEvents.GameNavigationScopeChangedEvent change)
    {
        if (change.ChangeType is not (GameScopeChangeTypeEnum.AfterEnterCalled or GameScopeChangeTypeEnum.AfterExitCalled)) return;
        AnalyticsService.Report(nameof(AnalyticEventTypeEnum.navigated), _ => new()
        {
            [nameof(AnalyticParameterType.newLocation)] = change.ScopeChangeParams.NewScope.LocationInfo,
            [nameof(AnalyticParameterType.prevLocation)] = change.ScopeChangeParams.PrevScope.LocationInfo,
            [nameof(AnalyticParameterType.changeType)] = change.ChangeInfoString,
        });
    }
}
