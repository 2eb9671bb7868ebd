using Infrastructure.EngineBAAS.Clients;
using Services.Connectivity;

namespace Infrastructure.EngineBAAS;

/// <summary>Initialises the cloud backend once. Who needs it waits for this service.</summary>
public sealed class EngineCoreService(
    ICloudBackend backend, IConnectivityService connectivityService, ServiceInitParams? serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), IEngineCoreService
{
    readonly ILogsService _logsService = logsService;

    protected override async Task InitAsyncInternal()
    {
        if (backend.State == CloudInitStateEnum.Initialized)
        {
            _logsService.Verbose("ALREADY INITED");
            Ready();
            return;
        }
        if (!connectivityService.IsConnected)
        {
            Fail();
            return;
        }
        try
        {
            await backend.InitializeAsync();
            _logsService.Verbose("SUCCESS");
            await MainLoop.NextFrame();
            Ready();
        }
        catch (Exception error)
        {
            _logsService.Verbose($"[exception = {error.Message}] [StackTrace = {error.StackTrace}]");
            Fail();
        }
    }
}
