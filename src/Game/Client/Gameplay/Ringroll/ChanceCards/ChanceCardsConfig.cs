using Client.Gameplay.Ringroll.PlayerMode;
using Core.Probabilities;
using Gameplay.Conditions;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.JsonSerialization;
using Services.Profile.Inventory;
using static Client.Gameplay.Ringroll.ChanceCards.ChanceCardTypeEnum;

namespace Client.Gameplay.Ringroll.ChanceCards;

public enum ChanceCardConfigKeyEnum { Economy_ChanceCards = 0, Economy_ChanceCards_Welcome = 1, Economy_ChanceCards_Default = 2 }

/// <param name="CardsConfigs">Chooses the key of the <see cref="ChanceCardsProbabilitiesConfig"/> in force.</param>
/// <param name="Cards">What each card gives.</param>
/// <param name="AutoskipDuration">Seconds after which an open card closes by itself.</param>
public sealed record ChanceCardsConfig(ConditionedConfig CardsConfigs, Dictionary<ChanceCardTypeEnum, ChanceCardConfig> Cards, float AutoskipDuration);

/// <summary>How often each card comes.</summary>
public sealed record ChanceCardsProbabilitiesConfig(AllProbabilities<ChanceCardTypeEnum> Probabilities);

/// <param name="RewardProbabilities">One alternative is drawn, and all of its rewards are given.</param>
public sealed record ChanceCardConfig(AllProbabilities<RewardEntity[]> RewardProbabilities)
{
    public bool CanBeDrawn => RewardProbabilities?.GetValues().Any(static alternative => alternative.Weight > 0) == true;
}

public sealed record ChanceCard(ChanceCardTypeEnum CardType, ChanceCardConfig CardConfig);

[JsonByName]
public enum ChanceCardTypeEnum { x2 = 0, dices = 1, shield = 2, speedup = 3 }

public static class ChanceCardsConsts
{
    public static Dictionary<string, object?> DEFAULT_CONFIGS => new()
    {
        [nameof(ChanceCardConfigKeyEnum.Economy_ChanceCards_Welcome)] = Weights(new(100, speedup), new(10, dices)),
        [nameof(ChanceCardConfigKeyEnum.Economy_ChanceCards_Default)] = Weights(new(100, x2), new(20, shield), new(10, dices), new(100, speedup)),
        [nameof(ChanceCardConfigKeyEnum.Economy_ChanceCards)] = new ChanceCardsConfig(
            new(nameof(ChanceCardConfigKeyEnum.Economy_ChanceCards_Default),
            [
                new(nameof(ChanceCardConfigKeyEnum.Economy_ChanceCards_Welcome), 2, WelcomeConsts.WELCOME_CONDITION),
                new(nameof(ChanceCardConfigKeyEnum.Economy_ChanceCards_Default), 1),
            ]),
            new()
            {
                [x2] = OneOf(new InventoryRewardData(nameof(InventoryItemTypeEnum.x2), 1)),
                [shield] = OneOf(new InventoryRewardData(nameof(InventoryItemTypeEnum.shield), 1)),
                [speedup] = OneOf(new InventoryRewardData(nameof(InventoryItemTypeEnum.speedup), 4)),
                [dices] = OneOf(new BalanceRewardData(GameCurrencyConsts.DICE, 2), new BalanceRewardData(GameCurrencyConsts.DICE, 4)),
            },
            AutoskipDuration: 3),
    };

    static ChanceCardsProbabilitiesConfig Weights(params ProbabilityData<ChanceCardTypeEnum>[] cards) => new(new AllProbabilities<ChanceCardTypeEnum>(cards));

    static ChanceCardConfig OneOf(params RewardEntity[] alternatives) =>
        new(new AllProbabilities<RewardEntity[]>(Array.ConvertAll(alternatives, static reward => new ProbabilityData<RewardEntity[]>(100, [reward]))));
}
