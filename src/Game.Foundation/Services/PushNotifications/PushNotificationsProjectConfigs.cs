using Gameplay.Conditions;
using Gameplay.Conditions.Kinds;
using Gameplay.Currencies;
using Gameplay.Rewards.Kinds;
using Id = Services.PushNotifications.PushNotificationIdEnum;

namespace Services.PushNotifications;

public enum PushProjectConfigKeyEnum
{
    PushesCommonConfig = 0,
}

public enum PushesProjectConfigKeyEnum
{
    PushesBasicScheduleConfig = 0,
}

public enum ReturnByPushTapProjectConfigKeyEnum
{
    ReturnByTapsConfig = 0,
}

/// <summary>How notifications begin, and when they may arrive.</summary>
public sealed class PushNotificationsCommonConfig
{
    /// <summary>The first hour of the day's window.</summary>
    public int DayHourStart { get; init; }

    /// <summary>The last one; what comes later waits for the next day.</summary>
    public int DayHourEnd { get; init; }

    public int InitDelayMs { get; init; }

    /// <summary>When the player is asked for permission.</summary>
    public GameConditionConfig? InitCondition { get; init; }
}

/// <summary>The notifications for a player who stays away.</summary>
public sealed class PushNotificationsBasicScheduleConfig
{
    public Dictionary<int, PushNotificationConfig> BasicPushes { get; init; } = [];

    /// <summary>Cancelled before the others are planned.</summary>
    public List<int> PushIdsToClearAtStart { get; init; } = [];
}

public static class PushNotificationsProjectConfigs
{
    const float RewardsViewSkipSec = 5;

    public static readonly GameConditionConfig FIRST_SESSION_CONDITION = new SessionNumberConditionConfig(2, CompareTypeEnum.LEQUAL);

    public static readonly IReadOnlyDictionary<string, object?> DEFAULT_CONFIGS = new Dictionary<string, object?>
    {
        [nameof(PushProjectConfigKeyEnum.PushesCommonConfig)] = new PushNotificationsCommonConfig
        {
            DayHourStart = 9, DayHourEnd = 20, InitDelayMs = 2000,
            InitCondition = new CombinedConditionConfig(
                [
                    new BalanceValueReachedConditionConfig(GameCurrencyConsts.DICE, 30, CompareTypeEnum.LEQUAL),
                    new SessionNumberConditionConfig(2, CompareTypeEnum.GEQUAL),
                ],
                CombineTypeEnum.OR, new(order: 1)),
        },
        [nameof(PushesProjectConfigKeyEnum.PushesBasicScheduleConfig)] = new PushNotificationsBasicScheduleConfig
        {
            BasicPushes = new[]
            {
                FirstDays(Id.PERIODIC_4H, 4), FirstDays(Id.PERIODIC_8H, 8), FirstDays(Id.PERIODIC_12H, 12), Always(Id.PERIODIC_24H, 24),
                FirstDays(Id.PERIODIC_36H, 36), FirstDays(Id.PERIODIC_48H, 48), FirstDays(Id.PERIODIC_64H, 64), Always(Id.PERIODIC_72H, 72),
                FirstDays(Id.PERIODIC_96H, 96), FirstDays(Id.PERIODIC_120H, 120), FirstDays(Id.PERIODIC_144H, 144), FirstDays(Id.PERIODIC_168H, 168),
                Always(Id.PERIODIC_192H, 192), FirstDays(Id.PERIODIC_216H, 216), FirstDays(Id.PERIODIC_240H, 240), Always(Id.PERIODIC_264H, 264),
                Always(Id.PERIODIC_480H, 480), Always(Id.PERIODIC_720H, 720),
            }.ToDictionary(push => push.Id),
            PushIdsToClearAtStart = AllPushNotificationIds,
        },
        [nameof(ReturnByPushTapProjectConfigKeyEnum.ReturnByTapsConfig)] = new ReturnByPushTapsConfig
        {
            PushTapConfigs = new()
            {
                [(int)Id.DAILY_BONUS] = Reward(GameCurrencyConsts.GOLD, 1000),
                [(int)Id.ROOM_HIDDEN_PRIZE] = Reward(GameCurrencyConsts.GOLD, 1000),
                [(int)Id.ROOM_HIDDEN_PRIZE_REMINDER_1] = Reward(GameCurrencyConsts.GOLD, 1000),
                [(int)Id.ROOM_HIDDEN_PRIZE_REMINDER_2] = Reward(GameCurrencyConsts.GOLD, 1000),
                [(int)Id.RECHARGE_DICE] = Reward(GameCurrencyConsts.DICE, 5),
                [(int)Id.RECHARGE_DICE_REMINDER_1] = Reward(GameCurrencyConsts.DICE, 5),
                [(int)Id.RECHARGE_DICE_REMINDER_2] = Reward(GameCurrencyConsts.DICE, 5),
            },
        },
    };

    /// <summary>Most of those that can be planned. New ones needn't be added: each start cancels all that earlier runs have planned.</summary>
    public static List<int> AllPushNotificationIds =>
    [
        10, 20, 25, 30, 40, 50, 60, 70, 80, 90, 100, 110, 120, 130, 140, 150,
        1000, 2000, 3000, 14001, 13000,
        10002, 10007, 10009, 10008, 10005, 10004, 10006, 10010, 10003, 10001,
        11002, 11007, 11009, 11008, 11005, 11004, 11006, 11010, 11003, 11001,
        12002, 12007, 12009, 12008, 12005, 12004, 12006, 12010, 12003, 12001,
        17001, 1801, 1901,
    ];

    static PushNotificationConfig FirstDays(Id id, int hours) => Periodic(id, hours, FIRST_SESSION_CONDITION);
    static PushNotificationConfig Always(Id id, int hours) => Periodic(id, hours, null);

    static PushNotificationConfig Periodic(Id id, int hours, GameConditionConfig? condition) =>
        new((int)id, hours * 60, $"NOTIFICATION_{hours}H_TITLE", $"NOTIFICATION_{hours}H_MESSAGE", condition);

    static ReturnByPushTapRewardConfig Reward(string currency, int count) =>
        new() { Rewards = [new BalanceRewardData(currency, count)], ViewSkipSec = RewardsViewSkipSec };
}
