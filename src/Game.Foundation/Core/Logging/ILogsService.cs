namespace Core.Logging;

/// <summary>
/// What every class writes its diagnostics through: <c>logs.Info($"{count} orders")</c>. The text is only built when the message passes.
/// </summary>
public interface ILogsService : IClientLogger
{
    IClientLogger Logger { set; }
}
