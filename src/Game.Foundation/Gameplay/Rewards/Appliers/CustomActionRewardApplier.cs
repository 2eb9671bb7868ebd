using Gameplay.Rewards.Kinds;

namespace Gameplay.Rewards.Appliers;

/// <summary>An action was given as a reward; the feature that carries it out has an applier of its own.</summary>
public sealed class RewardCustomActionEvent(string customActionType, int count) : GameEvent
{
    public string CustomActionType { get; } = customActionType;
    public int Count { get; } = count;
}

/// <summary>Only announces the action.</summary>
public sealed class CustomActionRewardApplier(IEventBus eventBus) : IRewardApplier
{
    public bool Apply(RewardEntity rewardEntity, string requestPoint)
    {
        if (rewardEntity is CustomActionRewardData reward) eventBus.Fire(new RewardCustomActionEvent(reward.ActionName, reward.Count));
        return false;
    }
}
