using Core.Cameras;
using Core.Cameras.Motion;

namespace Client.Gameplay.Ringroll.DiceRolling.Chains;

/// <summary>Shows the whole board again, and gives the camera back to the player.</summary>
public sealed class IdleCameraChainHandler(
    ICameraService cameraService, ICameraMoveParameters move, ICameraRotationParameters rotation, ILogsService logsService) : ChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        if (cameraService.ActiveCamera is { } camera)
        {
            camera.ChangeControlType(CameraControlTypeEnum.FreeMoveZoom, new(move, rotation));
            camera.Mover.ResetToDefault();
        }
        TryRunNext(args);
    }
}
