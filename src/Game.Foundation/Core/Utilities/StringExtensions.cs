using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Core.Utilities;

public static partial class StringExtensions
{
    static readonly (int Threshold, string Suffix)[] _beautyShortNumericDefinitions = [(1, ""), (1_000, "K"), (1_000_000, "M"), (1_000_000_000, "B")];

    public static string ToBeautyShortNumeric(this int value, int precision, int minIndex) => ToBeautyShortNumeric((long)value, precision, minIndex);

    /// <summary>1500 as "1.5K".</summary>
    /// <param name="precision">Decimals, left out when the first would be 0.</param>
    /// <param name="minIndex">The smallest unit to use: 1 for thousands, 2 for millions, 3 for billions.</param>
    public static string ToBeautyShortNumeric(this long value, int precision, int minIndex)
    {
        for (int i = _beautyShortNumericDefinitions.Length - 1; i >= minIndex; i--)
        {
            var (threshold, suffix) = _beautyShortNumericDefinitions[i];
            if (value < threshold) continue;
            float units = (float)value / threshold;
            int decimals = units % 1 * 10 > 1 ? precision : 0;

            // As a decimal, 1.15 is 1.15 and not a little less, and so rounds up.
            return ((decimal)units).ToString($"F{decimals}", CultureInfo.InvariantCulture) + suffix;
        }

        return value.ToString(CultureInfo.InvariantCulture);
    }

    public static bool IsNullOrEmpty([NotNullWhen(false)] this string? value) => string.IsNullOrEmpty(value);
    public static bool IsNullOrWhiteSpace([NotNullWhen(false)] this string? value) => string.IsNullOrWhiteSpace(value);
    public static string Join(this string[] values, string separator) => string.Join(separator, values);
    public static string FormatWith(this string format, params object?[] args) => string.Format(CultureInfo.InvariantCulture, format, args);

    /// <summary>For texts that come from a translation: one that can't be filled in is shown as it stands.</summary>
    public static string FormatSafely(this string format, params object?[] args)
    {
        try { return format.FormatWith(args); }
        catch (FormatException) { return format; }
    }

    [return: NotNullIfNotNull(nameof(input))]
    public static string? Reverse(this string? input) => input is null ? null : string.Create(input.Length, input, static (text, input) =>
    {
        input.CopyTo(text);
        text.Reverse();
    });

    /// <summary>Makes the first letter of each word upper case and the others lower case, with one space between words.</summary>
    [return: NotNullIfNotNull(nameof(input))]
    public static string? ToTitleCase(this string? input) => input is null ? null : string.Join(' ', input
        .Split(' ', StringSplitOptions.RemoveEmptyEntries)
        .Select(static word => char.ToUpperInvariant(word[0]) + word[1..].ToLowerInvariant()));

    [return: NotNullIfNotNull(nameof(input))]
    public static string? RemoveWhitespace(this string? input) => Keep(input, static letter => !char.IsWhiteSpace(letter));

    [return: NotNullIfNotNull(nameof(input))]
    public static string? RemoveNonAlphanumeric(this string? input) => Keep(input, char.IsLetterOrDigit);

    public static bool ContainsDigit(this string? input) => input?.Any(char.IsDigit) ?? false;

    /// <summary>"rollDice" as "roll Dice".</summary>
    [return: NotNullIfNotNull(nameof(input))]
    public static string? SplitCamelCase(this string? input) => input is null ? null : CamelCaseBorder.Replace(input, "$1 $2");

    /// <summary>Cuts the text after this many characters, and adds the ellipsis if anything was cut off.</summary>
    public static string Truncate(this string? input, int maxLength, string ellipsis = "...") =>
        maxLength < 1 || input is null ? "" : input.Length > maxLength ? input[..maxLength] + ellipsis : input;

    public static byte[] ToByteArray(this string input) => Encoding.UTF8.GetBytes(input);
    public static string FromByteArray(this byte[] bytes) => Encoding.UTF8.GetString(bytes);
    public static string ToBase64(this string input) => Convert.ToBase64String(input.ToByteArray());
    public static string FromBase64(this string base64Input) => Convert.FromBase64String(base64Input).FromByteArray();

    /// <summary>For the inside of a JSON text: plain ASCII, everything else escaped.</summary>
    [return: NotNullIfNotNull(nameof(input))]
    public static string? EscapeForJson(this string? input)
    {
        if (input is null) return null;
        var text = new StringBuilder(input.Length);
        foreach (char letter in input)
            _ = letter switch
            {
                '\b' => text.Append(@"\b"),
                '\t' => text.Append(@"\t"),
                '\n' => text.Append(@"\n"),
                '\f' => text.Append(@"\f"),
                '\r' => text.Append(@"\r"),
                '"' or '\\' => text.Append('\\').Append(letter),
                < ' ' or > '\x7f' => text.Append(CultureInfo.InvariantCulture, $@"\u{(int)letter:X4}"),
                _ => text.Append(letter),
            };
        return text.ToString();
    }

    [GeneratedRegex("([a-z])([A-Z])")]
    private static partial Regex CamelCaseBorder { get; }

    [return: NotNullIfNotNull(nameof(input))]
    static string? Keep(string? input, Func<char, bool> isKept) => input is null ? null : string.Concat(input.Where(isKept));
}
