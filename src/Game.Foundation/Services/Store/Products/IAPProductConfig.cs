using Gameplay.Rewards;
using Infrastructure.Stores;
using Services.JsonSerialization;

namespace Services.Store.Products;

/// <summary>Something that is sold, for whatever currency.</summary>
public abstract record ProductConfig
{
    public string Id { get; init; } = "";
    public bool IsEnabled { get; init; } = true;
    public ProductRewardInfo?[]? Rewards { get; init; }

    public ProductRewardInfo? DefaultRewardsInfo => Find(ProductRewardGroupEnum.Default);

    /// <summary>Given in addition when the player has not bought anything for a long time.</summary>
    public ProductRewardInfo? FirstBuyRewardsInfo => Find(ProductRewardGroupEnum.FirstPurchase);

    public RewardEntity[] DefaultRewardsOrEmptyArray => DefaultRewardsInfo?.Rewards ?? [];
    public RewardEntity? DefaultReward0 => DefaultRewardsInfo?.FirstReward;
    public int DefaultReward0Count => DefaultReward0?.Count ?? 0;

    ProductRewardInfo? Find(ProductRewardGroupEnum group) => Rewards is null ? null : Array.Find(Rewards, info => info?.RewardGroup == group);
}

[JsonByName]
public enum ProductRewardGroupEnum { Default = 0, FirstPurchase = 1 }

/// <param name="Multiplier">Of the base values, see <see cref="IAPProductBaseValuesConfig"/>.</param>
public sealed record ProductRewardInfo(RewardEntity[]? Rewards, float Multiplier = 1, ProductRewardGroupEnum RewardGroup = ProductRewardGroupEnum.Default)
{
    public RewardEntity? FirstReward => Rewards?.FirstOrDefault();
}

/// <summary>A product that is sold for money.</summary>
public sealed record IAPProductConfig : ProductConfig
{
    public StoreProductId? ProductId { get; init; }

    /// <summary>Name of a <see cref="Infrastructure.Stores.StoreProductType"/> value, in any letter case.</summary>
    public string StoreProductType { get; init; } = nameof(Infrastructure.Stores.StoreProductType.Consumable);

    public IAPStorePricesConfig? PriceConfig { get; init; }

    /// <inheritdoc cref="StoreProductId.GetStoreSpecificProductId"/>
    public string GetStoreSpecificProductId(string appStoreName) => ProductId?.GetStoreSpecificProductId(appStoreName) ?? Id;

    public StoreProductType GetProductType() =>
        Enum.TryParse(StoreProductType, ignoreCase: true, out StoreProductType type) ? type : Infrastructure.Stores.StoreProductType.Consumable;
}

/// <param name="PriceUsd">For reports and the local store. Other stores decide themselves what the player pays.</param>
public sealed record IAPStorePricesConfig(float PriceUsd);

/// <param name="StoreSpecificIds">The id in Google Play and the fake store, then that in the Apple App Store. If none, all use the game's id.</param>
public sealed record StoreProductId(string Id, string[]? StoreSpecificIds = null)
{
    /// <param name="appStoreName">Exactly the name of an <see cref="AppStoreEnum"/> value.</param>
    public string GetStoreSpecificProductId(string appStoreName)
    {
        if (StoreSpecificIds is not { Length: > 0 }) return Id;
        if (!Enum.TryParse(appStoreName, out AppStoreEnum store) || store.ToString() != appStoreName)
            throw new ArgumentException($"[StoreProductId][GetStoreSpecificProductId] [appStoreName= {appStoreName}] parsing error");
        return StoreSpecificIds[store switch
        {
            AppStoreEnum.GooglePlay or AppStoreEnum.Fake => 0,
            AppStoreEnum.AppleAppStore => 1,
            _ => throw new ArgumentOutOfRangeException(nameof(appStoreName), appStoreName, "This store has no ids of its own."),
        }];
    }
}

public sealed record IAPProductConfigsCollection(IAPProductConfig[]? Configs);
