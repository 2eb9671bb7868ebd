namespace Client.Gameplay.RoomBuild.Room.Data;

/// <summary>Configuration keys of the rooms.</summary>
public enum RoomProjectConfigKeyEnum
{
    Economy_RoomPrices = 0,
    Economy_RoomParametricPrices = 1,
    Economy_RoomRewards = 2,
    Economy_RoomsStepRewards = 3,
    RoomPointer = 4,
    Rooms = 5,
    RoomsOrder = 6,
    RoomsCommonConfig = 7,
    RoomBuildCamControlParams = 8,
    RoomBuildCamMoveParams = 9,
    RoomBuildCamRotationParams = 10,
    RoomBuildCamZoomParams = 11,
    RoomLockAnimZoomParams = 12,
    RoomLockAnimMoveParams = 13,
    NextRoomButtonAttention = 14,
    PrevRoomButtonAttention = 15,
}
