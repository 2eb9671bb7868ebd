using Core.Input;

namespace Core.Cameras.Strategies;

/// <summary>Dragging moves the camera along x and y.</summary>
public sealed class ZoomDragXYCameraControlStrategy(IInputService inputService, ICameraFacade facade)
    : BaseCameraControlStrategy(inputService, facade)
{
    protected override void Tick(InputData input)
    {
        if (input.IsHoverOverUIElement) return;
        Zoom(input);
        if (IsDragged(input) && IsMoveControllable) Facade.MoveCamera(new(input.PointerDeltaScreenCoords, 0));
    }
}
