using Core.Patterns.Mediators;
using Core.UI;
using Core.UI.Tooltips;
using Core.UI.Visibility;
using Gameplay.Currencies;
using Gameplay.Currencies.Purchases;
using Services.Ads;

namespace Client.Gameplay.Ringroll.Catapult.Screens;

/// <summary>The time until the token lands, and the button that calls it back.</summary>
public sealed class CatapultScreenViewModel : VisiblilitySwitcher, IMediatorComponent, IMediator
{
    readonly CatapultScreenView _view;
    readonly ICatapultService _catapultService;
    readonly IGameCurrencyService _currencies;
    readonly PurchaseButtonViewModel _skipButton;

    public CatapultScreenViewModel(IRegs regs, CatapultScreenView view)
    {
        _view = view;
        _currencies = regs.Need<IGameCurrencyService>();
        _currencies.BalanceChanged += change =>
        {
            // While the panel leaves, it still says what the player has just paid.
            if (change.PointId != RingrollProductConsts.PRODUCT_ID_CATAPULTSKIP) UpdateAmount();
        };
        _catapultService = regs.Need<ICatapultService>();
        _catapultService.FlyTimeElapsed += text => TimeElapsedChanged?.Invoke(text);
        _catapultService.IsFlyingChanged += UpdateSkipButton;
        // Before the throw and after the landing the player would pay for nothing.
        _skipButton = new(
            _currencies, regs.Need<ITooltipsService>(), regs.Need<ILogsService>(),
            new CatapultPurchaseDescriptionProvider(), new(), nameof(AdLocationClientEnum.CatapultSlotSkip), () => _catapultService.IsFlying);
        _skipButton.PurchaseSucceed += _catapultService.SkipFlyTime;
    }

    public event Action<string>? TimeElapsedChanged;

    /// <summary>The amount that a price in percent comes to at the moment; empty for a price that is an amount itself.</summary>
    public event Action<string>? AmountChanged;

    public MediatorComponentId? ComponentId { get; private set; }

    public void Init(IMediator mediator, MediatorComponentId? componentId)
    {
        ComponentId = componentId;
        _view.SkipButton.Init(_skipButton);
        _view.Init(this);
        UpdateSkipButton();
    }

    public void Notify(IMediatorComponent component, MediatorCommand data, MediatorComponentId? componentId) { }
    public void NotifyComponent(MediatorCommand command) { }

    protected override void DoOnVisibilityChanged(VisibilityParams visibility)
    {
        if (visibility.IsVisible) UpdateAmount();
    }

    void UpdateAmount() => AmountChanged?.Invoke(_currencies.DescribeShare(new CatapultSkipPurchaseRequestDescription()));

    void UpdateSkipButton() => _view.SkipButton.SetInteractable(_catapultService.IsFlying);
}

public sealed class CatapultScreenView : SceneBehaviourEx
{
    public required PurchaseByStrategyButtonView SkipButton { get; init; }
    public required VisibilityComponent VisibilityComponent { get; init; }

    /// <summary>Output for the template: the time until the landing.</summary>
    public EngineEventString TimeElapsedChanged { get; } = new();

    /// <summary>Output for the template: what the landing costs now.</summary>
    public EngineEventString AmountChanged { get; } = new();

    public void Init(CatapultScreenViewModel model)
    {
        model.AmountChanged += AmountChanged.Invoke;
        model.TimeElapsedChanged += TimeElapsedChanged.Invoke;
        model.VisibilityChanged += visibility => VisibilityComponent.SetVisible(new(visibility));
    }
}
