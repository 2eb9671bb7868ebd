using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using Services.Database.LocalResources;

namespace Core.UI.Localization;

public sealed class TableLocalizationHandler(ILocalResourcesService resourcesService, ILogsService logsService, string language = "en") : ILocalizationHandler
{
    readonly Dictionary<string, string> _texts = [];
    readonly HashSet<string> _missing = [];

    public Task InitAsync()
    {
        foreach (var table in resourcesService.LoadAll<LocalizationTable>("Localization"))
            if (table.Language == language)
                foreach (var (key, text) in table.Texts) _texts[key] = text;
        return Task.CompletedTask;
    }

    [return: NotNullIfNotNull(nameof(key)), NotNullIfNotNull(nameof(fallback))]
    public string? GetLocalization(string? key, string? fallback, bool ignoreCase)
    {
        if (string.IsNullOrEmpty(key)) return fallback ?? key;
        if (_texts.TryGetValue(ignoreCase ? key.ToUpperInvariant() : key, out string? text)) return text;
        if (fallback is null && _missing.Add(key)) logsService.Warning($"There is no text for {key}.");
        return fallback ?? key;
    }

    public string GetLocalizationFormatted(string key, params object?[] args) =>
        string.Format(CultureInfo.InvariantCulture, GetLocalization(key, null, ignoreCase: true), args);
}
