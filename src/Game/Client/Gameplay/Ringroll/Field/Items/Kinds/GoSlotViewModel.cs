using Client.Gameplay.Ringroll.Rewards;
using Services.Configuration;

namespace Client.Gameplay.Ringroll.Field.Items.Kinds;

public sealed class GoSlotViewModel(RingrollSlotConfig config, SlotContainerViewModel container, SlotServices services, IConfigProxy<GoConfig> goConfig)
    : BaseSlotViewModel(config, container, services)
{
    protected override IRewardsProvider GetRewardsProvider() => new MultiplierRewardsProvider(
        GetInslotRewardsProvider(new DefaultRewardsProvider(goConfig.Config.Rewards.GetRewards(0, Services.Profile.GlobalProgressLevelInt))), MultiplierService);
}
