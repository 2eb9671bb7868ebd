using Gameplay.Currencies;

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
