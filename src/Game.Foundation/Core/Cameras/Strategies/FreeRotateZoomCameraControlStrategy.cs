using Core.Cameras.Motion;
using Core.Input;

namespace Core.Cameras.Strategies;

/// <summary>Dragging turns the camera to the left and right. The interface is not in the way.</summary>
public sealed class FreeRotateZoomCameraControlStrategy(IInputService inputService, ICameraFacade facade)
    : BaseCameraControlStrategy(inputService, facade)
{
    protected override void Tick(InputData input)
    {
        Zoom(input);
        Rotate(input);
    }

    public sealed class Params(
        ICameraMoveParameters? move = null, ICameraRotationParameters? rotation = null, ICameraZoomParameters? zoom = null)
        : CameraStrategyParams(move, rotation, zoom);
}
