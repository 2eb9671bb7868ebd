using Client.Gameplay.Ringroll.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Field.Items.Kinds;

public sealed class JailSlotViewModel(JailRingrollSlotConfig config, SlotContainerViewModel container, SlotServices services, IInventoryService inventory)
    : PenaltySlotViewModel(config, container, services, inventory)
{
    public string GetTitle() => Localize(config.TitleKey);

    protected override IRewardsProvider GetRewardsProvider() =>
        new DefaultRewardsProvider([new CustomActionRewardData(RewardActionTypeEnum.GoToJail, 1)]);
}
