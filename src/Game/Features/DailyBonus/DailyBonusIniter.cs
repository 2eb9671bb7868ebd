using Core.UI.Localization;
using Core.UI.Popups;
using Services.Analytics;
using Services.Commands;
using Services.Configuration;
using Services.DateTimes;
using Services.Debugging.RuntimeDebugs;
using Services.PushNotifications;

namespace Features.DailyBonus;

public sealed class DailyBonusIniter(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoPreInstall() => PushSchedulersTypeConverter.Register<DailyBonusPushSchedulerConfig>(PushSchedulerGroupEnum.DailyBonus);

    protected override void DoInstallStep0() { }

    protected override void DoInstallStep1()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(DailyBonusConsts.DEFAULT_CONFIGS);
        var service = new DailyBonusService(
            regs, regs.Config<DailyBonusConfig>(DailyBonusProjectConfigKeyEnum.DailyBonus),
            regs.Config<DailyBonusRewardsConfig>(DailyBonusProjectConfigKeyEnum.DailyBonusRewards), serviceInitParams, LogsService);
        regs.Bind<IDailyBonusService>(service);

        // The event bus keeps them alive.
        var eventBus = regs.Need<IEventBus>();
        _ = new DailyBonusNotificationsScheduler(
            eventBus, regs.ResolveLazy<IPushNotificationsService>(), regs.Need<ILocalizationService>(),
            regs.Config<PushSchedulersConfig>(DailyBonusProjectConfigKeyEnum.DailyBonusPushSchedulersConfig));
        _ = new DailyBonusClaimedAnalyticsPoint(regs.Need<IAnalyticsService>(), eventBus);
        regs.Resolve<IDebugService>()?.AddDebugPanel(
            new DebugPanelConfigurer_DailyBonus(service, regs.Need<IPopupsService>(), regs.Need<IDateTimeService>()));
    }
}

public sealed class DebugPanelConfigurer_DailyBonus(IDailyBonusService dailyBonusService, IPopupsService popupsService, IDateTimeService dateTimeService)
    : DebugPanelConfigurer
{
    const int HalfADay = 43_200;

    protected override string ROOT => "DailyBonus/";

    protected override void AddPanelToConsole(IDebugConsole console)
    {
        Add("CheckDailyBonus", "CheckDailyBonus", dailyBonusService.CheckDailyBonus);
        Add("OpenDailyBonusPopup", "Open DailyBonus Popup", () => popupsService.ScheduleOpenCommand(
            new DailyBonusPopupId(), new DailyBonusPopupArgs(), new(CommandOrderGroupEnum.MinusFour, CommandOrderEnum.One)));
        Add("SetOffset +1 day", "SetOffset +12 hours", () => dateTimeService.AddOffset(HalfADay));
        Add("SetOffset -1 day", "SetOffset -12 hours", () => dateTimeService.AddOffset(-HalfADay));

        void Add(string name, string label, Action action) => console.AddAction(ROOT, name, () => label, action);
    }
}
