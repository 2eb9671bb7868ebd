using Client.Gameplay.RoomBuild.Room.Profile;
using Services.Analytics;

namespace Client.Gameplay.RoomBuild.Room.Events;

public static class RoomEvents
{
    /// <summary>A change of room has begun.</summary>
    public sealed class RoomIndexChangedEvent(RoomChangeParams changeInfo) : GameEvent
    {
        public RoomChangeParams ChangeInfo => changeInfo;
    }

    public sealed class RoomStepChangedEvent(RoomStepChangeInfo roomStepChangeInfo) : GameEvent
    {
        public RoomStepChangeInfo RoomStepChangeInfo => roomStepChangeInfo;
    }

    public sealed class RoomStateChangedEvent(RoomStateEnum roomState) : GameEvent
    {
        public RoomStateEnum RoomState => roomState;
    }

    /// <summary>
    /// For analytics: all of it is text. Fired twice when the player changes the room; the second time with the state and the step of the new room.
    /// </summary>
    public sealed class RoomExitedEvent(string roomId, string roomState, string roomStepIndex) : GameEvent
    {
        public string RoomId => roomId;
        public string RoomState => roomState;
        public string RoomStepIndex => roomStepIndex;
    }

    public sealed class RoomSwitchStateChanged(RoomSwitchStepEnum switchStep, RoomIdEnum exitRoomId, RoomIdEnum enterRoomId) : GameEvent
    {
        public RoomSwitchStepEnum SwitchStep => switchStep;
        public RoomIdEnum ExitRoomId => exitRoomId;
        public RoomIdEnum EnterRoomId => enterRoomId;
    }
}

public readonly record struct RoomStepChangeInfo(RoomIdEnum RoomId, int NewStepValue, int DeltaStep);

public readonly record struct RoomStateChangeInfo(RoomIdEnum RoomId, RoomStateEnum FromState, RoomStateEnum ToState);

/// <summary>Reports how far the player had come when leaving a room.</summary>
public sealed class RoomExitedAnalyticPoint : EventBusAnalyticsPoint
{
    public RoomExitedAnalyticPoint(IAnalyticsService analyticsService, IEventBus eventBus) : base(analyticsService, eventBus) =>
        eventBus.Subscribe<RoomEvents.RoomExitedEvent>(OnRoomExited);

    void OnRoomExited(RoomEvents.RoomExitedEvent exited) => AnalyticsService.Report(nameof(AnalyticEventTypeEnum.room_exit), _ => new()
    {
        [nameof(AnalyticParameterType.id_string)] = exited.RoomId,
        [nameof(AnalyticParameterType.state)] = exited.RoomState,
        [nameof(AnalyticParameterType.step)] = exited.RoomStepIndex,
    });
}
