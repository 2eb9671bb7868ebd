namespace Features.GameTasks;

public interface IGameTasksService : IService;

public sealed class GameTasksService(ServiceInitParams serviceInitParams, ILogsService logsService) : Service(serviceInitParams, logsService), IGameTasksService
{
    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }
}

public sealed class GameTasksInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0() { }
    protected override void DoInstallStep1() => regs.Bind<IGameTasksService>(new GameTasksService(serviceInitParams, LogsService));
}
