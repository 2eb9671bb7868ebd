using Core.RandomValues;

namespace Gameplay.Rewards;

/// <summary>The reward table of most features: collections of rewards, and how much more they give at higher levels.</summary>
public sealed record MultipliedRewardsConfig
{
    public OrderedDictionary<int, DescriptionsCollection> BaseRewardCollections { get; init; } = [];

    /// <summary>By the level from which they hold, in rising order. Empty when nothing is multiplied.</summary>
    public OrderedDictionary<int, RewardMultipliersConfig> Multipliers { get; init; } = [];

    public IReadOnlyDictionary<int, DescriptionsCollection> AllBaseRewards => BaseRewardCollections;
    public int TotalBaseRewardsCount => BaseRewardCollections.Count;

    /// <summary>The rewards of that collection, or of the last one when there is none of that id.</summary>
    public List<RewardEntity> GetRewards(int rewardId, int multiplierIndex)
    {
        var collection = BaseRewardCollections.GetValueOrDefault(rewardId) ?? BaseRewardCollections.Values.LastOrDefault();
        if (collection?.Rewards is not { } rewards) return [];
        var multipliers = FindMultipliers(multiplierIndex);
        return rewards.ConvertAll(reward => reward.GetMultiplied(multipliers?.Get(reward.RewardId) ?? 1));
    }

    public List<RewardEntity> GetRandomRewards(IRandomService randomService, int multiplierIndex) =>
        GetRewards(randomService.NextIntInRange(0, TotalBaseRewardsCount), multiplierIndex);

    RewardMultipliersConfig? FindMultipliers(int level)
    {
        var found = Multipliers.Values.FirstOrDefault();
        foreach (var (from, multipliers) in Multipliers)
            if (from <= level) found = multipliers;
        return found;
    }

    /// <param name="Probability">Weight among the collections, for features that draw one.</param>
    public sealed record DescriptionsCollection(List<RewardEntity>? Rewards, float Probability = 1);
}

public sealed record RewardMultipliersConfig
{
    /// <summary>By the id of the reward.</summary>
    public Dictionary<string, float> Multipliers { get; init; } = [];

    public float Get(string rewardId) => Multipliers.GetValueOrDefault(rewardId, 1);
}
