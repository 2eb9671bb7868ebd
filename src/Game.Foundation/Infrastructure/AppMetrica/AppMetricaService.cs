using System.Globalization;
using Services.Analytics;
using Services.Authentication;
using Services.Configuration;
using Services.Connectivity;
using Services.JsonSerialization;

namespace Infrastructure.AppMetrica;

/// <summary>Hands the game's events to an outside library, which takes some time to start. Until then the newest event of each name waits here.</summary>
/// <param name="apiKey">Without one this receiver is off.</param>
public sealed class AppMetricaService(
    IAppMetricaSdk sdk, string apiKey, IConfigProxy<AnalyticsConfig> analyticsConfig, IConfigProxy<AppMetricaClientConfig> clientConfig,
    IJsonParserService json, IAuthService authService, IBuildInfoProvider buildInfo, IConnectivityService connectivityService,
    ServiceInitParams? serviceInitParams, ILogsService logsService) : Service(serviceInitParams, logsService), IAnalyticsHandler
{
    const string FirstLaunchKey = "AM_FirstLaunch", AdImpression = "ad_impression";
    const float OfflineDelay = 2, NotAllowedDelay = 12;

    readonly OrderedDictionary<string, Dictionary<string, object?>> _eventsCache = [];
    bool? _isFirstActivationAsUpdate;

    public AnalyticsTypeEnum AnalyticsType => AnalyticsTypeEnum.AppMetrica;

    /// <summary>The library may take any time to start, and nothing else waits for it.</summary>
    protected override bool MayWaitForPlayer => true;

    public void LogEvent(string eventName, Dictionary<string, object?> parameters)
    {
        if (apiKey.Length == 0) return;
        if (!IsReady)
            _eventsCache[eventName] = parameters;
        else if (eventName.Equals(AdImpression, StringComparison.OrdinalIgnoreCase))
            sdk.ReportAdRevenue(
                Convert.ToDouble(parameters.GetValueOrDefault(nameof(AnalyticParameterType.value)), CultureInfo.InvariantCulture),
                parameters.GetValueOrDefault(nameof(AnalyticParameterType.currency))?.ToString() ?? "");
        else
        {
            sdk.ReportEvent(eventName, json.Serialize(parameters));
            LogsService.Verbose($"Event: {eventName}");
        }
    }

    protected override async Task InitAsyncInternal()
    {
        if (apiKey.Length == 0)
        {
            Cancel();
            return;
        }
        if (!connectivityService.IsConnected) await MainLoop.Seconds(OfflineDelay);
        if (!analyticsConfig.Config.CheckIfAnalyticsAllowed(nameof(AnalyticsTypeEnum.AppMetrica))) await MainLoop.Seconds(NotAllowedDelay);
        // Kept from the first try, which marks the first launch as done: on a retry, a new player would look like an old one.
        bool isUpdate = _isFirstActivationAsUpdate ??= IsFirstActivationAsUpdate();
        await sdk.ActivateAsync(new(
            apiKey, isUpdate, ClientConfigUtils.APP_VERSION, buildInfo.BuildNumber, authService.PlayerId,
            clientConfig.Config.IsDataSendingEnabled, clientConfig.Config.IsCrashReportingEnabled));
        Ready();
        SendCachedEvents();
    }

    /// <summary>Whether an earlier run has already started the library. If not, the player is reported as new.</summary>
    static bool IsFirstActivationAsUpdate()
    {
        bool isFirstLaunch = Preferences.GetInt(FirstLaunchKey) == 0;
        Preferences.SetInt(FirstLaunchKey, 1);
        Preferences.Save();
        return !isFirstLaunch;
    }

    void SendCachedEvents()
    {
        LogsService.Verbose($"Events cache count: {_eventsCache.Count}");
        foreach (var (name, parameters) in _eventsCache) LogEvent(name, parameters);
        _eventsCache.Clear();
    }
}

public sealed class AppMetricaInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(AppMetricaConsts.DEFAULT_CONFIGS);
        regs.Need<IAnalyticsService>().Register(new AppMetricaService(
            regs.Resolve<IAppMetricaSdk>() ?? new NoAppMetrica(), ClientConfigUtils.Config.AppMetricaApiKey,
            regs.Config<AnalyticsConfig>(AnalyticsProjectConfigKeyEnum.AnalyticsConfig),
            regs.Config<AppMetricaClientConfig>(AppMetricaProjectConfigKeyEnum.AppMetricaClientConfig), regs.Need<IJsonParserService>(),
            regs.Need<IAuthService>(), regs.Need<IBuildInfoProvider>(), regs.Need<IConnectivityService>(), serviceInitParams, LogsService));
    }
}
