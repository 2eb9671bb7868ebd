using System.Numerics;
using Core.Cameras.Motion;
using Core.Input;
using Services.Configuration;

namespace Core.Cameras.Strategies;

/// <summary>Dragging moves the ground.</summary>
public sealed class FreeMoveZoomCameraControlStrategy(IInputService inputService, ICameraFacade facade, IConfigProxy<CameraMoveConfig> config)
    : HandCameraControlStrategy(inputService, facade, config)
{
    protected override Vector3 Place
    {
        get => Facade.Mover.CurrentCoords;
        set => Facade.Mover.ActualCameraPosition = value;
    }

    protected override Vector3 GetTouchedPlace(Vector2 pixel)
    {
        var ray = Facade.CameraInst.ScreenRay(pixel);
        return ray.TryHitGround(Place.Y, out var ground) ? ground : ray.At(Facade.CameraInst.Far);
    }

    public sealed class Params(
        ICameraMoveParameters? move = null, ICameraRotationParameters? rotation = null, ICameraZoomParameters? zoom = null)
        : CameraStrategyParams(move, rotation, zoom);
}
