using Gameplay.Conditions;
using Services.JsonSerialization;

namespace Services.Ads;

/// <summary>Configuration keys; the key is the value's name.</summary>
public enum AdsProjectConfigKeyEnum { AdsRunConfig = 0 }

public sealed record AdsConfig
{
    public bool IsEnabled { get; init; } = true;
    public AdConfig[]? Configs { get; init; }
}

/// <summary>The rule for one place in the game.</summary>
public sealed record AdConfig
{
    /// <summary>Name of an <see cref="AdLocationClientEnum"/> value.</summary>
    public string Location { get; init; } = "";

    /// <summary>Name of an <see cref="AdUnitTypeEnum"/> value.</summary>
    public string AdType { get; init; } = "";

    /// <summary>While it is off, the player is paid without an advertisement.</summary>
    public bool IsOn { get; init; }

    /// <summary>While it doesn't pass, the player is paid without an advertisement.</summary>
    public GameConditionConfig? Condition { get; init; }

    /// <summary>Name of a <see cref="DoOfflineEnum"/> value; empty for the first.</summary>
    public string? DoOffline { get; init; }
}

/// <summary>What is done while the advertisement service isn't ready.</summary>
[JsonByName]
public enum DoOfflineEnum
{
    FailAfterOfflinePopup = 0,
    SuccessSilent = 1,
    SuccessAfterOfflinePopup = 2,
    FailSilent = 3,
}

public static class AdsProjectConfigConsts
{
    /// <summary>New records at every read.</summary>
    public static Dictionary<string, object?> DEFAULT_CONFIGS => new() { [nameof(AdsProjectConfigKeyEnum.AdsRunConfig)] = AdsRunConfig };

    public static AdsConfig AdsRunConfig => new()
    {
        Configs =
        [
            Rewarded(AdLocationClientEnum.CatapultSlotSkip, DoOfflineEnum.SuccessSilent),
            Rewarded(AdLocationClientEnum.ShopPurchase, DoOfflineEnum.SuccessAfterOfflinePopup),
            Rewarded(AdLocationClientEnum.JailExit, DoOfflineEnum.SuccessAfterOfflinePopup),
        ],
    };

    static AdConfig Rewarded(AdLocationClientEnum location, DoOfflineEnum doOffline) => new()
    {
        Location = location.ToString(), AdType = nameof(AdUnitTypeEnum.Rewarded), IsOn = true, DoOffline = doOffline.ToString(),
    };
}
