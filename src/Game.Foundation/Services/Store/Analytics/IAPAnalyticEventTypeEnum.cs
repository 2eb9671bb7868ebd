namespace Services.Store.Analytics;

/// <summary>Names of events that are sent as they stand.</summary>
public enum IAPAnalyticEventTypeEnum
{
    iap_purchase_started = 0,
    iap_purchase_success = 1,
    iap_purchase_failed = 2,
}
