using System.Globalization;
using System.Runtime.CompilerServices;

namespace Core.Logging;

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
