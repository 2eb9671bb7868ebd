using Infrastructure.Stores;
using Services.Store.Products;

namespace Services.Store;

/// <summary>The store as the purchase service sees it.</summary>
public interface IStoreProxy
{
    string AppStoreName { get; }
    bool IsInited { get; }

    /// <summary>Without a network such a store can't sell.</summary>
    bool NeedsInternet { get; }

    /// <summary>Null until the store has come up.</summary>
    IReadOnlyList<StoreProduct>? Products { get; }

    /// <summary>Whoever hears of it hands over the goods within the call.</summary>
    event Action<StoreProduct>? PurchaseSuccess;

    event Action<IAPPurchaseFailArgs>? PurchaseFailed;

    /// <summary>Whether the store has come up.</summary>
    Task<bool> InitAsync(IAPInitParams args);

    void BuyProduct(IAPStorePurchaseRequest request);
    void RestorePurchases();
}

public sealed class IAPInitParams(IIAPProductConfigsProvider productConfigsProvider)
{
    public IAPProductConfig[] ProductInfos => productConfigsProvider.GetAllConfigs();
}
