namespace Services.Profile.Sessions;

public sealed class SessionInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitArgs) : InitHandler(logsService)
{
    protected override void DoInstallStep0() =>
        regs.Bind<ISessionService>(new SessionService(regs.Resolve<IProfileService>()!, serviceInitArgs, LogsService));
}
