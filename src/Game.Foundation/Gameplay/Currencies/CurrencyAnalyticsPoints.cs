using Services.Analytics;

namespace Gameplay.Currencies;

public sealed class GameBalanceChangedAnalyticsPoint : EventBusAnalyticsPoint
{
    public GameBalanceChangedAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<GameCurrencyGameEvents.SoftCurrencyChangedEvent>(OnChanged);

    void OnChanged(GameCurrencyGameEvents.SoftCurrencyChangedEvent change)
    {
        const string name = nameof(SoftCurrencyAnalyticEventTypeEnum.soft_currency_changed);
        AnalyticsService.CallEvent(new Dictionary<AnalyticsTypeEnum, AnalyticEventData>
        {
            [AnalyticsTypeEnum.Engine] = new(name, Describe(change, AnalyticParameterType.value)),
            [AnalyticsTypeEnum.AppMetrica] = new(name, Describe(change, AnalyticParameterType.delta)),
            [AnalyticsTypeEnum.Firebase] = new(change.Delta < 1 ? FirebaseNames.SpendVirtualCurrency : FirebaseNames.EarnVirtualCurrency,
                Describe(change, AnalyticParameterType.delta)),
        }, addCommonParams: true);
    }

    static Dictionary<string, object?> Describe(GameCurrencyGameEvents.SoftCurrencyChangedEvent change, AnalyticParameterType delta) => new()
    {
        [nameof(AnalyticParameterType.soft_currency)] = change.CurrencyString,
        [nameof(AnalyticParameterType.oldValueInt)] = change.OldValue,
        [delta.ToString()] = change.Delta,
        [nameof(AnalyticParameterType.newValueInt)] = change.NewValue,
        [nameof(AnalyticParameterType.requestPoint)] = change.RequestLocationInfo,
    };
}

public sealed class SoftPurchaseSuccessAnalyticsPoint : EventBusAnalyticsPoint
{
    public SoftPurchaseSuccessAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<GameCurrencyGameEvents.SoftPurchaseSuccessEvent>(OnPurchased);

    void OnPurchased(GameCurrencyGameEvents.SoftPurchaseSuccessEvent purchase)
    {
        const string name = nameof(SoftCurrencyAnalyticEventTypeEnum.soft_purchase_success);
        AnalyticsService.CallEvent(new Dictionary<AnalyticsTypeEnum, AnalyticEventData>
        {
            [AnalyticsTypeEnum.Engine] = new(name, new()
            {
                [nameof(AnalyticParameterType.soft_id)] = purchase.Info,
                [nameof(AnalyticParameterType.price)] = purchase.FirstPriceValue,
                [nameof(AnalyticParameterType.soft_currency)] = purchase.FirstCurrency,
            }),
            [AnalyticsTypeEnum.AppMetrica] = new(name, new()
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

public sealed class SoftPurchaseNotEnoughAnalyticsPoint : EventBusAnalyticsPoint
{
    readonly IGameCurrencyService _gameCurrencyService;

    public SoftPurchaseNotEnoughAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus, IGameCurrencyService gameCurrencyService)
        : base(analyticsService, eventBus)
    {
        _gameCurrencyService = gameCurrencyService;
        eventBus.Subscribe<GameCurrencyGameEvents.SoftPurchaseFailedEvent>(OnFailed);
    }

    void OnFailed(GameCurrencyGameEvents.SoftPurchaseFailedEvent failure) =>
        AnalyticsService.Report(nameof(SoftCurrencyAnalyticEventTypeEnum.soft_purchase_fail), _ => new()
        {
            [nameof(AnalyticParameterType.soft_id)] = failure.Info,
            [nameof(AnalyticParameterType.price)] = failure.FirstPriceValue,
            [nameof(AnalyticParameterType.error)] = failure.Info,
            [nameof(AnalyticParameterType.soft_currency)] = failure.FirstCurrency,
            [nameof(AnalyticParameterType.balance)] = _gameCurrencyService.GetBalanceValue(failure.FirstCurrency),
        });
}

/// <summary>Names of events that are sent as they stand.</summary>
public enum SoftCurrencyAnalyticEventTypeEnum
{
    soft_purchase_fail = 0,
    soft_purchase_success = 1,
    soft_currency_changed = 2,
}
