using Services.JsonSerialization;

namespace Gameplay.Currencies.PriceTables;

/// <summary>A price that goes from <paramref name="A"/> to <paramref name="B"/> while the progress goes from 0 to 1.</summary>
/// <param name="Precision">The price is a multiple of it.</param>
public sealed record RangeByNormalizedCurve(
    float A, float B, int Precision = 1, RangeByNormalizedCurve.InterpolationTypeEnum Curve = RangeByNormalizedCurve.InterpolationTypeEnum.linear)
{
    [JsonByName]
    public enum InterpolationTypeEnum { linear = 0, quadratic = 1, cubic = 2 }

    public int Evaluate(float progress)
    {
        var t = Math.Clamp(progress, 0, 1);
        var middle = Curve switch
        {
            InterpolationTypeEnum.linear or InterpolationTypeEnum.quadratic => (A + B) * 0.5f,
            InterpolationTypeEnum.cubic => Mix(A, B, t),
            _ => throw new NotSupportedException("Unsupported interpolation type."),
        };
        var value = Curve == InterpolationTypeEnum.linear ? Mix(A, B, t) : Mix(Mix(A, middle, t), Mix(middle, B, t), t);

        // A price below zero would pay the player, and a precision left out would give the thing away.
        var price = Math.Max(0, int.CreateSaturating(MathF.Floor(value)));
        return Precision == 0 ? price : price / Precision * Precision;
    }

    static float Mix(float from, float to, float t) => from + t * (to - from);
}
