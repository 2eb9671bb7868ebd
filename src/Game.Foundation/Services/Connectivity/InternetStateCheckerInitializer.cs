using Core.UI.Popups;

namespace Services.Connectivity;

public sealed class InternetStateCheckerInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitArgs) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Bind<IInternetCheckService>(new InternetCheckService(
        regs.Resolve<IConnectivityService>()!, new PopupStateInternetHandler(regs.ResolveLazy<IPopupsService>()), serviceInitArgs, LogsService));
}
