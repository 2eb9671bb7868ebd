using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using Core.UI.Localization;
using Core.UI.Popups;
using Gameplay.Rewards;
using Infrastructure.Stores;
using Services.Configuration;
using Services.Connectivity;
using Services.DateTimes;
using Services.Profile;
using Services.Store.Products;

namespace Services.Store;

/// <summary>Sells for money.</summary>
public interface IIAPService : IService
{
    /// <summary>Whether the store has come up. The service is ready either way.</summary>
    bool IsInited { get; }

    /// <summary>By product id; a new map at each reading.</summary>
    Dictionary<string, IAPProductConfig> AllProductConfigs { get; }

    string AppStoreName { get; }

    /// <summary>The player has the goods, and the purchase is on record.</summary>
    event Action<IAPPurchasedProductInfo>? PurchaseSuccess;

    void RestorePurchases();

    /// <summary>The callback is called once, whatever the outcome.</summary>
    void Purchase(IAPPurchaseRequest request);

    /// <summary>In percent, against the product that its group is compared with.</summary>
    float GetDiscount(string productId);

    /// <summary>Depends on the player, not on the product.</summary>
    bool IsFirstPurchaseBonusAvailable(string productId);

    void RegisterProducts(IAPProductConfigsCollection products);

    bool TryGetStoreSpecificProductId(string productId, [NotNullWhen(true)] out string? storeSpecificProductId);

    StorePricesInfo GetPriceInfo(string productStoreSpecificId);

    /// <summary>
    /// Registers what hands over this product's goods, unless the requester does so itself. A consumable that was paid for in an earlier run has no
    /// requester any more, so its goods always come from here.
    /// </summary>
    void RegisterIAPRewardApplier(string productId, IIAPRewardsApplier rewardsApplier);
}

public interface IIAPRewardsApplier
{
    void ApplyRewards(RewardEntity[] rewards);
}

public sealed class IAPService : Service, IIAPService
{
    const int SecondsPerDay = 24 * 60 * 60;

    readonly Dictionary<string, IAPPurchaseRequest> _purchaseRequests = [];
    readonly Dictionary<string, IIAPRewardsApplier> _rewardAppliers = [];
    readonly IEventBus _eventBus;
    readonly IStoreProxy _storeProxy;
    readonly IIAPProductConfigsProvider _configsProvider;
    readonly IInternetCheckService _internetCheckService;
    readonly IIAPRewardsApplier _defaultRewardsApplier;
    readonly IConfigProxy<IAPConfig> _config;
    readonly IProfileService _profileService;
    readonly IDateTimeService _dateTimeService;
    readonly ILocalizationService _localizationService;

    public IAPService(
        IEventBus eventBus, IStoreProxy storeProxy, IIAPProductConfigsProvider configsProvider, IInternetCheckService internetCheckService,
        IIAPRewardsApplier defaultRewardsApplier, IConfigProxy<IAPConfig> config, IProfileService profileService, IDateTimeService dateTimeService,
        ILocalizationService localizationService, ServiceInitParams? serviceInitParams, ILogsService logsService)
        : base(serviceInitParams, logsService)
    {
        (_eventBus, _storeProxy, _configsProvider, _internetCheckService) = (eventBus, storeProxy, configsProvider, internetCheckService);
        (_defaultRewardsApplier, _config, _profileService) = (defaultRewardsApplier, config, profileService);
        (_dateTimeService, _localizationService) = (dateTimeService, localizationService);
        storeProxy.PurchaseSuccess += OnPurchaseSuccess;
        storeProxy.PurchaseFailed += OnPurchaseFailed;
        eventBus.Subscribe<IAPPurchaseGameEvents.CallIAPPurchaseEvent>(call => Purchase(call.Request));
    }

    public event Action<IAPPurchasedProductInfo>? PurchaseSuccess;

    public bool IsInited => _storeProxy.IsInited;
    public string AppStoreName => _storeProxy.AppStoreName;
    public Dictionary<string, IAPProductConfig> AllProductConfigs => _configsProvider.GetAllConfigs().ToDictionary(static config => config.Id);

    IAPProfileComponent Purchases => _profileService.GetProfileComponent<IAPProfileComponent>();

    public void RestorePurchases() => _storeProxy.RestorePurchases();
    public void RegisterProducts(IAPProductConfigsCollection products) => _configsProvider.RegisterProductConfigs(products);
    public void RegisterIAPRewardApplier(string productId, IIAPRewardsApplier rewardsApplier) => _rewardAppliers[productId] = rewardsApplier;

    // ---- buying ----------------------------------------------------------------------------

    public void Purchase(IAPPurchaseRequest request)
    {
        if (!TryGetProduct(request.ProductId, out var product))
        {
            LogsService.Warning($"Product with id {request.ProductId} not found");
            request.Callback?.Error(new CommonFailArgs(FailReasonEnum.NotFound, $"Product with id {request.ProductId} not found"));
        }
        else if (!_storeProxy.NeedsInternet)
        {
            StartPurchase(request, product);
        }
        else
        {
            _internetCheckService.CheckInternetState(new(internet =>
            {
                if (internet.IsInternetAvailable) StartPurchase(request, product);
                else request.Callback?.Error(new CommonFailArgs(FailReasonEnum.NoInternet, $"Internet is not available {request.ProductId}"));
            }));
        }
    }

    void StartPurchase(IAPPurchaseRequest request, StoreProduct product)
    {
        string id = product.Definition.Id;
        FailRequest(id, new CommonFailArgs(FailReasonEnum.Custom, "Asked for again"));
        _purchaseRequests[id] = request;
        _eventBus.Fire(new IAPPurchaseGameEvents.IAPPurchaseStartedEvent(product, request));
        _storeProxy.BuyProduct(new(product.Definition.StoreSpecificId, new(null, failArgs => FailRequest(id, failArgs))));
    }

    /// <summary>Hands over the goods and records the purchase, so that one save holds both.</summary>
    void OnPurchaseSuccess(StoreProduct purchase)
    {
        string id = purchase.Definition.Id;
        if (Purchases.Knows(purchase.TransactionId)) return;

        var config = _configsProvider.GetProductConfig(id);
        _purchaseRequests.Remove(id, out var request);
        var rewards = GetRewards(config);
        if (request?.Callback is { } callback) Try(callback.Success);
        // Without a request it was paid for in an earlier run. What is owned for good was handed over then, or is handed over by its feature.
        if (request?.IsUseDefaultRewardApplier ?? purchase.Definition.Type == StoreProductType.Consumable)
            Try(() => _rewardAppliers.GetValueOrDefault(id, _defaultRewardsApplier).ApplyRewards(rewards));

        Purchases.Add(new(id, _dateTimeService.NowTimestamp, purchase.TransactionId));
        Try(() => PurchaseSuccess?.Invoke(new(purchase, config)));
        _eventBus.Fire(new IAPPurchaseGameEvents.IAPPurchaseSucceedEvent(purchase, config, AppStoreName));
    }

    RewardEntity[] GetRewards(IAPProductConfig? config)
    {
        if (config is null) return [];
        var bonus = IsFirstPurchaseBonusAvailable(config.Id) ? config.FirstBuyRewardsInfo?.Rewards : null;
        return [.. config.DefaultRewardsOrEmptyArray, .. bonus ?? []];
    }

    void OnPurchaseFailed(IAPPurchaseFailArgs failArgs)
    {
        FailRequest(failArgs.Product.Definition.Id, failArgs);
        _eventBus.Fire(new IAPPurchaseGameEvents.IAPPurchaseFailedEvent(failArgs));
    }

    void FailRequest(string productId, FailArgs failArgs)
    {
        if (_purchaseRequests.Remove(productId, out var request)) Try(() => request.Callback?.Error(failArgs));
    }

    /// <summary>If a callback throws, the purchase must still be recorded and saved.</summary>
    void Try(Action step)
    {
        try { step(); }
        catch (Exception error) { LogsService.Exception("An answer to a purchase failed", error); }
    }

    // ---- products and prices ---------------------------------------------------------------

    public bool IsFirstPurchaseBonusAvailable(string productId)
    {
        long sinceLastPurchase = Math.Abs(_dateTimeService.NowTimestamp - Purchases.LastPurchaseTimestamp);
        return sinceLastPurchase > (long)_config.Config.DaysPassToBecameFirstTimePurchaser * SecondsPerDay;
    }

    public bool TryGetStoreSpecificProductId(string productId, [NotNullWhen(true)] out string? storeSpecificProductId)
    {
        storeSpecificProductId = AllProductConfigs.GetValueOrDefault(productId)?.GetStoreSpecificProductId(AppStoreName);
        return storeSpecificProductId is not null;
    }

    public StorePricesInfo GetPriceInfo(string productStoreSpecificId)
    {
        if (TryGetProduct(productStoreSpecificId, out var product) && product.Metadata is { } sold)
            return new(null, (float)sold.LocalizedPrice, string.Create(CultureInfo.InvariantCulture, $"{sold.LocalizedPrice}{sold.IsoCurrencyCode}"));
        return new("", -1, _localizationService.Get("IAP_PRODUCT_PRICEINFO_NOT_READY", "OFFLINE"));
    }

    /// <summary>How much more the player gets for the same money than with the reference product.</summary>
    public float GetDiscount(string productId)
    {
        if (_configsProvider.GetProductConfig(productId) is not { } config
            || _config.Config.GetDiscountReferenceProductId(config.Id) is not { Length: > 0 } referenceId
            || GetUnitPrice(config) is not { } price
            || _configsProvider.GetProductConfig(referenceId) is not { } reference
            || GetUnitPrice(reference) is not { } referencePrice)
            return 0;
        return MathF.Abs((float)(referencePrice / price) * 100) - 100;
    }

    /// <summary>Null for what has no price yet, or gives nothing to count.</summary>
    decimal? GetUnitPrice(IAPProductConfig config) =>
        TryGetProduct(config.Id, out var product) && product.Metadata is { LocalizedPrice: > 0 } sold && config.DefaultReward0Count > 0
            ? sold.LocalizedPrice / config.DefaultReward0Count
            : null;

    protected override async Task InitAsyncInternal()
    {
        await _configsProvider.InitAsync();
        await _storeProxy.InitAsync(new(_configsProvider));
        Ready();
    }

    public bool TryGetProduct(string productId, [NotNullWhen(true)] out StoreProduct? product)
    {
        product = _storeProxy.Products?.FirstOrDefault(known => known.IsSoldAs(productId));
        return product is not null;
    }
}

/// <summary>Gives the goods at once, then shows them.</summary>
public sealed class ByEventIAPRewardsApplier(IEventBus eventBus) : IIAPRewardsApplier
{
    public void ApplyRewards(RewardEntity[] rewards) =>
        eventBus.Fire(new RewardEvents.RequestRewardsReceiveEvent(new(rewards, "IAPPurchaseReward", PopupType: new GettingRewardsPopupId())));
}
