namespace Client.Common.Scenarios.Cutscenes;

public sealed class CutscenesInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Bind<ICutsceneService>(new CutsceneService(serviceInitParams, LogsService));
}
