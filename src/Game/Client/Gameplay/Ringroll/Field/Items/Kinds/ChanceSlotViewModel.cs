using Client.Gameplay.Ringroll.Rewards;
using Gameplay.Rewards.Kinds;

namespace Client.Gameplay.Ringroll.Field.Items.Kinds;

/// <summary>Opens a chance card.</summary>
public sealed class ChanceSlotViewModel(RingrollSlotConfig config, SlotContainerViewModel container, SlotServices services, string titleKey)
    : BaseSlotViewModel(config, container, services)
{
    public string Title => Localize(titleKey);

    protected override IRewardsProvider GetRewardsProvider() => new MultiplierRewardsProvider(
        GetInslotRewardsProvider(new DefaultRewardsProvider([new CustomActionRewardData(RewardActionTypeEnum.OpenChanceCard, 1)])), MultiplierService);
}
