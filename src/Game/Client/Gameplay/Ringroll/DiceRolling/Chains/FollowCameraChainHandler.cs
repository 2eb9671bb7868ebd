using System.Numerics;
using Core.Cameras;
using Core.Cameras.Motion;
using Core.Cameras.Strategies;

namespace Client.Gameplay.Ringroll.DiceRolling.Chains;

/// <summary>Lets the camera follow something from now on.</summary>
/// <param name="followCoordsGetter">Asked in every frame.</param>
public sealed class FollowCameraChainHandler(
    Func<Vector3> followCoordsGetter, ICameraService cameraService, ICameraZoomParameters zoom, ICameraMoveParameters move, ICameraRotationParameters rotation,
    ILogsService logsService) : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        if (cameraService.ActiveCamera is { } camera)
        {
            camera.ChangeControlType(CameraControlTypeEnum.Follow, new FollowCameraControlStrategy.Params(followCoordsGetter, zoom, move, rotation));
            // It may still be gliding somewhere else.
            camera.ResetToDefaultImmediate();
        }
        TryRunNext(args);
    }
}
