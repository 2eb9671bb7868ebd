namespace Services.Configuration.Remote;

public sealed class RemoteConfigClientService(IRemoteConfigHandler remoteConfigHandler, ServiceInitParams? serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), IRemoteConfigClientService
{
    /// <summary>A configuration that can't be loaded holds up the start so many times, then the game goes on with what it has.</summary>
    const int LoadTries = 3;

    readonly ILogsService _logsService = logsService;
    int _failedLoads;

    public IRemoteConfigHandler RemoteConfigHandler { get; } = remoteConfigHandler;
    public string ActiveABTestsInfo => RemoteConfigHandler.ActiveABTestsInfo;

    protected override async Task InitAsyncInternal()
    {
        try
        {
            await RemoteConfigHandler.InitAsync();
            Ready();
        }
        catch (Exception error)
        {
            _logsService.Exception(error.Message, null);
            if (++_failedLoads < LoadTries) Fail();
            else Ready();
        }
    }
}
