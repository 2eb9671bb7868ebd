using Core.UI.Popups;
using Gameplay.Conditions;
using Gameplay.Currencies.Purchases;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;
using Services.Commands;
using Services.Commands.Server;
using Services.Configuration;
using Services.DateTimes;
using Services.Profile;
using Services.Store;
using Services.Store.Products;

namespace Features.Offers;

/// <summary>Bargains for a limited time.</summary>
public interface IOffersService : IService
{
    /// <summary>Null for an offer that has not begun yet, or that was over before this run of the game.</summary>
    OfferRuntimeModel? GetOfferModel(string offerId);

    /// <summary>By offer id; an offer stays here when it is over.</summary>
    IReadOnlyDictionary<string, OfferRuntimeModel> ActiveOfferModels { get; }

    /// <summary>Makes the offer now, whatever its conditions say.</summary>
    void StartNewOffer(string offerId);

    void SaveOfferPurchasedHistoryRecord(
        string offerId, OfferResultEnum result, List<OfferPurchaseRecord> purchaseRecords, DateTime startDateTime, DateTime nowDateTime);

    /// <summary>
    /// Gives the player what was paid for and ends the offer, both before this returns, and then shows the rewards one after the other.
    /// If there is nothing to give, only the callback runs.
    /// </summary>
    void ApplyRewards(ApplyOffersRewardsParams args);

    /// <summary>Exactly one of the two callbacks runs, once. After a success the goods still have to be given.</summary>
    void Purchase(string offerId, OfferActionIdEnum actionId, string showPoint, Action? success, Action<FailArgs>? error);

    /// <summary>Queues the popup that sells it. Null when there is no such offer, or it is over.</summary>
    DefaultServerCommandRequest? RequestOpenOfferPopup(
        string offerId, string showPoint, CommandRunParams runParams, PopupCallbacks? popupCallbacks = null, SingleCallback<CommandResult>? callback = null);
}

/// <param name="ShowPoint">Where they were asked for.</param>
/// <param name="Callback">Runs when the last reward has been shown.</param>
public sealed record ApplyOffersRewardsParams(
    string OfferId, string ShowPoint, ApplyRewardFlyParams FlyParams, ApplyRewardTooltipParams? ApplyRewardTooltipParams = null, Action? Callback = null);

public sealed class OffersService : Service, IOffersService, IGameCommandExecutor
{
    readonly Dictionary<string, OfferStartWatcher> _watchers = [];
    readonly Dictionary<string, OfferRuntimeModel> _activeOfferModels = [];
    readonly Dictionary<string, string> _offersByProduct = [];
    readonly IRegs _regs;
    readonly IConfigProxy<OffersConfig> _offersConfig;
    readonly IIAPService _store;

    public OffersService(IRegs regs, ServiceInitParams? serviceInitParams, ILogsService logsService) : base(serviceInitParams, logsService)
    {
        (_regs, _store) = (regs, regs.Need<IIAPService>());
        _offersConfig = regs.Config<OffersConfig>(OffersProjectConfigKeyEnum.OffersCommonConfig);
        foreach (string offerId in Enum.GetNames<OfferIdEnum>().Except([nameof(OfferIdEnum.None)]))
        {
            var products = regs.Config<IAPProductConfigsCollection>(OfferUtils.GetOfferConfigName_IAPProducts(offerId)).Config;
            _store.RegisterProducts(products);
            foreach (var product in (products.Configs ?? []).OfType<IAPProductConfig>()) _offersByProduct[product.Id] = offerId;
        }
        // Already now: what was paid for in an earlier run may be delivered before this service has started.
        _store.PurchaseSuccess += OnDelivered;
    }

    public IReadOnlyDictionary<string, OfferRuntimeModel> ActiveOfferModels => _activeOfferModels;

    IDateTimeService Clock => field ??= _regs.Need<IDateTimeService>();
    IProfileService Profile => field ??= _regs.Need<IProfileService>();
    IEventBus EventBus => field ??= _regs.Need<IEventBus>();
    IGameConditionsService Conditions => field ??= _regs.Need<IGameConditionsService>();
    IEngineLifecycle Lifecycle => field ??= _regs.Need<IEngineLifecycle>();
    IPopupsService Popups => field ??= _regs.Need<IPopupsService>();
    IRewardsService Rewards => field ??= _regs.Need<IRewardsService>();

    /// <summary>Offers whose goods the player has not received yet.</summary>
    string[] PaidOffers =>
        [.. Saved.ActiveOffers.Where(static offer => offer.Value.State == OfferStateEnum.RewardReadyToReceive).Select(static offer => offer.Key)];

    OffersProfileComponent Saved => Profile.GetProfileComponent<OffersProfileComponent>();

    public OfferRuntimeModel? GetOfferModel(string offerId) => _activeOfferModels.GetValueOrDefault(offerId);

    /// <summary>Does nothing.</summary>
    public void ExecuteCommand(CommandExecutionParams args) { }

    // ---- beginning -------------------------------------------------------------------------

    public void StartNewOffer(string offerId)
    {
        Save(offerId, OfferStateEnum.Running);
        var offer = CreateOfferModel(offerId);
        EventBus.Fire(new OffersGameEvents.NewOfferCreatedEvent(offerId));
        offer.TryRun();
    }

    /// <summary>Forgets that the offer has been made.</summary>
    public void ResetOffer(string offerId) => Saved.ActiveOffers.Remove(offerId);

    protected override Task InitAsyncInternal()
    {
        // What was paid for is handed over also when the offer has been withdrawn.
        foreach (string offerId in _offersConfig.Config.Offers.Union(PaidOffers)) RestoreOrWatch(offerId);
        Saved.DataComponentChanged += (_, _) => Array.ForEach(PaidOffers, HandOver);
        Ready();
        return Task.CompletedTask;
    }

    void RestoreOrWatch(string offerId)
    {
        if (_regs.Config<OfferConditionsConfig?>(OfferUtils.GetOfferConfigName_Conditions(offerId)).Config is not { } conditions)
        {
            LogsService.Error($"There is no offer \"{offerId}\": it is left out.");
            return;
        }
        if (_activeOfferModels.ContainsKey(offerId))
        {
            LogsService.Verbose($"Offer {offerId} is already in offerModels");
            return;
        }
        var state = Saved.GetOfferState(offerId);
        if (state != OfferStateEnum.None) LogsService.Verbose($"Offer {offerId} is already in profile with state: {state}");
        if (state is OfferStateEnum.Running or OfferStateEnum.RewardReadyToReceive)
        {
            CreateOfferModel(offerId).TryRun();
            return;
        }
        if (state == OfferStateEnum.Completed)
        {
            LogsService.Verbose($"Offer {offerId} is already completed isRepeatable: {conditions.IsRepeatable}");
            if (!conditions.IsRepeatable) return;
            ResetOffer(offerId);
        }
        _watchers[offerId] = new(
            offerId, () => Begin(offerId), Conditions.CreateConditionModel(conditions.StartCondition), Conditions.CreateConditionModel(conditions.EndCondition),
            new(Lifecycle, () => _offersConfig.Config.TickIntervalSec), LogsService);
    }

    void Begin(string offerId)
    {
        // It may have begun already: on another device, or in an earlier run of which only the payment is known.
        if (Saved.GetOfferState(offerId) == OfferStateEnum.None) StartNewOffer(offerId);
        else if (GetOfferModel(offerId) is null) CreateOfferModel(offerId).TryRun();
    }

    OfferRuntimeModel CreateOfferModel(string offerId) => _activeOfferModels[offerId] = new(offerId, this, _regs, LogsService);

    void Save(string offerId, OfferStateEnum state)
    {
        Saved.ActiveOffers[offerId] = new() { OfferId = offerId, StartTimestamp = Clock.NowTimestamp, State = state };
        Saved.IncrementRevision();
    }

    // ---- selling ---------------------------------------------------------------------------

    public DefaultServerCommandRequest? RequestOpenOfferPopup(
        string offerId, string showPoint, CommandRunParams runParams, PopupCallbacks? popupCallbacks = null, SingleCallback<CommandResult>? callback = null)
    {
        if (GetOfferModel(offerId) is not { } offer) LogsService.Error("OfferModel is null");
        else if (offer.State == OfferStateEnum.Completed) LogsService.Warning("OfferModel is completed");
        else
            return Popups.OpenPopupByServerRequest(
                offer.PopupId, new OfferPopupOpenParams(offerId, showPoint, popupCallbacks), runParams, callback);
        callback?.Done(CommandResult.Fail);
        return null;
    }

    public void Purchase(string offerId, OfferActionIdEnum actionId, string showPoint, Action? success, Action<FailArgs>? error)
    {
        var offer = _activeOfferModels[offerId];
        if (offer.GetProductPriceDescription(actionId) is not { } price) Refuse("", "Price is null");
        else if (price is not IAPOfferPrice) Refuse(price.ProductId, "Price is not IAPOfferPrice");
        else if (!_store.TryGetStoreSpecificProductId(price.ProductId, out string? storeId))
            Refuse(price.ProductId, $"StoreSpecificProductId for {price.ProductId} is null");
        else
        {
            LogsService.Verbose($"ProductId: {price.ProductId} storeSpecificProductId: {storeId}");
            _store.Purchase(new(storeId, showPoint, new(
                () =>
                {
                    LogsService.Verbose("Purchase success");
                    Record(offerId, price, storeId);
                    success?.Invoke();
                },
                failure =>
                {
                    LogsService.Error($"Purchase error: {failure}");
                    error?.Invoke(failure);
                }), IsUseDefaultRewardApplier: false));
        }

        void Refuse(string productId, string reason)
        {
            LogsService.Error(reason);
            error?.Invoke(new PurchaseFailArgs(productId, FailReasonEnum.NotFound, reason));
        }
    }

    public void ApplyRewards(ApplyOffersRewardsParams args)
    {
        var chain = new ChainWrapper<ApplyRewardsParams>();
        if (GetOfferModel(args.OfferId) is { State: OfferStateEnum.RewardReadyToReceive } offer)
        {
            var rewards = offer.Rewards;
            Rewards.Receive(new(rewards, args.ShowPoint));
            offer.CompleteSuccessfully();
            foreach (var flight in Rewards.ShowGiven(rewards, args.ShowPoint, args.FlyParams, args.ApplyRewardTooltipParams)) chain.AppendLast(flight);
        }
        chain.AppendLast(new ActionChainHandler(() => args.Callback?.Invoke(), LogsService));
        chain.Run(new());
    }

    public void SaveOfferPurchasedHistoryRecord(
        string offerId, OfferResultEnum result, List<OfferPurchaseRecord> purchaseRecords, DateTime startDateTime, DateTime nowDateTime)
    {
        Saved.History.RemoveFirstRecords(Math.Max(0, Saved.History.Records.Count - _offersConfig.Config.ProfileMaxHistoryCount));
        Saved.AddHistoryRecord(new(offerId, result, nowDateTime, startDateTime, [.. purchaseRecords]));
        Profile.Save(nameof(SaveProfileLocationEnum.Offers), "OffersService.SaveOfferPurchasedHistoryRecord");
    }

    /// <summary>
    /// A purchase from an earlier run, which ended before the game heard of it. With this call the purchase counts as delivered, so the offer has to
    /// note now that its goods are still to be given.
    /// </summary>
    void OnDelivered(IAPPurchasedProductInfo purchase)
    {
        string productId = purchase.Product.Definition.Id;
        if (!_offersByProduct.TryGetValue(productId, out string? offerId) || Saved.ActiveOffers.GetValueOrDefault(offerId) is { IsPaid: true }) return;

        if (!Saved.ActiveOffers.ContainsKey(offerId)) Save(offerId, OfferStateEnum.Running);
        var price = _regs.Config<OfferPriceConfig>(OfferUtils.GetOfferConfigName_Price(offerId)).Config.Prices.Find(price => price.ProductId == productId);
        Record(offerId, price ?? new IAPOfferPrice(), purchase.Product.Definition.StoreSpecificId);
        Saved.SetOfferState(offerId, OfferStateEnum.RewardReadyToReceive);
        HandOver(offerId);
    }

    /// <summary>Opens the window that gives the player what was paid for.</summary>
    void HandOver(string offerId)
    {
        if (GetOfferModel(offerId) is { } offer) offer.Autoshow();
        else if (IsReady) CreateOfferModel(offerId).TryRun();
    }

    void Record(string offerId, OfferPrice price, string storeId)
    {
        if (!Saved.ActiveOffers.TryGetValue(offerId, out var offer)) return;
        offer.RemoveFirstPurchaseRecords(offer.PurchaseRecords.Count - _offersConfig.Config.ProfileMaxPurchaseRecordsCount);
        Saved.AddPurchaseRecord(offerId, new(price.Type, storeId, price.ActionId, Clock.NowDateTimeUTC));
    }
}
