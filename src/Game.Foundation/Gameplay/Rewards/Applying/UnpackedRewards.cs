namespace Gameplay.Rewards.Applying;

/// <summary>Requested rewards, each with what it turned out to be.</summary>
public sealed class UnpackedRewards
{
    readonly List<UnpackedRewardInfo> _rewardInfos = [];

    public UnpackedRewards() { }
    public UnpackedRewards(RewardEntity reward, List<RewardEntity>? unpacked) => Add(new(0, reward, unpacked));

    public void Add(UnpackedRewardInfo info) => _rewardInfos.Add(info);
    public RewardEntity[] GetUnpackedRewards() => [.. _rewardInfos.SelectMany(info => info.UnpackedRewards)];
    public RewardEntity[] GetPackedRewards() => [.. _rewardInfos.Select(info => info.RewardEntity)];

    /// <summary>The same requests, with each unpacked reward converted.</summary>
    public UnpackedRewards ConvertAll(Converter<RewardEntity, RewardEntity> convert)
    {
        var converted = new UnpackedRewards();
        foreach (var info in _rewardInfos) converted.Add(info.ConvertAll(convert));
        return converted;
    }

    public override string ToString() => $"[_rewardInfos = {string.Concat(_rewardInfos.Select(info => $"{info}  |  "))}]";

    /// <summary>Adds the second to the first and returns that.</summary>
    public static UnpackedRewards operator +(UnpackedRewards first, UnpackedRewards second)
    {
        first._rewardInfos.AddRange(second._rewardInfos);
        return first;
    }
}

/// <summary>A requested reward and what it stands for: the contents of a box, or itself.</summary>
public sealed class UnpackedRewardInfo(int index, RewardEntity rewardEntity, List<RewardEntity>? unpackedRewards = null)
{
    public RewardEntity RewardEntity { get; } = rewardEntity;
    public List<RewardEntity> UnpackedRewards { get; } = unpackedRewards ?? [rewardEntity];

    public UnpackedRewardInfo ConvertAll(Converter<RewardEntity, RewardEntity> convert)
    {
        var converted = UnpackedRewards.ConvertAll(convert);
        bool standsForItself = UnpackedRewards is [var only] && only == RewardEntity;
        return new(index, standsForItself ? converted[0] : RewardEntity, converted);
    }

    public override string ToString() => $"{index}: {RewardEntity} = {string.Join(", ", UnpackedRewards)}";
}
