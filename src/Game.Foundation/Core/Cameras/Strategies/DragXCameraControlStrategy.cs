using Core.Input;

namespace Core.Cameras.Strategies;

/// <summary>Dragging moves the camera to the left and right.</summary>
public sealed class DragXCameraControlStrategy(IInputService inputService, ICameraFacade facade)
    : BaseCameraControlStrategy(inputService, facade)
{
    protected override void Tick(InputData input)
    {
        if (!input.IsHoverOverUIElement && IsDragged(input) && IsMoveControllable) Facade.MoveCamera(new(input.PointerDeltaScreenCoords.X, 0, 0));
    }
}
