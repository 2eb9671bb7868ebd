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

public sealed class IsWelcomeModeActiveConditionRuntime : ConditionRuntime
{
    const long SecondsInHour = 3600;

    readonly IsWelcomeModeConditionConfig _config;
    readonly IProfileService _profileService;
    readonly IDateTimeService _dateTimeService;
    readonly TickerWithInterval _ticker;

    public IsWelcomeModeActiveConditionRuntime(
        IsWelcomeModeConditionConfig config, IProfileService profileService, IDateTimeService dateTimeService, IEngineLifecycle engineLifecycle) : base(config)
    {
        (_config, _profileService, _dateTimeService) = (config, profileService, dateTimeService);
        _ticker = new(engineLifecycle);
        _ticker.IntervalTick += _ => CheckIfReady();
        CheckIfReady();
    }

    public override bool IsPassed
    {
        get
        {
            if (_profileService.GetProfileComponent<RegistryProfileComponent>().GetBool(nameof(RegistryKeyEnum.IsWelcomeModeEnd), false)) return false;
            var sessions = _profileService.GetProfileComponent<CommonProfileComponent>();
            return sessions.SessionNumber < _config.WelcomeSessionIndexThreshold
                && sessions.GetSecondsFromFirstSession(_dateTimeService.NowTimestamp) <= _config.FirstSessionTimeThresholdHour * SecondsInHour;
        }
    }

    protected override void OnDispose() => _ticker.Dispose();
}

public sealed class IsWelcomeModeActiveConditionRuntimeFactory(
    ILazy<IProfileService> profileService, ILazy<IDateTimeService> dateTimeService, IEngineLifecycle engineLifecycle)
    : ConditionRuntimeFactory<IsWelcomeModeConditionConfig>
{
    protected override ConditionRuntime Make(IsWelcomeModeConditionConfig config) =>
        new IsWelcomeModeActiveConditionRuntime(config, Need(profileService), Need(dateTimeService), engineLifecycle);
}
