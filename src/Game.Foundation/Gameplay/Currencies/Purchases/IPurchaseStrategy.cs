namespace Gameplay.Currencies.Purchases;

public enum PurchaseButtonStrategyEnum { None = 0, GameCurrency = 10, ByWatchAds = 20, GameCurrencyPercent = 30 }

/// <summary>One way to pay: what the button shows, and what a tap does.</summary>
public interface IPurchaseStrategy : IDisposable
{
    string ProductId { get; }
    Price? Price { get; }

    /// <summary>What was paid, for the player.</summary>
    string PurchaseResultInfo { get; }

    bool IsEnough { get; }
    PurchaseButtonStrategyEnum StrategyType { get; }
    void Purchase(PurchaseByStrategyParams args);
    void Setup(Price price, PurchaseRequestDescription description);
    (string Currency, string Price) PriceDescriptionInfo { get; }
}
