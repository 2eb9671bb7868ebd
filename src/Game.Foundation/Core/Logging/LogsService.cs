namespace Core.Logging;

/// <summary>Hands everything to the logger of the moment, so that it can change while all keep the same service.</summary>
public sealed class LogsService(IClientLogger defaultLogger) : ILogsService
{
    public IClientLogger Logger { get; set; } = defaultLogger;

    public LogslevelEnum LogLevel { get => Logger.LogLevel; set => Logger.LogLevel = value; }

    public void LogByFunc(
        LogslevelEnum logLevel, Func<string?>? messageGetter, object? arg = null, string memberName = "", string sourceFilePath = "", int sourceLineNumber = 0) =>
        Logger.LogByFunc(logLevel, messageGetter, arg, memberName, sourceFilePath, sourceLineNumber);
}
