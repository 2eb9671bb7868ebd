using Core.Cameras;
using Core.Coroutines;

namespace Client.Gameplay.Ringroll.DiceRolling.Chains;

/// <summary>Gives the camera to the player and, if the board comes to rest, glides back until all of it is in view.</summary>
public sealed class IdleCameraChainHandler(
    IRingrollActivity activity, ICameraService cameraService, RollCameras cameras, ICoroutineService coroutineService, ILogsService logsService)
    : ChainHandler(logsService)
{
    /// <summary>Seconds. An automatic roll follows within the pause, and keeps the camera near the token.</summary>
    const float Pause = 0.3f, WayLength = 0.6f;

    protected override void LocalChainStepRun(ChainParams args)
    {
        if (cameraService.ActiveCamera is { } camera)
        {
            camera.ChangeControlType(CameraControlTypeEnum.FreeMoveZoom, new(cameras.IdleMove, cameras.IdleRotation));
            coroutineService.DelayAction(() => GoBack(camera), Pause);
        }
        TryRunNext(args);
    }

    void GoBack(ICameraFacade camera)
    {
        if (!activity.IsActive || camera.CameraControlType != CameraControlTypeEnum.FreeMoveZoom) return;
        camera.ChangeControlType(CameraControlTypeEnum.FreeMoveZoom, new(cameras.IdleMove, cameras.IdleRotation, cameras.IdleZoom));
        camera.ForceLerpCoordsTo(cameras.IdleMove.EnterCoordsOrDefault, WayLength);
        camera.ForceLerpZoomTo(cameras.IdleZoom.ZoomDefault, WayLength, clampToBorders: true);
    }
}
