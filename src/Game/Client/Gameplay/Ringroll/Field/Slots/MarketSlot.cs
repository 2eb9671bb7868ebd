using Client.Gameplay.Ringroll.Field.Slots.Rewards;
using Client.Gameplay.Ringroll.Market;
using Core.Animations.State;
using Core.UI;
using Core.UI.Localization;

namespace Client.Gameplay.Ringroll.Field.Slots;

public sealed record MarketRingrollSlotConfig : RingrollSlotConfig
{
    public MarketRingrollSlotConfig() { }

    public MarketRingrollSlotConfig(SlotFormTypeEnum formType, string titleKey, string tooltipKey)
        : base(formType, SlotTypeEnum.Market, tooltipKey) => TitleKey = titleKey;

    public string TitleKey { get; init; } = LocalizationConsts.RINGROLL_SLOT_MARKET_TITLE;
}

/// <summary>Pays more for every lap that the token has made since the last payout.</summary>
public sealed class MarketSlotViewModel : BaseSlotViewModel
{
    readonly IMarketService _market;
    readonly MarketRingrollSlotConfig _config;

    public MarketSlotViewModel(MarketRingrollSlotConfig config, SlotContainerViewModel container, SlotServices services, IMarketService market)
        : base(config, container, services)
    {
        (_config, _market) = (config, market);
        market.Changed += Update;
    }

    /// <summary>The token leaves with its payout.</summary>
    public event Action? Reset;

    public string Title => Localize(_config.TitleKey);
    public int CyclesCount => _market.Cycles;
    public string CyclesInfo => $"{CyclesCount}";

    protected override IRewardsProvider GetRewardsProvider() => new MultiplierRewardsProvider(_market.GetMarketRewards(), MultiplierService);
    protected override void DoOnRewardApplied() => _market.ResetCycle();
    protected override void OnOccupationByActorEnded() => Reset?.Invoke();
}

public sealed class MarketSlotView : SlotView<MarketSlotViewModel>
{
    public EngineEventString TitleInfoChanged { get; } = new();
    public EngineEventString CyclesInfoChanged { get; } = new();
    public EngineEventInt CyclesCountChanged { get; } = new();
    public EngineEvent Reseted { get; } = new();

    protected override void OnInit(MarketSlotViewModel model) => model.Reset += () =>
    {
        Animator.Play(new AnimationRunParams("idle", Layer: 0, StartTime: 0, LengthSec: 1));
        Animator.Play(new AnimationRunParams("none", Layer: 1, StartTime: 0, LengthSec: 1));
        Reseted.Invoke();
    };

    protected override void AfterUpdated(MarketSlotViewModel model)
    {
        TitleInfoChanged.Invoke(model.Title);
        CyclesInfoChanged.Invoke(model.CyclesInfo);
        CyclesCountChanged.Invoke(model.CyclesCount);
    }
}
