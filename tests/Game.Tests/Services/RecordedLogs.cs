using Core.Logging;

namespace Game.Tests.Services;

/// <summary>Keeps what was logged, of every level.</summary>
sealed class RecordedLogs : ILogsService
{
    public List<(LogslevelEnum Level, string Text)> Lines { get; } = [];

    public IClientLogger Logger { set { } }
    public LogslevelEnum LogLevel { get; set; } = LogslevelEnum.All;

    public IEnumerable<string> At(LogslevelEnum level) => Lines.Where(line => line.Level == level).Select(line => line.Text);

    public void LogByFunc(LogslevelEnum logLevel, Func<string?>? messageGetter, object? arg, string memberName, string sourceFilePath, int sourceLineNumber) =>
        Lines.Add((logLevel, messageGetter?.Invoke() ?? ""));
}
