using Client.Gameplay.Ringroll.PlayerMode;
using Client.Gameplay.RoomBuild.Room.Events;
using Client.Gameplay.RoomBuild.Room.HiddenPrizes;
using Features.Feedback;
using Features.ForceUpdate;
using Services.Configuration;
using Services.Navigation;
using Services.UserInfo;

namespace Services.Analytics;

public sealed class AnalyticsInitHandler(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitParams) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        var eventBus = regs.Need<IEventBus>();
        var projectConfig = regs.Need<IProjectConfigService>();
        projectConfig.RegisterDefaultValues(AnalyticsConsts.DEFAULT_CONFIG);
        var service = new AnalyticsService(
            regs.Config<AnalyticsConfig>(AnalyticsProjectConfigKeyEnum.AnalyticsConfig),
            new DefaultCommonAnalyticsParamsProvider(
                projectConfig, regs.ResolveLazy<IPlayerInfoService>(), regs.Need<IUserInfoService>(),
                regs.Resolve<IBuildInfoProvider>(), regs.Resolve<IBuildConfigService>()),
            serviceInitParams,
            LogsService);

        // The event bus keeps them alive.
        _ = new GameLoadedAnalyticsPoint(service, eventBus);
        _ = new LevelStartedAnalyticsPoint(service, eventBus);
        _ = new LevelEndedAnalyticsPoint(service, eventBus);
        _ = new ForceUpdateAnalyticsPoint(service, eventBus);
        _ = new FeedbackSentAnalyticPoint(service, eventBus);
        _ = new RatingSelectedBeforeOpenStoreAnalyticPoint(service, eventBus);
        _ = new GameLocationChangedAnalyticsPoint(service, eventBus);
        _ = new RoomExitedAnalyticPoint(service, eventBus);
        _ = new HiddenPrizeTakenAnalyticPoint(service, eventBus);
        regs.Bind<IAnalyticsService>(service);
    }
}
