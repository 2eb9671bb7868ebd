using Services.Analytics;

namespace Gameplay.Currencies.Analytics;

public sealed class SoftPurchaseNotEnoughAnalyticsPoint : EventBusAnalyticsPoint
{
    static readonly AnalyticsTypeEnum[] Receivers = [AnalyticsTypeEnum.Engine, AnalyticsTypeEnum.AppMetrica, AnalyticsTypeEnum.Firebase];

    readonly IGameCurrencyService _gameCurrencyService;

    public SoftPurchaseNotEnoughAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus, IGameCurrencyService gameCurrencyService)
        : base(analyticsService, eventBus)
    {
        _gameCurrencyService = gameCurrencyService;
        eventBus.Subscribe<GameCurrencyGameEvents.SoftPurchaseFailedEvent>(OnFailed);
    }

    void OnFailed(GameCurrencyGameEvents.SoftPurchaseFailedEvent failure) =>
        AnalyticsService.CallEvent(Receivers.ToDictionary(static receiver => receiver, _ => new AnalyticEventData(
            nameof(SoftCurrencyAnalyticEventTypeEnum.soft_purchase_fail),
            new()
            {
                [nameof(AnalyticParameterType.soft_id)] = failure.Info,
                [nameof(AnalyticParameterType.price)] = failure.FirstPriceValue,
                [nameof(AnalyticParameterType.error)] = failure.Info,
                [nameof(AnalyticParameterType.soft_currency)] = failure.FirstCurrency,
                [nameof(AnalyticParameterType.balance)] = _gameCurrencyService.GetBalanceValue(failure.FirstCurrency),
            })), addCommonParams: true);
}
