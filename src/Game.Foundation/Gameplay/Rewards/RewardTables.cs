using Core.Probabilities;
using Services.JsonSerialization;

namespace Gameplay.Rewards;

/// <param name="GlobalMultipliers">Apply to every reward that is received.</param>
public sealed record RewardsConfig(RewardMultipliersConfig GlobalMultipliers);

public sealed record ProbableRewardsConfig(AllProbabilities<RewardEntity> Rewards);

public sealed record RewardsByIntId
{
    public Dictionary<int, RewardEntity[]> Rewards { get; init; } = [];
}

public sealed record RewardsByStringId
{
    public Dictionary<string, RewardEntity[]> Rewards { get; init; } = [];
}

/// <summary>Filled in code only.</summary>
public sealed record RewardsByLevel
{
    [JsonSkip] public Dictionary<int, List<RewardEntity>> Rewards { get; init; } = [];
}
