using Services.Configuration;

namespace Services.AppCore;

public sealed class AppCoreService : Service, IAppCoreService
{
    readonly IConfigProxy<AppConfig?> _appConfig;

    public AppCoreService(IConfigProxy<AppConfig?> appConfig, ServiceInitParams serviceInitParams, ILogsService logsService)
        : base(serviceInitParams, logsService)
    {
        _appConfig = appConfig;
        appConfig.Updated += Actualize;
    }

    protected override Task InitAsyncInternal()
    {
        Actualize();
        Ready();
        return Task.CompletedTask;
    }

    /// <summary>Without a configuration the engine's own rate stays.</summary>
    void Actualize()
    {
        if (_appConfig.Config is { TargetFrameRate: > 0 } config) EngineHost.Current.TargetFrameRate = config.TargetFrameRate;
    }
}
