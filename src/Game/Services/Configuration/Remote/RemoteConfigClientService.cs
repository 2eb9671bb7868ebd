namespace Services.Configuration.Remote;

public sealed class RemoteConfigClientService(IRemoteConfigHandler remoteConfigHandler, ServiceInitParams? serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), IRemoteConfigClientService
{
    readonly ILogsService _logsService = logsService;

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
            Fail();
        }
    }
}
