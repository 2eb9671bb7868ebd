using Core.UI.Fly;
using Gameplay.Rewards.Applying;
using Gameplay.Rewards.Popup;
using Gameplay.Rewards.Receiving;

namespace Gameplay.Rewards;

/// <summary>The one road by which the player is given something.</summary>
public interface IRewardsService : IService
{
    /// <summary>Runs when a popup with rewards starts to hide.</summary>
    ICustomPopupRewardsAnimator? CustomPopupRewardsAnimator { set; }

    /// <summary>A step that shows a reward, gives it and lets it fly to its counter.</summary>
    ApplyOneRewardChainHandler GetApplyOneRewardChainHandler(ApplyOneRewardChainHandlerParameters args);

    void Receive(RewardsReceiveParams args);

    /// <summary>Opens the boxes among them.</summary>
    UnpackedRewards UnpackRewards(RewardEntity[] rewards);

    /// <summary>From now on it is shown every reward.</summary>
    void RegisterApplier(IRewardApplier applier);

    /// <summary>A step that does so with several at once and lets the chain go on meanwhile.</summary>
    /// <param name="duration">Seconds that each flies.</param>
    /// <param name="applyRewards">False when they are given already: from now until they fly, their counters keep quiet about them.</param>
    ChainHandler GetApplyRewardParallelChainHandler(
        IEnumerable<RewardEntity> rewards, float duration, string requestPoint, IFlyOriginProvider flyOrigin, bool applyRewards = true);
}
