using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using Services.Database.LocalResources;

namespace Core.UI.Localization;

public sealed class TableLocalizationHandler(ILocalResourcesService resourcesService, ILogsService logsService, string language = "en") : ILocalizationHandler
{
    readonly HashSet<string> _missing = [];
    Dictionary<string, string>? _texts;

    /// <summary>Whoever asks earlier gets texts too.</summary>
    Dictionary<string, string> Texts => _texts ??= Import();

    public Task InitAsync()
    {
        _texts = Import();
        return Task.CompletedTask;
    }

    [return: NotNullIfNotNull(nameof(key)), NotNullIfNotNull(nameof(fallback))]
    public string? GetLocalization(string? key, string? fallback, bool ignoreCase)
    {
        if (string.IsNullOrEmpty(key)) return fallback ?? key;
        if (Texts.TryGetValue(ignoreCase ? key.ToUpperInvariant() : key, out string? text)) return text;
        if (fallback is null && _missing.Add(key)) logsService.Warning($"There is no text for {key}.");
        return fallback ?? key;
    }

    public string GetLocalizationFormatted(string key, params object?[] args) =>
        string.Format(CultureInfo.InvariantCulture, GetLocalization(key, null, ignoreCase: true), args);

    Dictionary<string, string> Import()
    {
        var texts = new Dictionary<string, string>();
        foreach (var table in resourcesService.LoadAll<LocalizationTable>("Localization"))
            if (table.Language == language)
                foreach (var (key, text) in table.Texts) texts[key] = text;
        return texts;
    }
}
