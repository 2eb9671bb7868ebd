using Core.RandomValues;
using Services.Configuration;

namespace Gameplay.Rewards;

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
