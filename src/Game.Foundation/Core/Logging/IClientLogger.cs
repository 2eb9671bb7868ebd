using System.Runtime.CompilerServices;

namespace Core.Logging;

public interface IClientLogger
{
    LogslevelEnum LogLevel { get; set; }

    /// <summary>
    /// The getter runs only when the message passes, but the caller pays for making it. The forms in <see cref="LogWriting"/> cost nothing then.
    /// </summary>
    void LogByFunc(
        LogslevelEnum logLevel,
        Func<string?>? messageGetter,
        object? arg = null,
        [CallerMemberName] string memberName = "",
        [CallerFilePath] string sourceFilePath = "",
        [CallerLineNumber] int sourceLineNumber = 0);
}
