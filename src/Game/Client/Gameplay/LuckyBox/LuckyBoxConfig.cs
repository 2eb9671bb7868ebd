using Client.Gameplay.Merge2;
using Client.Gameplay.Ringroll.Challenges;
using Core.Probabilities;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Profile.Inventory;

namespace Client.Gameplay.LuckyBox;

/// <summary>The keys of the mode's settings, beside those of its camera.</summary>
public enum LuckyBoxProjectConfigKeyEnum
{
    LuckyBoxUIConfig = 0,
    LuckyBoxRootConfig = 1,
    LuckyBoxGameplayConfig = 2,
    Economy_LuckyBoxRewardsConfig = 3,
}

/// <param name="ContainerPrefabName">The template that holds the boxes.</param>
/// <param name="OpenTriesCount">How many boxes a player may open.</param>
public sealed record LuckyBoxGameplayConfig(
    string? ContainerPrefabName, int OpenTriesCount, float BoxOpenLengthSec, float ContainerAppearSec, float ContainerHideSec)
{
    public LuckyBoxGameplayConfig() : this(null, 0, 0, 0, 0) { }
}

/// <param name="AutoskipDelay">Seconds after which the visit ends by itself, unless the player has begun to play.</param>
/// <param name="AutoskipOnEntersThreshold">How many of the player's first visits never end by themselves.</param>
public sealed record LuckyBoxRootConfig(float AutoskipDelay, float AppearDurationSecSec, int AutoskipOnEntersThreshold)
{
    public LuckyBoxRootConfig() : this(0, 0, 0) { }
}

public sealed record LuckyBoxUIConfig;

/// <summary>What the boxes hold: first a rarity is drawn, then one of its collections.</summary>
public sealed record LuckyBoxRewardsConfig
{
    public AllProbabilities<RewardRarityGroupEnum> RarityProbs { get; init; } = new();
    public Dictionary<RewardRarityGroupEnum, int[]> RewardIdsByRarity { get; init; } = [];
    public MultipliedRewardsConfig Rewards { get; init; } = new();
}

public static class LuckyBoxConsts
{
    public const string Mode = "LuckyBox";

    /// <summary>A new table each time.</summary>
    public static IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS => new Dictionary<string, object?>(ChallengeCamera.GetDefaults(Mode, 22, 18.8f))
    {
        [nameof(LuckyBoxProjectConfigKeyEnum.LuckyBoxGameplayConfig)] = new LuckyBoxGameplayConfig("LuckyContainerView_Egg", 3, 1, 1, 0.9f),
        [nameof(LuckyBoxProjectConfigKeyEnum.LuckyBoxUIConfig)] = new LuckyBoxUIConfig(),
        [nameof(LuckyBoxProjectConfigKeyEnum.LuckyBoxRootConfig)] = new LuckyBoxRootConfig(10, 5, 1),
        [nameof(LuckyBoxProjectConfigKeyEnum.Economy_LuckyBoxRewardsConfig)] = Rewards,
    };

    static LuckyBoxRewardsConfig Rewards => new()
    {
        RarityProbs = new([new(76, RewardRarityGroupEnum.Basic), new(20, RewardRarityGroupEnum.Advanced), new(7, RewardRarityGroupEnum.Rare)]),
        RewardIdsByRarity = new()
        {
            [RewardRarityGroupEnum.Basic] = [.. Enumerable.Range(1, 8)],
            [RewardRarityGroupEnum.Advanced] = [.. Enumerable.Range(20, 8)],
            [RewardRarityGroupEnum.Rare] = [.. Enumerable.Range(40, 10)],
        },
        Rewards = new()
        {
            BaseRewardCollections = new()
            {
                [1] = Gold(35, 80), [2] = Gold(20, 180), [3] = Item(5, Cherry, 1), [4] = Item(5, Candy, 1), [5] = Item(5, Cherry, 1),
                [6] = Item(5, Speedup, 1), [7] = Item(2, Shield, 1), [8] = Item(1, Double, 1),

                [20] = Gold(30, 400), [21] = Dice(20, 1), [22] = Item(5, Cherry, 2), [23] = Item(5, Candy, 2), [24] = Item(5, Cherry, 2),
                [25] = Item(5, Speedup, 2), [26] = Item(2, Shield, 2), [27] = Item(1, Double, 2),

                [40] = Gold(40, 1000), [41] = Gold(20, 1600), [42] = Dice(10, 2), [43] = Dice(5, 4), [44] = Item(5, Cherry, 5), [45] = Item(5, Candy, 5),
                [46] = Item(5, Cherry, 5), [47] = Item(5, Speedup, 4), [48] = Item(2, Shield, 4), [49] = Item(1, Double, 4),
            },
            Multipliers = new()
            {
                [1] = Times(1), [2] = Times(1), [3] = Times(1), [4] = Times(2), [5] = Times(2), [6] = Times(2), [7] = Times(3), [8] = Times(3),
                [9] = Times(3), [10] = Times(3),
            },
        },
    };

    const string Cherry = nameof(M2ContentEnum.Cherry1), Candy = nameof(M2ContentEnum.Candy1), Speedup = nameof(InventoryItemTypeEnum.speedup),
        Shield = nameof(InventoryItemTypeEnum.shield), Double = nameof(InventoryItemTypeEnum.x2);

    static MultipliedRewardsConfig.DescriptionsCollection Gold(float weight, int count) => new([new BalanceRewardData(GameCurrencyConsts.GOLD, count)], weight);
    static MultipliedRewardsConfig.DescriptionsCollection Dice(float weight, int count) => new([new BalanceRewardData(GameCurrencyConsts.DICE, count)], weight);
    static MultipliedRewardsConfig.DescriptionsCollection Item(float weight, string type, int count) => new([new InventoryRewardData(type, count)], weight);

    static RewardMultipliersConfig Times(float gold) => new()
    {
        Multipliers = { [RewardUtils.GetBalanceRewardId(GameCurrencyConsts.GOLD)] = gold, [RewardUtils.GetBalanceRewardId(GameCurrencyConsts.DICE)] = 1 },
    };
}
