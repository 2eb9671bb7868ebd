namespace Services.ATT;

/// <summary>READY once the player's answer to "may this app track you?" is known. Whatever traces players waits for it.</summary>
public interface IATTService : IService;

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

/// <summary>What the player is told before the system asks about tracking.</summary>
public interface IATTViewProvider
{
    void Show(Action? accepted, Action? completed);
}

/// <summary>Has nothing to tell and takes it as accepted.</summary>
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
    protected override void DoInstallStep0() =>
        regs.Bind<IATTService>(new ATTService(new ATTViewProviderPopup(), serviceInitParams, LogsService));
}
