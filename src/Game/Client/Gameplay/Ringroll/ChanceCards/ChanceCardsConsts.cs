using Core.Probabilities;
using Gameplay.Conditions.Segments;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Profile.Inventory;
using static Client.Gameplay.Ringroll.ChanceCards.ChanceCardTypeEnum;

namespace Client.Gameplay.Ringroll.ChanceCards;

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
