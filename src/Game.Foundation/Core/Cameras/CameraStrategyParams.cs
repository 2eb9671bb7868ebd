using Core.Cameras.Motion;

namespace Core.Cameras;

/// <summary>What the camera keeps to while a strategy is entered. An axis without parameters uses the defaults.</summary>
public class CameraStrategyParams(
    ICameraMoveParameters? move = null, ICameraRotationParameters? rotation = null, ICameraZoomParameters? zoom = null)
{
    public ICameraMoveParameters? CameraMoveParameters { get; } = move;
    public ICameraRotationParameters? CameraRotationParameters { get; } = rotation;
    public ICameraZoomParameters? CameraZoomParameters { get; } = zoom;
}
