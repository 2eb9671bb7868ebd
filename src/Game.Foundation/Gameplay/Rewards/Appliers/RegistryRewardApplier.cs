using Gameplay.Rewards.Kinds;
using Services.Profile;

namespace Gameplay.Rewards.Appliers;

public sealed class RegistryRewardApplier(IProfileService profileService) : IRewardApplier
{
    public bool Apply(RewardEntity rewardEntity, string requestPoint)
    {
        if (rewardEntity is not RegistryIntRewardData reward) return false;
        profileService.GetProfileComponent<RegistryProfileComponent>().ChangeInt(reward.RegistryKey, reward.Count);
        return true;
    }
}
