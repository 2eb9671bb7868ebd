using Services.Configuration.Remote;
using Services.JsonSerialization;

namespace Services.Configuration;

/// <param name="defaultValues">The client's own; features add theirs.</param>
public sealed class ProjectConfigInitHandler(
    IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams, Dictionary<string, object?> defaultValues) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var service = new ProjectConfigService(
            regs.Resolve<IRemoteConfigClientService>(), LogsService, regs.Resolve<IJsonParserService>()!, defaultValues, serviceInitParams);
        regs.Bind<IProjectConfigService>(service);
        regs.Bind<IABInfoProvider>(service);
    }
}
