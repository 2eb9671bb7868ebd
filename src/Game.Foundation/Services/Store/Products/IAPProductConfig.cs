using Infrastructure.Stores;

namespace Services.Store.Products;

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

/// <param name="PriceUsd">For reports. What the player pays is said by the store.</param>
public sealed record IAPStorePricesConfig(float PriceUsd);

/// <param name="StoreSpecificIds">First that of Google Play and the fake store, then that of the Apple App Store. Without them all know it by its id.</param>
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
