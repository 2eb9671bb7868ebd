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
        var fetcher = new EngineBAASRemoteConfigFetcher(
            regs.Resolve<ICloudBackend>()!.RemoteConfig, regs.Resolve<IAuthService>()!, new EnvironmentIdProvider(), LogsService);
        var handler = new EngineRemoteConfigHandler(
            baseKeys, fetcher, regs.Resolve<IUserInfoService>()!, LogsService, regs.Resolve<IJsonParserService>()!,
            new VersionConfigParser(ClientConfigUtils.APP_VERSION));
        regs.Bind<IRemoteConfigClientService>(new RemoteConfigClientService(handler, serviceInitParams, LogsService));
    }
}
