using System.Globalization;
using System.Runtime.CompilerServices;
using Services.JsonSerialization;

namespace Core.Logging;

public interface IClientLogger
{
    LogslevelEnum LogLevel { get; set; }

    /// <summary>
    /// The getter runs only if the message passes the log level, but its delegate is allocated in any case. The methods in <see cref="LogWriting"/>
    /// avoid that.
    /// </summary>
    void LogByFunc(
        LogslevelEnum logLevel,
        Func<string?>? messageGetter,
        object? arg = null,
        [CallerMemberName] string memberName = "",
        [CallerFilePath] string sourceFilePath = "",
        [CallerLineNumber] int sourceLineNumber = 0);
}

/// <summary>Writes to the engine's console. A message gives two lines: one of its own level, with its place in the code, and a plain one.</summary>
public sealed class ClientLogger : IClientLogger
{
    public const LogslevelEnum LOG_LEVEL_DEFAULT = LogslevelEnum.Error;
    const int MAX_STRING_LENGTH = 12000, MaxStackTraceLength = 2400;

    readonly Func<LogsConfig?>? _config;
    LogslevelEnum? _overrideLogLevel;
    string _tag = "";

    /// <summary>A logger of fixed tag and level, for the time before there is a configuration.</summary>
    public ClientLogger(string tag, LogslevelEnum logLevel)
    {
        SetTag(tag);
        _overrideLogLevel = logLevel;
    }

    /// <summary>A logger that follows the configuration.</summary>
    public ClientLogger(Func<LogsConfig?> config, EventWrapper updateEvent)
    {
        _config = config;
        updateEvent.Raised += () => SetTag(config()?.Tag);
        SetTag(config()?.Tag);
    }

    /// <summary>Once set, it wins over the configuration for the rest of the run.</summary>
    public LogslevelEnum LogLevel
    {
        get => _overrideLogLevel ?? _config?.Invoke()?.LogLevel ?? LOG_LEVEL_DEFAULT;
        set => _overrideLogLevel = value;
    }

    public void LogByFunc(
        LogslevelEnum logLevel, Func<string?>? messageGetter, object? arg = null, string memberName = "", string sourceFilePath = "", int sourceLineNumber = 0)
    {
        if (LogLevel < logLevel) return;
        string message = messageGetter?.Invoke() ?? "";
        // The file's name stands for that of the class.
        string place = $"[{Path.GetFileNameWithoutExtension(sourceFilePath)}.{memberName}({sourceLineNumber})] {message}";
        switch (logLevel)
        {
            case LogslevelEnum.Exception: Exception(place, arg as Exception); break;
            case LogslevelEnum.Error: Error(place); break;
            case LogslevelEnum.Warning: Warning(place); break;
            case LogslevelEnum.Info: Info(place); break;
            case LogslevelEnum.Verbose: Verbose(place); break;
            default: throw new ArgumentOutOfRangeException(nameof(logLevel), logLevel, "No message has this level.");
        }
        Log(message);
    }

    public void Verbose(string? message)
    {
        if (LogLevel >= LogslevelEnum.Verbose) Log(message);
    }

    public void Info(string? message) => Write(LogslevelEnum.Info, ConsoleLevel.Info, $"I [{message}]");
    public void Warning(string? message) => Write(LogslevelEnum.Warning, ConsoleLevel.Warning, $"W [{message}]");
    public void Error(string? message) => Write(LogslevelEnum.Error, ConsoleLevel.Error, $"Er [{message}]");

    /// <summary>Inner exceptions follow, each on a line of its own.</summary>
    public void Exception(string? message, Exception? exc)
    {
        Write(LogslevelEnum.Exception, ConsoleLevel.Error,
            $"Ex Message: {message}  StackTrace: {Cut(exc?.StackTrace ?? "null", MaxStackTraceLength)} : {exc?.Message ?? "null exception message"}");
        if (exc is AggregateException aggregate)
            foreach (var inner in aggregate.InnerExceptions) Exception(message, inner);
        else if (exc?.InnerException is { } inner) Exception(message, inner);
    }

    /// <summary>Writes the plain line at any log level.</summary>
    public void Log(string? message) => WriteLine(ConsoleLevel.Info, $"[{_tag}]  [{Time}] V [{message}]");

    static string Time => ((float)EngineTime.RealNow).ToString(CultureInfo.InvariantCulture);

    void Write(LogslevelEnum level, ConsoleLevel channel, string text)
    {
        if (LogLevel < level) return;
        string line = $"[{_tag}] [{Time}] {text}";
        WriteLine(channel, channel == ConsoleLevel.Error ? Cut(line, MAX_STRING_LENGTH) : line);
    }

    // Logging must never make its caller fail, for example because the disk is full.
    static void WriteLine(ConsoleLevel channel, string line)
    {
        try { EngineConsole.Write(channel, line); }
        catch (Exception error) { Console.Error.WriteLine($"{error.Message} → {nameof(ClientLogger)} → {line}"); }
    }

    static string Cut(string text, int length) => text.Length > length ? text[..length] : text;

    // The tag comes from the configuration: with a line break in it, it could forge log lines.
    void SetTag(string? tag) => _tag = (tag ?? "").ReplaceLineEndings(" ");
}

/// <summary>The threshold of a logger, and the level of a message. A message passes if its value is not above the logger's.</summary>
[JsonByName]
public enum LogslevelEnum
{
    None = 0,
    Exception = 2,
    Error = 4,
    Warning = 8,
    Info = 16,
    Verbose = 32,
    All = 64,
}

/// <param name="LogLevel">The highest level that is written.</param>
/// <param name="Tag">Stands in front of every line.</param>
public sealed record LogsConfig(LogslevelEnum LogLevel, string Tag)
{
    public LogsConfig() : this(ClientLogger.LOG_LEVEL_DEFAULT, "") { }
}

public sealed class LogsProjectConfigKeyEnum;
