namespace Client.Common.Scenarios.Cutscenes;

public interface ICutsceneService : IService;

public sealed class CutsceneService(ServiceInitParams serviceInitParams, ILogsService logsService) : Service(serviceInitParams, logsService), ICutsceneService
{
    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }
}

public sealed class CutscenesInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Bind<ICutsceneService>(new CutsceneService(serviceInitParams, LogsService));
}
