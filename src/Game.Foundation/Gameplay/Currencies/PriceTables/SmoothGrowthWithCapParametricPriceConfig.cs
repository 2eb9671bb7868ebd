namespace Gameplay.Currencies.PriceTables;

/// <summary>A price that grows with the level, ever more slowly, towards a cap.</summary>
public sealed record SmoothGrowthWithCapParametricPriceConfig() : ParametricPriceConfig(ParametricPriceFormulaEnum.SmoothGrowth)
{
    public int StartPrice { get; init; }
    public int MaxPrice { get; init; }
    public float GrowthRate { get; init; }
    public float ExponentialFactor { get; init; }

    /// <summary>Levels before the growth begins.</summary>
    public int Offset { get; init; }

    public string BalanceType { get; init; } = "";
}
