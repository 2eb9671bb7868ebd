using Core.Cameras;
using Core.Cameras.Motion;

namespace Client.Gameplay.Ringroll.DiceRolling.Chains;

/// <summary>Gives the camera back to the player.</summary>
public sealed class IdleCameraChainHandler(
    ICameraService cameraService, ICameraMoveParameters move, ICameraRotationParameters rotation, ILogsService logsService) : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        cameraService.ActiveCamera?.ChangeControlType(CameraControlTypeEnum.FreeMoveZoom, new(move, rotation));
        TryRunNext(args);
    }
}
