namespace Client.Gameplay.RoomBuild.Conditions;

/// <summary>The kinds of condition that ask about rooms. The names are what "conditionType" holds.</summary>
public enum RoomConditionTypeEnum
{
    RoomIndex = 0,
    RoomId = 1,
    RoomCurrentStepProductIdMatched = 2,
    NextRoomId = 3,
    IsAnyRoomStepBuildEnough = 4,
    RoomProgressReached = 5,
    RoomState = 6,
    RoomSwitchStateChanged = 7,
}
