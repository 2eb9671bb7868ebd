namespace Services.Commands.Queues;

/// <summary>Before all others: they register their executors and may send requests from their first step on.</summary>
public sealed class GameCommandsQueueInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoPreInstall() =>
        regs.Bind<IGameCommandsService>(new GameCommandsService(regs.Resolve<IEngineLifecycle>()!, LogsService, serviceInitParams));

    protected override void DoInstallStep0() { }
}
