using Core.Probabilities;
using Gameplay.Currencies;
using Services.JsonSerialization;

namespace Gameplay.Rewards;

public enum RewardsProjectConfigKeyEnum { RewardsConfig = 0, LootboxesConfig = 1 }

public static class RewardConsts
{
    public static readonly string GOLD_REW_ID = RewardUtils.GetBalanceRewardId(GameCurrencyConsts.GOLD);
    public static readonly string DICE_REW_ID = RewardUtils.GetBalanceRewardId(GameCurrencyConsts.DICE);
    public static readonly string KEYS_REW_ID = RewardUtils.GetBalanceRewardId(GameCurrencyConsts.KEY);
    public static readonly string EXP_REW_ID = RewardUtils.GetBalanceRewardId(GameCurrencyConsts.EXP);

    public static readonly string ConvertId_BalanceKey_To_BalanceGold = RewardUtils.GetConvertionKey(KEYS_REW_ID, GOLD_REW_ID);
    public static readonly string ConvertId_BalanceKey_To_BalanceDice = RewardUtils.GetConvertionKey(KEYS_REW_ID, DICE_REW_ID);

    public static Dictionary<string, object?> DEFAULT_CONFIGS => new()
    {
        [nameof(RewardsProjectConfigKeyEnum.RewardsConfig)] = new RewardsConfig(new() { Multipliers = { [GOLD_REW_ID] = 1, [DICE_REW_ID] = 1 } }),
    };
}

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
