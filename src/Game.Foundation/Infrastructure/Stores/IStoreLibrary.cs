namespace Infrastructure.Stores;

/// <summary>A platform's store, as far as the game needs one. A purchase is delivered at every start until it has been confirmed.</summary>
public interface IStoreLibrary
{
    AppStoreEnum Store { get; }
    bool NeedsInternet { get; }

    /// <summary>Paid for, and not handed over yet.</summary>
    event Action<StoreProduct>? PurchaseDelivered;

    event Action<StoreProduct, StorePurchaseFailure>? PurchaseFailed;

    /// <summary>Somebody else has to agree first; the purchase is delivered or fails later.</summary>
    event Action<StoreProduct>? PurchaseDeferred;

    /// <summary>The products that can be sold. Fails when the store does not come up.</summary>
    Task<IReadOnlyList<StoreProduct>> InitializeAsync(IReadOnlyList<StoreProductDefinition> definitions);

    void InitiatePurchase(StoreProduct product);

    /// <summary>The goods are safe with the player.</summary>
    void ConfirmPurchase(StoreProduct purchase);

    /// <summary>Delivers again what was bought for good, on platforms where the player has to ask for that.</summary>
    void RestoreTransactions(Action<bool> answered);
}
