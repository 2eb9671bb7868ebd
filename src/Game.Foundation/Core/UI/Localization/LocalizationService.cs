using System.Diagnostics.CodeAnalysis;

namespace Core.UI.Localization;

public sealed class LocalizationService(ILocalizationHandler localizationHandler, ServiceInitParams? serviceInitArgs, ILogsService logsService)
    : Service(serviceInitArgs, logsService), ILocalizationService
{
    [return: NotNullIfNotNull(nameof(key)), NotNullIfNotNull(nameof(fallback))]
    public string? Get(string? key, string? fallback = null, bool ignoreCase = true) => localizationHandler.GetLocalization(key, fallback, ignoreCase);

    protected override async Task InitAsyncInternal()
    {
        await localizationHandler.InitAsync();
        Ready();
    }
}
