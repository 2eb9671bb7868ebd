using Services.JsonSerialization;

namespace Core.Logging;

/// <summary>A logger's threshold, and a message's weight: a message passes when its value is not above the logger's.</summary>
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
