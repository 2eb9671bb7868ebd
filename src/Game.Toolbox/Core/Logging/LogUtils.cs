using Core.Utilities;

namespace Core.Logging;

public static class LogUtils
{
    public static string GetMessageIsNull(string targetName) => targetName + " is null";
}

/// <summary>A text that is put together when it is asked for.</summary>
public sealed class LazyLogMessage(string format, params object?[] args)
{
    public override string ToString() => format.FormatWith(args);
}
