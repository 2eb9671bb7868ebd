using Client.Gameplay.Ringroll.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Field.Items.Kinds;

public sealed class CatapultSlotViewModel(RingrollSlotConfig config, SlotContainerViewModel container, SlotServices services, IInventoryService inventory)
    : PenaltySlotViewModel(config, container, services, inventory)
{
    protected override IRewardsProvider GetRewardsProvider() =>
        new DefaultRewardsProvider([new CustomActionRewardData(RewardActionTypeEnum.Catapult, 1)]);
}
