using System.Text.RegularExpressions;
using Client.Gameplay.Ringroll.PlayerMode;
using Client.Gameplay.RoomBuild.Room.Data;
using Gameplay.Conditions;
using Services.JsonSerialization;
using Handling = Features.Shop.NotEnough.PurchaseErrorHandleTypeEnum;
using Key = Gameplay.Currencies.GameCurrenciesProjectConfigKeyEnum;

namespace Features.Shop.NotEnough;

/// <summary>What is done for a player who could not pay.</summary>
[JsonByName]
public enum PurchaseErrorHandleTypeEnum
{
    OpenShop = 0,
    ShowErrorPopup = 1,
    SwitchToRingroll = 2,
    SwitchToRingrollWithTooltip = 3,
    ShowInfoPopup = 4,
    SwitchToRingrollIfHaveDiceOrShop = 5,
    PiggyThenOffersThenShop = 10,
}

/// <summary>A rule: which failed purchases it is for, and what is done then.</summary>
public sealed record PurchaseErrorCase
{
    static readonly TimeSpan MatchTimeout = TimeSpan.FromSeconds(1);

    Regex? _productId;

    public PurchaseErrorCase() { }

    public PurchaseErrorCase(string purchasePoint, PurchaseErrorHandleTypeEnum handleType, string? productIdRegexString = null)
    {
        (PurchasePoint, ProductIdRegexString) = (purchasePoint, productIdRegexString);
        (ErrorTypeText, HandleTypeText) = (nameof(FailReasonEnum.NotEnough), handleType.ToString());
    }

    /// <summary>The purchase's request point.</summary>
    public string PurchasePoint { get; init; } = "";

    /// <summary>Found somewhere in the product's id; without it the rule is for every product.</summary>
    public string? ProductIdRegexString { get; init; }

    [JsonMember("errorType")] public string ErrorTypeText { get; init; } = "";
    [JsonMember("handleType")] public string HandleTypeText { get; init; } = "";

    /// <exception cref="ArgumentException">The text is not the name of a value.</exception>
    public FailReasonEnum ErrorType => Enum.Parse<FailReasonEnum>(ErrorTypeText);

    /// <inheritdoc cref="ErrorType"/>
    public PurchaseErrorHandleTypeEnum HandleType => Enum.Parse<PurchaseErrorHandleTypeEnum>(HandleTypeText);

    public bool IsFor(string requestPoint, string productId, FailReasonEnum reason) =>
        ErrorType == reason
        && PurchasePoint.Equals(requestPoint, StringComparison.OrdinalIgnoreCase)
        && (string.IsNullOrEmpty(ProductIdRegexString) || (_productId ??= new(ProductIdRegexString, RegexOptions.None, MatchTimeout)).IsMatch(productId));

    public override string ToString() => $"[{PurchasePoint} {ProductIdRegexString} {ErrorTypeText} {HandleTypeText}]";
}

/// <param name="Cases">The first that fits is followed.</param>
public sealed record SoftPurchaseErrorHandlerConfig(PurchaseErrorCase[]? Cases);

public static class NotEnoughConsts
{
    const string RollByHand = "DiceRollManually", BuildButton = "BuildMainButton";

    /// <summary>New players are led straight to where they can go on; the others see what they can buy.</summary>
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
            new(BuildButton, Handling.SwitchToRingrollWithTooltip, RoomPurchasesConsts.PRODUCT_ID_ROOM_STEP_UNLOCK),
            new(BuildButton, Handling.SwitchToRingroll),
        ]),
        [nameof(Key.SoftPurchaseErrorHandle_Default)] = new SoftPurchaseErrorHandlerConfig(
        [
            new(RollByHand, Handling.PiggyThenOffersThenShop),
            new(BuildButton, Handling.SwitchToRingrollWithTooltip, RoomPurchasesConsts.PRODUCT_ID_ROOM_STEP_UNLOCK),
            new(BuildButton, Handling.SwitchToRingrollIfHaveDiceOrShop),
        ]),
    };
}

/// <param name="ConditionedConfig">Chooses among lists of rules.</param>
public sealed record SoftPurchaseErrorsConditioned(ConditionedConfig ConditionedConfig);
