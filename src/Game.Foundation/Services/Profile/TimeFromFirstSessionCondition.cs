using Gameplay.Conditions;
using Services.DateTimes;

namespace Services.Profile;

/// <summary>Compares the seconds since the player's very first session.</summary>
public sealed class TimeFromFirstSessionConditionConfig(int thresholdSec, CompareTypeEnum compareType, BaseConditionParams? baseConditionArgs = null)
    : GameConditionConfig(nameof(ProfileConditionTypeEnum.TimeFromFirstSession), baseConditionArgs)
{
    public TimeFromFirstSessionConditionConfig() : this(0, CompareTypeEnum.NONE) { }

    public int ThresholdSec { get; private set; } = thresholdSec;
    public CompareTypeEnum CompareType { get; private set; } = compareType;
}

/// <summary>Raises nothing while time passes: whoever cares about the moment asks.</summary>
public sealed class TimeFromFirstSessionConditionRuntime : ConditionRuntime
{
    readonly TimeFromFirstSessionConditionConfig _config;
    readonly CommonProfileComponent _sessions;
    readonly IDateTimeService _dateTimeService;

    public TimeFromFirstSessionConditionRuntime(
        TimeFromFirstSessionConditionConfig config, IProfileService profileService, IDateTimeService dateTimeService) : base(config)
    {
        (_config, _sessions, _dateTimeService) = (config, profileService.GetProfileComponent<CommonProfileComponent>(), dateTimeService);
        _sessions.DataComponentChanged += OnProfileReplaced;
        CheckIfReady();
    }

    public override bool IsPassed => ConditionUtils.CheckComparisonIsPassed(
        _config.CompareType, _sessions.GetSecondsFromFirstSession(_dateTimeService.NowTimestamp), _config.ThresholdSec);

    protected override void OnDispose() => _sessions.DataComponentChanged -= OnProfileReplaced;

    void OnProfileReplaced(object? sender, EventArgs args) => CheckIfReady();
}
