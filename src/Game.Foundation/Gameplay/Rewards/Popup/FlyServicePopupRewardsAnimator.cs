using Core.UI.Fly;
using Gameplay.Rewards.Applying;
using Gameplay.Rewards.Receiving;

namespace Gameplay.Rewards.Popup;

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
        }
        foreach (var cell in grid.RewardItemViews) cell.Disable();
    }
}
