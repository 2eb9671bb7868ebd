using Client.Gameplay.RoomBuild.Conditions;
using Core.UI.Screens;
using Gameplay.Conditions;
using Gameplay.Conditions.Kinds;
using Gameplay.Currencies;
using Services.Configuration;
using Services.JsonSerialization;
using Services.Store.Products;

namespace Features.PiggyBank;

/// <summary>Configuration keys of the piggy bank; the key is the value's name.</summary>
public enum PiggyBankProjectConfigKeyEnum
{
    Economy_PiggyBankConfig = 0,
    Economy_PiggyBankProductConfig = 1,
    Economy_PiggyBankCTAButton = 2,
    PiggyBankButtonEnabled = 3,
}

public sealed record PiggyBankConfig
{
    public PiggyPrizeDescription[] PrizeDescriptions { get; init; } = [];

    /// <summary>The currency that the button and the window speak of.</summary>
    public string MainRewardBalanceType { get; init; } = "";
}

/// <summary>How the bank fills with one currency.</summary>
public sealed record PiggyPrizeDescription
{
    public PiggyBankTrackActionEnum ActionId { get; init; }
    public string RewardBalanceType { get; init; } = "";

    /// <summary>For each unit of the roll's multiplier.</summary>
    public float RewardAmountPerStep { get; init; }

    /// <summary>Has no effect.</summary>
    public int MaxDelta { get; init; }

    /// <summary>The bank holds at least this amount after the first step.</summary>
    public int MinValue { get; init; }

    /// <summary>The bank holds no more.</summary>
    public int MaxValue { get; init; }

    /// <summary>What is in the bank after a step. If <see cref="MinValue"/> is above <see cref="MaxValue"/>, the minimum counts.</summary>
    public int Fill(int collected, int multiplier)
    {
        int step = Math.Min(Math.Max(int.CreateSaturating(Math.Round((double)(RewardAmountPerStep * multiplier))), 1), MaxValue);
        return Math.Max((int)Math.Min((long)collected + step, MaxValue), MinValue);
    }
}

/// <summary>What fills the bank.</summary>
[JsonByName]
public enum PiggyBankTrackActionEnum { DiceRoll = 0 }

public sealed record PiggyBankCTAButtonConfig(CTAButtonInfo? Info) : ICheckedConfig
{
    public string? Fault => Info is null ? "describes no button" : null;
}

public static class PiggyBankConsts
{
    public const string PIGGYBANK_PRODUCT_ID = "com.varnholtgames.feature.piggybank";

    /// <summary>The label of its button's template.</summary>
    public const string ButtonLabel = "piggybank_cta_views";

    /// <summary>New records at every read.</summary>
    public static Dictionary<string, object?> DEFAULT_CONFIGS => new()
    {
        [nameof(PiggyBankProjectConfigKeyEnum.Economy_PiggyBankConfig)] = new PiggyBankConfig
        {
            PrizeDescriptions =
                [new() { RewardBalanceType = GameCurrencyConsts.DICE, RewardAmountPerStep = 0.5f, MaxDelta = 4, MinValue = 1, MaxValue = 480 }],
            MainRewardBalanceType = GameCurrencyConsts.DICE,
        },
        [nameof(PiggyBankProjectConfigKeyEnum.Economy_PiggyBankProductConfig)] = new IAPProductConfigsCollection(
        [
            new()
            {
                Id = PIGGYBANK_PRODUCT_ID, ProductId = new(PIGGYBANK_PRODUCT_ID, [PIGGYBANK_PRODUCT_ID, PIGGYBANK_PRODUCT_ID]), PriceConfig = new(2.99f),
            },
        ]),
        [nameof(PiggyBankProjectConfigKeyEnum.Economy_PiggyBankCTAButton)] = new PiggyBankCTAButtonConfig(new()
        {
            ContainerId = nameof(ContainerIdEnum.RingrollRight), PrefabName = "PiggyBank_CTA_ButtonView", DatabaseLabels = [ButtonLabel],
            TitleLocKey = "PIGGYBANK_CTA_BUTTON_TITLE",
        }),
        [nameof(PiggyBankProjectConfigKeyEnum.PiggyBankButtonEnabled)] = new CombinedConditionConfig(
        [
            new RoomIndexConditionConfig(2, CompareTypeEnum.GEQUAL),
            new PiggyBankRewardCountReachedConditionConfig(20, CompareTypeEnum.GEQUAL),
            new ServiceStateReachedConditionConfig(ServiceTypeEnum.IAPStore, ServiceStateEnum.READY, CompareTypeEnum.EQUAL),
        ], CombineTypeEnum.AND),
    };
}
