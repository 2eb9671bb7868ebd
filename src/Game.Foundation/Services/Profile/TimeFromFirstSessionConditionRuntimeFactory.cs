using Gameplay.Conditions;
using Services.DateTimes;

namespace Services.Profile.Factories;

public sealed class TimeFromFirstSessionConditionRuntimeFactory(IProfileService profile, IDateTimeService dateTime)
    : ConditionRuntimeFactory<TimeFromFirstSessionConditionConfig>(config => new TimeFromFirstSessionConditionRuntime(config, profile, dateTime));
