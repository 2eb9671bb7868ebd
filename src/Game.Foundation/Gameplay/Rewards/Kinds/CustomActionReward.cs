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

/// <summary>What a feature can be asked to do as a reward.</summary>
public enum RewardActionTypeEnum
{
    RemoveAds = 10,
    RollDice = 40,
    GetChanceCard = 50,
    OpenChanceCard = 60,
    UpgradeLocker = 70,
    GoToJail = 90,
    Catapult = 100,
    StartTower = 110,
    StartLuckyBox = 120,
    StartScrewSort = 130,
}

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
