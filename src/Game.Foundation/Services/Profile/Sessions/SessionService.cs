namespace Services.Profile.Sessions;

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
