namespace Client.Common.Scenarios.Dialogs;

public sealed class DialogService(ServiceInitParams serviceInitParams, ILogsService logsService) : Service(serviceInitParams, logsService), IDialogService
{
    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }
}
