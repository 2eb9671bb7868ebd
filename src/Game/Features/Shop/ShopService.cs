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
    /// <summary>Creates new models at each reading, in the order of display. The caller disposes them.</summary>
    List<ShopProductModel> AllProductModels { get; }

    /// <summary>Opens the shop through the command queue. Null while the service is not ready.</summary>
    /// <param name="showPoint">Where it is asked for.</param>
    /// <param name="callback">Success when the player has closed it, an error when it can't open. Not called when the add rule refuses the request.</param>
    /// <param name="first">The section to open with.</param>
    DefaultServerCommandRequest? TryOpenShop(
        string showPoint, CommandRunParams runParams, Callback? callback = null, ShopProductGroupEnum? first = null);
}

public sealed class ShopService(
    IRegs regs, IShopProductsProvider productsProvider, ISoftProductConfigsProvider softProductsProvider, ServiceInitParams serviceInitParams,
    ILogsService logsService)
    : Service(serviceInitParams, logsService), IShopService
{
    readonly IIAPService _iapService = regs.Need<IIAPService>();
    readonly IPopupsService _popupsService = regs.Need<IPopupsService>();
    readonly ILocalizationService _localizationService = regs.Need<ILocalizationService>();
    readonly ShopProductAvailabilityResolver _availability = new();
    readonly ShopProductPurchaseResultHandler _resultHandler = new(regs.Need<IPopupsService>(), regs.Need<ILocalizationService>());

    // Kept here, because a limit goes on running while the shop is closed, and even before it is first opened.
    readonly Dictionary<string, IRuntimeLimit> _limits = [];

    public List<ShopProductModel> AllProductModels
    {
        get
        {
            var forMoney = _iapService.AllProductConfigs;
            var models = productsProvider.AllShopProducts.Select(product => CreateModel(product, forMoney)).OfType<ShopProductModel>();
            return [.. models.OrderBy(static model => model.SortOrder)];
        }
    }

    IGameCurrencyService Currencies => field ??= regs.Need<IGameCurrencyService>();
    IRewardsService Rewards => field ??= regs.Need<IRewardsService>();
    PurchaseButtonStrategyFactory PurchaseButtons => field ??= regs.Need<PurchaseButtonStrategyFactory>();
    IShopProductLimitService Limits => field ??= regs.Need<IShopProductLimitService>();

    public DefaultServerCommandRequest? TryOpenShop(
        string showPoint, CommandRunParams runParams, Callback? callback = null, ShopProductGroupEnum? first = null)
    {
        if (IsReady)
            return _popupsService.OpenPopupByServerRequest(new ShopPopupId(), new ShopPopupOpenParams(showPoint, first: first), runParams, new(result =>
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

    /// <summary>Null for a product that is in no catalogue.</summary>
    ShopProductModel? CreateModel(ShopProductConfig product, Dictionary<string, IAPProductConfig> forMoney)
    {
        if (forMoney.TryGetValue(product.Id, out var store)) return new IAPShopProductModel(store, _iapService, CreateContext(product));
        // If an id occurs more than once, the first entry counts.
        return Array.Find(softProductsProvider.SoftProductConfigs, config => config.Id == product.Id) is { } soft
            ? new SoftShopProductModel(soft, Currencies, PurchaseButtons, Rewards, CreateContext(product))
            : null;
    }

    ShopProductContext CreateContext(ShopProductConfig product) =>
        new(product, _availability.GetStateProvider(product.Id), GetLimit(product), _resultHandler, _localizationService);

    IRuntimeLimit? GetLimit(ShopProductConfig product)
    {
        if (product.Limit is not { } config) return null;
        if (!_limits.TryGetValue(product.Id, out var limit)) _limits[product.Id] = limit = Limits.Create(product.Id, config);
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
        regs.Bind<IShopProductLimitService>(new ShopProductLimitService(
            regs.Need<IDateTimeService>(), regs.Need<ILocalDatabaseService>(), new TickerWithInterval(regs.Need<IEngineLifecycle>())));
        regs.Need<IPopupsService>().RegisterPopupTypes([new ShopPopupId()]);
        regs.Bind<IShopService>(new ShopService(
            regs, new ShopProductsProvider(regs.Config<ShopProductConfig[]>(ShopProjectConfigKeyEnum.ShopProducts)),
            new SoftProductConfigsProvider(projectConfig), serviceInitArgs, LogsService));
    }
}
