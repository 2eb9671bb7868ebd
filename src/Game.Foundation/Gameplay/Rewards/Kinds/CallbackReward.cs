namespace Gameplay.Rewards.Kinds;

/// <summary>Runs a function given in code.</summary>
public sealed class CallbackRewardData(Action? action, int count = 1) : RewardEntity(RewardTypeEnum.callback, count)
{
    public CallbackRewardData() : this(null, 0) { }

    public override bool CanCombine => false;
    public override string? SpriteAssetName => null;
    public override string RewardId => Type;
    public override string ShortInfo => "Callback";

    public void Apply() => action?.Invoke();

    public override RewardEntity GetMultiplied(float multiplier) => this;
    public override RewardEntity GetClone(int newCount) => this;
}

public sealed class CallbackActionRewardApplier : IRewardApplier
{
    public bool Apply(RewardEntity rewardEntity, string requestPoint)
    {
        if (rewardEntity is not CallbackRewardData reward) return false;
        reward.Apply();
        return true;
    }
}
