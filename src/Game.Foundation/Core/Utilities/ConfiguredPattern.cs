using System.Text.RegularExpressions;

namespace Core.Utilities;

/// <summary>
/// A regular expression that comes from configuration. No text can make it slow. An invalid pattern is logged once and matches nothing.
/// </summary>
public sealed class ConfiguredPattern
{
    readonly Regex? _regex;

    public ConfiguredPattern(string pattern, ILogsService logsService, bool ignoreCase = false)
    {
        const RegexOptions safe = RegexOptions.NonBacktracking | RegexOptions.CultureInvariant;
        try
        {
            _regex = new(pattern, ignoreCase ? safe | RegexOptions.IgnoreCase : safe);
        }
        catch (Exception error) when (error is ArgumentException or NotSupportedException)
        {
            logsService.Error($"The pattern \"{pattern}\" is left out: {error.Message}");
        }
    }

    /// <summary>Whether it is found anywhere in the text.</summary>
    public bool IsMatch(string text) => _regex?.IsMatch(text) == true;
}
