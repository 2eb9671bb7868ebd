using System.Globalization;
using Gameplay.Currencies.Purchases;

namespace Gameplay.Currencies;

public static class GameCurrencyGameEvents
{
    /// <summary>Something was earned or spent.</summary>
    public sealed class SoftCurrencyChangedEvent(string currencyString, int delta, RechargeInfo rechargeInfo, int newValue, string requestLocationInfo)
        : GameEvent
    {
        public string CurrencyString { get; } = currencyString;
        public int Delta { get; } = delta;
        public RechargeInfo RechargeInfo { get; } = rechargeInfo;
        public int NewValue { get; } = newValue;
        public int OldValue => NewValue - Delta;
        public string RequestLocationInfo { get; } = requestLocationInfo;
    }

    public sealed class SoftPurchaseSuccessEvent(SoftPurchaseRequest request, Price? price) : GameEvent
    {
        public SoftPurchaseRequest Request { get; } = request;
        public Price? Price { get; } = price;
        public string? FirstCurrency => Price?.FirstCurrency;
        public string? FirstPriceValue => Price?.FirstPriceValue.ToString(CultureInfo.InvariantCulture);
        public string Info => Request.ProductInfo;
        public string ProductId => Request.ProductId;
        public string RequestPoint => Request.RequestPoint;
    }

    public sealed class SoftPurchaseFailedEvent(SoftPurchaseRequest request, Price? price, PurchaseFailArgs failArgs) : GameEvent
    {
        public SoftPurchaseRequest Request { get; } = request;
        public Price? Price { get; } = price;
        public PurchaseFailArgs FailArgs { get; } = failArgs;
        public string FirstCurrency => Price?.FirstCurrency ?? "";
        public string? FirstPriceValue => Price?.FirstPriceValue.ToString(CultureInfo.InvariantCulture);
        public string Info => Request.ProductInfo;
    }
}
