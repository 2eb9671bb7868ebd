using System.Numerics;
using Core.Cameras;
using Core.UI.Fly;

namespace Client.Gameplay.RoomBuild.Room;

/// <summary>Rewards of a step fly from what was built.</summary>
public sealed class RoomItemFlyOriginProvider(
    IRoomService roomService, ICameraService cameraService, RoomIdEnum roomId, int itemIndex, Vector3 offset = default) : IFlyOriginProvider
{
    public Vector3 GetStartCoords(RewardApplyFlyParams args) =>
        roomService.TryGetRoomStepViewModel(roomId, itemIndex, out var step) && cameraService.ActiveCamera is { } camera
            ? camera.CameraInst.WorldToScreen(step.WorldCoordsOfView + offset)
            : Vector3.Zero;
}
