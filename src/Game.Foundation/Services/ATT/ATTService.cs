namespace Services.ATT;

public sealed class ATTService(IATTViewProvider attViewProvider, ServiceInitParams? serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), IATTService
{
    const string ShownKey = "ATT_SHOWN";

    readonly ILogsService _logsService = logsService;

    /// <summary>No desktop system asks about tracking, so there is nothing to wait for.</summary>
    public bool IsATTBeenShown
    {
        get => true;
        set
        {
            Preferences.SetInt(ShownKey, 1);
            Preferences.Save();
        }
    }

    protected override Task InitAsyncInternal()
    {
        bool isReachable = EngineHost.Current.Platform.Network.IsReachable;
        _logsService.Verbose($"[IsATTBeenShown = {IsATTBeenShown}][internetReachability = {isReachable}]");
        if (!isReachable || IsATTBeenShown) Ready();
        else attViewProvider.Show(() => IsATTBeenShown = true, Ready);
        return Task.CompletedTask;
    }
}
