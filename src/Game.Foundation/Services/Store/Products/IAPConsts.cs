using Gameplay.Currencies;
using Gameplay.Rewards.Kinds;

namespace Services.Store.Products;

/// <param name="DaysPassToBecameFirstTimePurchaser">After so many days without a purchase, the first purchase's bonus is given again.</param>
public sealed record IAPConfig(int DaysPassToBecameFirstTimePurchaser, List<IAPConfig.ProductGroup>? ProductGroups)
{
    public string? GetDiscountReferenceProductId(string productId) =>
        ProductGroups?.Find(group => group.ProductIds?.Contains(productId) == true)?.DiscountReferenceProductId;

    /// <summary>Products whose prices are compared.</summary>
    /// <param name="ProductGroupId">Name of a <see cref="ShopProductGroupEnum"/> value. Nothing reads it.</param>
    /// <param name="DiscountReferenceProductId">The discounts of the others are counted from its price.</param>
    public sealed record ProductGroup(string ProductGroupId, string[]? ProductIds, string? DiscountReferenceProductId);
}

public enum ShopProductGroupEnum { None = 0, Dice = 1, Gold = 2, Offer = 3 }

/// <summary>How much of a currency one unit in the catalogue stands for. The lists are paired by position; the first of a currency counts.</summary>
public sealed record IAPProductBaseValuesConfig(string[]? BaseRewardBalances, int[]? BaseRewardValues)
{
    public Dictionary<string, int> BalanceMultipliers =>
        (BaseRewardBalances ?? []).Zip(BaseRewardValues ?? []).DistinctBy(static pair => pair.First).ToDictionary();
}

/// <summary>The catalogue that the game comes with.</summary>
public static class IAPConsts
{
    const string Prefix = "com.varnholtgames.quorin.";

    /// <summary>The cheapest first; discounts are counted from that one.</summary>
    public static readonly string[] DicePacks = [.. "abcdef".Select(static letter => $"{Prefix}dices{letter}")];

    /// <inheritdoc cref="DicePacks"/>
    public static readonly string[] GoldPacks = [.. "abcdef".Select(static letter => $"{Prefix}gold{letter}")];

    public static Dictionary<string, object?> DEFAULT_CONFIGS => new()
    {
        [nameof(ShopProjectConfigKeyEnum.Economy_IAPProductsConfig)] = IAPProducts,
        [nameof(ShopProjectConfigKeyEnum.Economy_IAPProductBaseValuesConfig)] = BaseValues,
        [nameof(ShopProjectConfigKeyEnum.IAPConfig)] = Config,
    };

    public static IAPProductConfigsCollection IAPProducts => new(
    [
        Pack(DicePacks[0], GameCurrencyConsts.DICE, 1.99f, 1, 0.8f),
        Pack(DicePacks[1], GameCurrencyConsts.DICE, 4.99f, 3, 2),
        Pack(DicePacks[2], GameCurrencyConsts.DICE, 9.99f, 4, 3),
        Pack(DicePacks[3], GameCurrencyConsts.DICE, 19.99f, 14, 6),
        Pack(DicePacks[4], GameCurrencyConsts.DICE, 49.99f, 40, 20),
        Pack(DicePacks[5], GameCurrencyConsts.DICE, 99.99f, 100, 50),
        Pack(GoldPacks[0], GameCurrencyConsts.GOLD, 1.99f, 1, 0.8f),
        Pack(GoldPacks[1], GameCurrencyConsts.GOLD, 4.99f, 3, 1.4f),
        Pack(GoldPacks[2], GameCurrencyConsts.GOLD, 9.99f, 6, 3),
        Pack(GoldPacks[3], GameCurrencyConsts.GOLD, 19.99f, 12, 5),
        Pack(GoldPacks[4], GameCurrencyConsts.GOLD, 49.99f, 40, 18),
        Pack(GoldPacks[5], GameCurrencyConsts.GOLD, 99.99f, 95, 45),
    ]);

    static IAPProductBaseValuesConfig BaseValues => new([GameCurrencyConsts.DICE, GameCurrencyConsts.GOLD], [40, 1500]);

    static IAPConfig Config => new(60,
    [
        new(nameof(ShopProductGroupEnum.Dice), DicePacks, DicePacks[0]),
        new(nameof(ShopProductGroupEnum.Gold), GoldPacks, GoldPacks[0]),
    ]);

    static IAPProductConfig Pack(string id, string currency, float priceUsd, float multiplier, float firstPurchaseMultiplier) => new()
    {
        Id = id,
        ProductId = new(id, [id, id]),
        PriceConfig = new(priceUsd),
        Rewards =
        [
            new([new BalanceRewardData(currency, 1)], multiplier),
            new([new BalanceRewardData(currency, 1)], firstPurchaseMultiplier, ProductRewardGroupEnum.FirstPurchase),
        ],
    };
}

/// <summary>Configuration keys of all that is sold; the key is the value's name.</summary>
public enum ShopProjectConfigKeyEnum
{
    Economy_IAPProductsConfig = 0,
    Economy_IAPProductBaseValuesConfig = 1,
    IAPConfig = 2,
    ShopConfig = 3,
    Economy_SoftProductsConfig = 4,
    ShopProducts = 5,
}
