using Core.Probabilities;

namespace Gameplay.Rewards.Lootboxes;

/// <summary>The boxes. Their names are the keys of the configuration.</summary>
public enum LootboxTypeEnum { basic = 2000, rare = 2010, epic = 2020 }

public sealed record LootboxesConfig
{
    public Dictionary<string, LootboxConfig> LootboxConfigs { get; init; } = [];
}

/// <param name="Rewards">One is drawn from each.</param>
public sealed record LootboxConfig(AllProbabilities<RewardEntity>[]? Rewards);
