using Services.Configuration;
using Services.JsonSerialization;

namespace Services.PushNotifications;

public sealed class PushNotificationsIniter(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoPreInstall() => regs.Need<IJsonParserService>().RegisterConverter<PushSchedulerConfig>(new PushSchedulersTypeConverter());

    protected override void DoInstallStep0() =>
        regs.Need<IProjectConfigService>().RegisterDefaultValues(PushNotificationsProjectConfigs.DEFAULT_CONFIGS);
}
