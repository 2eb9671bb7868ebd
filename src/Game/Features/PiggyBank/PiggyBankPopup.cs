using Core.UI;
using Core.UI.Localization;
using Core.UI.Popups;
using Core.UI.Texts;
using Core.Utilities;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;
using Gameplay.Rewards.Popup;

namespace Features.PiggyBank;

public sealed record PiggyBankPopupId : IPopupId
{
    public string PopupId => "PiggyBank";
}

/// <param name="rewards">What is in the bank.</param>
public sealed class PiggyBankPopupOpenParams(List<RewardEntity> rewards, string showPoint) : PopupOpenParams(showPoint)
{
    public List<RewardEntity> CurrentPiggyBankRewards => rewards;
}

/// <summary>An "Entered" state is carried out in the next frame; a "Waiting" state waits for the player or a callback.</summary>
public enum PiggyBankViewStateEnum
{
    RunningWaiting = 100,
    PurchaseEntered = 200,
    PurchaseWaiting = 201,
    RewardReceiveEntered = 300,
    RewardReceiveWaiting = 301,
    CompleteEntered = 400,
    CompleteWaiting = 401,
}

/// <summary>Sells what is in the bank. The service gives the rewards; this popup only shows their flight.</summary>
public sealed class PiggyBankPopupViewModel : PopupViewModel
{
    public const string RequestPoint = "PiggyBankPopup";

    readonly IPiggyBankPopupView _view;
    readonly IPiggyBankService _piggyBankService;
    readonly IRewardsService _rewardsService;
    readonly ILocalizationService _localization;
    List<RewardEntity> _given = [];

    public PiggyBankPopupViewModel(
        PopupContainerViewModel container, IPiggyBankPopupView view, IPiggyBankService piggyBankService, IRewardsService rewardsService,
        ILocalizationService localization, IEngineLifecycle lifecycle, ILogsService logsService, IEventBus eventBus)
        : base(container, view, logsService, eventBus)
    {
        (_view, _piggyBankService, _rewardsService, _localization) = (view, piggyBankService, rewardsService, localization);
        Watch(h => lifecycle.FrameTick += h, h => lifecycle.FrameTick -= h, OnFrameTick);
    }

    public PiggyBankViewStateEnum ViewState
    {
        get;
        private set
        {
            field = value;
            LogsService.Verbose($"view state changed to {value}");
        }
    } = PiggyBankViewStateEnum.RunningWaiting;

    protected override void InitImpl() => _view.BuyButtonClicked += () =>
    {
        if (ViewState == PiggyBankViewStateEnum.RunningWaiting) ViewState = PiggyBankViewStateEnum.PurchaseEntered;
    };

    protected override void BeforeShowImpl(PopupOpenParams? openParams)
    {
        float fullness = _piggyBankService.Fullness;
        _view.SetBuyButtonText(_piggyBankService.PurchasePriceText);
        _view.SetRewardDescription(fullness > 0
            ? _localization.Get("PIGGYBANK_POPUP_REWARD_DESCRIPTION").FormatSafely(_piggyBankService.MainReward?.ToBeautyStringUnsigned())
            : _localization.Get("PIGGYBANK_EMPTY"));
        ViewState = PiggyBankViewStateEnum.RunningWaiting;
        // Nobody pays for an empty bank.
        _view.SetFullness(fullness);
        _view.SetBuyButtonActive(fullness > 0);
    }

    protected override void ShowImpl(PopupOpenParams? openParams) =>
        _view.Goods.Show((openParams as PiggyBankPopupOpenParams)?.CurrentPiggyBankRewards ?? [], precisionGroup: 0, isHidden: false);

    protected override void BeforeHideImpl(PopupOpenParams openParams) => _view.SetBuyButtonActive(false);

    protected override void AfterHideAnimationCompleted(PopupOpenParams openParams) => _view.Goods.Clear();

    void OnFrameTick(float delta)
    {
        switch (ViewState)
        {
            case PiggyBankViewStateEnum.PurchaseEntered:
                _view.SetBuyButtonActive(false);
                ViewState = PiggyBankViewStateEnum.PurchaseWaiting;
                _piggyBankService.RequestPurchase("PiggyBankPopupButtonClick", OnPurchased);
                break;
            case PiggyBankViewStateEnum.RewardReceiveEntered:
                ViewState = PiggyBankViewStateEnum.RewardReceiveWaiting;
                _view.ShowEmptied();
                var chain = new ChainWrapper<ApplyRewardsParams>();
                chain.AppendLast(_rewardsService.ShowGiven(_given, RequestPoint, _view.Goods.Flight, new(Size: 4, Duration: 1.4f)));
                chain.AppendLast(new ActionChainHandler(OnRewardsShown, LogsService));
                chain.Run(new());
                break;
            case PiggyBankViewStateEnum.CompleteEntered:
                ViewState = PiggyBankViewStateEnum.CompleteWaiting;
                Hide();
                break;
        }
    }

    /// <summary>The popup may have been closed and opened again meanwhile.</summary>
    void OnRewardsShown()
    {
        if (ViewState == PiggyBankViewStateEnum.RewardReceiveWaiting) ViewState = PiggyBankViewStateEnum.CompleteEntered;
    }

    bool OnPurchased(List<RewardEntity> rewards)
    {
        if (!IsActive || ViewState != PiggyBankViewStateEnum.PurchaseWaiting) return false;
        (_given, ViewState) = (rewards, PiggyBankViewStateEnum.RewardReceiveEntered);
        return true;
    }
}

public interface IPiggyBankPopupView : IGoodsPopupView
{
    void SetRewardDescription(string text);

    /// <param name="share">From 0 to 1.</param>
    void SetFullness(float share);

    /// <summary>The player has bought what was in the bank.</summary>
    void ShowEmptied();
}

public sealed class PiggyBankPopupView : GoodsPopupView, IPiggyBankPopupView
{
    public required TextProxy RewardDescription { get; init; }

    /// <summary>For the template, from 0 to 1.</summary>
    public EngineEventFloat FullnessChanged { get; } = new();

    /// <summary>For the template: what was in the bank flies to the player.</summary>
    public EngineEvent Emptied { get; } = new();

    public void SetRewardDescription(string text) => RewardDescription.SetText(text);
    public void SetFullness(float share) => FullnessChanged.Invoke(share);
    public void ShowEmptied() => Emptied.Invoke();

    protected override PopupViewModel CreateViewModel(PopupContainerViewModel container, IRegs regs) => new PiggyBankPopupViewModel(
        container, this, regs.Need<IPiggyBankService>(), regs.Need<IRewardsService>(), regs.Need<ILocalizationService>(), regs.Need<IEngineLifecycle>(),
        regs.Need<ILogsService>(), regs.Need<IEventBus>());
}
