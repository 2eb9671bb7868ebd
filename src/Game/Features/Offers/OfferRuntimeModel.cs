using Core.UI.Localization;
using Core.UI.Popups;
using Core.UI.Screens;
using Core.Utilities;
using Gameplay.Conditions;
using Gameplay.Rewards;
using Services.Commands;
using Services.Configuration;
using Services.Database.DbContext;
using Services.DateTimes;
using Services.Navigation;
using Services.Profile;
using Services.Store;

namespace Features.Offers;

/// <summary>An offer that has been made to the player. It lives until the end of the run, and always reads its state from the profile.</summary>
public sealed class OfferRuntimeModel : IDisposable
{
    readonly string _offerId;
    readonly IOffersService _offersService;
    readonly IRegs _regs;
    readonly ILogsService _logsService;
    readonly IGameConditionsService _conditions;
    readonly IConfigProxy<OfferPriceConfig> _priceConfig;
    readonly IConfigProxy<OfferRewardsConfig> _rewardsConfig;
    readonly IConfigProxy<OfferViewConfig> _viewConfig;
    readonly IConfigProxy<OfferAutoShowConditionConfig?> _autoshowConfig;
    readonly ConditionRuntime _endCondition;
    readonly List<OfferCTAButtonViewModel> _ctaButtonsViewModels = [];
    ConditionRuntime? _autoshowCondition;

    public OfferRuntimeModel(string offerId, IOffersService offersService, IRegs regs, ILogsService logsService)
    {
        (_offerId, _offersService, _regs, _logsService) = (offerId, offersService, regs, logsService);
        _priceConfig = regs.Config<OfferPriceConfig>(OfferUtils.GetOfferConfigName_Price(offerId));
        _rewardsConfig = regs.Config<OfferRewardsConfig>(OfferUtils.GetOfferConfigName_Rewards(offerId));
        _viewConfig = regs.Config<OfferViewConfig>(OfferUtils.GetOfferConfigName_Views(offerId));
        _autoshowConfig = regs.Config<OfferAutoShowConditionConfig?>(OfferUtils.GetOfferConfigName_AutoshowConditions(offerId));
        _conditions = regs.Need<IGameConditionsService>();
        _endCondition = _conditions.CreateConditionModel(
            regs.Config<OfferConditionsConfig>(OfferUtils.GetOfferConfigName_Conditions(offerId)).Config.EndCondition);
        _endCondition.ConditionPassed += OnEndConditionPassed;
    }

    /// <summary>A new state is saved and announced.</summary>
    public OfferStateEnum State
    {
        get => Saved.GetOfferState(_offerId);
        set
        {
            var previous = State;
            Saved.SetOfferState(_offerId, value);
            Profile.Save(nameof(SaveProfileLocationEnum.ForceSave), "");
            EventBus.Fire(new OffersGameEvents.OfferStateChangedEvent(_offerId, previous, value));
        }
    }

    public OfferResultEnum Result { set => Saved.SetOfferResult(_offerId, value); }

    /// <summary>Unix seconds.</summary>
    public long StartTimestamp => Saved.GetOfferStartTimestamp(_offerId);

    public IPopupId PopupId => new PopupIdWrapper(_viewConfig.Config.PopupId);
    public OfferPriceConfig PriceConfig => _priceConfig.Config;
    public List<OfferPrice> Prices => PriceConfig.Prices;
    public List<RewardEntity> Rewards => _rewardsConfig.Config.Rewards.GetRewards(0, Profile.GlobalProgressLevelInt);

    /// <summary>0 also for an offer without an end.</summary>
    public long OfferLeftTimeSec
    {
        get
        {
            int length = _endCondition.GetCondition<OfferTimeElapsedConditionConfig>()?.TargetTimeSec ?? 0;
            return Math.Max(0, length - Math.Max(0, Clock.NowTimestamp - StartTimestamp));
        }
    }

    public string RemainingTimeBeautyText => TimeUtils.SecondsToBeautyTimeString(OfferLeftTimeSec);

    IProfileService Profile => field ??= _regs.Need<IProfileService>();
    IEventBus EventBus => field ??= _regs.Need<IEventBus>();
    IDateTimeService Clock => field ??= _regs.Need<IDateTimeService>();
    IGameNavigationService Navigation => field ??= _regs.Need<IGameNavigationService>();
    IGameUIService Screens => field ??= _regs.Need<IGameUIService>();
    IDatabaseService Database => field ??= _regs.Need<IDatabaseService>();
    IGameTimeService GameTime => field ??= _regs.Need<IGameTimeService>();
    ILocalizationService Localization => field ??= _regs.Need<ILocalizationService>();
    IIAPService Store => field ??= _regs.Need<IIAPService>();

    OffersProfileComponent Saved => Profile.GetProfileComponent<OffersProfileComponent>();

    /// <summary>Shows it to the player: a button, and when its moment has come, its window.</summary>
    public void TryRun()
    {
        if (State != OfferStateEnum.RewardReadyToReceive && _endCondition.IsPassed)
        {
            _logsService.Warning($"OfferRuntimeModel.TryRun: End condition already passed: {_offerId}");
            Complete(OfferResultEnum.Missed);
            return;
        }
        if (State == OfferStateEnum.Completed)
        {
            _logsService.Warning($"OfferRuntimeModel.TryRun: Offer already completed: {_offerId}");
            return;
        }
        if (_autoshowConfig.Config is { } autoshow)
        {
            _autoshowCondition = _conditions.CreateConditionModel(autoshow.AutoshowCondition);
            _autoshowCondition.ConditionPassed += Autoshow;
        }
        if (_autoshowCondition is null or { IsPassed: true }) Autoshow();
        ShowCTAButtons();
        EventBus.Fire(new OffersGameEvents.OfferRunEvent(_offerId));
    }

    public void Autoshow()
    {
        if (_autoshowConfig.Config is { IsUnsubscribeOnPass: true }) _autoshowCondition?.ConditionPassed -= Autoshow;
        // A player who wants to roll must not get an offer instead, not even while the dice roll by themselves.
        _offersService.RequestOpenOfferPopup(_offerId, "Offer_AutoShow", new(
            CommandOrderGroupEnum.One, CommandOrderEnum.One, CommandAddRuleEnum.SkipIfExists, CanComeNow: () => Navigation.IsOnBoard));
    }

    public void ShowCTAButtons()
    {
        foreach (var button in _viewConfig.Config.CtaButtonsConfig?.Buttons ?? [])
            _ctaButtonsViewModels.Add(new(
                _offerId, button, _offersService, Screens, Database, GameTime, Localization, _logsService));
    }

    /// <inheritdoc cref="IOffersService.Purchase"/>
    public void Purchase(OfferActionIdEnum actionId, string showPoint, Action? success, Action<FailArgs>? error) =>
        _offersService.Purchase(_offerId, actionId, showPoint, success, error);

    /// <inheritdoc cref="IOffersService.ApplyRewards"/>
    public void ApplyRewards(ApplyOffersRewardsParams applyArgs) => _offersService.ApplyRewards(applyArgs);

    public void AddPurchaseInfo(OfferActionIdEnum actionId, string productId, ProductPriceTypeEnum productType, DateTime purchaseDate) =>
        Saved.AddPurchaseRecord(_offerId, new(productType, productId, actionId, purchaseDate));

    public OfferPrice? GetProductPriceDescription(OfferActionIdEnum actionId) => Prices.Find(price => price.ActionId == actionId);

    public string GetPriceString(OfferActionIdEnum actionId)
    {
        if (GetProductPriceDescription(actionId) is { } price) return Store.GetPriceInfo(price.ProductId).PriceString;
        _logsService.Error($"OfferRuntimeModel.GetPriceString: Product price description not found for actionId: {actionId}");
        return "";
    }

    public string GetProfitText(OfferActionIdEnum actionId) => GetProductPriceDescription(actionId) is { } price ? $"{price.ProfitPercentage}%" : "";

    public void Complete(OfferResultEnum result)
    {
        if (Saved.ActiveOffers.TryGetValue(_offerId, out var offer) && offer.State != OfferStateEnum.Completed)
        {
            // First the result: the state is saved at once, and a missed offer must never be taken for a paid one.
            Result = result;
            State = OfferStateEnum.Completed;
            _offersService.SaveOfferPurchasedHistoryRecord(
                _offerId, result, offer.PurchaseRecords, TimeUtils.ConvertTimestampToDateTime(StartTimestamp), Clock.NowDateTime);
            EventBus.Fire(new OffersGameEvents.OfferEndedEvent(_offerId, result));
        }
        Dispose();
    }

    public void CompleteSuccessfully() => Complete(OfferResultEnum.Purchased);

    /// <summary>Removes the offer from the screen.</summary>
    public void Dispose()
    {
        _endCondition.ConditionPassed -= OnEndConditionPassed;
        _autoshowCondition?.ConditionPassed -= Autoshow;
        foreach (var button in _ctaButtonsViewModels) button.Dispose();
        _ctaButtonsViewModels.Clear();
    }

    /// <summary>What was paid for waits for the player as long as it takes.</summary>
    void OnEndConditionPassed()
    {
        if (State != OfferStateEnum.RewardReadyToReceive) Complete(OfferResultEnum.Missed);
    }
}
