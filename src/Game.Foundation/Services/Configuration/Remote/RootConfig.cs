using System.Text.RegularExpressions;

namespace Services.Configuration.Remote;

/// <summary>Which configurations a version of the game reads. The first condition that matches decides, so the order of the text is kept.</summary>
public sealed class RootConfig
{
    public OrderedDictionary<string, KeysConfig?> KeysByVersion { get; init; } = [];
}

public sealed class KeysConfig
{
    public string?[]? Keys { get; init; }
}

public sealed class ConfigVersion
{
    public int V { get; init; }

    public override string ToString() => $"version={V}";
}

public sealed class ABTestsConfig
{
    public string[]? ActiveTests { get; init; } = [];

    public override string ToString() => string.Concat((ActiveTests ?? []).Select(static test => test + "  |  "));
}

/// <summary>
/// Tells whether a condition means this version of the game: "*", a list such as "[1.0.1, 1.0.2]", or a comparison such as "&gt;=1.2".
/// A version that names fewer parts is the lower one: 1.2 comes before 1.2.0.
/// </summary>
public sealed partial class VersionConfigParser(string currentAppVersion)
{
    const string Any = "*";

    /// <summary>A build without a version counts as the oldest.</summary>
    readonly Version _appVersion = Version.TryParse(currentAppVersion, out var version) ? version : new(0, 0);

    [GeneratedRegex(@"^(<=|>=|<|>)(\d+(?:\.\d+)*)$")] private static partial Regex Comparison { get; }

    public bool IsVersionMatch(string versionCondition)
    {
        string condition = versionCondition.Trim();
        if (condition == Any) return true;
        if (condition.StartsWith('[') && condition.EndsWith(']'))
            return condition.Trim('[', ']').Split(',', StringSplitOptions.TrimEntries).Any(entry => entry == Any || Version.Parse(entry) == _appVersion);
        if (Comparison.Match(condition) is not { Success: true } match) throw new ArgumentException("Invalid version condition format.");
        int difference = _appVersion.CompareTo(Version.Parse(match.Groups[2].ValueSpan));
        return match.Groups[1].Value switch
        {
            "<" => difference < 0,
            "<=" => difference <= 0,
            ">" => difference > 0,
            _ => difference >= 0,
        };
    }
}
