using System.Diagnostics.CodeAnalysis;
using Gameplay.Rewards;
using Services.Store.Products;

namespace Services.Store;

/// <summary>Sells for money.</summary>
public interface IIAPService : IService
{
    /// <summary>Whether the store has come up. The service is ready either way.</summary>
    bool IsInited { get; }

    /// <summary>By product id; a new map at each reading.</summary>
    Dictionary<string, IAPProductConfig> AllProductConfigs { get; }

    string AppStoreName { get; }

    /// <summary>The player has the goods, and the purchase is on record.</summary>
    event Action<IAPPurchasedProductInfo>? PurchaseSuccess;

    void RestorePurchases();

    /// <summary>The callback hears of every outcome, once.</summary>
    void Purchase(IAPPurchaseRequest request);

    /// <summary>In percent, against the product that its group is compared with.</summary>
    float GetDiscount(string productId);

    /// <summary>The same for every product: it is about the player.</summary>
    bool IsFirstPurchaseBonusAvailable(string productId);

    void RegisterProducts(IAPProductConfigsCollection products);

    bool TryGetStoreSpecificProductId(string productId, [NotNullWhen(true)] out string? storeSpecificProductId);

    StorePricesInfo GetPriceInfo(string productStoreSpecificId);

    /// <summary>
    /// Hands over this product's goods. It is also asked for those that were paid for in an earlier run, whoever sells them usually.
    /// </summary>
    void RegisterIAPRewardApplier(string productId, IIAPRewardsApplier rewardsApplier);
}

public interface IIAPRewardsApplier
{
    void ApplyRewards(RewardEntity[] rewards);
}
