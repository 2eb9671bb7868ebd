namespace Gameplay.Currencies.PriceTables;

public sealed record LeveledPricesConfig
{
    /// <summary>By product id, in lower case.</summary>
    public Dictionary<string, PricesByLevelConfig> Prices { get; init; } = [];
}

/// <summary>What each level of one product costs. A level that is not there has no price.</summary>
public sealed record PricesByLevelConfig
{
    public Dictionary<int, PriceEntryConfig[]> Prices { get; init; } = [];
}
