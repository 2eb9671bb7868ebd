using Infrastructure.EngineBAAS.Clients;
using Services.Authentication;
using Services.JsonSerialization;
using Services.UserInfo;

namespace Services.Configuration.Remote;

public sealed class RemoteConfigInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var baseKeys = new RemoteConfigBaseKeys("abtests", "config_by_device", "devices", "arootconfig{0}", "config_version");
        var authService = regs.Resolve<IAuthService>()!;
        var fetcher = new EngineBAASRemoteConfigFetcher(
            regs.Resolve<ICloudBackend>()!.RemoteConfig, authService, new EnvironmentIdProvider(), LogsService);
        var handler = new EngineRemoteConfigHandler(
            baseKeys, fetcher, regs.Resolve<IUserInfoService>()!, LogsService, regs.Resolve<IJsonParserService>()!,
            new VersionConfigParser(ClientConfigUtils.APP_VERSION));
        var service = new RemoteConfigClientService(handler, serviceInitParams, LogsService);
        regs.Bind<IRemoteConfigClientService>(service);
        // Features read their configuration while they are built: what can be there by then should be.
        if (authService.IsAuthorized) service.InitAsync().Forget();
    }
}
