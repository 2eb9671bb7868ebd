namespace Client.Gameplay.RoomBuild.Room.Events;

public readonly record struct RoomStepChangeInfo(RoomIdEnum RoomId, int NewStepValue, int DeltaStep);
