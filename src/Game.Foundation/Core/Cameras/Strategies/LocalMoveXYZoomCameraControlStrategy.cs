using System.Numerics;
using Core.Cameras.Motion;
using Core.Input;
using Services.Configuration;

namespace Core.Cameras.Strategies;

/// <summary>Dragging moves the world like a picture that faces the camera; a double tap brings back its middle. Two fingers only zoom.</summary>
public sealed class LocalMoveXYZoomCameraControlStrategy(IInputService inputService, ICameraFacade facade, IConfigProxy<CameraMoveConfig> config)
    : HandCameraControlStrategy(inputService, facade, config)
{
    const float ReturnSeconds = 0.2f;

    /// <summary>How the picture is turned. Read on first use, because callers turn the camera only after they have entered this strategy.</summary>
    Quaternion? _facing;

    protected override Vector3 Place
    {
        get => ToPicture(Facade.Mover.CurrentCoords);
        set => Facade.Mover.ActualCameraPosition = Vector3.Transform(value, Facing);
    }

    Quaternion Facing => _facing ??= Facade.CameraInst.Transform.Rotation;

    protected override void OnEnter(CameraStrategyParams? args)
    {
        base.OnEnter(args);
        _facing = null;
    }

    protected override void Tick(InputData input)
    {
        if (!input.IsHoverOverUIElementOnButtonDown && input.DoubleTaps is { } taps && taps.Contains(true))
            Facade.ForceLerpCoordsTo(Vector3.Zero, ReturnSeconds);
        else base.Tick(input);
    }

    protected override Vector3 GetTouchedPlace(Vector2 pixel)
    {
        var camera = Facade.CameraInst;
        float depth = Vector3.Dot(Facade.Mover.CurrentCoords - camera.Transform.Position, camera.Transform.Forward);
        return ToPicture(camera.ScreenToWorld(new(pixel, depth)));
    }

    protected override bool CanDrag(InputData input) => input.DeviceInputData is { TouchesCount: 1 };

    Vector3 ToPicture(Vector3 world) => Vector3.Transform(world, Quaternion.Inverse(Facing));
}
