using Services.Connectivity;
using Services.JsonSerialization;
using Services.Storage.Runtime;

namespace Infrastructure.EngineBAAS;

/// <summary>READY once the cloud backend may be used.</summary>
public interface IEngineCoreService : IService;

/// <summary>Initialises the cloud backend once.</summary>
public sealed class EngineCoreService(
    ICloudBackend backend, IConnectivityService connectivityService, ServiceInitParams? serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), IEngineCoreService
{
    protected override async Task InitAsyncInternal()
    {
        if (backend.State == CloudInitStateEnum.Initialized)
        {
            LogsService.Verbose("ALREADY INITED");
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
            LogsService.Verbose("SUCCESS");
            await MainLoop.NextFrame();
            Ready();
        }
        catch (Exception error)
        {
            LogsService.Verbose($"[exception = {error.Message}] [StackTrace = {error.StackTrace}]");
            Fail();
        }
    }
}

/// <summary>Uses the backend that is already bound, or else the local one.</summary>
public sealed class EngineServicesCoreInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        if (regs.Resolve<ICloudBackend>() is not { } backend)
        {
            backend = new LocalCloudBackend(
                EngineHost.Current.Platform.Data, regs.Need<IFileIOService>(), regs.Need<IJsonParserService>(), LogsService);
            regs.Bind(backend);
        }
        regs.Bind<IEngineCoreService>(new EngineCoreService(backend, regs.Need<IConnectivityService>(), serviceInitParams, LogsService));
    }
}
