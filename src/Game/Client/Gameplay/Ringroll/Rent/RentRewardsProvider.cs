using Client.Gameplay.Ringroll.Rewards;
using Gameplay.Rewards;
using Services.Configuration;
using Services.Profile;

namespace Client.Gameplay.Ringroll.Rent;

public sealed class RentRewardsProvider(
    int slotIndex, RentGroupEnum group, IProfileService profileService, IRentService rentService, IConfigProxy<RentsConfig> config) : RewardsProvider
{
    protected override List<RewardEntity> DoLocalStuff(List<RewardEntity> value)
    {
        int level = rentService.GetRentValue(slotIndex), progress = profileService.GlobalProgressLevelInt;
        if (rentService.IsRentReadyToTake(group))
        {
            int slots = rentService.GetRentSlotsCount(group);
            value.AddRange(config.Config.GetRewards(level, progress).ConvertAll(reward => reward.GetMultiplied(slots)));
            value.AddRange(config.Config.GetRewards(0, progress));
        }
        else value.AddRange(config.Config.GetRewards(Math.Min(level, rentService.MaxRentLevel - 1), progress));
        return value;
    }
}
