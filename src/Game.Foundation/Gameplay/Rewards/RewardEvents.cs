using Gameplay.Rewards.Applying;
using Services.Analytics;

namespace Gameplay.Rewards;

public static class RewardEvents
{
    /// <summary>Fire it to have rewards given without knowing the service.</summary>
    public sealed class RequestRewardsReceiveEvent(RewardsReceiveParams receiveParams) : GameEvent
    {
        public RewardsReceiveParams ReceiveParams { get; } = receiveParams;
    }

    /// <summary>The player has these now.</summary>
    public sealed class RewardReceivedEvent(RewardEntity[] rewards, string requestPoint) : GameEvent
    {
        public RewardEntity[] Rewards { get; } = rewards;
        public string RequestPoint { get; } = requestPoint;
        public string RewardInfoString => RewardUtils.AsInfoString(Rewards);
    }

    /// <summary>The player sees a reward reach its place, which may be a while after it was given.</summary>
    public sealed class GetRewardEvent : GameEvent;
}

/// <summary>Reports each set of rewards that the player was given.</summary>
public sealed class RewardReceivedAnalyticsPoint : EventBusAnalyticsPoint
{
    public RewardReceivedAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<RewardEvents.RewardReceivedEvent>(OnReceived);

    void OnReceived(RewardEvents.RewardReceivedEvent received) =>
        AnalyticsService.Report(nameof(AnalyticEventTypeEnum.reward_received), _ => Describe(received));

    static Dictionary<string, object?> Describe(RewardEvents.RewardReceivedEvent received)
    {
        var parameters = new Dictionary<string, object?>
        {
            [nameof(AnalyticParameterType.reward)] = received.RewardInfoString,
            [nameof(AnalyticParameterType.requestPoint)] = received.RequestPoint,
        };
        foreach (var sameId in received.Rewards.GroupBy(static reward => reward.RewardId))
            parameters[sameId.Key] = int.CreateSaturating(sameId.Sum(static reward => (long)reward.Count));
        return parameters;
    }
}
