namespace Services.Store.Products;

/// <param name="DaysPassToBecameFirstTimePurchaser">After which the first purchase's bonus is given again.</param>
public sealed record IAPConfig(int DaysPassToBecameFirstTimePurchaser, List<IAPConfig.ProductGroup>? ProductGroups)
{
    public string? GetDiscountReferenceProductId(string productId) =>
        ProductGroups?.Find(group => group.ProductIds?.Contains(productId) == true)?.DiscountReferenceProductId;

    /// <summary>Products whose prices are compared.</summary>
    /// <param name="ProductGroupId">Name of a <see cref="ShopProductGroupEnum"/> value.</param>
    /// <param name="DiscountReferenceProductId">The discounts of the others are counted from its price.</param>
    public sealed record ProductGroup(string ProductGroupId, string[]? ProductIds, string? DiscountReferenceProductId);
}

public enum ShopProductGroupEnum { None = 0, Dice = 1, Gold = 2, Offer = 3 }

/// <summary>What one unit of a currency in the catalogue stands for. Currencies and values are paired by their place; the first of a currency counts.</summary>
public sealed record IAPProductBaseValuesConfig(string[]? BaseRewardBalances, int[]? BaseRewardValues)
{
    public Dictionary<string, int> BalanceMultipliers =>
        (BaseRewardBalances ?? []).Zip(BaseRewardValues ?? []).DistinctBy(static pair => pair.First).ToDictionary();
}
