using Infrastructure.Stores;
using Services.Analytics;

namespace Services.Store.Analytics;

/// <summary>Base of the reports about purchases for money.</summary>
public abstract class IAPPurchaseAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : EventBusAnalyticsPoint(analyticsService, eventBus)
{
    static readonly AnalyticsTypeEnum[] Receivers = [AnalyticsTypeEnum.Engine, AnalyticsTypeEnum.AppMetrica, AnalyticsTypeEnum.Firebase];

    /// <summary>The same for every receiver: the product, and one thing more.</summary>
    protected void Report(IAPAnalyticEventTypeEnum name, StoreProduct product, AnalyticParameterType parameter, string? value) =>
        AnalyticsService.CallEvent(Receivers.ToDictionary(static receiver => receiver, _ => new AnalyticEventData(name.ToString(), new()
        {
            [nameof(AnalyticParameterType.iap_id)] = product.Definition.Id,
            [nameof(AnalyticParameterType.iap_type)] = product.Definition.Type.ToString(),
            [nameof(AnalyticParameterType.iap_price)] = (float)(product.Metadata?.LocalizedPrice ?? 0),
            [nameof(AnalyticParameterType.iap_currency_iso)] = product.Metadata?.IsoCurrencyCode,
            [parameter.ToString()] = value,
        })), addCommonParams: true);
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
