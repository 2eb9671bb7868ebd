using Gameplay.Rewards.Kinds;

namespace Gameplay.Rewards.Appliers;

public sealed class CallbackActionRewardApplier : IRewardApplier
{
    public bool Apply(RewardEntity rewardEntity, string requestPoint)
    {
        if (rewardEntity is not CallbackRewardData reward) return false;
        reward.Apply();
        return true;
    }
}
