namespace Client.Common.Scenarios;

public sealed class ScenarioService(ServiceInitParams serviceInitParams, ILogsService logsService) : Service(serviceInitParams, logsService), IScenarioService
{
    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }
}
