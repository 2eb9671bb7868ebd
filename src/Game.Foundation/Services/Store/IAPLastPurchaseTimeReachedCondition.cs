using Gameplay.Conditions;
using Gameplay.Conditions.Kinds;
using Services.DateTimes;
using Services.Profile;

namespace Services.Store;

/// <summary>Compares the hours since the player last bought something for money. Who never did, did so an age ago.</summary>
public sealed class IAPLastPurchaseTimeReachedConditionConfig(int hours, CompareTypeEnum compareType, BaseConditionParams? baseConditionArgs = null)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.IAPLastPurchaseTimeReached), baseConditionArgs)
{
    public IAPLastPurchaseTimeReachedConditionConfig() : this(0, CompareTypeEnum.NONE) { }

    public int Hours { get; private set; } = hours;
    public CompareTypeEnum CompareType { get; private set; } = compareType;
}

/// <summary>Raises something only when it is made and when a day begins: whoever cares about the moment asks.</summary>
public sealed class IAPLastPurchaseTimeReachedConditionRuntime : ConditionRuntime
{
    const double SecondsPerHour = 3600;

    readonly IAPLastPurchaseTimeReachedConditionConfig _config;
    readonly IProfileService _profileService;
    readonly IDateTimeService _dateTimeService;

    public IAPLastPurchaseTimeReachedConditionRuntime(
        IAPLastPurchaseTimeReachedConditionConfig config, IProfileService profileService, IDateTimeService dateTimeService) : base(config)
    {
        (_config, _profileService, _dateTimeService) = (config, profileService, dateTimeService);
        dateTimeService.DayChanged += CheckIfReady;
        CheckIfReady();
    }

    public override bool IsPassed => ConditionUtils.CheckComparisonIsPassed(
        _config.CompareType,
        (double)(_dateTimeService.NowTimestamp - _profileService.GetProfileComponent<IAPProfileComponent>().LastPurchaseTimestamp),
        _config.Hours * SecondsPerHour);

    protected override void OnDispose() => _dateTimeService.DayChanged -= CheckIfReady;
}

public sealed class IAPLastPurchaseTimeReachedConditionRuntimeFactory(IProfileService profileService, IDateTimeService dateTimeService)
    : ConditionRuntimeFactory<IAPLastPurchaseTimeReachedConditionConfig>
{
    protected override ConditionRuntime Make(IAPLastPurchaseTimeReachedConditionConfig config) =>
        new IAPLastPurchaseTimeReachedConditionRuntime(config, profileService, dateTimeService);
}

/// <summary>Who counts as a paying player.</summary>
public static class PayingPlayersConsts
{
    const int PayingHours = 30 * 24;

    public static CombinedConditionConfig PAYING_PLAYER_CONDITION =>
        new([new IAPLastPurchaseTimeReachedConditionConfig(PayingHours, CompareTypeEnum.LEQUAL)], CombineTypeEnum.OR);
}
