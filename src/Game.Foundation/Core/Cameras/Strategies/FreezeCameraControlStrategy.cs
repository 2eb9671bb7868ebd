using Core.Cameras.Motion;
using Core.Input;

namespace Core.Cameras.Strategies;

/// <summary>The camera takes the parameters and stands still.</summary>
public sealed class FreezeCameraControlStrategy(IInputService inputService, ICameraFacade facade)
    : BaseCameraControlStrategy(inputService, facade)
{
    protected override void Tick(InputData input)
    {
    }

    public sealed class Params(
        ICameraMoveParameters? move = null, ICameraRotationParameters? rotation = null, ICameraZoomParameters? zoom = null)
        : CameraStrategyParams(move, rotation, zoom);
}
