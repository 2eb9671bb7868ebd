using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.InSlotItems;
using Client.Gameplay.RoomBuild.Conditions;
using Gameplay.Conditions;
using Gameplay.Conditions.Kinds;
using Gameplay.Currencies;
using Gameplay.Currencies.PriceTables;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Attention;
using Services.Configuration;
using Services.Profile;
using static Gameplay.Currencies.GameCurrencyConsts;
using Key = Features.PlayerLevels.PlayerLevelProjectConfigKeyEnum;

namespace Features.PlayerLevels;

public static class PlayerLevelConsts
{
    /// <summary>New records at every read.</summary>
    public static IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS => new Dictionary<string, object?>
    {
        [nameof(Key.PlayerLevelOpenAttention)] = new AttentionConfig
        {
            Condition = new CombinedConditionConfig(
                [
                    new EventTriggerConditionConfig(nameof(GameEventTriggerTypeEnum.GameBalanceChanged), EventTriggerPassedEnum.AlwaysTrue),
                    new PlayerLevelNextLevelReachedConditionConfig(),
                ],
                CombineTypeEnum.AND),
        },
        [nameof(Key.PlayerLevelsViewCondition)] = new CombinedConditionConfig(
            [
                new ProfileRegistryBoolConditionConfig(nameof(RegistryKeyEnum.PlayerLevelViewEnabledBool), true),
                new BalanceValueReachedConditionConfig(EXP, 0, CompareTypeEnum.GREATER),
                new RoomProgressReachedConditionConfig(2, 0),
            ],
            CombineTypeEnum.OR),
        [nameof(Key.Economy_PlayerLevelPrices)] = new LeveledPricesConfig { Prices = { [RingrollProductConsts.PRODUCT_ID_PLAYERLEVEL] = Prices } },
        [nameof(Key.ExpLevelPopupConfig)] = new ExpLevelPopupConfig { StagesCountToRender = 6, OpenAnimLength = 0.4f, LevelsSwitchDuration = 0.6f },
        [nameof(Key.Economy_PlayerLevelsConfig)] = new EconomyPlayerLevelsConfig { RewardReceiveSkipDuration = 2, Rewards = Rewards },
    };

    static PricesByLevelConfig Prices
    {
        get
        {
            int[] prices = [3, 5, 6, 8, 10, 10, 12, 14, 20, 22, 25, 30, 32, 32, .. Enumerable.Repeat(54, 16)];
            return new() { Prices = prices.Index().ToDictionary(static level => level.Index + 1, static PriceEntryConfig[] (level) => [new(EXP, level.Item)]) };
        }
    }

    /// <summary>The last entry also counts for levels that have none.</summary>
    static MultipliedRewardsConfig Rewards => RewardTable.Of(
            (1, Gold(3000)), (2, Upgrade(RegistryKeyEnum.RollMaxMultiplierDeltaInt)), (3, Dice(30)), (4, Upgrade(RegistryKeyEnum.DiceRechargeMaxIndexInt)),
            (5, Gold(5200)), (6, Upgrade(RegistryKeyEnum.TowerHeightLevelInt)), (7, Dice(50)), (8, Upgrade(RegistryKeyEnum.RollMaxMultiplierDeltaInt)),
            (9, Gold(7400)), (10, Items("x2", 10)), (11, Gold(12800)), (12, Items("shield", 16)), (13, Gold(22000)), (14, Items("Cherry1", 25)),
            (21, Dice(50)), (16, Items("Candy1", 25)), (17, Gold(16000)), (18, Items("Cookie1", 25)),
            (19, [new InSlotItemRewardData(InSlotItemTypeEnum.Cherry1, 8)]),
            (20, Dice(50)), (15, Items("speedup", 20)), (22, Gold(8000)), (23, Items("Candy1", 25)), (24, Gold(8600)), (25, Gold(9600)),
            (26, Items("Cookie1", 25)), (27, Gold(10000)), (28, Items("Cherry1", 25)), (29, Gold(12000)), (30, Gold(14000)))
        .Times(GOLD, 1, 1.2f, 1.3f, 1.4f, 1.5f, 1.6f, 1.7f, 1.8f, 2, 2.2f, 2.4f, 2.6f, 2.8f, 3, 3.2f, 3.5f, 3.6f, 4, 4, 4)
        .Times(DICE, [.. Enumerable.Repeat(1f, 20)]);

    static RewardEntity[] Gold(int count) => [new BalanceRewardData(GOLD, count)];
    static RewardEntity[] Dice(int count) => [new BalanceRewardData(DICE, count)];
    static RewardEntity[] Items(string type, int count) => [new InventoryRewardData(type, count)];
    static RewardEntity[] Upgrade(RegistryKeyEnum key) => [new RegistryIntRewardData(key.ToString(), 1)];
}

public enum PlayerLevelProjectConfigKeyEnum
{
    Economy_PlayerLevelsConfig = 0,
    Economy_PlayerLevelPrices = 1,

    /// <summary>Nothing reads it.</summary>
    PlayerLevelsViewCondition = 2,

    PlayerLevelOpenAttention = 3,
    ExpLevelPopupConfig = 4,
}

public sealed record EconomyPlayerLevelsConfig
{
    /// <summary>Nothing reads it.</summary>
    public float RewardReceiveSkipDuration { get; init; } = 1;

    /// <summary>By level.</summary>
    public MultipliedRewardsConfig Rewards { get; init; } = new();
}

/// <summary>Times in seconds.</summary>
public sealed record ExpLevelPopupConfig : ICheckedConfig
{
    public int StagesCountToRender { get; init; } = 5;

    /// <summary>For opening the next stage.</summary>
    public float OpenAnimLength { get; init; } = 1;

    /// <summary>For moving on to the stage after it.</summary>
    public float LevelsSwitchDuration { get; init; } = 1;

    public string? Fault => StagesCountToRender < 2 ? "leaves no stage for the next level" : null;
}
