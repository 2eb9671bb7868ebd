namespace Client.Common.Scenarios.Dialogs;

public interface IDialogService : IService;

public sealed class DialogService(ServiceInitParams serviceInitParams, ILogsService logsService) : Service(serviceInitParams, logsService), IDialogService
{
    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }
}

public sealed class DialogsInitalizer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Bind<IDialogService>(new DialogService(serviceInitParams, LogsService));
}
