using System.Globalization;

namespace Core.Utilities;

public static class StringExtensions
{
    static readonly (int Threshold, string Suffix)[] _beautyShortNumericDefinitions = [(1, ""), (1_000, "K"), (1_000_000, "M"), (1_000_000_000, "B")];

    public static string ToBeautyShortNumeric(this int value, int precision, int minIndex) => ToBeautyShortNumeric((long)value, precision, minIndex);

    /// <summary>1500 as "1.5K".</summary>
    /// <param name="precision">Decimals, left out when the first would be 0.</param>
    /// <param name="minIndex">The smallest unit to use: 1 for thousands, 2 for millions, 3 for billions.</param>
    public static string ToBeautyShortNumeric(this long value, int precision, int minIndex)
    {
        for (var i = _beautyShortNumericDefinitions.Length - 1; i >= minIndex; i--)
        {
            var (threshold, suffix) = _beautyShortNumericDefinitions[i];
            if (value < threshold) continue;
            var units = (float)value / threshold;
            var decimals = units % 1 * 10 > 1 ? precision : 0;

            // As a decimal, 1.15 is 1.15 and not a little less, and so rounds up.
            return ((decimal)units).ToString($"F{decimals}", CultureInfo.InvariantCulture) + suffix;
        }

        return value.ToString(CultureInfo.InvariantCulture);
    }
}
