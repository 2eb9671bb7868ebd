using Core.UI.Fly;
using Gameplay.Rewards.Kinds;

namespace Gameplay.Rewards.Applying;

/// <summary>The counter of a reward that the player already has. It doesn't show the reward until that flies to it.</summary>
public sealed class HeldBackCounter
{
    readonly int _count;
    IFlyAttractor? _counter;

    public HeldBackCounter(RewardEntity reward, IFlyService flyService)
    {
        if (reward is not (BalanceRewardData { Count: > 0 } or InventoryRewardData { Count: > 0 })) return;
        _count = reward.Count;
        _counter = flyService.GetRegisteredFlyAttractor(reward.FlyAttractorType, reward.AppliedToTargetId);
        _counter?.HoldBack(_count);
    }

    /// <summary>Call it right before the flight, which from then on holds the counter back itself. A second call does nothing.</summary>
    public void Release()
    {
        _counter?.HoldBack(-_count);
        _counter = null;
    }
}
