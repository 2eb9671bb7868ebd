namespace Client.Common.Scenarios.Dialogs;

public sealed class DialogsInitalizer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Bind<IDialogService>(new DialogService(serviceInitParams, LogsService));
}
