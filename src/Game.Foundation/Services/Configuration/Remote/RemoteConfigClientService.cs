using Infrastructure.EngineBAAS;
using Services.Authentication;
using Services.JsonSerialization;
using Services.UserInfo;

namespace Services.Configuration.Remote;

/// <summary>READY once all remote values are there, or the game has to do without them.</summary>
public interface IRemoteConfigClientService : IService
{
    IRemoteConfigHandler RemoteConfigHandler { get; }
    string ActiveABTestsInfo { get; }
}

public sealed class RemoteConfigClientService(IRemoteConfigHandler remoteConfigHandler, ServiceInitParams? serviceInitParams, ILogsService logsService)
    : Service(serviceInitParams, logsService), IRemoteConfigClientService
{
    /// <summary>After so many failed loads, the game starts with the values that it has.</summary>
    const int LoadTries = 3;

    int _failedLoads;

    public IRemoteConfigHandler RemoteConfigHandler { get; } = remoteConfigHandler;
    public string ActiveABTestsInfo => RemoteConfigHandler.ActiveABTestsInfo;

    protected override async Task InitAsyncInternal()
    {
        try
        {
            await RemoteConfigHandler.InitAsync();
            Ready();
        }
        catch (Exception error)
        {
            LogsService.Exception(error.Message, null);
            if (++_failedLoads < LoadTries) Fail();
            else Ready();
        }
    }
}

public sealed class RemoteConfigInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var baseKeys = new RemoteConfigBaseKeys("abtests", "config_by_device", "devices", "arootconfig{0}", "config_version");
        var authService = regs.Need<IAuthService>();
        var fetcher = new EngineBAASRemoteConfigFetcher(
            regs.Need<ICloudBackend>().RemoteConfig, authService, new EnvironmentIdProvider(), LogsService);
        var handler = new EngineRemoteConfigHandler(
            baseKeys, fetcher, regs.Need<IUserInfoService>(), LogsService, regs.Need<IJsonParserService>(),
            new VersionConfigParser(ClientConfigUtils.APP_VERSION));
        var service = new RemoteConfigClientService(handler, serviceInitParams, LogsService);
        regs.Bind<IRemoteConfigClientService>(service);
        // Features read their configuration while they are built, so the remote values should be there by then, if possible.
        if (authService.IsAuthorized) service.InitAsync().Forget();
    }
}
