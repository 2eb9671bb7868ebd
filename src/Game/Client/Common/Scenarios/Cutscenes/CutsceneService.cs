namespace Client.Common.Scenarios.Cutscenes;

public sealed class CutsceneService(ServiceInitParams serviceInitParams, ILogsService logsService) : Service(serviceInitParams, logsService), ICutsceneService
{
    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }
}
