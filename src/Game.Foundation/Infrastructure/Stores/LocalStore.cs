using System.Text;
using Services.JsonSerialization;
using Services.Storage.Runtime.Repository;

namespace Infrastructure.Stores;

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

    /// <summary>Nothing here is sold for good.</summary>
    public void RestoreTransactions(Action<bool> answered) => answered(true);

    /// <summary>In the next frame: by then the game knows its products.</summary>
    async Task DeliverUnconfirmedAsync()
    {
        await MainLoop.NextFrame();
        foreach (var purchase in Unconfirmed.ToArray())
            // One that is no longer sold waits for the day on which it is again.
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
