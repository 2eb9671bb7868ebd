using Services.Storage.LocalDatabase;

namespace Features.Consent;

/// <summary>READY once the player has agreed to terms and privacy, or need not be asked. Services that report on the player wait for it.</summary>
public interface IUserConsentService : IService
{
    /// <summary>Ends when the consent window has been closed, or when it turns out that it won't open.</summary>
    Task Settled { get; }
}

/// <summary>Asks once on each device, at the first start with a network.</summary>
public sealed class UserConsentService(
    ILocalDatabaseService localDatabase, RegionCheck regionCheck, SmallPrint smallPrint, Func<IGDPRWindowView> createWindow,
    ServiceInitParams? serviceInitParams, ILogsService logsService) : Service(serviceInitParams, logsService), IUserConsentService
{
    const string ShownKey = "gdpr";

    readonly TaskCompletionSource _settled = new();

    public Task Settled => _settled.Task;

    protected override bool MayWaitForPlayer => true;

    protected override async Task InitAsyncInternal()
    {
        try
        {
            bool isShownAlready = localDatabase.HasKey(ShownKey);
            LogsService.Verbose($"Is user consent already shown: {isShownAlready}");
            if (!isShownAlready && EngineHost.Current.Platform.Network.IsReachable && await IsQuestionNeededAsync()) await AskAsync();
            Ready();
        }
        finally { _settled.TrySetResult(); }
    }

    async Task<bool> IsQuestionNeededAsync()
    {
        bool isNeeded = await regionCheck.MayBeInsideAsync();
        LogsService.Verbose($"Is user possibly located in the EEA: {isNeeded}");
        return isNeeded;
    }

    Task AskAsync()
    {
        var closed = new TaskCompletionSource();
        var window = createWindow();
        window.OnClosed += () =>
        {
            localDatabase.SetInt(ShownKey, 1);
            localDatabase.Save();
            LogsService.Verbose("Accepted Terms of Service");
            closed.TrySetResult();
        };
        window.ShowConsentDialog(smallPrint.ShowPrivacyPolicy, smallPrint.ShowTerms);
        return closed.Task;
    }
}
