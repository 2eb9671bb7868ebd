using Core.Input;

namespace Services.WorldInteractions.Init;

public sealed class WorldInteractionsInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0() =>
        regs.Bind<IWorldInteractionsService>(new WorldInteractionsService(regs.Need<IInputService>(), serviceInitParams, LogsService));
}
