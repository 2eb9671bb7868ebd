using Core.UI.Fly;
using Gameplay.Rewards.Applying;

namespace Gameplay.Rewards.Popup;

/// <summary>Takes the rewards out of their popup while it closes.</summary>
public interface ICustomPopupRewardsAnimator
{
    void Run(CustomRewardsAnimatorParams args);
}

/// <param name="View">Null when the popup has no grid of rewards.</param>
public readonly record struct CustomRewardsAnimatorParams(RewardsGridView? View, UnpackedRewards Rewards, string RequestPoint);

/// <summary>Lets each reward fly from its cell to its counter. Rewards without a cell don't fly.</summary>
public sealed class FlyServicePopupRewardsAnimator(IRewardsService rewardsService) : ICustomPopupRewardsAnimator
{
    const float FlyDuration = 1.4f;

    public void Run(CustomRewardsAnimatorParams args)
    {
        if (args.View is not { } grid) return;
        foreach (var (reward, cell) in args.Rewards.GetUnpackedRewards().Zip(grid.RewardItemViews))
        {
            var place = cell.Transform.Position;
            var flight = new ApplyRewardFlyParams(new DefaultFlyOriginProvider(_ => place), FlyDuration);
            rewardsService.GetApplyOneRewardChainHandler(new(reward, args.RequestPoint, flight, new(), ApplyRewards: false)).Run(new ApplyRewardsParams());
            cell.RunHideAnimation();
        }
    }
}
