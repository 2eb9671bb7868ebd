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
        ConditionRegistry.RegisterCondition(nameof(GlobalConditionTypeEnum.IAPLastPurchaseTimeReached), typeof(IAPLastPurchaseTimeReachedConditionConfig));
    }

    protected override void DoInstallStep0()
    {
        var projectConfig = regs.Resolve<IProjectConfigService>()!;
        projectConfig.RegisterDefaultValues(IAPConsts.DEFAULT_CONFIGS);
        var eventBus = regs.Resolve<IEventBus>()!;
        if (regs.Resolve<IAnalyticsService>() is { } analytics)
        {
            // The event bus keeps them alive.
            _ = new IAPPurchaseStartAnalyticsPoint(analytics, eventBus);
            _ = new IAPPurchaseSuccessAnalyticsPoint(analytics, eventBus);
            _ = new IAPPurchaseFailedAnalyticsPoint(analytics, eventBus);
        }

        var products = new IAPProductConfigsProvider(
            Configuration<IAPProductConfigsCollection>(ShopProjectConfigKeyEnum.Economy_IAPProductsConfig),
            Configuration<IAPProductBaseValuesConfig>(ShopProjectConfigKeyEnum.Economy_IAPProductBaseValuesConfig), LogsService);
        var files = regs.Resolve<IFileIOService>()!;
        var store = regs.Resolve<IStoreLibrary>()
            ?? new LocalStore(files, regs.Resolve<IJsonParserService>()!, id => products.GetProductConfig(id)?.PriceConfig?.PriceUsd ?? 0, LogsService);

        var profile = regs.Resolve<IProfileService>()!;
        var dateTime = regs.Resolve<IDateTimeService>()!;
        regs.Bind<IIAPService>(new IAPService(
            eventBus, new DefaultEngineStoreProxy(store, files, LogsService), products, regs.Resolve<IInternetCheckService>()!,
            new ByEventIAPRewardsApplier(eventBus), Configuration<IAPConfig>(ShopProjectConfigKeyEnum.IAPConfig), profile, dateTime,
            regs.Resolve<ILocalizationService>()!, serviceInitArgs, LogsService));

        regs.Resolve<IGameConditionsService>()!.RegisterConditionFactory(
            nameof(GlobalConditionTypeEnum.IAPLastPurchaseTimeReached), new IAPLastPurchaseTimeReachedConditionRuntimeFactory(profile, dateTime));

        IConfigProxy<T> Configuration<T>(ShopProjectConfigKeyEnum key) => new KeyedConfigProxy<T>(key.ToString(), projectConfig);
    }
}
