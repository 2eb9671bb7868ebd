namespace Core.Startup;

public sealed class ActionInitHandler(Action bindAction, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => bindAction();
}
