using Gameplay.Conditions;

namespace Services.PushNotifications;

/// <summary>One notification of a plan.</summary>
public sealed class PushNotificationConfig
{
    public PushNotificationConfig() { }

    public PushNotificationConfig(int id, int intervalMinutes, string title, string body, GameConditionConfig? condition = null) =>
        (Id, IntervalMinutes, Title, Body, Condition) = (id, intervalMinutes, title, body, condition);

    public int Id { get; private set; }

    /// <summary>Key of the text. Some schedulers put a number in place of its "{0}".</summary>
    public string? Title { get; private set; }

    /// <inheritdoc cref="Title"/>
    public string? Body { get; private set; }

    /// <summary>From now, or from the time that a feature's scheduler starts from.</summary>
    public int IntervalMinutes { get; private set; }

    /// <summary>Only used for the periodic ones: they are planned if it passes, or if there is none.</summary>
    public GameConditionConfig? Condition { get; private set; }

    public override string ToString() => $"{(PushNotificationIdEnum)Id}, Mins:{IntervalMinutes}";
}

/// <summary>Schedulers also form ids of their own, by adding to these.</summary>
public enum PushNotificationIdEnum
{
    PERIODIC_4H = 10,
    PERIODIC_8H = 20,
    PERIODIC_12H = 25,
    PERIODIC_24H = 30,
    PERIODIC_36H = 35,
    PERIODIC_48H = 40,
    PERIODIC_64H = 45,
    PERIODIC_72H = 50,
    PERIODIC_96H = 60,
    PERIODIC_120H = 70,
    PERIODIC_144H = 80,
    PERIODIC_168H = 90,
    PERIODIC_192H = 100,
    PERIODIC_216H = 110,
    PERIODIC_240H = 120,
    PERIODIC_264H = 130,
    PERIODIC_480H = 140,
    PERIODIC_720H = 150,
    RECHARGE_DICE = 1000,
    OFFER_PUSH_1DAY_LEFT = 1800,
    OFFER_PUSH_2DAYS_LEFT = 1900,
    RECHARGE_DICE_REMINDER_1 = 2000,
    RECHARGE_DICE_REMINDER_2 = 3000,
    ROOM_HIDDEN_PRIZE = 10000,
    ROOM_HIDDEN_PRIZE_REMINDER_1 = 11000,
    ROOM_HIDDEN_PRIZE_REMINDER_2 = 12000,
    DAILY_BONUS = 13000,
    GAME_TASKS = 14000,
    OFFERS = 16000,
    OFFER_PUSH_3H_LEFT = 17000,
}
