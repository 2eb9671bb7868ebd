namespace Client.Common.Scenarios;

public interface IScenarioService : IService;

public sealed class ScenarioService(ServiceInitParams serviceInitParams, ILogsService logsService) : Service(serviceInitParams, logsService), IScenarioService
{
    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }
}

public sealed class ScenariosInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Bind<IScenarioService>(new ScenarioService(serviceInitParams, LogsService));
}
