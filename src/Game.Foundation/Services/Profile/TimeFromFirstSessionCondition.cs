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

/// <summary>Raises no event when the time is reached: the caller has to ask.</summary>
public sealed class TimeFromFirstSessionConditionRuntime(
    TimeFromFirstSessionConditionConfig config, IProfileService profile, IDateTimeService dateTime) : ConditionRuntime(config)
{
    readonly CommonProfileComponent _sessions = profile.GetProfileComponent<CommonProfileComponent>();

    protected internal override void OnStart()
    {
        Watch<EventHandler>(h => _sessions.DataComponentChanged += h, h => _sessions.DataComponentChanged -= h, (_, _) => CheckIfReady());
        CheckIfReady();
    }

    protected override bool Evaluate() => ConditionUtils.CheckComparisonIsPassed(
        config.CompareType, _sessions.GetSecondsFromFirstSession(dateTime.NowTimestamp), config.ThresholdSec);
}
