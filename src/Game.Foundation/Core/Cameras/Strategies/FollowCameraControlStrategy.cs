using System.Numerics;
using Core.Cameras.Motion;
using Core.Input;

namespace Core.Cameras.Strategies;

/// <summary>The camera follows something, whatever the player does.</summary>
public sealed class FollowCameraControlStrategy(IInputService inputService, ICameraFacade facade) : BaseCameraControlStrategy(inputService, facade)
{
    Func<Vector3>? _targetCoordsGetter;

    protected override void OnEnter(CameraStrategyParams? args)
    {
        _targetCoordsGetter = (args as Params)?.TargetCoordsGetter;
        if (args is null or Params) return;
        Facade.SetMoveParameters(null);
        Facade.SetRotationParameters(null);
        Facade.SetZoomParameters(null);
    }

    protected override void Tick(InputData input)
    {
        if (_targetCoordsGetter is { } getCoords && IsMoveControllable) Facade.CameraPosition = getCoords();
    }

    /// <param name="targetCoordsGetter">Asked in every frame; without it the camera stands still.</param>
    public sealed class Params(
        Func<Vector3>? targetCoordsGetter,
        ICameraZoomParameters? zoom = null,
        ICameraMoveParameters? move = null,
        ICameraRotationParameters? rotation = null) : CameraStrategyParams(move, rotation, zoom)
    {
        public Func<Vector3>? TargetCoordsGetter { get; } = targetCoordsGetter;
    }

    public sealed record Config;
}
