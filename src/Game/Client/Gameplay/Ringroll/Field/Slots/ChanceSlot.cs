using Client.Gameplay.Ringroll.Field.Slots.Rewards;
using Core.UI;
using Gameplay.Rewards.Kinds;

namespace Client.Gameplay.Ringroll.Field.Slots;

public sealed record ChanceRingrollSlotConfig : RingrollSlotConfig
{
    public ChanceRingrollSlotConfig() { }

    public ChanceRingrollSlotConfig(SlotFormTypeEnum formType, string tooltipKey) : base(formType, SlotTypeEnum.Chance, tooltipKey) { }
}

/// <summary>Opens a chance card.</summary>
public sealed class ChanceSlotViewModel(RingrollSlotConfig config, SlotContainerViewModel container, SlotServices services, string titleKey)
    : BaseSlotViewModel(config, container, services)
{
    public string Title => Localize(titleKey);

    protected override IRewardsProvider GetRewardsProvider() => new MultiplierRewardsProvider(
        GetInslotRewardsProvider(new DefaultRewardsProvider([new CustomActionRewardData(RewardActionTypeEnum.OpenChanceCard, 1)])), MultiplierService);
}

public sealed class ChanceSlotView : SlotView<ChanceSlotViewModel>
{
    public EngineEventString TitleInfoChanged { get; } = new();

    protected override void AfterUpdated(ChanceSlotViewModel model) => TitleInfoChanged.Invoke(model.Title);
}
