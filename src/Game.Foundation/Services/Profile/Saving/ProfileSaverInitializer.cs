using Services.Configuration;

namespace Services.Profile.Saving;

public sealed class ProfileSaverInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitArgs) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var config = new KeyedConfigProxy<ProfileSaverConfig>(nameof(ProfileProjectConfigKeyEnum.SaverConfig), regs.Resolve<IProjectConfigService>()!);
        _ = new ProfileSaver(config, regs.Resolve<IProfileService>()!, regs.Resolve<IEngineLifecycle>()!, regs.Resolve<IEventBus>()!, serviceInitArgs, LogsService);
    }
}
