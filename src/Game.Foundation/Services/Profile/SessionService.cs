namespace Services.Profile;

/// <summary>READY once this start of the game has been counted.</summary>
public interface ISessionService : IService;

public sealed class SessionService(IProfileService profileService, ServiceInitParams serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), ISessionService
{
    protected override Task InitAsyncInternal()
    {
        profileService.GetProfileComponent<CommonProfileComponent>().SessionNumber++;
        Ready();
        return Task.CompletedTask;
    }
}

public sealed class SessionInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitArgs) : InitHandler(logsService)
{
    protected override void DoInstallStep0() =>
        regs.Bind<ISessionService>(new SessionService(regs.Need<IProfileService>(), serviceInitArgs, LogsService));
}
