using Services.DateTimes;
using Services.Profile;

namespace Gameplay.Conditions.Kinds;

/// <summary>The player is new: few hours, few sessions, and the welcome period not ended by the game.</summary>
public sealed class IsWelcomeModeConditionConfig(
    int firstSessionTimeThresholdHour, int welcomeSessionIndexThreshold, BaseConditionParams? baseArgs = null)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.IsWelcomeModeActive), baseArgs)
{
    public IsWelcomeModeConditionConfig() : this(0, 0) { }

    public int FirstSessionTimeThresholdHour { get; private set; } = firstSessionTimeThresholdHour;

    /// <summary>The first session that is no longer a welcome one.</summary>
    public int WelcomeSessionIndexThreshold { get; private set; } = welcomeSessionIndexThreshold;
}

public sealed class IsWelcomeModeActiveConditionRuntime(
    IsWelcomeModeConditionConfig config, IProfileService profile, IDateTimeService dateTime, IEngineLifecycle lifecycle) : ConditionRuntime(config)
{
    const long SecondsInHour = 3600;

    readonly TickerWithInterval _ticker = new(lifecycle);

    protected internal override void OnStart()
    {
        _ticker.IntervalTick += _ => CheckIfReady();
        CheckIfReady();
    }

    protected override bool Evaluate()
    {
        if (profile.GetProfileComponent<RegistryProfileComponent>().GetBool(nameof(RegistryKeyEnum.IsWelcomeModeEnd), false)) return false;
        var sessions = profile.GetProfileComponent<CommonProfileComponent>();
        return sessions.SessionNumber < config.WelcomeSessionIndexThreshold
            && sessions.GetSecondsFromFirstSession(dateTime.NowTimestamp) <= config.FirstSessionTimeThresholdHour * SecondsInHour;
    }

    protected override void OnDispose() => _ticker.Dispose();
}

public sealed class IsWelcomeModeActiveConditionRuntimeFactory(IProfileService profile, IDateTimeService dateTime, IEngineLifecycle lifecycle)
    : ConditionRuntimeFactory<IsWelcomeModeConditionConfig>(config => new IsWelcomeModeActiveConditionRuntime(config, profile, dateTime, lifecycle));
