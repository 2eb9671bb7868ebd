using Client.Gameplay.Merge2.Analytics;
using Services.Analytics;

namespace Client.Gameplay.Merge2.Orders;

public static class M2OrderEvents
{
    /// <summary>The player has handed an order in and has its rewards.</summary>
    public sealed class M2OrderCompletedEvent(int orderIndex, string todos, string rewards) : GameEvent
    {
        public int OrderIndex => orderIndex;
        public string Todos => todos;
        public string Rewards => rewards;
    }
}

public sealed class M2OrderCompletedAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus)
    : M2AnalyticsPoint<M2OrderEvents.M2OrderCompletedEvent>(
        analyticsService, eventBus, nameof(M2AnalyticEventTypeEnum.m2_order_done), static order => new()
        {
            [nameof(AnalyticParameterType.index)] = order.OrderIndex, [nameof(AnalyticParameterType.todos)] = order.Todos,
            [nameof(AnalyticParameterType.reward)] = order.Rewards,
        });
