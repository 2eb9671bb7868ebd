using Services.Configuration;
using Services.JsonSerialization;

namespace Gameplay.Currencies.PriceTables;

public enum ParametricPriceFormulaEnum { None = 0, SmoothGrowth = 2, NormalizedCurve = 4 }

public sealed record ParametricPricesConfig : ICheckedConfig
{
    /// <summary>By product id, in lower case.</summary>
    public Dictionary<string, ParametricPriceConfig> ParametricPrices { get; init; } = [];

    public string? Fault
    {
        get
        {
            foreach (var (productId, price) in ParametricPrices)
                if (price is RangedParametricPriceConfig { BalanceId: null or "" } or SmoothGrowthWithCapParametricPriceConfig { BalanceType: null or "" })
                    return $"names no currency for the price of {productId}";
            return null;
        }
    }
}

/// <summary>A price that is computed. The value of "parametricFormulaType" decides which formula is read.</summary>
public abstract record ParametricPriceConfig(ParametricPriceFormulaEnum ParametricFormulaType);

/// <summary>Reads a parametric price into the class of its formula, given by number or by name.</summary>
public sealed class ParametricPriceConfigBodyConverter : JsonCreationConverter<ParametricPriceConfig>
{
    const string TypeMember = "parametricFormulaType";

    protected override ParametricPriceConfig? Create(Type objectType, JsonRecord record)
    {
        if (!record.Has(TypeMember)) return null;
        string? formula = record.Text(TypeMember);
        return Enum.TryParse(formula, out ParametricPriceFormulaEnum type) ? type switch
        {
            ParametricPriceFormulaEnum.NormalizedCurve => new RangedParametricPriceConfig(),
            ParametricPriceFormulaEnum.SmoothGrowth => new SmoothGrowthWithCapParametricPriceConfig(),
            _ => throw Unknown(formula),
        } : throw Unknown(formula);
    }

    static ArgumentOutOfRangeException Unknown(string? formula) => new(TypeMember, formula, "No such formula.");
}

/// <summary>One curve for each index, such as each room.</summary>
public sealed record RangedParametricPriceConfig() : ParametricPriceConfig(ParametricPriceFormulaEnum.NormalizedCurve)
{
    public string BalanceId { get; init; } = "";
    public Dictionary<int, RangeByNormalizedCurve> Ranges { get; init; } = [];

    public RangeByNormalizedCurve GetCurveConfig(int index) =>
        Ranges.GetValueOrDefault(index) ?? throw new KeyNotFoundException($"Curve with index {index} not found.");
}

public sealed class RangedParametricPriceProvider(RangedParametricPriceConfig config) : IParametricPriceProvider
{
    public Price? CalculatePrice(PurchaseRequestDescription? description) => description is ParametricPurchaseRequestDescription progress
        ? new([new(config.BalanceId, config.GetCurveConfig(progress.Index).Evaluate(progress.NormalizedCurrentToMax))])
        : null;
}

/// <summary>A price that goes from <paramref name="A"/> to <paramref name="B"/> while the progress goes from 0 to 1.</summary>
/// <param name="Precision">The price is a multiple of it.</param>
public sealed record RangeByNormalizedCurve(
    float A, float B, int Precision = 1, RangeByNormalizedCurve.InterpolationTypeEnum Curve = RangeByNormalizedCurve.InterpolationTypeEnum.linear)
{
    [JsonByName]
    public enum InterpolationTypeEnum { linear = 0, quadratic = 1, cubic = 2 }

    public int Evaluate(float progress)
    {
        float t = Math.Clamp(progress, 0, 1);
        float middle = Curve switch
        {
            InterpolationTypeEnum.linear or InterpolationTypeEnum.quadratic => (A + B) * 0.5f,
            InterpolationTypeEnum.cubic => Mix(A, B, t),
            _ => throw new NotSupportedException("Unsupported interpolation type."),
        };
        float value = Curve == InterpolationTypeEnum.linear ? Mix(A, B, t) : Mix(Mix(A, middle, t), Mix(middle, B, t), t);

        // A price below zero would pay the player. A precision of 0 means that the configuration has none.
        int price = Math.Max(0, int.CreateSaturating(MathF.Floor(value)));
        return Precision == 0 ? price : price / Precision * Precision;
    }

    static float Mix(float from, float to, float t) => from + t * (to - from);
}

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

public sealed class SoftGrowthPriceProvider(SmoothGrowthWithCapParametricPriceConfig config) : IParametricPriceProvider
{
    public Price CalculatePrice(PurchaseRequestDescription? description) => new([new(config.BalanceType, GetValue(description?.GetProductLevel() ?? 0))]);

    int GetValue(int level)
    {
        if (level <= 0) return config.StartPrice;
        double growth = Math.Pow(Math.Max(0, level - config.Offset), config.ExponentialFactor);
        double share = 1 - Math.Exp(-config.GrowthRate * growth);
        // A price below zero would pay the player.
        return Math.Max(0, int.CreateSaturating(Math.Round(((double)config.MaxPrice - config.StartPrice) * share + config.StartPrice)));
    }
}
