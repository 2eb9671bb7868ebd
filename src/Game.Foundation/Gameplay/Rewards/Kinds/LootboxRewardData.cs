using Gameplay.Rewards.Lootboxes;

namespace Gameplay.Rewards.Kinds;

/// <summary>A box that is opened when it is received: once, whatever its count.</summary>
public sealed class LootboxRewardData(string lootboxType, int count) : RewardEntity(RewardTypeEnum.lootbox, count)
{
    public LootboxRewardData() : this("", 0) { }
    public LootboxRewardData(LootboxTypeEnum lootboxType) : this(lootboxType.ToString(), 1) { }

    /// <summary>Name of a <see cref="LootboxTypeEnum"/> value.</summary>
    public string LootboxType { get; private set; } = lootboxType;

    /// <exception cref="ArgumentException">There is no such box.</exception>
    public LootboxTypeEnum LootboxTypeParsed => ParseName<LootboxTypeEnum>(LootboxType);

    public override bool CanCombine => false;
    public override string SpriteAssetName => $"reward_{Type}_{LootboxType}".ToLowerInvariant();
    public override string RewardId => $"{Type}_{LootboxType}";
    public override string FlyAttractorType => LootboxType.ToLowerInvariant();
    public override string ShortInfo => $"{Type} {LootboxType} {Count}";

    public override RewardEntity GetMultiplied(float multiplier) => this;
    public override RewardEntity GetClone(int newCount) => this;
}
