using Core.UI.Localization;
using Gameplay.Conditions;
using Infrastructure.Stores;
using Services.Analytics;
using Services.Configuration;
using Services.Connectivity;
using Services.DateTimes;
using Services.JsonSerialization;
using Services.Profile;
using Services.Storage.Runtime;
using Services.Store.Products;

namespace Services.Store;

public sealed class IAPIniter(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitArgs) : InitHandler(logsService)
{
    protected override void DoPreInstall()
    {
        ProfileComponentRegistry.Register<IAPProfileComponent>();
        ConditionRegistry.Register<IAPLastPurchaseTimeReachedConditionConfig>(
            GlobalConditionTypeEnum.IAPLastPurchaseTimeReached,
            static regs => new IAPLastPurchaseTimeReachedConditionRuntimeFactory(regs.Need<IProfileService>(), regs.Need<IDateTimeService>()));
    }

    protected override void DoInstallStep0()
    {
        regs.Need<IProjectConfigService>().RegisterDefaultValues(IAPConsts.DEFAULT_CONFIGS);
        var eventBus = regs.Need<IEventBus>();
        if (regs.Resolve<IAnalyticsService>() is { } analytics)
        {
            // The event bus keeps them alive.
            _ = new IAPPurchaseStartAnalyticsPoint(analytics, eventBus);
            _ = new IAPPurchaseSuccessAnalyticsPoint(analytics, eventBus);
            _ = new IAPPurchaseFailedAnalyticsPoint(analytics, eventBus);
        }

        var products = new IAPProductConfigsProvider(
            regs.Config<IAPProductConfigsCollection>(ShopProjectConfigKeyEnum.Economy_IAPProductsConfig),
            regs.Config<IAPProductBaseValuesConfig>(ShopProjectConfigKeyEnum.Economy_IAPProductBaseValuesConfig), LogsService);
        var files = regs.Need<IFileIOService>();
        var store = regs.Resolve<IStoreLibrary>()
            ?? new LocalStore(files, regs.Need<IJsonParserService>(), id => products.GetProductConfig(id)?.PriceConfig?.PriceUsd ?? 0, LogsService);

        var profile = regs.Need<IProfileService>();
        var dateTime = regs.Need<IDateTimeService>();
        regs.Bind<IIAPService>(new IAPService(
            eventBus, new DefaultEngineStoreProxy(store, files, LogsService), products, regs.Need<IInternetCheckService>(),
            new ByEventIAPRewardsApplier(eventBus), regs.Config<IAPConfig>(ShopProjectConfigKeyEnum.IAPConfig), profile, dateTime,
            regs.Need<ILocalizationService>(), serviceInitArgs, LogsService));
    }
}
