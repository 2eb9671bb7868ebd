using Services.Configuration;
using Services.JsonSerialization;

namespace Services.PushNotifications;

public sealed class PushNotificationsIniter(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoPreInstall() => regs.Resolve<IJsonParserService>()!.RegisterConverter<PushSchedulerConfig>(new PushSchedulersTypeConverter());

    protected override void DoInstallStep0() =>
        regs.Resolve<IProjectConfigService>()!.RegisterDefaultValues(PushNotificationsProjectConfigs.DEFAULT_CONFIGS);
}
