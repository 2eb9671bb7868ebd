using System.Security.Cryptography;
using System.Text;
using Gameplay.Currencies;
using Infrastructure.Stores;
using Services.Analytics;

namespace Services.Store;

/// <summary>Base of the reports about purchases for money.</summary>
public abstract class IAPPurchaseAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : EventBusAnalyticsPoint(analyticsService, eventBus)
{
    /// <summary>The same for every receiver: the product, and one thing more.</summary>
    protected void Report(IAPAnalyticEventTypeEnum name, StoreProduct product, AnalyticParameterType parameter, string? value) =>
        AnalyticsService.Report(name.ToString(), _ => new()
        {
            [nameof(AnalyticParameterType.iap_id)] = product.Definition.Id,
            [nameof(AnalyticParameterType.iap_type)] = product.Definition.Type.ToString(),
            [nameof(AnalyticParameterType.iap_price)] = (float)(product.Metadata?.LocalizedPrice ?? 0),
            [nameof(AnalyticParameterType.iap_currency_iso)] = product.Metadata?.IsoCurrencyCode,
            [parameter.ToString()] = value,
        });
}

public sealed class IAPPurchaseStartAnalyticsPoint : IAPPurchaseAnalyticsPoint
{
    public IAPPurchaseStartAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<IAPPurchaseGameEvents.IAPPurchaseStartedEvent>(start => Report(
            IAPAnalyticEventTypeEnum.iap_purchase_started, start.Product, AnalyticParameterType.requestPoint, start.IAPPurchaseRequest?.RequestPoint));
}

public sealed class IAPPurchaseFailedAnalyticsPoint : IAPPurchaseAnalyticsPoint
{
    public IAPPurchaseFailedAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<IAPPurchaseGameEvents.IAPPurchaseFailedEvent>(failure => Report(
            IAPAnalyticEventTypeEnum.iap_purchase_failed, failure.Args.Product, AnalyticParameterType.reason, failure.Args.FailInfo));
}

public sealed class IAPPurchaseSuccessAnalyticsPoint : EventBusAnalyticsPoint
{
    public IAPPurchaseSuccessAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<IAPPurchaseGameEvents.IAPPurchaseSucceedEvent>(OnSucceeded);

    void OnSucceeded(IAPPurchaseGameEvents.IAPPurchaseSucceedEvent purchase) => AnalyticsService.CallEvent(new Dictionary<AnalyticsTypeEnum, AnalyticEventData>
    {
        [AnalyticsTypeEnum.Engine] = new(nameof(IAPAnalyticEventTypeEnum.iap_purchase_success), Describe(purchase)),
        [AnalyticsTypeEnum.AppMetrica] = new(nameof(IAPAnalyticEventTypeEnum.iap_purchase_success), Describe(purchase)),
        [AnalyticsTypeEnum.Firebase] = new(FirebaseNames.Purchase, new()
        {
            [FirebaseNames.Items] = purchase.StoreName,
            [FirebaseNames.Currency] = GameCurrencyConsts.USD,
            [FirebaseNames.Value] = PriceOf(purchase),
            [FirebaseNames.TransactionId] = purchase.Product.TransactionId ?? "",
            [FirebaseNames.ItemCategory] = purchase.Product.Definition.Type.ToString(),
            [FirebaseNames.ItemName] = purchase.Product.Definition.Id,
            [FirebaseNames.Price] = PriceOf(purchase),
        }),
    }, addCommonParams: true);

    static Dictionary<string, object?> Describe(IAPPurchaseGameEvents.IAPPurchaseSucceedEvent purchase) => new()
    {
        [nameof(AnalyticParameterType.iap_id)] = purchase.Product.Definition.Id,
        [nameof(AnalyticParameterType.iap_type)] = purchase.Product.Definition.Type.ToString(),
        [nameof(AnalyticParameterType.iap_price)] = PriceOf(purchase),
        [nameof(AnalyticParameterType.iap_currency_iso)] = GameCurrencyConsts.USD,
        [nameof(AnalyticParameterType.iap_price_local)] = (float)(purchase.Product.Metadata?.LocalizedPrice ?? 0),
        [nameof(AnalyticParameterType.iap_currency_iso_local)] = purchase.Product.Metadata?.IsoCurrencyCode,
        [nameof(AnalyticParameterType.iap_transaction_id)] = purchase.Product.TransactionId ?? "",
        [nameof(AnalyticParameterType.iap_receipt)] = Fingerprint(purchase.Product.Receipt),
    };

    static float PriceOf(IAPPurchaseGameEvents.IAPPurchaseSucceedEvent purchase) => purchase.IAPProductConfig?.PriceConfig?.PriceUsd ?? 0;

    /// <summary>Tells receipts apart. The receipt itself is a proof of payment and stays here.</summary>
    static string Fingerprint(string? receipt) =>
        string.IsNullOrEmpty(receipt) ? "" : Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(receipt)))[..16];
}

/// <summary>Names of events that are sent as they stand.</summary>
public enum IAPAnalyticEventTypeEnum
{
    iap_purchase_started = 0,
    iap_purchase_success = 1,
    iap_purchase_failed = 2,
}
