using Core.UI.Popups;

namespace Services.Connectivity;

/// <summary>Checks the connection when the player asks for something that needs the internet.</summary>
public interface IInternetCheckService : IService
{
    /// <summary>Runs the callback before it returns. If there is no internet, the player is told first.</summary>
    void CheckInternetState(InternetCheckCallback checkCallback);

    void ShowNoInternetInfo();
}

public readonly record struct InternetCheckResult(bool IsInternetAvailable);

public sealed class InternetCheckCallback(Action<InternetCheckResult>? callback = null)
{
    public void Run(InternetCheckResult result) => callback?.Invoke(result);
}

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

public interface IStateInternetHandler
{
    void HandleNoInternet();
}

public sealed class PopupStateInternetHandler(ILazy<IPopupsService> popupsService) : IStateInternetHandler
{
    public void HandleNoInternet() => popupsService.Value?.ShowPopup(new NoInternetPopupId(), null);
}

public sealed class InternetStateCheckerInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitArgs) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Bind<IInternetCheckService>(new InternetCheckService(
        regs.Need<IConnectivityService>(), new PopupStateInternetHandler(regs.ResolveLazy<IPopupsService>()), serviceInitArgs, LogsService));
}
