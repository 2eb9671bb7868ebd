using Core.Utilities;
using Services.JsonSerialization;

namespace Gameplay.Rewards;

/// <summary>Something that the game gives to the player. Rewards in configurations are shared: never change a count, make a new reward.</summary>
public abstract class RewardEntity(RewardTypeEnum rewardType, int count)
{
    /// <summary>The kind as the configuration writes it.</summary>
    public string Type { get; private set; } = rewardType.ToString();

    /// <summary>Below zero, a currency is taken away.</summary>
    public int Count { get; private set; } = count;

    /// <summary>Completed by the feature that has carried out a custom action.</summary>
    [JsonSkip] public Callback? Callback { get; set; }

    /// <summary>The counter or place that the reward flies to.</summary>
    [JsonSkip] public virtual string? AppliedToTargetId { get; set; }

    /// <summary>Unless it is 0, the reward is not combined with others of the same id.</summary>
    [JsonSkip] public int CombineGroup { get; set; }

    /// <summary>Follows from the class, however the configuration spells it.</summary>
    public RewardTypeEnum RewardType => rewardType;

    /// <summary>Whether one reward can stand for several of the same id.</summary>
    public virtual bool CanCombine => CombineGroup == 0;

    public abstract string? SpriteAssetName { get; }
    public abstract string RewardId { get; }
    public virtual string FlyAnimationId => Type;
    public virtual string FlyAttractorType => Type;
    public virtual string? FlySpriteId => null;
    public virtual float FlySizeMultiplier => 1;
    public virtual string FlyTemplateId => Type;

    /// <summary>Whether it flies in parts, each to its own place.</summary>
    public virtual bool IsSplitted => false;
    public virtual RewardEntity[]? SplittedRewards => null;

    public abstract string ShortInfo { get; }

    /// <summary>
    /// A new reward, which may lack what was set at run time: <see cref="WithCount"/> keeps that. Kinds whose count means nothing return themselves.
    /// </summary>
    public abstract RewardEntity GetMultiplied(float multiplier);

    /// <inheritdoc cref="GetMultiplied"/>
    public abstract RewardEntity GetClone(int newCount);

    /// <summary>The same reward with another count; keeps what was set at run time.</summary>
    public virtual RewardEntity WithCount(int count)
    {
        var copy = (RewardEntity)MemberwiseClone();
        copy.Count = count;
        return copy;
    }

    public string ToBeautyStringWithPrecision(int precisionGroup) => Sign + AbsoluteCount.ToBeautyShortNumeric(precisionGroup, minIndex: 1);
    public string ToBeautyString() => Sign + ToBeautyStringUnsigned();
    public virtual string ToBeautyStringUnsigned() => $"{AbsoluteCount}";
    public override string ToString() => $"type: {Type}, count: {Count}";

    /// <summary>Halves go to the even neighbour.</summary>
    public int MultiplyCount(float multiplier) => multiplier == 1 ? Count : int.CreateSaturating(MathF.Round(Count * multiplier));

    /// <exception cref="ArgumentException">The text is not exactly the name of a value.</exception>
    protected static T ParseName<T>(string name) where T : struct, Enum =>
        Enum.TryParse(name, out T value) && value.ToString() == name ? value : throw new ArgumentException($"'{name}' is no {typeof(T).Name}.", nameof(name));

    string Sign => Count < 0 ? "-" : "+";
    long AbsoluteCount => Math.Abs((long)Count);
}

/// <summary>The kinds of rewards. Their names are the "type" of a reward in JSON.</summary>
[JsonByName]
public enum RewardTypeEnum
{
    balance = 0,
    lootbox = 1,
    customAction = 2,
    inventory = 4,
    callback = 8,
    inslotitem = 16,
    registryint = 32,
    unknown = 2048,
}

public static class RewardUtils
{
    public static string GetBalanceRewardId(string currencyId) => $"{nameof(RewardTypeEnum.balance)}_{currencyId}".ToLowerInvariant();
    public static string GetRegistryIntRewardId(string registryKey) => $"{nameof(RewardTypeEnum.registryint)}_{registryKey}".ToLowerInvariant();
    public static string GetConvertionKey(string fromRewardId, string toRewardId) => $"{fromRewardId}-to-{toRewardId}".ToLowerInvariant();

    /// <summary>Combines all rewards of the same id into one. Those that must stay separate come first.</summary>
    public static List<RewardEntity> CombineRewards(IReadOnlyCollection<RewardEntity> rewards) =>
    [
        .. rewards.Where(reward => !reward.CanCombine),
        .. rewards.Where(reward => reward.CanCombine).GroupBy(reward => reward.RewardId).Select(Sum),
    ];

    public static string AsBeautyStringWithSprites(IEnumerable<RewardEntity> rewards) => string.Concat(rewards.Select(reward => $"{reward.ToBeautyString()} "));
    public static string AsInfoString(IEnumerable<RewardEntity> rewards) => string.Concat(rewards.Select(reward => $"{reward.ShortInfo} "));

    static RewardEntity Sum(IEnumerable<RewardEntity> sameId) =>
        sameId.First().WithCount(int.CreateSaturating(sameId.Sum(reward => (long)reward.Count)));
}

/// <summary>Puts received rewards into effect. Every applier gets every reward, and ignores those that it doesn't know.</summary>
public interface IRewardApplier
{
    /// <summary>True if this applier was responsible. After a custom action it also has to complete the reward's callback.</summary>
    bool Apply(RewardEntity rewardEntity, string requestPoint);
}
