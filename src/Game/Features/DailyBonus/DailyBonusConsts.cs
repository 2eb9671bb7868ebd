using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Configuration;
using Services.PushNotifications;
using static Gameplay.Currencies.GameCurrencyConsts;
using Key = Features.DailyBonus.DailyBonusProjectConfigKeyEnum;

namespace Features.DailyBonus;

public static class DailyBonusConsts
{
    /// <summary>Registry key of the start of the calendar: return day d begins d days after it.</summary>
    public const string DAILY_BONUS_ORIGIN_TS_KEY = "dailybonus_origin_ts";

    /// <summary>Registry key of the last claimed day: 0 when none was claimed since the calendar began.</summary>
    public const string DAILY_BONUS_LAST_COLLECTED_DAY = "dailybonus_last_collected_day";

    public const string DAILYBONUS_PUSH_TITLE = "DAILYBONUS_PUSH_TITLE";
    public const string DAILYBONUS_PUSH_MESSAGE = "DAILYBONUS_PUSH_MESSAGE";

    /// <summary>New records at every read.</summary>
    public static IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS => new Dictionary<string, object?>
    {
        [nameof(Key.DailyBonus)] = new DailyBonusConfig { ReturnDays = [1, 2, 3, 4, 5, 6, 7, 9, 12] },
        [nameof(Key.DailyBonusRewards)] = new DailyBonusRewardsConfig
        {
            Rewards = RewardTable.Of(
                    (1, Gold(100)), (2, Dice(30)), (3, Gold(10_000)), (4, Dice(40)), (5, Gold(25_000)), (6, Dice(50)), (7, Gold(35_000)),
                    (9, Dice(100)), (12, Gold(100_000)))
                .Times(GOLD, 1, 1, 1, 1, 1, 2, 2, 2, 3, 3, 4, 4, 4, 4, 4, 4, 4, 4, 4, 4).Times(DICE, [.. Enumerable.Repeat(1f, 20)]),
        },
        [nameof(Key.DailyBonusPushSchedulersConfig)] = new PushSchedulersConfig(
            PushSchedulerGroupEnum.DailyBonus,
            new DailyBonusPushSchedulerConfig([new((int)PushNotificationIdEnum.DAILY_BONUS, 0, DAILYBONUS_PUSH_TITLE, DAILYBONUS_PUSH_MESSAGE)])),
        [nameof(Key.DailyBonus_Economy_PushRewards)] = new RewardsByStringId { Rewards = { [nameof(PushNotificationIdEnum.DAILY_BONUS)] = Gold(1000) } },
    };

    static RewardEntity[] Gold(int count) => [new BalanceRewardData(GOLD, count)];
    static RewardEntity[] Dice(int count) => [new BalanceRewardData(DICE, count)];
}

public static class DailyBonusLocalizationConsts
{
    public const string DAILYBONUS_DAY_TITLE_TODAY = "DAILYBONUS_DAY_TITLE_TODAY";
    public const string DAILYBONUS_DAY_TITLE_TOMORROW = "DAILYBONUS_DAY_TITLE_TOMORROW";
}

public enum DailyBonusProjectConfigKeyEnum
{
    DailyBonus = 0,
    DailyBonusRewards = 1,
    DailyBonusPushSchedulersConfig = 2,

    /// <summary>Not used: the gift is configured in <see cref="ReturnByPushTapProjectConfigKeyEnum.ReturnByTapsConfig"/>.</summary>
    DailyBonus_Economy_PushRewards = 3,
}

public sealed record DailyBonusConfig : ICheckedConfig
{
    const int LastPossibleDay = 1000;

    /// <summary>The days on which there is a reward. Without any, nothing is offered.</summary>
    public int[] ReturnDays { get; init; } = [];

    /// <summary>Until the last day is over.</summary>
    public int FullDurationInSec => (ReturnDays.LastOrDefault() + 1) * Core.Utilities.TimeUtils.SECONDS_IN_DAY;

    public string? Fault => ReturnDays.Prepend(0).Zip(ReturnDays).All(static days => days.First < days.Second) && ReturnDays.LastOrDefault() <= LastPossibleDay
        ? null
        : $"has other return days than rising ones from 1 to {LastPossibleDay}";
}

public sealed record DailyBonusRewardsConfig
{
    /// <summary>By return day.</summary>
    public MultipliedRewardsConfig Rewards { get; init; } = new();
}
