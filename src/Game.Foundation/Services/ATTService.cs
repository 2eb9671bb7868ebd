namespace Services.ATT;

/// <summary>
/// READY once the player has answered "may this app track you?". Without a network it is READY at once, even without an answer. Services that track
/// players wait for it.
/// </summary>
public interface IATTService : IService;

/// <param name="authorization">Null where the system asks nothing, as on every desktop: there is nothing to wait for.</param>
public sealed class ATTService(
    IATTViewProvider attViewProvider, ITrackingAuthorization? authorization, ServiceInitParams? serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), IATTService
{
    const string ShownKey = "ATT_SHOWN";

    /// <summary>Setting it, to either value, records for good that the question was answered.</summary>
    public bool IsATTBeenShown
    {
        get => authorization is null || Preferences.GetInt(ShownKey) == 1;
        set
        {
            Preferences.SetInt(ShownKey, 1);
            Preferences.Save();
        }
    }

    protected override bool MayWaitForPlayer => true;

    protected override Task InitAsyncInternal()
    {
        bool isReachable = EngineHost.Current.Platform.Network.IsReachable;
        LogsService.Verbose($"[IsATTBeenShown = {IsATTBeenShown}][internetReachability = {isReachable}]");
        if (!isReachable || IsATTBeenShown) Ready();
        else attViewProvider.Show(() => RequestTrackingAuthorizationAsync().Forget(), completed: null);
        return Task.CompletedTask;
    }

    async Task RequestTrackingAuthorizationAsync()
    {
        LogsService.Verbose("[RequestTrackingAuthorization called]");
        var status = await authorization!.RequestAsync();
        LogsService.Verbose($"[status = {status}]");
        IsATTBeenShown = true;
        Ready();
    }
}

/// <summary>The system's own question. The libraries that track players obey the answer by themselves; the game only has to wait for it.</summary>
public interface ITrackingAuthorization
{
    Task<TrackingAuthorizationStatusEnum> RequestAsync();
}

public enum TrackingAuthorizationStatusEnum
{
    NotDetermined = 0,
    Restricted = 1,
    Denied = 2,
    Authorized = 3,
}

/// <summary>What the player is told before the system asks about tracking.</summary>
public interface IATTViewProvider
{
    void Show(Action? accepted, Action? completed);
}

/// <summary>Shows nothing, and counts as accepted at once.</summary>
public sealed class ATTViewProviderPopup : IATTViewProvider
{
    public void Show(Action? accepted, Action? completed)
    {
        accepted?.Invoke();
        completed?.Invoke();
    }
}

public sealed class ATTInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Bind<IATTService>(
        new ATTService(new ATTViewProviderPopup(), regs.Resolve<ITrackingAuthorization>(), serviceInitParams, LogsService));
}
