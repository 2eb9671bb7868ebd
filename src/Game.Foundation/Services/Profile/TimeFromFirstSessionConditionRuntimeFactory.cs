using Gameplay.Conditions;
using Services.DateTimes;

namespace Services.Profile.Factories;
public sealed class TimeFromFirstSessionConditionRuntimeFactory(ILazy<IProfileService> profileService, ILazy<IDateTimeService> dateTimeService)
    : ConditionRuntimeFactory<TimeFromFirstSessionConditionConfig>
{
    protected override ConditionRuntime Make(TimeFromFirstSessionConditionConfig config) =>
        new TimeFromFirstSessionConditionRuntime(config, Need(profileService), Need(dateTimeService));
}
