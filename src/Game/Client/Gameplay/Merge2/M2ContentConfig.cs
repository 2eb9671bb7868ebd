using Gameplay.Rewards;

namespace Client.Gameplay.Merge2;

public sealed record M2ContentConfig
{
    /// <summary>By the item's level in its chain.</summary>
    public MultipliedRewardsConfig SellRewards { get; init; } = new();
}
