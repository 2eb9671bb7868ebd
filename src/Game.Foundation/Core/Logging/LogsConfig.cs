namespace Core.Logging;

/// <param name="LogLevel">What passes.</param>
/// <param name="Tag">Stands in front of every line.</param>
public sealed record LogsConfig(LogslevelEnum LogLevel, string Tag)
{
    public LogsConfig() : this(ClientLogger.LOG_LEVEL_DEFAULT, "") { }
}

public sealed class LogsProjectConfigKeyEnum;
