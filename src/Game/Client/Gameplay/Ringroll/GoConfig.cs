using Gameplay.Rewards;

namespace Client.Gameplay.Ringroll;

public sealed record GoConfig
{
    public MultipliedRewardsConfig Rewards { get; init; } = new();
}
