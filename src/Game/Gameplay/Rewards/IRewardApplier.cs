namespace Gameplay.Rewards;

/// <summary>Turns a received reward into its effect. It is shown every reward and leaves alone what it does not know.</summary>
public interface IRewardApplier
{
    void Apply(RewardEntity? rewardEntity, string requestPoint);
}
