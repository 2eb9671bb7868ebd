using Gameplay.Conditions;
using Gameplay.Conditions.Kinds;
using Services.DateTimes;
using Services.Profile;

namespace Services.Store;

/// <summary>Compares the hours since the player's last purchase for money. If there was none, it counts as made very long ago.</summary>
public sealed class IAPLastPurchaseTimeReachedConditionConfig(int hours, CompareTypeEnum compareType, BaseConditionParams? baseConditionArgs = null)
    : GameConditionConfig(nameof(GlobalConditionTypeEnum.IAPLastPurchaseTimeReached), baseConditionArgs)
{
    public IAPLastPurchaseTimeReachedConditionConfig() : this(0, CompareTypeEnum.NONE) { }

    public int Hours { get; private set; } = hours;
    public CompareTypeEnum CompareType { get; private set; } = compareType;
}

/// <summary>Raises events only at its creation and once a day. For the exact moment the caller has to ask.</summary>
public sealed class IAPLastPurchaseTimeReachedConditionRuntime(
    IAPLastPurchaseTimeReachedConditionConfig config, IProfileService profile, IDateTimeService dateTime) : ConditionRuntime(config)
{
    const double SecondsPerHour = 3600;

    protected internal override void OnStart()
    {
        Watch(h => dateTime.DayChanged += h, h => dateTime.DayChanged -= h, CheckIfReady);
        CheckIfReady();
    }

    protected override bool Evaluate() => ConditionUtils.CheckComparisonIsPassed(
        config.CompareType, (double)(dateTime.NowTimestamp - profile.GetProfileComponent<IAPProfileComponent>().LastPurchaseTimestamp),
        config.Hours * SecondsPerHour);
}

public sealed class IAPLastPurchaseTimeReachedConditionRuntimeFactory(IProfileService profile, IDateTimeService dateTime)
    : ConditionRuntimeFactory<IAPLastPurchaseTimeReachedConditionConfig>(
        config => new IAPLastPurchaseTimeReachedConditionRuntime(config, profile, dateTime));

/// <summary>Who counts as a paying player.</summary>
public static class PayingPlayersConsts
{
    const int PayingHours = 30 * 24;

    public static CombinedConditionConfig PAYING_PLAYER_CONDITION =>
        new([new IAPLastPurchaseTimeReachedConditionConfig(PayingHours, CompareTypeEnum.LEQUAL)], CombineTypeEnum.OR);
}
