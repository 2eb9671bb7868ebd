using Core.UI.Localization;
using Core.UI.Popups;
using Features.Shop.Limits;
using Features.Shop.Popup;
using Features.Shop.Products;
using Gameplay.Currencies;
using Gameplay.Currencies.Purchases;
using Gameplay.Rewards;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;
using Services.DateTimes;
using Services.JsonSerialization;
using Services.Storage.LocalDatabase;
using Services.Store;
using Services.Store.Products;

namespace Features.Shop;

public interface IShopService : IService
{
    /// <summary>New ones at each reading, in the order of display. Whoever reads them disposes them.</summary>
    List<ShopProductModel> AllProductModels { get; }

    /// <summary>Opens the shop through the command queue. Null while the service is not ready.</summary>
    /// <param name="showPoint">Where it is asked for.</param>
    /// <param name="callback">Hears when the player has closed the shop, or that it did not open.</param>
    DefaultServerCommandRequest? TryOpenShop(string showPoint, CommandRunParams runParams, Callback? callback = null);
}

public sealed class ShopService(
    IShopProductsProvider productsProvider, ISoftProductConfigsProvider softProductsProvider, IShopProductAvailabilityResolver availabilityResolver,
    IShopProductLimitService limitService, IIAPService iapService, IGameCurrencyService gameCurrencyService, IPurchaseButtonStrategyFactory strategyFactory,
    IRewardsService rewardsService, IPopupsService popupsService, ILocalizationService localizationService, ServiceInitParams serviceInitParams,
    ILogsService logsService)
    : Service(serviceInitParams, logsService), IShopService
{
    readonly ShopProductPurchaseResultHandler _resultHandler = new(popupsService, localizationService);

    // A limit counts on while the shop is closed, and before it is first opened.
    readonly Dictionary<string, IRuntimeLimit> _limits = [];

    public List<ShopProductModel> AllProductModels
    {
        get
        {
            var forMoney = iapService.AllProductConfigs;
            var models = productsProvider.AllShopProducts.Select(product => CreateModel(product, forMoney)).OfType<ShopProductModel>();
            return [.. models.OrderBy(static model => model.SortOrder)];
        }
    }

    public DefaultServerCommandRequest? TryOpenShop(string showPoint, CommandRunParams runParams, Callback? callback = null)
    {
        if (IsReady)
            return popupsService.OpenPopupByServerRequest(new ShopPopupId(), new ShopPopupOpenParams(showPoint), runParams, new(result =>
            {
                if (result == CommandResult.Success) callback?.Success();
                else callback?.Error(new CommonFailArgs(FailReasonEnum.NotAvailable, "The shop did not open."));
            }));
        callback?.Error(new CommonFailArgs(FailReasonEnum.NotReady, "The shop is not ready."));
        return null;
    }

    protected override async Task InitAsyncInternal()
    {
        await softProductsProvider.InitAsync();
        foreach (var product in productsProvider.AllShopProducts) GetLimit(product);
        Ready();
    }

    /// <summary>Null for what stands in no catalogue.</summary>
    ShopProductModel? CreateModel(ShopProductConfig product, Dictionary<string, IAPProductConfig> forMoney)
    {
        if (forMoney.TryGetValue(product.Id, out var store)) return new IAPShopProductModel(store, iapService, CreateContext(product));
        // The first of an id counts.
        return Array.Find(softProductsProvider.SoftProductConfigs, config => config.Id == product.Id) is { } soft
            ? new SoftShopProductModel(soft, gameCurrencyService, strategyFactory, rewardsService, CreateContext(product))
            : null;
    }

    ShopProductContext CreateContext(ShopProductConfig product) =>
        new(product, availabilityResolver.GetStateProvider(product.Id), GetLimit(product), _resultHandler, localizationService);

    IRuntimeLimit? GetLimit(ShopProductConfig product)
    {
        if (product.Limit is not { } config) return null;
        if (!_limits.TryGetValue(product.Id, out var limit)) _limits[product.Id] = limit = limitService.Create(product.Id, config);
        return limit;
    }
}

public sealed class ShopInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitArgs) : InitHandler(logsService)
{
    protected override void DoPreInstall() =>
        regs.Need<IJsonParserService>().RegisterConverter<ProductLimitConfig>(new ProductLimitConfigBodyConverter());

    protected override void DoInstallStep0()
    {
        var projectConfig = regs.Need<IProjectConfigService>();
        projectConfig.RegisterDefaultValues(ShopConsts.DEFAULT_CONFIGS);
        var limits = new ShopProductLimitService(
            regs.Need<IDateTimeService>(), regs.Need<ILocalDatabaseService>(), new TickerWithInterval(regs.Need<IEngineLifecycle>()));
        regs.Bind<IShopProductLimitService>(limits);
        var popups = regs.Need<IPopupsService>();
        popups.RegisterPopupTypes([new ShopPopupId()]);
        regs.Bind<IShopService>(new ShopService(
            new ShopProductsProvider(regs.Config<ShopProductConfig[]>(ShopProjectConfigKeyEnum.ShopProducts)),
            new SoftProductConfigsProvider(projectConfig), new ShopProductAvailabilityResolver(), limits,
            regs.Need<IIAPService>(), regs.Need<IGameCurrencyService>(), regs.Need<PurchaseButtonStrategyFactory>(),
            regs.Need<IRewardsService>(), popups, regs.Need<ILocalizationService>(), serviceInitArgs, LogsService));
    }
}
