using Client.Gameplay.Ringroll.Field.Slots.Rewards;
using Core.UI;
using Gameplay.Rewards.Kinds;
using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Field.Slots;

public sealed record CatapultRingrollSlotConfig : RingrollSlotConfig
{
    public CatapultRingrollSlotConfig() { }

    public CatapultRingrollSlotConfig(SlotFormTypeEnum formType, string tooltipKey) : base(formType, SlotTypeEnum.Catapult, tooltipKey) { }
}

public sealed class CatapultSlotViewModel(RingrollSlotConfig config, SlotContainerViewModel container, SlotServices services, IInventoryService inventory)
    : PenaltySlotViewModel(config, container, services, inventory)
{
    protected override IRewardsProvider GetRewardsProvider() =>
        new DefaultRewardsProvider([new CustomActionRewardData(RewardActionTypeEnum.Catapult, 1)]);
}

public sealed class CatapultSlotView : SlotView<CatapultSlotViewModel>
{
    public EngineEventString InfoChanged { get; } = new();

    protected override void AfterUpdated(CatapultSlotViewModel model) => InfoChanged.Invoke(model.MainBalanceRewardInfo);
}
