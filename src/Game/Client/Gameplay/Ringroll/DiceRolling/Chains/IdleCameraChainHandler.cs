using Core.Cameras;

namespace Client.Gameplay.Ringroll.DiceRolling.Chains;

/// <summary>Gives the camera back to the player, where it is.</summary>
public sealed class IdleCameraChainHandler(ICameraService cameraService, RollCameras cameras, ILogsService logsService) : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        cameraService.ActiveCamera?.ChangeControlType(CameraControlTypeEnum.FreeMoveZoom, new(cameras.IdleMove, cameras.IdleRotation));
        TryRunNext(args);
    }
}
