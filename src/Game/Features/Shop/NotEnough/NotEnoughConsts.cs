using Gameplay.Conditions;
using Gameplay.Conditions.Segments;
using Handling = Features.Shop.NotEnough.PurchaseErrorHandleTypeEnum;
using Key = Gameplay.Currencies.GameCurrenciesProjectConfigKeyEnum;

namespace Features.Shop.NotEnough;

public static class NotEnoughConsts
{
    const string RollByHand = "DiceRollManually", BuildButton = "BuildMainButton", LockedBlocks = "product_blocks_room";

    /// <summary>New players are led straight to where they get on; the others see what there is to buy.</summary>
    public static Dictionary<string, object?> DEFAULT_CONFIGS => new()
    {
        [nameof(Key.PurchaseErrorHandling)] = new SoftPurchaseErrorsConditioned(new(nameof(Key.SoftPurchaseErrorHandle_Welcome),
        [
            new(nameof(Key.SoftPurchaseErrorHandle_Default), Weight: 1),
            new(nameof(Key.SoftPurchaseErrorHandle_Welcome), Weight: 2, WelcomeConsts.WELCOME_CONDITION),
        ])),
        [nameof(Key.SoftPurchaseErrorHandle_Welcome)] = new SoftPurchaseErrorHandlerConfig(
        [
            new(RollByHand, Handling.OpenShop),
            new(BuildButton, Handling.SwitchToRingrollWithTooltip, LockedBlocks),
            new(BuildButton, Handling.SwitchToRingroll),
        ]),
        [nameof(Key.SoftPurchaseErrorHandle_Default)] = new SoftPurchaseErrorHandlerConfig(
        [
            new(RollByHand, Handling.PiggyThenOffersThenShop),
            new(BuildButton, Handling.SwitchToRingrollWithTooltip, LockedBlocks),
            new(BuildButton, Handling.SwitchToRingrollIfHaveDiceOrShop),
        ]),
    };
}

/// <param name="ConditionedConfig">Chooses among lists of rules.</param>
public sealed record SoftPurchaseErrorsConditioned(ConditionedConfig ConditionedConfig);
