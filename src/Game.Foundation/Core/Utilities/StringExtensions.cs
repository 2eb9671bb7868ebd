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

    /// <summary>Every word with a large first letter and small ones behind it; one blank between words.</summary>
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

    /// <summary>At most so many letters, and the ellipsis behind them if there were more.</summary>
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

/// <summary>Names, paths and small JSON texts.</summary>
public static class StringUtils
{
    public static bool IsEmptyJson(string? targetText) => targetText is not { Length: > 2 };

    /// <summary>A line break written as backslash and n becomes a real one.</summary>
    public static string NormalizeNewLineSymbolForGlyph(string targetText) => targetText.Replace(@"\n", "\n");

    public static string NormalizeUrl(string targetUrl) => targetUrl.Replace('\\', '/');

    public static string? FirstCharacterToLower(string? str) => string.IsNullOrEmpty(str) ? str : char.ToLowerInvariant(str[0]) + str[1..];

    /// <summary>Without regard to case; two nulls are equal.</summary>
    public static bool AreEqual(string? a, string? b) => string.Equals(a, b, StringComparison.OrdinalIgnoreCase);

    /// <summary>The path from its folder "Assets" on; empty when it has none.</summary>
    public static string GetRightPartOfPath(string path) =>
        string.Join('/', path.Replace(Path.DirectorySeparatorChar, '/').Split('/').SkipWhile(static part => part != "Assets"));

    /// <summary>The file's name up to its first dot.</summary>
    public static string GetLastPathSegment(string input) => Path.GetFileName(input).Split('.')[0];

    /// <summary>What follows the last dot; all of it when nothing does.</summary>
    public static string LastDotSeparatedPart(string input) => input.LastIndexOf('.') is var dot && dot < input.Length - 1 ? input[(dot + 1)..] : input;

    /// <summary>A value by its exact name or number; 0 for an empty text. Anything else is an argument error.</summary>
    public static T ToEnum<T>(string? str) where T : struct, Enum => string.IsNullOrEmpty(str) ? default : Enum.Parse<T>(str);
}

/// <summary>The functions of <see cref="StringExtensions"/> in plain form.</summary>
public static class StringUtilities
{
    public static bool IsNullOrEmpty(string? value) => value.IsNullOrEmpty();
    public static bool IsNullOrWhiteSpace(string? value) => value.IsNullOrWhiteSpace();
    public static string Join(string separator, string[] values) => values.Join(separator);
    public static string Format(string format, params object?[] args) => format.FormatWith(args);
    public static string? Reverse(string? input) => input.Reverse();
    public static string? ToTitleCase(string? input) => input.ToTitleCase();
    public static string? RemoveWhitespace(string? input) => input.RemoveWhitespace();
    public static string? RemoveNonAlphanumeric(string? input) => input.RemoveNonAlphanumeric();
    public static bool ContainsDigit(string? input) => input.ContainsDigit();
    public static string? SplitCamelCase(string? input) => input.SplitCamelCase();
    public static string Truncate(string? input, int maxLength, string ellipsis = "...") => input.Truncate(maxLength, ellipsis);
    public static byte[] ToByteArray(string input) => input.ToByteArray();
    public static string FromByteArray(byte[] bytes) => bytes.FromByteArray();
    public static string ToBase64(string input) => input.ToBase64();
    public static string FromBase64(string base64Input) => base64Input.FromBase64();
    public static string? EscapeForJson(string? input) => input.EscapeForJson();
}
