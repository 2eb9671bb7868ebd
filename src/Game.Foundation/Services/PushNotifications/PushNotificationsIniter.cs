using Gameplay.Conditions;
using Services.Configuration;
using Services.DateTimes;
using Services.Debugging.RuntimeDebugs;
using Services.JsonSerialization;
using Services.Storage.LocalDatabase;

namespace Services.PushNotifications;

public sealed class PushNotificationsIniter(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoPreInstall() => regs.Need<IJsonParserService>().RegisterConverter<PushSchedulerConfig>(new PushSchedulersTypeConverter());

    protected override void DoInstallStep0()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(PushNotificationsProjectConfigs.DEFAULT_CONFIGS);
        var (lifecycle, database) = (regs.Need<IEngineLifecycle>(), regs.Need<ILocalDatabaseService>());
        var inGame = new InGameNotifications(regs.TemplatesPool(LogsService, "notices"));
        regs.Bind(inGame);
        var gifts = regs.Config<ReturnByPushTapsConfig>(ReturnByPushTapProjectConfigKeyEnum.ReturnByTapsConfig);
        var service = new PushNotificationsService(
            lifecycle, regs.Need<IDateTimeService>(), database, regs.Config<PushNotificationsCommonConfig>(PushProjectConfigKeyEnum.PushesCommonConfig),
            regs.Need<IGameConditionsService>(),
            () => new LocalPushNotifications(
                lifecycle, database, regs.Need<IJsonParserService>(), LogsService, id => gifts.Config.TryGetPushTapConfigById(id, out _),
                notification => inGame.ShowAsync(notification).Forget()),
            serviceInitParams, LogsService);
        regs.Bind<IPushNotificationsService>(service);
        regs.Resolve<IDebugService>()?.AddDebugPanel(new PushNotifications_DebugPanelConfigurer(service));
    }
}

public sealed class PushNotifications_DebugPanelConfigurer(IPushNotificationsService pushNotificationsService) : DebugPanelConfigurer
{
    protected override string ROOT => "PUSHES/";

    protected override void AddPanelToConsole(IDebugConsole console) => console.AddInfo(ROOT, "PendingNotifications", () =>
        $"AllPlannedNotifications: \n {string.Concat(pushNotificationsService.AllPlannedNotifications.Values.Select(static planned => $"{planned}\n"))}");
}
