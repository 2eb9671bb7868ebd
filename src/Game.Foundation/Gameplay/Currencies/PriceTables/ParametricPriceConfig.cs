namespace Gameplay.Currencies.PriceTables;

public enum ParametricPriceFormulaEnum { None = 0, SmoothGrowth = 2, NormalizedCurve = 4 }

public sealed record ParametricPricesConfig
{
    /// <summary>By product id, in lower case.</summary>
    public Dictionary<string, ParametricPriceConfig> ParametricPrices { get; init; } = [];
}

/// <summary>A price that is computed. The number in "parametricFormulaType" decides which formula is read.</summary>
public abstract record ParametricPriceConfig(ParametricPriceFormulaEnum ParametricFormulaType);
