using Client.Gameplay.Merge2.Analytics;
using Services.Analytics;

namespace Client.Gameplay.Merge2.Missions;

public static class M2MissionEvents
{
    /// <summary>The mission is paid, and the next one is about to begin.</summary>
    public sealed class M2MissionCompletedEvent(M2MissionIdEnum missionId, string? rewardsString) : GameEvent
    {
        public string MissionId => missionId.ToString();
        public string? RewardsString => rewardsString;
    }
}

public sealed class M2MissionCompletedAnalyticsPoint(IAnalyticsService analyticsService, IEventBus eventBus)
    : M2AnalyticsPoint<M2MissionEvents.M2MissionCompletedEvent>(
        analyticsService, eventBus, nameof(M2AnalyticEventTypeEnum.m2_mission_done), static mission => new()
        {
            [nameof(AnalyticParameterType.id_string)] = mission.MissionId, [nameof(AnalyticParameterType.reward)] = mission.RewardsString,
        });
