namespace Infrastructure.AppMetrica;

/// <summary>The outside library. Bound before the start-up where there is one.</summary>
public interface IAppMetricaSdk
{
    /// <summary>Ends when events can be reported.</summary>
    Task ActivateAsync(AppMetricaActivation activation);

    /// <param name="eventName">The game's own name of the event.</param>
    /// <param name="json">The parameters.</param>
    void ReportEvent(string eventName, string json);

    void ReportAdRevenue(double amount, string currency);
}

/// <summary>Holds a key and names a player: not to be written anywhere.</summary>
public sealed class AppMetricaActivation(
    string apiKey, bool isFirstActivationAsUpdate, string appVersion, int appBuildNumber, string userProfileId, bool isDataSendingEnabled,
    bool isCrashReportingEnabled)
{
    public string ApiKey { get; } = apiKey;
    public bool IsFirstActivationAsUpdate { get; } = isFirstActivationAsUpdate;
    public string AppVersion { get; } = appVersion;
    public int AppBuildNumber { get; } = appBuildNumber;
    public string UserProfileId { get; } = userProfileId;
    public bool IsDataSendingEnabled { get; } = isDataSendingEnabled;
    public bool IsCrashReportingEnabled { get; } = isCrashReportingEnabled;
}

/// <summary>Used when there is no library: ignores everything.</summary>
public sealed class NoAppMetrica : IAppMetricaSdk
{
    public Task ActivateAsync(AppMetricaActivation activation) => Task.CompletedTask;
    public void ReportEvent(string eventName, string json) { }
    public void ReportAdRevenue(double amount, string currency) { }
}
