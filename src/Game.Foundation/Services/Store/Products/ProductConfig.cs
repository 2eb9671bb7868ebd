using Gameplay.Rewards;
using Services.JsonSerialization;

namespace Services.Store.Products;

/// <summary>Something that is sold, for whatever currency.</summary>
public abstract record ProductConfig
{
    public string Id { get; init; } = "";
    public bool IsEnabled { get; init; } = true;
    public ProductRewardInfo?[]? Rewards { get; init; }

    public ProductRewardInfo? DefaultRewardsInfo => Find(ProductRewardGroupEnum.Default);

    /// <summary>Comes on top when the player has not bought anything for long.</summary>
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
