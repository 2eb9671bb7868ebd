using Core.Input;

namespace Core.Cameras.Strategies;

/// <summary>The camera stays in its place.</summary>
public sealed class ZoomOnlyCameraControlStrategy(IInputService inputService, ICameraFacade facade)
    : BaseCameraControlStrategy(inputService, facade)
{
    protected override void Tick(InputData input)
    {
        if (!input.IsHoverOverUIElement) Zoom(input);
    }
}
