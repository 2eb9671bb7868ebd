namespace Features.GameTasks;

public sealed class GameTasksService(ServiceInitParams serviceInitParams, ILogsService logsService) : Service(serviceInitParams, logsService), IGameTasksService
{
    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }
}
