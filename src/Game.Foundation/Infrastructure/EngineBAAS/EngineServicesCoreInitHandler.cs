using Infrastructure.EngineBAAS.Clients;
using Infrastructure.EngineBAAS.Local;
using Services.Connectivity;
using Services.JsonSerialization;
using Services.Storage.Runtime.Repository;

namespace Infrastructure.EngineBAAS;

/// <summary>Brings the backend that is bound already, or the local one.</summary>
public sealed class EngineServicesCoreInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        if (regs.Resolve<ICloudBackend>() is not { } backend)
        {
            backend = new LocalCloudBackend(
                EngineHost.Current.Platform.Data, regs.Resolve<IFileIOService>()!, regs.Resolve<IJsonParserService>()!, LogsService);
            regs.Bind(backend);
        }
        regs.Bind<IEngineCoreService>(new EngineCoreService(backend, regs.Resolve<IConnectivityService>()!, serviceInitParams, LogsService));
    }
}
