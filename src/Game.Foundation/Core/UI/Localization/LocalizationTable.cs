namespace Core.UI.Localization;

/// <summary>Texts of one language by key; built-in resources of the folder "Localization". Several tables of a language complete each other.</summary>
/// <param name="Language">"en" for English.</param>
/// <param name="Texts">Keys are in capitals.</param>
public sealed record LocalizationTable(string Language, IReadOnlyDictionary<string, string> Texts);
