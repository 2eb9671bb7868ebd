namespace Client.Gameplay.RoomBuild.Room.Events;

public readonly record struct RoomStateChangeInfo(RoomIdEnum RoomId, RoomStateEnum FromState, RoomStateEnum ToState);
