using Services.Analytics;

namespace Gameplay.Currencies.Analytics;

public sealed class SoftPurchaseSuccessAnalyticsPoint : EventBusAnalyticsPoint
{
    public SoftPurchaseSuccessAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<GameCurrencyGameEvents.SoftPurchaseSuccessEvent>(OnPurchased);

    void OnPurchased(GameCurrencyGameEvents.SoftPurchaseSuccessEvent purchase)
    {
        const string Name = nameof(SoftCurrencyAnalyticEventTypeEnum.soft_purchase_success);
        AnalyticsService.CallEvent(new Dictionary<AnalyticsTypeEnum, AnalyticEventData>
        {
            [AnalyticsTypeEnum.Engine] = new(Name, new()
            {
                [nameof(AnalyticParameterType.soft_id)] = purchase.Info,
                [nameof(AnalyticParameterType.price)] = purchase.FirstPriceValue,
                [nameof(AnalyticParameterType.soft_currency)] = purchase.FirstCurrency,
            }),
            [AnalyticsTypeEnum.AppMetrica] = new(Name, new()
            {
                [nameof(AnalyticParameterType.soft_id)] = purchase.ProductId,
                [nameof(AnalyticParameterType.requestPoint)] = purchase.RequestPoint,
                [nameof(AnalyticParameterType.info)] = purchase.Info,
                [nameof(AnalyticParameterType.price)] = purchase.FirstPriceValue,
                [nameof(AnalyticParameterType.soft_currency)] = purchase.FirstCurrency,
            }),
            [AnalyticsTypeEnum.Firebase] = new(FirebaseNames.SpendVirtualCurrency, new()
            {
                [FirebaseNames.ItemName] = purchase.Info,
                [FirebaseNames.VirtualCurrencyName] = purchase.FirstCurrency,
                [FirebaseNames.Value] = purchase.FirstPriceValue,
            }),
        }, addCommonParams: true);
    }
}
