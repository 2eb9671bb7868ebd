using Core.CoreMath;
using Core.Probabilities;
using Gameplay.Rewards;

namespace Client.Gameplay.Merge2.Orders;

public sealed record M2OrdersConfig
{
    public AllProbabilities<RewardGroupEnum> RewardProbabilities { get; init; } = new();

    /// <summary>By the number of the reward group.</summary>
    public MultipliedRewardsConfig MultipliedRewards { get; init; } = new();

    /// <summary>By level.</summary>
    public int[]? MaxActiveOrdersCounts { get; init; }

    public int FallbackMaxActiveOrdersCount { get; init; }

    /// <summary>How hard the next order may be, by how many there are.</summary>
    public IntRange[] TodoComplexitiesOrder { get; init; } = [];

    /// <summary>By level.</summary>
    public int[]? TotalOrdersPerLevelCounts { get; init; }

    public int FallbackTotalOrdersCount { get; init; }

    public int GetMaxActiveOrdersCount(int level) => GetByLevel(MaxActiveOrdersCounts, level, FallbackMaxActiveOrdersCount);
    public int GetTotalOrdersCount(int level) => GetByLevel(TotalOrdersPerLevelCounts, level, FallbackTotalOrdersCount);

    static int GetByLevel(int[]? counts, int level, int fallback) => level >= 0 && level < counts?.Length ? counts[level] : fallback;
}
