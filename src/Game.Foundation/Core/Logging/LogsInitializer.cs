using Services.Configuration;
using Services.Debugging.RuntimeDebugs;

namespace Core.Logging;

/// <summary>Gives the logs their configured level and tag.</summary>
public sealed class LogsInitializer(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var config = new KeyedConfigProxy<LogsConfig>(nameof(ProjectConfigKeyEnum.LogsConfig), regs.Resolve<IProjectConfigService>()!);
        LogsService.Logger = new ClientLogger(() => config.Config, config.EventWrapper);
        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_Logs(LogsService));
    }
}
