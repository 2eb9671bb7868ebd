using Gameplay.Rewards.Receiving;

namespace Gameplay.Rewards.Popup;

/// <summary>Takes the rewards out of their popup while it closes.</summary>
public interface ICustomPopupRewardsAnimator
{
    void Run(CustomRewardsAnimatorParams args);
}

/// <param name="View">Null when the popup has no grid of rewards.</param>
public readonly record struct CustomRewardsAnimatorParams(RewardsGridView? View, UnpackedRewards Rewards, string RequestPoint);
