using Services.JsonSerialization;

namespace Services.PushNotifications;

/// <summary>The plans of a feature, by the numbers of their <see cref="PushSchedulerGroupEnum"/>.</summary>
public sealed class PushSchedulersConfig
{
    public PushSchedulersConfig() { }

    public PushSchedulersConfig(PushSchedulerGroupEnum group, PushSchedulerConfig plan) => PushConfigs = new() { [(int)group] = plan };

    public Dictionary<int, PushSchedulerConfig> PushConfigs { get; private set; } = [];

    public bool TryGetPushSchedulerConfigById(int notificationId, out PushSchedulerConfig? pushConfig)
    {
        pushConfig = PushConfigs.Values.FirstOrDefault(plan => plan.ContainsId(notificationId));
        return pushConfig is not null;
    }
}

/// <summary>
/// When a feature notifies the player. Each feature has its own class, which it registers in its pre-install step
/// (<see cref="PushSchedulersTypeConverter"/>).
/// </summary>
public abstract class PushSchedulerConfig(PushSchedulerGroupEnum group, PushNotificationConfig[]? pushConfigs = null)
{
    /// <summary>Decides which class a reader creates.</summary>
    public string SchedulerType { get; private set; } = group.ToString();

    public PushNotificationConfig[] PushConfigs { get; private set; } = pushConfigs ?? [];

    public bool ContainsId(int notificationId) => PushConfigs.Any(push => push.Id == notificationId);
}

/// <summary>Who notifies. Except for the offers, the number is also the id of the group's first notification.</summary>
public enum PushSchedulerGroupEnum
{
    DiceRecharge = 1000,
    HiddenPrize = 10000,
    DailyBonus = 13000,
    GameTasks = 14000,
    Offers = 16000,
}

public sealed class PushSchedulersTypeConverter : JsonCreationConverter<PushSchedulerConfig>
{
    static readonly Dictionary<PushSchedulerGroupEnum, Func<PushSchedulerConfig>> Makers = [];

    static PushSchedulersTypeConverter() => TestReset.Register(Makers.Clear);

    public static void Register<T>(PushSchedulerGroupEnum group) where T : PushSchedulerConfig, new() => Makers[group] = static () => new T();

    protected override PushSchedulerConfig? Create(Type objectType, JsonRecord record) =>
        Enum.TryParse(record.Text("schedulerType"), ignoreCase: true, out PushSchedulerGroupEnum group) ? Makers.GetValueOrDefault(group)?.Invoke() : null;
}
