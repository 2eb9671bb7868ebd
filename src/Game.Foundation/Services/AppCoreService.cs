using Services.Configuration;

namespace Services.AppCore;

/// <summary>Keeps the engine's frame rate as configured.</summary>
public interface IAppCoreService : IService;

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

public sealed record AppConfig
{
    public int TargetFrameRate { get; init; } = 60;
}

public sealed class AppServiceIniter(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var config = regs.Config<AppConfig?>(ProjectConfigKeyEnum.AppConfig);
        regs.Bind<IAppCoreService>(new AppCoreService(config, serviceInitParams, LogsService));
    }
}
