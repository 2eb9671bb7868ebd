using System.Diagnostics.CodeAnalysis;
using Services.Database.LocalResources;

namespace Core.UI.Localization;

/// <summary>Gives code the texts that it shows to the player.</summary>
public interface ILocalizationService
{
    /// <summary>The text in the selected language; without one the fallback, and without that the key itself.</summary>
    /// <param name="ignoreCase">Looks the key up in capitals, as the tables write them.</param>
    [return: NotNullIfNotNull(nameof(key)), NotNullIfNotNull(nameof(fallback))]
    string? Get(string? key, string? fallback = null, bool ignoreCase = true);
}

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

/// <summary>Must come before every handler that asks for texts.</summary>
public sealed class LocalizationInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitArgs) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var handler = new TableLocalizationHandler(regs.Need<ILocalResourcesService>(), LogsService);
        regs.Bind<ILocalizationService>(new LocalizationService(handler, serviceInitArgs, LogsService));
    }
}
