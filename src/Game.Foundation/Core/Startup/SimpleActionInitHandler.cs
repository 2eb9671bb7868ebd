namespace Core.Startup;

/// <summary>Acts once all services are bound.</summary>
public sealed class SimpleActionInitHandler(Action? action, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoInstallStep0() { }
    protected override void DoInstallStep1() => action?.Invoke();
}
