namespace Features.GameTasks;

public sealed class GameTasksInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0() { }
    protected override void DoInstallStep1() => regs.Bind<IGameTasksService>(new GameTasksService(serviceInitParams, LogsService));
}
