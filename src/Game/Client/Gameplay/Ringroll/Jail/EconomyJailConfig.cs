using Gameplay.Rewards;

namespace Client.Gameplay.Ringroll.Jail;

public sealed record EconomyJailConfig
{
    public RewardEntity[] SuccessRewards { get; init; } = [];
}
