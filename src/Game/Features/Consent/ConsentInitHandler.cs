using Core.UI.Localization;
using Core.UI.Popups;
using Services.AppLinks;
using Services.Database.LocalResources;
using Services.Storage.LocalDatabase;

namespace Features.Consent;

public sealed class ConsentInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    // The spelling is that of the resource.
    const string Window = "GDPR/ConsentWIndow";

    protected override void DoInstallStep0() { }

    protected override void DoInstallStep1()
    {
        var resources = regs.Need<ILocalResourcesService>();
        var smallPrint = new SmallPrint(regs.Need<IUrlService>(), regs.Need<IPopupsService>(), regs.Need<ILocalizationService>());
        regs.Bind(smallPrint);
        regs.Bind<IUserConsentService>(new UserConsentService(
            regs.Need<ILocalDatabaseService>(), new RegionCheck(ClientConfigUtils.Config.RegionCheckHost, LogsService), smallPrint,
            () => resources.Load<Template>(Window)?.Make().Get<IGDPRWindowView>() ?? throw new InvalidOperationException($"There is no window {Window}."),
            serviceInitParams, LogsService));
    }
}
