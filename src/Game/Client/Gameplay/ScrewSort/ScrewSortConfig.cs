using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;

namespace Client.Gameplay.ScrewSort;

/// <summary>The keys of the mode's settings, beside those of its camera.</summary>
public enum ScrewSortProjectConfigKeyEnum
{
    Economy_ScrewSortConfig = 0,
    ScrewSortUIConfig = 1,
    ScrewSortConfig = 2,
    ScrewSortGameplayConfig = 7,
}

/// <param name="AutoskipDelay">Nothing reads it yet.</param>
public sealed record ScrewSortConfig(float AutoskipDelay)
{
    public ScrewSortConfig() : this(0) { }
}

public sealed record ScrewSortUIConfig;

public sealed record ScrewSortGameplayConfig;

public static class ScrewSortConsts
{
    public const string Mode = "ScrewSort";

    /// <summary>A new table each time.</summary>
    public static IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS => new Dictionary<string, object?>
    {
        [nameof(ScrewSortProjectConfigKeyEnum.Economy_ScrewSortConfig)] = RewardTable.Of((1, [new BalanceRewardData(GameCurrencyConsts.GOLD, 50)]))
            .Times(GameCurrencyConsts.GOLD, 1, 1.2f, 1.4f, 1.7f, 2.1f, 2.4f, 3, 3.4f, 4.5f, 5, 5.5f, 6, 6.5f, 7, 7.5f, 8, 8.5f, 9, 9.5f, 10),
        [nameof(ScrewSortProjectConfigKeyEnum.ScrewSortUIConfig)] = new ScrewSortUIConfig(),
        [nameof(ScrewSortProjectConfigKeyEnum.ScrewSortConfig)] = new ScrewSortConfig(12),
        [nameof(ScrewSortProjectConfigKeyEnum.ScrewSortGameplayConfig)] = new ScrewSortGameplayConfig(),
    };
}
