using System.Diagnostics.CodeAnalysis;

namespace Core.UI.Localization;

public interface ILocalizationHandler : IAsyncInitializer
{
    [return: NotNullIfNotNull(nameof(key)), NotNullIfNotNull(nameof(fallback))]
    string? GetLocalization(string? key, string? fallback, bool ignoreCase);
}
