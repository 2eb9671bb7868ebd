using Core.UI.Screens;
using Gameplay.Conditions;
using Gameplay.Rewards;
using Services.JsonSerialization;

namespace Features.Offers;

/// <summary>The names are the offers' ids.</summary>
public enum OfferIdEnum { None = 0, StarterPack = 1 }

/// <summary>What a price is for.</summary>
[JsonByName]
public enum OfferActionIdEnum { PurchaseMainProduct = 0, None = 1 }

[JsonByName]
public enum ProductPriceTypeEnum { IAP = 0, GameCurrency = 1 }

/// <summary>Configuration keys. Those of a single offer are formed by <see cref="OfferUtils"/>.</summary>
public enum OffersProjectConfigKeyEnum
{
    OffersCommonConfig = 0,
    OfferInfo = 1,
    OfferViews = 2,
    OfferConditions = 3,
    OfferPrice = 4,
    OfferRewards = 5,
    OfferIAPProducts = 6,
    OfferAutoshowConditions = 7,
    OffersPushSchedulersConfig = 8,
}

/// <summary>The configuration keys of one offer.</summary>
public static class OfferUtils
{
    public static string GetOfferConfigName_Info(string offerId) => GetKey(OffersProjectConfigKeyEnum.OfferInfo, offerId);
    public static string GetOfferConfigName_Views(string offerId) => GetKey(OffersProjectConfigKeyEnum.OfferViews, offerId);
    public static string GetOfferConfigName_Conditions(string offerId) => GetKey(OffersProjectConfigKeyEnum.OfferConditions, offerId);
    public static string GetOfferConfigName_Price(string offerId) => GetKey(OffersProjectConfigKeyEnum.OfferPrice, offerId);
    public static string GetOfferConfigName_Rewards(string offerId) => GetKey(OffersProjectConfigKeyEnum.OfferRewards, offerId);
    public static string GetOfferConfigName_IAPProducts(string offerId) => GetKey(OffersProjectConfigKeyEnum.OfferIAPProducts, offerId);
    public static string GetOfferConfigName_AutoshowConditions(string offerId) => GetKey(OffersProjectConfigKeyEnum.OfferAutoshowConditions, offerId);

    static string GetKey(OffersProjectConfigKeyEnum kind, string offerId) => $"{kind}_{offerId}".ToLowerInvariant();
}

/// <summary>Settings for all offers.</summary>
public sealed record OffersConfig
{
    /// <summary>The ids of the offers.</summary>
    public List<string> Offers { get; init; } = [];

    /// <summary>Seconds between two checks whether an offer begins.</summary>
    public float TickIntervalSec { get; init; }

    // One more than this may be kept: the oldest record is removed before the next one is added.
    public int ProfileMaxHistoryCount { get; init; }
    public int ProfileMaxPurchaseRecordsCount { get; init; }
}

/// <summary>Nothing reads it.</summary>
public sealed record OfferInfoConfig(string OfferId, int Priority, string Category, string AbTestGroup, string PlayerSegmentId, string PopupId);

/// <param name="IsRepeatable">It may come again after a restart of the game.</param>
public sealed record OfferConditionsConfig(GameConditionConfig? StartCondition, GameConditionConfig? EndCondition, bool IsRepeatable);

/// <summary>When the offer's window opens by itself.</summary>
/// <param name="IsUnsubscribeOnPass">Only once in a run of the game.</param>
public sealed record OfferAutoShowConditionConfig(GameConditionConfig? AutoshowCondition, bool IsUnsubscribeOnPass);

/// <param name="Rewards">The offer gives the collection with id 0.</param>
public sealed record OfferRewardsConfig(MultipliedRewardsConfig Rewards);

public sealed record OfferPriceConfig(List<OfferPrice> Prices);

public record OfferPrice
{
    public OfferActionIdEnum ActionId { get; init; }
    public ProductPriceTypeEnum Type { get; init; }

    /// <summary>Has no effect.</summary>
    public string PriceCurrency { get; init; } = "";

    /// <summary>What the goods are worth, in percent of the price.</summary>
    public int ProfitPercentage { get; init; }

    public string ProductId { get; init; } = "";
}

/// <summary>Paid for in the store.</summary>
public sealed record IAPOfferPrice : OfferPrice
{
    public IAPOfferPrice() => Type = ProductPriceTypeEnum.IAP;
}

public sealed class OfferPriceConfigConverter : JsonCreationConverter<OfferPrice>
{
    /// <summary>An offer can only be paid for in the store. A configuration with any other price is ignored as a whole.</summary>
    protected override OfferPrice? Create(Type objectType, JsonRecord record) =>
        Enum.TryParse(record.Text("type"), ignoreCase: true, out ProductPriceTypeEnum type) && type == ProductPriceTypeEnum.IAP ? new IAPOfferPrice() : null;
}

/// <param name="PopupId">The window that sells the offer.</param>
public sealed record OfferViewConfig(OfferCTAButtonsConfig? CtaButtonsConfig, string PopupId);

public sealed record OfferCTAButtonsConfig(CTAButtonInfo[] Buttons);

/// <summary>A bargain of the shop. Not in use yet.</summary>
public sealed record DealConfig
{
    public string Id { get; init; } = "";
    public string Title { get; init; } = "";
    public string Description { get; init; } = "";
    public int Priority { get; init; }
    public string Category { get; init; } = "";
    public string AbTestGroup { get; init; } = "";
    public string PlayerSegmentId { get; init; } = "";
    public string PriceCurrency { get; init; } = "";
    public float PriceAmount { get; init; }
    public float OriginalPrice { get; init; }
    public GameConditionConfig? StartCondition { get; init; }
    public GameConditionConfig? EndCondition { get; init; }
    public int DisplayDurationSeconds { get; init; }
    public int PurchaseLimit { get; init; } = 1;
    public int CooldownSeconds { get; init; }
    public List<string> ItemsIncluded { get; init; } = [];
    public bool IsFeatured { get; init; }
    public string IconPath { get; init; } = "";
    public string BannerPath { get; init; } = "";
    public string VisualEffectName { get; init; } = "";

    public bool HasDiscount => DiscountPercentage > 0;
    public float DiscountPercentage => OriginalPrice > 0 ? (1 - PriceAmount / OriginalPrice) * 100 : 0;
}
