namespace Client.Common.Scenarios;

public sealed class ScenariosInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Bind<IScenarioService>(new ScenarioService(serviceInitParams, LogsService));
}
