using Core.RandomValues;
using Services.Configuration;

namespace Gameplay.Rewards;

/// <summary>The reward table of most features: collections of rewards, and how much more they give at higher levels.</summary>
public sealed record MultipliedRewardsConfig
{
    public OrderedDictionary<int, DescriptionsCollection> BaseRewardCollections { get; init; } = [];

    /// <summary>By the level from which they hold, in rising order; the first also holds below its level. Empty when nothing is multiplied.</summary>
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

/// <summary>Writes reward tables in code: collections by id, then factors by level.</summary>
public static class RewardTable
{
    public static MultipliedRewardsConfig Of(params ReadOnlySpan<(int Id, RewardEntity[] Rewards)> collections)
    {
        var table = new OrderedDictionary<int, MultipliedRewardsConfig.DescriptionsCollection>();
        foreach (var (id, rewards) in collections) table[id] = new([.. rewards]);
        return new() { BaseRewardCollections = table };
    }

    /// <summary>Multiplies rewards in one currency by these factors at levels 1, 2, 3 and so on. Rewards without a factor keep their count.</summary>
    public static MultipliedRewardsConfig Times(this MultipliedRewardsConfig table, string currency, params ReadOnlySpan<float> factors)
    {
        string rewardId = RewardUtils.GetBalanceRewardId(currency);
        for (int i = 0; i < factors.Length; i++)
        {
            if (!table.Multipliers.TryGetValue(i + 1, out var level)) table.Multipliers[i + 1] = level = new();
            level.Multipliers[rewardId] = factors[i];
        }
        return table;
    }
}

public sealed record RewardConvertConfig
{
    /// <summary>By <see cref="RewardUtils.GetConvertionKey"/>.</summary>
    public Dictionary<string, MultipliedRewardsConfig> Convertions { get; init; } = [];
}

/// <summary>Gives another reward in place of one that the player has no use for.</summary>
public interface IRewardConverter
{
    /// <summary>The reward itself when there is nothing to convert it into.</summary>
    RewardEntity Convert(RewardEntity reward, string convertToRewardKey, int multiplierIndex);
}

public sealed class RewardConverter(IConfigProxy<RewardConvertConfig> config, IRandomService randomService) : IRewardConverter
{
    public RewardEntity Convert(RewardEntity reward, string convertToRewardKey, int multiplierIndex) =>
        config.Config.Convertions.GetValueOrDefault(RewardUtils.GetConvertionKey(reward.RewardId, convertToRewardKey))
            ?.GetRandomRewards(randomService, multiplierIndex).FirstOrDefault() ?? reward;
}
