using Infrastructure.EngineBAAS.Clients;
using Services.Analytics;

namespace Infrastructure.EngineBAAS;

public sealed class EngineAnalyticsInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Resolve<IAnalyticsService>()!.Register(
        new EngineAnalyticsService(regs.Resolve<ICloudBackend>()!, serviceInitParams, LogsService));
}
