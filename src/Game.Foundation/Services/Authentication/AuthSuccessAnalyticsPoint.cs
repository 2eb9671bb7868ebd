using Services.Analytics;

namespace Services.Authentication;

public sealed class AuthSuccessAnalyticsPoint : EventBusAnalyticsPoint
{
    public AuthSuccessAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<AuthGameEvents.AuthenticateSuccessEvent>(OnAuthenticated);

    void OnAuthenticated(AuthGameEvents.AuthenticateSuccessEvent success)
    {
        AnalyticsTypeEnum[] receivers = [AnalyticsTypeEnum.Engine, AnalyticsTypeEnum.AppMetrica, AnalyticsTypeEnum.Firebase];
        AnalyticsService.CallEvent(receivers.ToDictionary(static receiver => receiver, _ => new AnalyticEventData(
            nameof(AnalyticEventTypeEnum.auth_success),
            new()
            {
                [nameof(AnalyticParameterType.mode)] = success.AuthData.AuthMode.ToString(),
                [nameof(AnalyticParameterType.player_id)] = success.AuthData.PlayerId,
            })), addCommonParams: true);
    }
}
