using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.PlayerMode;
using Client.Gameplay.Ringroll.Roll.DiceCalculations;
using Client.Gameplay.Ringroll.RollMultiplier;
using Core.Probabilities;
using Gameplay.Currencies;
using Gameplay.Currencies.PriceTables;
using Services.Store;
using static Client.Gameplay.Ringroll.Configuration.RingrollProjectConfigKeyEnum;

namespace Client.Gameplay.Ringroll.Configuration;

/// <summary>Prices, odds and limits of the dice board.</summary>
static class RollDefaults
{
    public static void AddTo(Dictionary<string, object?> table)
    {
        table.Add(Economy_DiceRoll, new EconomyDiceRollingConfig
        {
            RollBySlotProbsConfigs = new(
                nameof(Economy_RollProbabilities_Default),
                [
                    new(nameof(Economy_RollProbabilities_Default), 1),
                    new(nameof(Economy_RollProbabilities_Welcome), 2, WelcomeConsts.WELCOME_CONDITION),
                    new(nameof(Economy_RollProbabilities_PayingPlayer), 3, PayingPlayersConsts.PAYING_PLAYER_CONDITION),
                ]),
            OneDiceRollNumberProbabilities = new([.. Enumerable.Range(1, 6).Select(face => new ProbabilityData<int>(100, face))]),
        });
        table.Add(Economy_RollProbabilities_Welcome, Weights(jail: 20, challenge: 35, charger: 120, catapult: 35, percent: 15));
        table.Add(Economy_RollProbabilities_Default, Weights(jail: 100, challenge: 100, charger: 100, catapult: 70, percent: 100));
        table.Add(Economy_RollProbabilities_PayingPlayer, Weights(jail: 50, challenge: 110, charger: 100, catapult: 30, percent: 70));
        table.Add(DiceRoll, new DiceRollConfig { DiceCount = 2, MaxSideNumber = 6, DefaultResultSelectionType = DiceRollSelectionEnum.ByStartSlot });
        table.Add(Economy_DiceMultipliers, new DiceMultiplierConfig { Multipliers = [1, 2, 3, 5, 10, 20, 40, 50, 100, 200, 400], DefaultMaxIndex = 2 });

        table.Add(Economy_RingrollPrices, new LeveledPricesConfig
        {
            Prices = new()
            {
                [RingrollProductConsts.PRODUCT_ID_ROLLDICE] = Price(1, new(GameCurrencyConsts.DICE, 1)),
                [RingrollProductConsts.PRODUCT_ID_CATAPULTSKIP] = Price(0, new(GameCurrencyConsts.GOLD, 15, PriceTypeEnum.percent)),
                [RingrollProductConsts.PRODUCT_ID_JAILPENALTY] = Price(0, new(GameCurrencyConsts.GOLD, 15, PriceTypeEnum.percent)),
                [RingrollProductConsts.PRODUCT_ID_PENALTY_SLOT] = Price(0, new(GameCurrencyConsts.GOLD, 12, PriceTypeEnum.percent)),
            },
        });
        table.Add(Economy_DiceRechargeThreshold, new RechargeThresholdConfig([40, 42, 44, 46, 48, 50, 52]));
        table.Add(Economy_PercentConfig, new PercentConfig
        {
            MultiplierRatio = 1,
            MaxWithdrawCount = new() { [1] = 300, [3] = 2000, [5] = 6000, [7] = 8000, [9] = 16000, [10] = 22000 },
        });
    }

    static PricesByLevelConfig Price(int level, PriceEntryConfig entry) => new() { Prices = { [level] = [entry] } };

    static DiceRollProbs Weights(int jail, int challenge, int charger, int catapult, int percent) => new()
    {
        BySlotProbabilities = new()
        {
            [SlotTypeEnum.Go] = 100, [SlotTypeEnum.Market] = 100, [SlotTypeEnum.Jail] = jail, [SlotTypeEnum.Challenge] = challenge,
            [SlotTypeEnum.Rent] = 100, [SlotTypeEnum.Charger] = charger, [SlotTypeEnum.Chance] = 100, [SlotTypeEnum.Catapult] = catapult,
            [SlotTypeEnum.Percent] = percent,
        },
    };
}
