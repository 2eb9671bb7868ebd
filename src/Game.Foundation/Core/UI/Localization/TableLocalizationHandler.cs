using System.Diagnostics.CodeAnalysis;
using Core.Utilities;
using Services.Database.LocalResources;

namespace Core.UI.Localization;

public interface ILocalizationHandler : IAsyncInitializer
{
    [return: NotNullIfNotNull(nameof(key)), NotNullIfNotNull(nameof(fallback))]
    string? GetLocalization(string? key, string? fallback, bool ignoreCase);
}

public sealed class TableLocalizationHandler(ILocalResourcesService resourcesService, ILogsService logsService, string language = "en") : ILocalizationHandler
{
    Dictionary<string, string>? _texts;

    /// <summary>Imported on first use, because texts may be needed before <see cref="InitAsync"/>.</summary>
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
        if (fallback is null && MissingContent.Note("text", key)) logsService.Warning($"There is no text for {key}.");
        return fallback ?? key;
    }

    public string GetLocalizationFormatted(string key, params object?[] args) =>
        GetLocalization(key, null, ignoreCase: true).FormatWith(args);

    Dictionary<string, string> Import()
    {
        var texts = new Dictionary<string, string>();
        foreach (var table in resourcesService.LoadAll<LocalizationTable>("Localization"))
            if (table.Language == language)
                foreach (var (key, text) in table.Texts) texts[key] = text;
        return texts;
    }
}

/// <summary>Texts of one language by key; built-in resources of the folder "Localization". Several tables of one language are merged.</summary>
/// <param name="Language">"en" for English.</param>
/// <param name="Texts">Keys are in capitals.</param>
public sealed record LocalizationTable(string Language, IReadOnlyDictionary<string, string> Texts);
