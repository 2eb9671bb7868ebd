using Client.Gameplay.Ringroll.Field.Slots.Rewards;
using Core.UI;
using Gameplay.Currencies;
using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Field.Slots;

public sealed record PercentRingrollSlotConfig : RingrollSlotConfig
{
    public PercentRingrollSlotConfig() { }

    public PercentRingrollSlotConfig(SlotFormTypeEnum formType, string tooltipKey) : base(formType, SlotTypeEnum.Percent, tooltipKey) { }

    public string TitleKey { get; init; } = "";
}

/// <summary>Takes a share of the player's gold.</summary>
public sealed class PercentSlotViewModel : PenaltySlotViewModel
{
    const float AnimationLength = 0.85f;

    readonly PercentRingrollSlotConfig _config;
    readonly IGameCurrencyService _currencies;
    readonly IRingrollActivity _board;

    public PercentSlotViewModel(
        PercentRingrollSlotConfig config, SlotContainerViewModel container, SlotServices services, IInventoryService inventory,
        IGameCurrencyService currencies, IRingrollActivity board)
        : base(config, container, services, inventory)
    {
        (_config, _currencies, _board) = (config, currencies, board);
        currencies.PercentService.Updated += Update;
    }

    public string GetTitle() => Localize(_config.TitleKey);

    protected override IRewardsProvider GetRewardsProvider() => new PercentRewardsProvider(_currencies);

    protected override void DoAfterOccupationByActorStarted(bool hasShield) =>
        _board.ActorViewController.PlayAnimation(new(hasShield ? "protected" : "trapped", AnimationLength));
}

public sealed class PercentSlotView : SlotView<PercentSlotViewModel>
{
    public EngineEventString ProfitInfoChanged { get; } = new();
    public EngineEvent Damaged { get; } = new();
    public EngineEvent Protected { get; } = new();

    protected override void OnInit(PercentSlotViewModel model)
    {
        model.Trapped += Damaged.Invoke;
        model.Protected += Protected.Invoke;
    }

    protected override void AfterUpdated(PercentSlotViewModel model) =>
        ProfitInfoChanged.Invoke(model.GetBalanceRewardInfo(GameCurrencyConsts.GOLD) + "$");
}

/// <summary>Its price says which share of the gold a penalty slot takes.</summary>
public sealed class PenaltySlotPurchaseRequestDescription(string requestPoint) : PurchaseRequestDescription(requestPoint)
{
    public override string GetProductId() => RingrollProductConsts.PRODUCT_ID_PENALTY_SLOT;
    public override int GetProductLevel() => 0;
}
