using System.Globalization;
using System.Runtime.CompilerServices;

namespace Core.Logging;

/// <summary>The everyday way to log. A message that does not pass costs one comparison and no memory.</summary>
public static class LogWriting
{
    public static void Verbose(this ILogsService logs, [InterpolatedStringHandlerArgument(nameof(logs))] ref LogText<VerboseText> text,
        [CallerMemberName] string member = "", [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Write(logs, ref text, null, member, file, line);

    public static void Info(this ILogsService logs, [InterpolatedStringHandlerArgument(nameof(logs))] ref LogText<InfoText> text,
        [CallerMemberName] string member = "", [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Write(logs, ref text, null, member, file, line);

    public static void Warning(this ILogsService logs, [InterpolatedStringHandlerArgument(nameof(logs))] ref LogText<WarningText> text,
        [CallerMemberName] string member = "", [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Write(logs, ref text, null, member, file, line);

    public static void Error(this ILogsService logs, [InterpolatedStringHandlerArgument(nameof(logs))] ref LogText<ErrorText> text,
        [CallerMemberName] string member = "", [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Write(logs, ref text, null, member, file, line);

    public static void Exception(this ILogsService logs, [InterpolatedStringHandlerArgument(nameof(logs))] ref LogText<ExceptionText> text,
        Exception? cause, [CallerMemberName] string member = "", [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Write(logs, ref text, cause, member, file, line);

    public static void Verbose(this ILogsService logs, string text,
        [CallerMemberName] string member = "", [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Write(logs, LogslevelEnum.Verbose, text, null, member, file, line);

    public static void Info(this ILogsService logs, string text,
        [CallerMemberName] string member = "", [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Write(logs, LogslevelEnum.Info, text, null, member, file, line);

    public static void Warning(this ILogsService logs, string text,
        [CallerMemberName] string member = "", [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Write(logs, LogslevelEnum.Warning, text, null, member, file, line);

    public static void Error(this ILogsService logs, string text,
        [CallerMemberName] string member = "", [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Write(logs, LogslevelEnum.Error, text, null, member, file, line);

    public static void Exception(this ILogsService logs, string text, Exception? cause,
        [CallerMemberName] string member = "", [CallerFilePath] string file = "", [CallerLineNumber] int line = 0) =>
        Write(logs, LogslevelEnum.Exception, text, cause, member, file, line);

    static void Write<TLevel>(ILogsService logs, ref LogText<TLevel> text, Exception? cause, string member, string file, int line)
        where TLevel : struct, ILogTextLevel
    {
        if (text.Passes) Write(logs, TLevel.Level, text.Take(), cause, member, file, line);
    }

    static void Write(ILogsService logs, LogslevelEnum level, string text, Exception? cause, string member, string file, int line)
    {
        // The string's own ToString serves as the getter: it needs no closure, and the delegate is only made when the message has passed.
        if (logs.LogLevel >= level) logs.LogByFunc(level, text.ToString, cause, member, file, line);
    }
}

/// <summary>An interpolated text that is put together only if a message of its level passes the logger.</summary>
[InterpolatedStringHandler]
public ref struct LogText<TLevel> where TLevel : struct, ILogTextLevel
{
    DefaultInterpolatedStringHandler _text;

    public LogText(int literalLength, int formattedCount, ILogsService logs, out bool passes)
    {
        Passes = passes = logs.LogLevel >= TLevel.Level;
        _text = passes ? new(literalLength, formattedCount, CultureInfo.InvariantCulture) : default;
    }

    internal bool Passes { get; }

    public void AppendLiteral(string text) => _text.AppendLiteral(text);
    public void AppendFormatted(string? value) => _text.AppendFormatted(value);
    public void AppendFormatted<T>(T value) => _text.AppendFormatted(value);
    public void AppendFormatted<T>(T value, string? format) => _text.AppendFormatted(value, format);

    internal string Take() => _text.ToStringAndClear();
}

public interface ILogTextLevel
{
    static abstract LogslevelEnum Level { get; }
}

public readonly struct VerboseText : ILogTextLevel { public static LogslevelEnum Level => LogslevelEnum.Verbose; }
public readonly struct InfoText : ILogTextLevel { public static LogslevelEnum Level => LogslevelEnum.Info; }
public readonly struct WarningText : ILogTextLevel { public static LogslevelEnum Level => LogslevelEnum.Warning; }
public readonly struct ErrorText : ILogTextLevel { public static LogslevelEnum Level => LogslevelEnum.Error; }
public readonly struct ExceptionText : ILogTextLevel { public static LogslevelEnum Level => LogslevelEnum.Exception; }
