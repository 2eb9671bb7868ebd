using Client.Gameplay.RoomBuild.Room.Profile;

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

    /// <summary>For analytics: all of it is text.</summary>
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
