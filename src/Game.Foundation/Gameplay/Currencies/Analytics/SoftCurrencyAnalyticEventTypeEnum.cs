namespace Gameplay.Currencies.Analytics;

/// <summary>Names of events that are sent as they stand.</summary>
public enum SoftCurrencyAnalyticEventTypeEnum
{
    soft_purchase_fail = 0,
    soft_purchase_success = 1,
    soft_currency_changed = 2,
}
