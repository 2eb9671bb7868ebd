using System.Diagnostics.CodeAnalysis;
using Core.Probabilities;
using Services.Configuration;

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

public interface ILootboxesService
{
    /// <summary>Opens a box; false when none of that type is configured.</summary>
    bool TryGetRewards(LootboxTypeEnum type, [NotNullWhen(true)] out List<RewardEntity>? rewards);
}

public sealed class LootboxesService(IConfigProxy<LootboxesConfig?> config, IProbabilityService probabilityService) : ILootboxesService
{
    public bool TryGetRewards(LootboxTypeEnum type, [NotNullWhen(true)] out List<RewardEntity>? rewards)
    {
        rewards = config.Config?.LootboxConfigs.GetValueOrDefault(type.ToString()) is { } box ? Draw(box) : null;
        return rewards is not null;
    }

    /// <summary>One for each slot of the box; a slot may also give nothing.</summary>
    List<RewardEntity> Draw(LootboxConfig box) =>
        [.. (box.Rewards ?? []).Select(slot => probabilityService.GetRandomWithProbability(slot.GetValues())).OfType<RewardEntity>()];
}

/// <summary>The boxes. Their names are the keys of the configuration.</summary>
public enum LootboxTypeEnum { basic = 2000, rare = 2010, epic = 2020 }

public sealed record LootboxesConfig
{
    public Dictionary<string, LootboxConfig> LootboxConfigs { get; init; } = [];
}

/// <param name="Rewards">One is drawn from each.</param>
public sealed record LootboxConfig(AllProbabilities<RewardEntity>[]? Rewards);
