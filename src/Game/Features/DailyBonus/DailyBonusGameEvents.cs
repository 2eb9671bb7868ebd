using System.Globalization;
using Gameplay.Rewards;
using Services.Analytics;

namespace Features.DailyBonus;

public static class DailyBonusGameEvents
{
    /// <summary>Not for the last day: nothing follows it.</summary>
    /// <param name="elapsedToNextDailyBonusSec">Until the claimed day is over.</param>
    public sealed class DailyBonusClaimedEvent(int returnDay, int nextReturnDay, RewardEntity[] nextDayReward, int elapsedToNextDailyBonusSec) : GameEvent
    {
        public int DayClaimed => returnDay;
        public int IntervalInDays => nextReturnDay - returnDay;
        public RewardEntity[] NextDayReward => nextDayReward;
        public int ElapsedToNextDailyBonusSec => elapsedToNextDailyBonusSec;
        public string? GetRewardPrettyString => nextDayReward.FirstOrDefault()?.Count.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>The calendar begins anew.</summary>
    public sealed class DailyBonusRestertedEvent(int nextReturnDay) : GameEvent
    {
        public int IntervalInDays => nextReturnDay;
    }
}

public enum DailyBonusAnalyticEventTypeEnum
{
    dailybonus_claimed = 0,
}

public sealed class DailyBonusClaimedAnalyticsPoint : EventBusAnalyticsPoint
{
    public DailyBonusClaimedAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<DailyBonusGameEvents.DailyBonusClaimedEvent>(claimed => AnalyticsService.Report(
            nameof(DailyBonusAnalyticEventTypeEnum.dailybonus_claimed), _ => new() { [nameof(AnalyticParameterType.day)] = claimed.DayClaimed }));
}
