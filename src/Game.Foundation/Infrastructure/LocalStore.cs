using System.Text;
using Services.JsonSerialization;
using Services.Storage.Runtime;

namespace Infrastructure.Stores;

/// <summary>A platform's store, as far as the game needs one. A purchase is delivered at every start until it has been confirmed.</summary>
public interface IStoreLibrary
{
    AppStoreEnum Store { get; }
    bool NeedsInternet { get; }

    /// <summary>Raised for a purchase that is paid for, but whose goods the player doesn't have yet.</summary>
    event Action<StoreProduct>? PurchaseDelivered;

    event Action<StoreProduct, StorePurchaseFailure>? PurchaseFailed;

    /// <summary>Somebody else has to agree first; the purchase is delivered or fails later.</summary>
    event Action<StoreProduct>? PurchaseDeferred;

    /// <summary>The products that can be sold. Fails when the store doesn't start.</summary>
    Task<IReadOnlyList<StoreProduct>> InitializeAsync(IReadOnlyList<StoreProductDefinition> definitions);

    void InitiatePurchase(StoreProduct product);

    /// <summary>Call it when the player's goods are saved. After that the purchase isn't delivered again.</summary>
    void ConfirmPurchase(StoreProduct purchase);

    /// <summary>Delivers again what was bought for good, on platforms where the player has to ask for that.</summary>
    void RestoreTransactions(Action<bool> answered);
}

public enum StoreProductType { Consumable, NonConsumable, Subscription }

/// <summary>The stores that a build can be made for. Their names travel as texts.</summary>
public enum AppStoreEnum { NotSpecified, GooglePlay, AppleAppStore, Fake }

/// <summary>What the game tells a store about a product.</summary>
/// <param name="Id">The game's own id.</param>
/// <param name="StoreSpecificId">The id in this store.</param>
public sealed record StoreProductDefinition(string Id, string StoreSpecificId, StoreProductType Type, bool IsEnabled = true);

/// <summary>What the store tells about a product it sells.</summary>
public sealed record StoreProductMetadata(decimal LocalizedPrice, string IsoCurrencyCode);

/// <summary>A product as the store sells it; with a transaction, one that somebody has paid for.</summary>
/// <param name="Receipt">The store's proof of payment. Never log it.</param>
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

/// <summary>
/// Stands in for a store on this machine: everything is free, whatever the price says. What was bought stays in a file until it is confirmed,
/// so that a purchase outlives a game that ends too early.
/// </summary>
/// <param name="getPrice">US dollars by product id.</param>
public sealed class LocalStore(IFileIOService files, IJsonParserService json, Func<string, float> getPrice, ILogsService logsService) : IStoreLibrary
{
    const string FileName = "store_purchases.json", Currency = "USD";

    readonly List<StoreProduct> _products = [];

    public AppStoreEnum Store => AppStoreEnum.Fake;
    public bool NeedsInternet => false;

    public event Action<StoreProduct>? PurchaseDelivered;
    public event Action<StoreProduct, StorePurchaseFailure>? PurchaseFailed;
    public event Action<StoreProduct>? PurchaseDeferred { add { } remove { } }

    List<LocalPurchase> Unconfirmed => field ??= Read();

    public Task<IReadOnlyList<StoreProduct>> InitializeAsync(IReadOnlyList<StoreProductDefinition> definitions)
    {
        _products.Clear();
        _products.AddRange(definitions.Select(definition =>
            new StoreProduct(definition, new(Math.Round((decimal)getPrice(definition.Id), 2), Currency), definition.IsEnabled)));
        DeliverUnconfirmedAsync().Forget();
        return Task.FromResult<IReadOnlyList<StoreProduct>>(_products);
    }

    public void InitiatePurchase(StoreProduct product)
    {
        var purchase = new LocalPurchase(Guid.NewGuid().ToString("N"), product.Definition.Id);
        Unconfirmed.Add(purchase);
        try
        {
            Write();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Unconfirmed.Remove(purchase);
            PurchaseFailed?.Invoke(product, new(product.Definition.Id, "Unknown", error.Message));
            return;
        }
        Deliver(purchase, product);
    }

    public void ConfirmPurchase(StoreProduct purchase)
    {
        if (Unconfirmed.RemoveAll(known => known.TransactionId == purchase.TransactionId) > 0) Write();
    }

    /// <summary>There is nothing to restore: this store forgets a purchase when it is confirmed.</summary>
    public void RestoreTransactions(Action<bool> answered) => answered(true);

    /// <summary>In the next frame: by then the game knows its products.</summary>
    async Task DeliverUnconfirmedAsync()
    {
        await MainLoop.NextFrame();
        foreach (var purchase in Unconfirmed.ToArray())
            // A purchase of a product that is no longer sold stays in the file, in case the product comes back.
            if (_products.Find(product => product.Definition.Id == purchase.ProductId) is { } product) Deliver(purchase, product);
    }

    void Deliver(LocalPurchase purchase, StoreProduct product) =>
        PurchaseDelivered?.Invoke(product with { TransactionId = purchase.TransactionId, Receipt = $"local {purchase.TransactionId}" });

    void Write() => files.Save(FileName, Encoding.UTF8.GetBytes(json.Serialize(Unconfirmed)));

    List<LocalPurchase> Read()
    {
        while (files.TryLoad(FileName, out byte[]? bytes))
        {
            if (json.TryDeserialize<List<LocalPurchase>>(Encoding.UTF8.GetString(bytes), out var purchases)) return purchases;
            logsService.Error($"{FileName} is damaged and is set aside.");
            files.SetAside(FileName);
        }
        return [];
    }

    sealed record LocalPurchase(string TransactionId, string ProductId);
}
