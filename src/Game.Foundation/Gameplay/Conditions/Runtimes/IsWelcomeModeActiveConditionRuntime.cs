using Gameplay.Conditions.Kinds;
using Services.DateTimes;
using Services.Profile;

namespace Gameplay.Conditions.Runtimes;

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
