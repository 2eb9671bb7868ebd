using System.Diagnostics.CodeAnalysis;
using Services.Configuration;

namespace Gameplay.Currencies.PriceTables;

public interface IPriceProvider
{
    Price? GetPrice(PurchaseRequestDescription? description);
    void RegisterPriceConfig(IConfigProxy<LeveledPricesConfig> prices);
}

/// <summary>Computes the prices of one product.</summary>
public interface IParametricPriceProvider
{
    Price? CalculatePrice(PurchaseRequestDescription? description);
}

/// <summary>Tables by level come first, then formulas. Of several tables that name a product, the first decides.</summary>
public sealed class PriceProvider : IPriceProvider
{
    readonly List<IConfigProxy<LeveledPricesConfig>> _leveledPrices;
    readonly List<IConfigProxy<ParametricPricesConfig>> _parametricPrices;
    readonly ILogsService _logsService;

    // A formula serves its product for the whole run: a price must not change while the player saves up for it.
    readonly Dictionary<string, IParametricPriceProvider> _parametricProviders = [];

    public PriceProvider(
        List<IConfigProxy<LeveledPricesConfig>> leveledPrices, List<IConfigProxy<ParametricPricesConfig>> parametricPrices, ILogsService logsService) =>
        (_leveledPrices, _parametricPrices, _logsService) = (leveledPrices, parametricPrices, logsService);

    public void RegisterPriceConfig(IConfigProxy<LeveledPricesConfig> prices) => _leveledPrices.Add(prices);

    /// <summary>All tables by level merged into one, by product.</summary>
    public Dictionary<string, PricesByLevelConfig> GetAllPrices() => Merge(_leveledPrices.Select(static table => table.Config?.Prices));

    /// <summary>The formulas of all tables merged into one, by product.</summary>
    public Dictionary<string, ParametricPriceConfig> AllParametricPrices =>
        Merge(_parametricPrices.Select(static table => table.Config?.ParametricPrices));

    public Price? GetPrice(PurchaseRequestDescription? description)
    {
        string productId = description?.GetProductId() ?? "";
        var price = GetLeveledPrice(productId.ToLowerInvariant(), description)
            ?? GetParametricPrice(productId, description);
        if (price is null) _logsService.Warning($"[result = ] PRICE NOT FOUND {description?.Info}");
        return price;
    }

    Price? GetLeveledPrice(string productId, PurchaseRequestDescription? description)
    {
        foreach (var table in _leveledPrices)
        {
            if (table.Config?.Prices.GetValueOrDefault(productId) is not { } levels) continue;
            return levels.Prices.TryGetValue(description?.GetProductLevel() ?? 0, out var entries) ? new(entries, description?.PriceMultiplier ?? 1) : null;
        }
        return null;
    }

    Price? GetParametricPrice(string productId, PurchaseRequestDescription? description)
    {
        if (!TryGetParametricPriceProvider(productId, out var formula)) return null;
        try
        {
            return formula.CalculatePrice(description);
        }
        catch (Exception error) when (error is KeyNotFoundException or NotSupportedException)
        {
            _logsService.Error($"The formula for {description?.Info} has a gap: {error.Message}");
            return null;
        }
    }

    bool TryGetParametricPriceProvider(string productId, [NotNullWhen(true)] out IParametricPriceProvider? provider)
    {
        if (_parametricProviders.TryGetValue(productId, out provider)) return true;
        provider = AllParametricPrices.GetValueOrDefault(productId.ToLowerInvariant()) switch
        {
            SmoothGrowthWithCapParametricPriceConfig growth => new SoftGrowthPriceProvider(growth),
            RangedParametricPriceConfig ranges => new RangedParametricPriceProvider(ranges),
            _ => null,
        };
        if (provider is null) return false;
        _parametricProviders[productId] = provider;
        return true;
    }

    static Dictionary<string, T> Merge<T>(IEnumerable<Dictionary<string, T>?> tables) where T : class
    {
        Dictionary<string, T> merged = [];
        foreach (var table in tables)
            foreach (var (productId, prices) in table ?? [])
                if (prices is not null) merged.TryAdd(productId, prices);
        return merged;
    }
}

public sealed record LeveledPricesConfig : ICheckedConfig
{
    /// <summary>By product id, in lower case.</summary>
    public Dictionary<string, PricesByLevelConfig> Prices { get; init; } = [];

    public string? Fault
    {
        get
        {
            foreach (var (productId, levels) in Prices)
                foreach (var (level, entries) in levels?.Prices ?? [])
                    if (Array.Exists(entries ?? [], static entry => string.IsNullOrEmpty(entry?.BalanceType)))
                        return $"names no currency for the price of {productId} at level {level}";
            return null;
        }
    }
}

/// <summary>What each level of one product costs. A level that is not there has no price.</summary>
public sealed record PricesByLevelConfig
{
    public Dictionary<int, PriceEntryConfig[]> Prices { get; init; } = [];
}
