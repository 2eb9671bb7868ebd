using System.Diagnostics.CodeAnalysis;
using Core.UI.Tooltips;
using Gameplay.Currencies.PriceTables;
using Gameplay.Currencies.Purchases;
using Services.Configuration;
using Services.DateTimes;
using Services.Debugging.RuntimeDebugs;
using Services.Profile;

namespace Gameplay.Currencies;

/// <summary>The player's balances, and what can be bought with them.</summary>
public interface IGameCurrencyService : IService
{
    event Action<PurchaseResultInfo> PurchaseEnded;

    /// <summary>Told of every purchase that the balances did not cover.</summary>
    ISoftPurchaseErrorHandler? SoftPurchaseErrorHandler { set; }

    IPercentService PercentService { get; }

    /// <summary>Completes the purchase before it returns: callbacks and events have run by then.</summary>
    void Purchase(SoftPurchaseRequest request);

    /// <summary>False if the requested product has no price. Otherwise the callback reports the outcome.</summary>
    bool TryPurchaseByStrategy(PurchaseByStrategyParams? args);

    /// <summary>A price in advertisements is always covered.</summary>
    bool IsEnough(PurchaseRequestDescription description, out Price? price);

    /// <summary>Whether the balances cover every currency of the price, advertisements like any other.</summary>
    bool IsEnough(Price price);

    bool TryGetPrice(PurchaseRequestDescription description, [NotNullWhen(true)] out Price? price);

    event Action<BalanceChangeInfo> BalanceChanged;
    event Action AnythingChanged;

    ITooltipsService? TooltipsService { set; }

    /// <summary>0 for a currency without a balance.</summary>
    int GetBalanceValue(string balanceType);

    /// <summary>Null, and logged, for a currency without a balance.</summary>
    BalanceModel? GetBalanceModel(string currencyType);

    /// <summary>How the thing is paid for; null when it has no price.</summary>
    IPurchaseStrategy? GetPurchaseStrategy(PurchaseRequestDescription description, string location);

    /// <summary>Returns after all listeners have heard of the change.</summary>
    /// <param name="tooltipShowParams">Only shown for the balance of advertisements.</param>
    void ChangeBalance(BalanceChangeParam args, TooltipShowParams? tooltipShowParams = null);

    void ResetValue(BalanceChangeParam args);

    /// <summary>Adds a table of prices. The first to name a product decides about it.</summary>
    void RegisterPrices(IConfigProxy<LeveledPricesConfig> prices);
}

/// <summary>
/// All changes of balances go through this service. Before the call returns, each change is reported to the listeners here, as a trigger for
/// conditions, and as an event that makes the profile save.
/// </summary>
public sealed class GameCurrencyService : Service, IGameCurrencyService
{
    /// <summary>Debug flag: everything is free.</summary>
    public const string MakeAllPurchasesSuccess = "MakeAllPurchasesSuccess";

    readonly IPriceProvider _priceProvider;
    readonly IEventBus _eventBus;
    readonly IDebugService _debugService;
    readonly IPurchaseButtonStrategyFactory _strategyFactory;
    readonly BalanceKeeper _balances = new();

    // Not plain events: a view that throws must not keep the others, or a purchase, from going on.
    readonly EngineEvent<PurchaseResultInfo> _purchaseEnded = new();
    readonly EngineEvent<BalanceChangeInfo> _balanceChanged = new();
    readonly EngineEvent _anythingChanged = new();

    public GameCurrencyService(
        IConfigProxy<SoftBalanceRechargeConfig> rechargeConfig, IConfigProxy<PercentConfig> percentConfig, IProfileService profileService,
        IPriceProvider priceProvider, IDateTimeService dateTimeService, IBalanceRechargerFactory rechargerFactory, IEventBus eventBus,
        IDebugService debugService, IPurchaseButtonStrategyFactory strategyFactory, ServiceInitParams serviceInitArgs, ILogsService logsService)
        : base(serviceInitArgs, logsService)
    {
        (_priceProvider, _eventBus, _debugService) = (priceProvider, eventBus, debugService);
        _strategyFactory = strategyFactory;
        PercentService = new PercentService(profileService, this, percentConfig);

        var rechargeable = rechargeConfig.Config?.RechargeConfigs ?? [];
        foreach (string currency in GameCurrencyUtils.AllBalanceTypes)
        {
            var recharger = rechargeable.ContainsKey(currency) ? rechargerFactory.Create(currency, rechargeConfig, this) : null;
            var balance = new BalanceModel(currency, new ProfileBalanceRepository(profileService, currency), dateTimeService, recharger);
            _balances.Register(currency, balance);
            balance.Changed += OnChanged;
        }
        SetLimited();
    }

    public event Action<PurchaseResultInfo> PurchaseEnded
    {
        add => _purchaseEnded.AddListener(value);
        remove => _purchaseEnded.RemoveListener(value);
    }

    public event Action<BalanceChangeInfo> BalanceChanged
    {
        add => _balanceChanged.AddListener(value);
        remove => _balanceChanged.RemoveListener(value);
    }

    public event Action AnythingChanged { add => _anythingChanged.AddListener(value); remove => _anythingChanged.RemoveListener(value); }

    public ISoftPurchaseErrorHandler? SoftPurchaseErrorHandler { private get; set; }
    public ITooltipsService? TooltipsService { private get; set; }
    public IPercentService PercentService { get; }

    public int GetBalanceValue(string balanceType) => GetBalanceModel(balanceType)?.Value ?? 0;

    public BalanceModel? GetBalanceModel(string currencyType)
    {
        if (_balances.TryGet(currencyType, out var balance)) return balance;
        LogsService.Error($"[currencyType = {currencyType}]");
        return null;
    }

    public void ChangeBalance(BalanceChangeParam args, TooltipShowParams? tooltipShowParams = null)
    {
        if (GetBalanceModel(args.BalanceType) is not { } balance) return;
        balance.Change(args);
        if (tooltipShowParams is not null && args.BalanceType == GameCurrencyConsts.ADS) TooltipsService?.ShowTooltip(tooltipShowParams);
    }

    public void ResetValue(BalanceChangeParam args) => ChangeBalance(args);

    public void RegisterPrices(IConfigProxy<LeveledPricesConfig> prices) => _priceProvider.RegisterPriceConfig(prices);

    public bool TryGetPrice(PurchaseRequestDescription description, [NotNullWhen(true)] out Price? price) =>
        (price = _priceProvider.GetPrice(description)) is not null;

    public bool IsEnough(Price price)
    {
        foreach (var (currency, amount) in price.AggregatedPrices)
            if (!_balances.TryGet(currency, out var balance) || balance.Value < amount) return false;
        return true;
    }

    public bool IsEnough(PurchaseRequestDescription description, out Price? price)
    {
        if (TryGetPrice(description, out price)) return price.AggregatedPrices.ContainsKey(GameCurrencyConsts.ADS) || IsEnough(price);
        LogsService.Warning("[price = ]");
        return false;
    }

    public IPurchaseStrategy? GetPurchaseStrategy(PurchaseRequestDescription description, string location)
    {
        if (!TryGetPrice(description, out var price)) return null;
        var strategy = _strategyFactory.GetStrategy(GetPurchasedStrategyType(price), price.FirstCurrency ?? "", location);
        strategy?.Setup(price, description);
        return strategy;
    }

    public bool TryPurchaseByStrategy(PurchaseByStrategyParams? args)
    {
        if (args?.PurchaseRequestDescription is not { } description)
        {
            LogsService.Error(args is null ? "[purchaseByStrategyParams is null]" : "[PurchaseRequestDescription = ]");
            return false;
        }
        if (!TryGetPrice(description, out _)) return false;
        Purchase(new(description.GetProductId(), new ByDescriptionPrice(description, this), args.PurchaseCallback, description.RequestPoint, description.Info));
        return true;
    }

    public void Purchase(SoftPurchaseRequest request)
    {
        LogsService.Verbose($"{request}");
        // Read once: what is tested is what is paid.
        var price = request.Price;
        if (_debugService.GetBool(MakeAllPurchasesSuccess, false))
        {
            OnPurchaseSuccess(request, price);
            return;
        }

        bool isEnough = price is not null && IsEnough(price);
        LogsService.Verbose($"[IsEnough = {isEnough}]");
        if (isEnough)
        {
            WithdrawPrice(price!, request.ProductId, request.RequestPoint);
            OnPurchaseSuccess(request, price);
            _purchaseEnded.Invoke(new(request, price));
            return;
        }

        var failArgs = new PurchaseFailArgs(request.ProductId, price is null ? FailReasonEnum.NotFound : FailReasonEnum.NotEnough);
        Try(() => request.Failed(failArgs));
        if (price is not null) Try(() => SoftPurchaseErrorHandler?.HandleError(request.RequestPoint, request.ProductId, failArgs, null));
        _eventBus.Fire(new GameCurrencyGameEvents.SoftPurchaseFailedEvent(request, price, failArgs));
        _purchaseEnded.Invoke(new(request, price, failArgs));
    }

    protected override Task InitAsyncInternal()
    {
        Ready();
        FireBalanceTrigger();
        return Task.CompletedTask;
    }

    static PurchaseButtonStrategyEnum GetPurchasedStrategyType(Price price) => price.Entries.FirstOrDefault() switch
    {
        { PriceType: PriceTypeEnum.percent } => PurchaseButtonStrategyEnum.GameCurrencyPercent,
        { BalanceType: GameCurrencyConsts.ADS } => PurchaseButtonStrategyEnum.ByWatchAds,
        _ => PurchaseButtonStrategyEnum.GameCurrency,
    };

    void WithdrawPrice(Price price, string productId, string requestPoint)
    {
        foreach (var (currency, amount) in price.AggregatedPrices)
            ChangeBalance(new(currency, amount, BalanceChangeTypeEnum.Withdraw, requestPoint, productId));
    }

    void OnPurchaseSuccess(SoftPurchaseRequest request, Price? price)
    {
        Try(request.Success);
        _eventBus.Fire(new GameCurrencyGameEvents.SoftPurchaseSuccessEvent(request, price));
    }

    void OnChanged(BalanceChangeInfo info)
    {
        _balanceChanged.Invoke(info);
        FireBalanceTrigger();
        _anythingChanged.Invoke();
        if (info.ChangeType == BalanceChangeTypeEnum.Init) return;
        var balance = GetBalanceModel(info.BalanceType)!;
        _eventBus.Fire(new GameCurrencyGameEvents.SoftCurrencyChangedEvent(
            info.BalanceType, info.Delta, balance.GetRechargeInfo(), balance.Value, info.RequestLocationInfo));
    }

    void FireBalanceTrigger() => _eventBus.Fire(new CommonGameEvents.GameTriggerEvent(GameEventTriggerTypeEnum.GameBalanceChanged));

    /// <summary>The buyer's callback may throw. The price is paid all the same, and the other listeners must hear of it.</summary>
    void Try(Action step)
    {
        try { step(); }
        catch (Exception error) { LogsService.Exception("An answer to a purchase failed", error); }
    }
}
