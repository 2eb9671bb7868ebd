using Services.Database.LocalResources;

namespace Core.UI.Localization;

/// <summary>Before all others: they may ask for texts from their first step on.</summary>
public sealed class LocalizationInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitArgs) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var handler = new TableLocalizationHandler(regs.Resolve<ILocalResourcesService>()!, LogsService);
        regs.Bind<ILocalizationService>(new LocalizationService(handler, serviceInitArgs, LogsService));
    }
}
