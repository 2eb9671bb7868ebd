namespace Gameplay.Rewards.Kinds;

/// <summary>Something that a feature does. What the count means is up to the feature.</summary>
public sealed class CustomActionRewardData : RewardEntity
{
    public CustomActionRewardData() : base(RewardTypeEnum.customAction, 0) { }

    public CustomActionRewardData(RewardActionTypeEnum action, int count, Callback? callback = null) : base(RewardTypeEnum.customAction, count)
    {
        ActionName = action.ToString();
        Callback = callback;
    }

    /// <summary>Name of a <see cref="RewardActionTypeEnum"/> value.</summary>
    public string ActionName { get; private set; } = "";

    /// <exception cref="ArgumentException">There is no such action.</exception>
    public RewardActionTypeEnum ActionTypeParsed => ParseName<RewardActionTypeEnum>(ActionName);

    public override string SpriteAssetName => $"reward_{Type}_{ActionName}".ToLowerInvariant();
    public override string RewardId => $"{Type}_{ActionName}";
    public override string FlyAttractorType => ActionName.ToLowerInvariant();
    public override string ShortInfo => $"{Type} {ActionName} {Count}";

    public override RewardEntity GetMultiplied(float multiplier) => GetClone(MultiplyCount(multiplier));
    public override RewardEntity GetClone(int newCount) => new CustomActionRewardData(ActionTypeParsed, newCount, Callback);
}
