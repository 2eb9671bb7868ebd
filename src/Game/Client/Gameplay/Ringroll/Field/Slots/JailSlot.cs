using Client.Gameplay.Ringroll.Field.Slots.Rewards;
using Core.UI;
using Core.UI.Localization;
using Gameplay.Rewards.Kinds;
using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Field.Slots;

public sealed record JailRingrollSlotConfig : RingrollSlotConfig
{
    public JailRingrollSlotConfig() { }

    public JailRingrollSlotConfig(SlotFormTypeEnum formType, string titleKey, string tooltipKey)
        : base(formType, SlotTypeEnum.Jail, tooltipKey) => TitleKey = titleKey;

    public string TitleKey { get; init; } = LocalizationConsts.RINGROLL_SLOT_JAIL_TITLE;
}

public sealed class JailSlotViewModel(JailRingrollSlotConfig config, SlotContainerViewModel container, SlotServices services, IInventoryService inventory)
    : PenaltySlotViewModel(config, container, services, inventory)
{
    public string GetTitle() => Localize(config.TitleKey);

    protected override IRewardsProvider GetRewardsProvider() =>
        new DefaultRewardsProvider([new CustomActionRewardData(RewardActionTypeEnum.GoToJail, 1)]);
}

public sealed class JailSlotView : SlotView<JailSlotViewModel>
{
    public EngineEventString TitleInfoChanged { get; } = new();

    protected override void AfterUpdated(JailSlotViewModel model) => TitleInfoChanged.Invoke(model.GetTitle());
}
