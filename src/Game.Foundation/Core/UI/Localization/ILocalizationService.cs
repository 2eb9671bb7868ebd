using System.Diagnostics.CodeAnalysis;

namespace Core.UI.Localization;

/// <summary>Every text the player reads that code puts together.</summary>
public interface ILocalizationService
{
    /// <summary>The text in the selected language; without one the fallback, and without that the key itself.</summary>
    /// <param name="ignoreCase">Looks the key up in capitals, as the tables write them.</param>
    [return: NotNullIfNotNull(nameof(key)), NotNullIfNotNull(nameof(fallback))]
    string? Get(string? key, string? fallback = null, bool ignoreCase = true);
}
