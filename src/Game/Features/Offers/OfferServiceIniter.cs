using Core.UI.Localization;
using Core.UI.Popups;
using Gameplay.Conditions;
using Services.Analytics;
using Services.Configuration;
using Services.DateTimes;
using Services.Debugging.RuntimeDebugs;
using Services.JsonSerialization;
using Services.Profile;
using Services.PushNotifications;

namespace Features.Offers;

public sealed class OfferServiceIniter(IRegs regs, ServiceInitParams serviceInitParams, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoPreInstall()
    {
        regs.Need<IJsonParserService>().RegisterConverter<OfferPrice>(new OfferPriceConfigConverter());
        ProfileComponentRegistry.Register<OffersProfileComponent>();
        PushSchedulersTypeConverter.Register<OffersPushSchedulerConfig>(PushSchedulerGroupEnum.Offers);
        ConditionRegistry.Register<OfferTimeElapsedConditionConfig>(
            OffersConditionTypeEnum.OfferTimeElapsedCondition,
            static regs => new OfferTimeElapsedConditionRuntimeFactory(
                regs.Need<IOffersService>(), regs.Need<IDateTimeService>(), regs.Need<IGameTimeService>()));
    }

    protected override void DoInstallStep0()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(OffersConsts.DEFAULT_CONFIGS);
        regs.Need<IPopupsService>().RegisterPopupTypes([new OfferStarterPackPopupId()]);
        var offers = new OffersService(regs, serviceInitParams, LogsService);
        regs.Bind<IOffersService>(offers);

        // The event bus keeps them alive.
        var eventBus = regs.Need<IEventBus>();
        _ = new OffersNotificationsScheduler(
            offers, eventBus, regs.ResolveLazy<IPushNotificationsService>(), regs.Need<ILocalizationService>(),
            regs.Config<PushSchedulersConfig>(OffersProjectConfigKeyEnum.OffersPushSchedulersConfig), LogsService);
        var analytics = regs.Need<IAnalyticsService>();
        _ = new OfferStartedAnalyticsPoint(analytics, eventBus);
        _ = new OfferStateChangedAnalyticsPoint(analytics, eventBus);
        _ = new OfferEndedAnalyticsPoint(analytics, eventBus);

        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_Offers());
    }
}

/// <summary>Has no buttons.</summary>
public sealed class DebugPanelConfigurer_Offers : DebugPanelConfigurer
{
    protected override string ROOT => "Offers/";

    protected override void AddPanelToConsole(IDebugConsole console) { }
}
