namespace Gameplay.Rewards;

public static class RewardUtils
{
    public static string GetBalanceRewardId(string currencyId) => $"{nameof(RewardTypeEnum.balance)}_{currencyId}".ToLowerInvariant();
    public static string GetRegistryIntRewardId(string registryKey) => $"{nameof(RewardTypeEnum.registryint)}_{registryKey}".ToLowerInvariant();
    public static string GetConvertionKey(string fromRewardId, string toRewardId) => $"{fromRewardId}-to-{toRewardId}".ToLowerInvariant();

    /// <summary>One reward for all of an id, after those that are to stay apart.</summary>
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
