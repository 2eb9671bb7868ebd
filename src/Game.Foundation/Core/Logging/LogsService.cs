using Core.Utilities;
using Services.Configuration;
using Services.Debugging.RuntimeDebugs;

namespace Core.Logging;

/// <summary>For diagnostics: <c>logs.Info($"{count} orders")</c>. The text is only built when the message passes.</summary>
public interface ILogsService : IClientLogger
{
    IClientLogger Logger { set; }
}

/// <summary>Passes everything to the current logger, which can be replaced while everybody keeps using the same service.</summary>
public sealed class LogsService(IClientLogger defaultLogger) : ILogsService
{
    public IClientLogger Logger { get; set; } = defaultLogger;

    public LogslevelEnum LogLevel { get => Logger.LogLevel; set => Logger.LogLevel = value; }

    public void LogByFunc(
        LogslevelEnum logLevel, Func<string?>? messageGetter, object? arg = null,
        string memberName = "", string sourceFilePath = "", int sourceLineNumber = 0) =>
        Logger.LogByFunc(logLevel, messageGetter, arg, memberName, sourceFilePath, sourceLineNumber);
}

/// <summary>Gives the logs their configured level and tag.</summary>
public sealed class LogsInitializer(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var config = regs.Config<LogsConfig>(ProjectConfigKeyEnum.LogsConfig);
        LogsService.Logger = new ClientLogger(() => config.Config, config.EventWrapper);
        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_Logs(LogsService));
    }
}

public sealed class DebugPanelConfigurer_Logs(ILogsService logsService) : DebugPanelConfigurer
{
    protected override string ROOT => "Logs/";

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        foreach (var level in EnumUtils.GetTypes<LogslevelEnum>())
            console.AddAction(ROOT, level.ToString(), level.ToString, () => logsService.LogLevel = level);
    }
}
