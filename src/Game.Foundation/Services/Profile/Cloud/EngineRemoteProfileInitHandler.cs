using Infrastructure.EngineBAAS.Clients;
using Services.Authentication;
using Services.Configuration;
using Services.Connectivity;

namespace Services.Profile.Cloud;

public sealed class EngineRemoteProfileInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitArgs) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var projectConfig = regs.Resolve<IProjectConfigService>()!;
        projectConfig.RegisterDefaultValues(RemoteProfileConsts.DEFAULT_CONFIGS);
        regs.Bind<IRemoteProfileService>(new EngineCloudRemoteProfileService(
            new KeyedConfigProxy<RemoteProfileConfig>(nameof(RemoteProfileProjectConfigKeyEnum.RemoteProfileConfig), projectConfig),
            regs.Resolve<ICloudBackend>()!.Save, regs.Resolve<IConnectivityService>()!, regs.Resolve<IAuthService>()!, serviceInitArgs, LogsService));
    }
}
