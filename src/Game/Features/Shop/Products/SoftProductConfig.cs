using Gameplay.Currencies;
using Gameplay.Rewards;
using Services.JsonSerialization;
using Services.Store.Products;

namespace Features.Shop.Products;

/// <summary>A product that is sold for a currency of the game, or for a watched advertisement.</summary>
public sealed record SoftProductConfig : ProductConfig
{
    public PriceEntryConfig[]? Prices { get; init; }

    /// <summary>For reports.</summary>
    public string Info => $"ProductGroup - {Id}";

    public RewardEntity[] RewardsOrEmpty => DefaultRewardsOrEmptyArray;
}

public sealed record SoftProductConfigsCollection
{
    // Spelled so in every configuration there is.
    [JsonMember("confgs")] public SoftProductConfig[] Configs { get; init; } = [];
}
