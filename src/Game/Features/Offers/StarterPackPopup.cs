using Core.UI.Popups;
using Core.UI.Texts;
using Gameplay.Rewards.Popup;

namespace Features.Offers;

public sealed record OfferStarterPackPopupId : IPopupId
{
    public string PopupId => "Offer_StarterPack";
}

public sealed class OfferPopupOpenParams(string offerId, string showPoint, PopupCallbacks? callbacks = null) : PopupOpenParams(showPoint, callbacks: callbacks)
{
    public string OfferId => offerId;
}

/// <summary>
/// An "Entered" state is carried out in the next frame; a "Waiting" state waits for the player or a callback. The popup begins in the state that has
/// the number of the offer's <see cref="OfferStateEnum"/>.
/// </summary>
public enum OfferPopupStateEnum
{
    RunningWaiting = 100,
    PurchaseEntered = 200,
    PurchaseWaiting = 201,
    RewardReceiveEntered = 300,
    RewardReceiveWaiting = 301,
    CompleteEntered = 400,
    CompleteWaiting = 401,
}

/// <summary>Sells an offer, and hands over one that was paid for earlier.</summary>
public sealed class StarterPackPopupViewModel : PopupViewModel
{
    readonly IStarterPackPopupView _view;
    readonly IOffersService _offersService;
    OfferPopupOpenParams? _offerParams;
    OfferRuntimeModel? _offer;

    public StarterPackPopupViewModel(
        PopupContainerViewModel container, IStarterPackPopupView view, IOffersService offersService, IEngineLifecycle lifecycle, ILogsService logsService,
        IEventBus eventBus)
        : base(container, view, logsService, eventBus)
    {
        (_view, _offersService) = (view, offersService);
        Watch(h => lifecycle.FrameTick += h, h => lifecycle.FrameTick -= h, OnFrameTick);
    }

    public OfferPopupStateEnum ViewState
    {
        get;
        private set
        {
            field = value;
            LogsService.Verbose($"Set view state: {value}");
        }
    } = OfferPopupStateEnum.RunningWaiting;

    protected override void InitImpl() => _view.BuyButtonClicked += () =>
    {
        if (ViewState == OfferPopupStateEnum.RunningWaiting) ViewState = OfferPopupStateEnum.PurchaseEntered;
    };

    protected override void BeforeShowImpl(PopupOpenParams? openParams)
    {
        if (openParams is not OfferPopupOpenParams offerParams || _offersService.GetOfferModel(offerParams.OfferId) is not { } offer) return;
        (_offerParams, _offer) = (offerParams, offer);
        _view.SetBuyButtonActive(true);
        _view.SetBuyButtonText(offer.GetPriceString(OfferActionIdEnum.PurchaseMainProduct));
        _view.SetProfitInfo(offer.GetProfitText(OfferActionIdEnum.PurchaseMainProduct));
        var state = (OfferPopupStateEnum)offer.State;
        ViewState = Enum.IsDefined(state) ? state : OfferPopupStateEnum.RunningWaiting;
    }

    protected override void ShowImpl(PopupOpenParams? openParams) => _view.Goods.Show(_offer?.Rewards ?? [], precisionGroup: 1, isHidden: true);

    protected override void AfterAppearAnimationCompleted(PopupOpenParams openParams) => _view.Goods.Appear();
    protected override void AfterHideAnimationCompleted(PopupOpenParams openParams) => _view.Goods.Clear();

    void OnFrameTick(float delta)
    {
        switch (ViewState)
        {
            case OfferPopupStateEnum.PurchaseEntered:
                _view.SetBuyButtonActive(false);
                ViewState = OfferPopupStateEnum.PurchaseWaiting;
                _offer!.Purchase(OfferActionIdEnum.PurchaseMainProduct, _offerParams!.ShowPoint ?? "", OnPurchased, OnPurchaseFailed);
                break;
            case OfferPopupStateEnum.RewardReceiveEntered:
                _view.SetBuyButtonActive(false);
                ViewState = OfferPopupStateEnum.RewardReceiveWaiting;
                LogsService.Verbose("Applying rewards");
                _offer!.ApplyRewards(new(
                    _offerParams!.OfferId, _offerParams.ShowPoint ?? "", _view.Goods.Flight, new(Size: 4, Duration: 1.4f),
                    () => ViewState = OfferPopupStateEnum.CompleteEntered));
                break;
            case OfferPopupStateEnum.CompleteEntered:
                _view.SetBuyButtonActive(false);
                ViewState = OfferPopupStateEnum.CompleteWaiting;
                Hide();
                break;
        }
    }

    void OnPurchased()
    {
        LogsService.Info("Purchase success");
        _offer!.State = OfferStateEnum.RewardReadyToReceive;
        ViewState = OfferPopupStateEnum.RewardReceiveEntered;
    }

    void OnPurchaseFailed(FailArgs failure)
    {
        LogsService.Error($"Purchase error: {failure}");
        // The store sells it only once: an earlier payment has arrived meanwhile.
        if (_offer!.State == OfferStateEnum.RewardReadyToReceive)
        {
            ViewState = OfferPopupStateEnum.RewardReceiveEntered;
            return;
        }
        // Meanwhile its time may have run out.
        if (_offer.State != OfferStateEnum.Completed) _offer.State = OfferStateEnum.Running;
        ViewState = OfferPopupStateEnum.RunningWaiting;
    }
}

public interface IStarterPackPopupView : IGoodsPopupView
{
    /// <param name="text">Empty to say nothing about it.</param>
    void SetProfitInfo(string text);
}

public sealed class StarterPackPopupView : GoodsPopupView, IStarterPackPopupView
{
    public required TextProxy ProfitInfoText { get; init; }
    public required CanvasGroup ProfitInfoContainer { get; init; }

    public void SetProfitInfo(string text)
    {
        ProfitInfoText.SetText(text);
        ProfitInfoContainer.Alpha = text.Length > 0 ? 1 : 0;
    }

    protected override PopupViewModel CreateViewModel(PopupContainerViewModel container, IRegs regs) => new StarterPackPopupViewModel(
        container, this, regs.Need<IOffersService>(), regs.Need<IEngineLifecycle>(), regs.Need<ILogsService>(), regs.Need<IEventBus>());
}
