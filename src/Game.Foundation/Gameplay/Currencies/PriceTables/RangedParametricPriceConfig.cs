namespace Gameplay.Currencies.PriceTables;

/// <summary>One curve for each index, such as each room.</summary>
public sealed record RangedParametricPriceConfig() : ParametricPriceConfig(ParametricPriceFormulaEnum.NormalizedCurve)
{
    public string BalanceId { get; init; } = "";
    public Dictionary<int, RangeByNormalizedCurve> Ranges { get; init; } = [];

    public RangeByNormalizedCurve GetCurveConfig(int index) =>
        Ranges.GetValueOrDefault(index) ?? throw new KeyNotFoundException($"Curve with index {index} not found.");
}
