using Gameplay.Currencies.Purchases;

namespace Gameplay.Currencies.PurchaseButtons;

public interface IPurchaseButtonViewModel
{
    bool IsEnough { get; }
    PurchaseByStrategyButtonView? View { set; }
    PurchaseButtonStrategyEnum PurchaseType { get; }

    event Action? Updated;
    event Action? PurchaseSucceed;
    event Action<FailArgs>? PurchasedFailed;
    event Action<bool>? EnoughChanged;

    void TryPurchase();
    (string Currency, string Price) GetPriceDescriptionInfo();
}

/// <summary>Says what the button sells at the moment.</summary>
public interface IPurchaseDescriptionProvider
{
    /// <summary>Null when there is nothing to buy.</summary>
    PurchaseRequestDescription? GetDescription();
}
