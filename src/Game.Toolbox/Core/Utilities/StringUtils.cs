namespace Core.Utilities;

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

/// <summary>The methods of <see cref="StringExtensions"/> as ordinary static methods.</summary>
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
