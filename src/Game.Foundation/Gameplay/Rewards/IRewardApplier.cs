namespace Gameplay.Rewards;

/// <summary>Turns a received reward into its effect. It is shown every reward and leaves alone what it does not know.</summary>
public interface IRewardApplier
{
    /// <summary>Whether it was this one's to apply. Whoever carries out a custom action completes the reward's callback when that is done.</summary>
    bool Apply(RewardEntity rewardEntity, string requestPoint);
}
