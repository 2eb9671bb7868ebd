namespace Services.ATT;

public sealed class ATTInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0() =>
        regs.Bind<IATTService>(new ATTService(new ATTViewProviderPopup(), serviceInitParams, LogsService));
}
