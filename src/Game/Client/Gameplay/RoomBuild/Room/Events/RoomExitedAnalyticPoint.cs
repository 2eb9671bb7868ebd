using Services.Analytics;

namespace Client.Gameplay.RoomBuild.Room.Events;

/// <summary>Reports how far the player had come when leaving a room.</summary>
public sealed class RoomExitedAnalyticPoint : EventBusAnalyticsPoint
{
    static readonly AnalyticsTypeEnum[] Receivers = [AnalyticsTypeEnum.Engine, AnalyticsTypeEnum.AppMetrica, AnalyticsTypeEnum.Firebase];

    public RoomExitedAnalyticPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<RoomEvents.RoomExitedEvent>(OnRoomExited);

    void OnRoomExited(RoomEvents.RoomExitedEvent exited) => AnalyticsService.CallEvent(
        Receivers.ToDictionary(static receiver => receiver, _ => new AnalyticEventData(nameof(AnalyticEventTypeEnum.room_exit), new Dictionary<string, object?>
        {
            [nameof(AnalyticParameterType.id_string)] = exited.RoomId,
            [nameof(AnalyticParameterType.state)] = exited.RoomState,
            [nameof(AnalyticParameterType.step)] = exited.RoomStepIndex,
        })),
        addCommonParams: true);
}
