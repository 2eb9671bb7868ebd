namespace Infrastructure.Stores;

public enum StoreProductType { Consumable, NonConsumable, Subscription }

/// <summary>The stores that a build can be made for. Their names travel as texts.</summary>
public enum AppStoreEnum { NotSpecified, GooglePlay, AppleAppStore, Fake }

/// <summary>What the game tells a store about a product.</summary>
/// <param name="Id">The game's own.</param>
/// <param name="StoreSpecificId">Under which this store knows it.</param>
public sealed record StoreProductDefinition(string Id, string StoreSpecificId, StoreProductType Type, bool IsEnabled = true);

/// <summary>What the store tells about a product it sells.</summary>
public sealed record StoreProductMetadata(decimal LocalizedPrice, string IsoCurrencyCode);

/// <summary>A product as the store sells it; with a transaction, one that somebody has paid for.</summary>
/// <param name="Receipt">The store's proof of payment. Belongs into no log.</param>
public sealed record StoreProduct(
    StoreProductDefinition Definition, StoreProductMetadata? Metadata, bool IsAvailableToPurchase = true, string? TransactionId = null, string? Receipt = null)
{
    /// <summary>Features ask by either id.</summary>
    public bool IsSoldAs(string id) => id == Definition.Id || id == Definition.StoreSpecificId;

    public bool HasReceipt => !string.IsNullOrEmpty(Receipt);

    public override string ToString() =>
        $"[Product: {Definition.Id} {Definition.Type} {Metadata} | available: {IsAvailableToPurchase} | has receipt: {HasReceipt}]";
}

/// <param name="Reason">The store's name for it.</param>
public sealed record StorePurchaseFailure(string ProductId, string Reason, string Message);
