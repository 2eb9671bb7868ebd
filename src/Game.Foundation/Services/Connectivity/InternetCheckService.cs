namespace Services.Connectivity;

public sealed class InternetCheckService(
    IConnectivityService connectivityService, IStateInternetHandler stateInternetHandler, ServiceInitParams serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), IInternetCheckService
{
    public void CheckInternetState(InternetCheckCallback checkCallback)
    {
        bool isConnected = connectivityService.IsConnected;
        if (!isConnected) ShowNoInternetInfo();
        checkCallback.Run(new(isConnected));
    }

    public void ShowNoInternetInfo() => stateInternetHandler.HandleNoInternet();

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }
}
