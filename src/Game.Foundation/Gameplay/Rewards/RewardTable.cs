namespace Gameplay.Rewards;

/// <summary>Writes reward tables in code: collections by id, then factors by level.</summary>
public static class RewardTable
{
    public static MultipliedRewardsConfig Of(params ReadOnlySpan<(int Id, RewardEntity[] Rewards)> collections)
    {
        var table = new OrderedDictionary<int, MultipliedRewardsConfig.DescriptionsCollection>();
        foreach (var (id, rewards) in collections) table[id] = new([.. rewards]);
        return new() { BaseRewardCollections = table };
    }

    /// <summary>Factors for levels 1, 2, 3 and so on of one currency. What a table has no factor for keeps its count.</summary>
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
