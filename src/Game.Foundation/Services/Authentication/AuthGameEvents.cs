using Services.Analytics;

namespace Services.Authentication;

public static class AuthGameEvents
{
    /// <summary>The player has a session. Once per run.</summary>
    public sealed class AuthenticateSuccessEvent(AuthData authData) : GameEvent
    {
        public AuthData AuthData { get; } = authData;
    }

    /// <summary>A cloud save found no session.</summary>
    public sealed class TryReconnectEvent : GameEvent;
}

public sealed class AuthSuccessAnalyticsPoint : EventBusAnalyticsPoint
{
    public AuthSuccessAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<AuthGameEvents.AuthenticateSuccessEvent>(OnAuthenticated);

    void OnAuthenticated(AuthGameEvents.AuthenticateSuccessEvent success) => AnalyticsService.Report(nameof(AnalyticEventTypeEnum.auth_success), _ => new()
    {
        [nameof(AnalyticParameterType.mode)] = success.AuthData.AuthMode.ToString(),
        [nameof(AnalyticParameterType.player_id)] = success.AuthData.PlayerId,
    });
}
