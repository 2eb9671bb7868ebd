using Services.JsonSerialization;

namespace Gameplay.Currencies.PriceTables;

/// <summary>Reads a parametric price into the class of its formula, given by number or by name.</summary>
public sealed class ParametricPriceConfigBodyConverter : JsonCreationConverter<ParametricPriceConfig>
{
    const string TypeMember = "parametricFormulaType";

    protected override ParametricPriceConfig? Create(Type objectType, JsonRecord record)
    {
        if (!record.Has(TypeMember)) return null;
        var formula = record.Text(TypeMember);
        return Enum.TryParse(formula, out ParametricPriceFormulaEnum type) ? type switch
        {
            ParametricPriceFormulaEnum.NormalizedCurve => new RangedParametricPriceConfig(),
            ParametricPriceFormulaEnum.SmoothGrowth => new SmoothGrowthWithCapParametricPriceConfig(),
            _ => throw Unknown(formula),
        } : throw Unknown(formula);
    }

    static ArgumentOutOfRangeException Unknown(string? formula) => new(TypeMember, formula, "No such formula.");
}
