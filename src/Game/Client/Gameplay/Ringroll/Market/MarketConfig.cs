using Gameplay.Rewards;
using Services.JsonSerialization;

namespace Client.Gameplay.Ringroll.Market;

public sealed record MarketConfig
{
    /// <summary>By the number of laps.</summary>
    [JsonMember("_rewards")]
    public MultipliedRewardsConfig Rewards { get; init; } = new();
}
