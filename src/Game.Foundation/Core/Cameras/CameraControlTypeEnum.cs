using Services.JsonSerialization;

namespace Core.Cameras;

/// <summary>What the player's touches do to the camera. Configurations write the names.</summary>
[JsonByName]
public enum CameraControlTypeEnum
{
    DragX = 0,
    ZoomDragXY = 1,
    FreeMoveZoom = 2,
    ZoomOnly = 3,
    RotateX = 4,
    Follow = 5,
    Freeze = 6,
    FreeRotateZoom = 7,
    LocalMoveXYZoom = 8,
}
