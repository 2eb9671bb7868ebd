using Client.Gameplay.Ringroll.Challenges;
using Core.Probabilities;
using Gameplay.Rewards;

namespace Client.Gameplay.LuckyBox;

/// <summary>What a box turned out to hold.</summary>
public sealed class LuckyBoxRewardDescription(RewardRarityGroupEnum rarity, IReadOnlyList<RewardEntity> rewards, IChallengeRewardMultiplier? multiplier)
{
    public RewardRarityGroupEnum Rarity { get; } = rarity;

    /// <summary>Only the first of the collection is ever given.</summary>
    public RewardEntity Reward => rewards[0].GetMultiplied(multiplier?.MultiplierValue ?? 1);

    /// <summary>Each box is a draw of its own. Null when the table holds nothing that could be given.</summary>
    public static LuckyBoxRewardDescription? Draw(
        LuckyBoxRewardsConfig config, IProbabilityService probabilities, IChallengeRewardMultiplier? multiplier, ILogsService logsService)
    {
        // A rarity that has nothing to give can't be drawn: the others share its chances.
        var rarities = Array.FindAll(config.RarityProbs.GetValues(), rarity => rarity.Weight > 0 && GetCollections(config, rarity.Value).Length > 0);
        if (rarities.Length == 0) return null;
        var rarity = probabilities.GetRandomWithProbability(rarities);
        logsService.Verbose($"[LuckBoxActivity] Reward rarity group: {rarity}");
        return new(rarity, probabilities.GetRandomWithProbability(GetCollections(config, rarity)), multiplier);
    }

    static (List<RewardEntity> Rewards, float Weight)[] GetCollections(LuckyBoxRewardsConfig config, RewardRarityGroupEnum rarity)
    {
        var ids = config.RewardIdsByRarity.GetValueOrDefault(rarity) ?? [];
        return [.. config.Rewards.BaseRewardCollections.Where(entry => ids.Contains(entry.Key) && entry.Value is { Rewards.Count: > 0, Probability: > 0 })
            .Select(static entry => (entry.Value.Rewards!, entry.Value.Probability))];
    }
}
