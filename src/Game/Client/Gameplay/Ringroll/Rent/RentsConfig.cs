using Gameplay.Rewards;

namespace Client.Gameplay.Ringroll.Rent;

public sealed record RentsConfig
{
    /// <summary>By rent level.</summary>
    public MultipliedRewardsConfig RentRewardsConfig { get; init; } = new();

    public int MaxRentLevel { get; init; }

    /// <summary>Of each group's ground, as "#rrggbb", by the group's name.</summary>
    public Dictionary<string, string> Colors { get; init; } = [];

    public List<RewardEntity> GetRewards(int slotRentLevel, int gameLevel) => RentRewardsConfig.GetRewards(slotRentLevel, gameLevel);
}
