using Core.Utilities;
using Services.Debugging.RuntimeDebugs;

namespace Core.Logging;

public sealed class DebugPanelConfigurer_Logs(ILogsService logsService) : DebugPanelConfigurer
{
    protected override string ROOT => "Logs/";

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        foreach (var level in EnumUtils.GetTypes<LogslevelEnum>())
            console.AddAction(ROOT, level.ToString(), level.ToString, () => logsService.LogLevel = level);
    }
}
