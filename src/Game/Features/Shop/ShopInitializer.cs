using Core.UI.Localization;
using Core.UI.Popups;
using Features.Shop.Limits;
using Features.Shop.Popup;
using Features.Shop.Products;
using Gameplay.Currencies;
using Gameplay.Currencies.Purchases;
using Gameplay.Rewards;
using Services.Configuration;
using Services.DateTimes;
using Services.JsonSerialization;
using Services.Storage.LocalDatabase;
using Services.Store;
using Services.Store.Products;

namespace Features.Shop;

public sealed class ShopInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitArgs) : InitHandler(logsService)
{
    protected override void DoPreInstall() =>
        regs.Resolve<IJsonParserService>()!.RegisterConverter<ProductLimitConfig>(new ProductLimitConfigBodyConverter());

    protected override void DoInstallStep0()
    {
        var projectConfig = regs.Resolve<IProjectConfigService>()!;
        projectConfig.RegisterDefaultValues(ShopConsts.DEFAULT_CONFIGS);
        var limits = new ShopProductLimitService(
            regs.Resolve<IDateTimeService>()!, regs.Resolve<ILocalDatabaseService>()!, new TickerWithInterval(regs.Resolve<IEngineLifecycle>()!));
        regs.Bind<IShopProductLimitService>(limits);
        var popups = regs.Resolve<IPopupsService>()!;
        popups.RegisterPopupTypes([new ShopPopupId()]);
        regs.Bind<IShopService>(new ShopService(
            new ShopProductsProvider(new KeyedConfigProxy<ShopProductConfig[]>(nameof(ShopProjectConfigKeyEnum.ShopProducts), projectConfig)),
            new SoftProductConfigsProvider(projectConfig), new ShopProductAvailabilityResolver(), limits,
            regs.Resolve<IIAPService>()!, regs.Resolve<IGameCurrencyService>()!, regs.Resolve<PurchaseButtonStrategyFactory>()!,
            regs.Resolve<IRewardsService>()!, popups, regs.Resolve<ILocalizationService>()!, serviceInitArgs, LogsService));
    }
}
