using Core.Cameras;
using Core.Cameras.Strategies;
using Core.Utilities;
using Services.Debugging.RuntimeDebugs;

namespace Client.Cameras;

public sealed class DebugPanelConfigurer_Camera(ICameraService cameraService) : DebugPanelConfigurer
{
    SceneObject? _followTarget;

    protected override string ROOT => "Camera/";

    protected override void AddPanelToConsole(IDebugConsole console) =>
        console.AddAction(ROOT, "CAMERA_CONTROL", () => $"CAMERA_CONTROL_{cameraService.ActiveCamera?.CameraControlType}", SwitchToNext);

    void SwitchToNext()
    {
        if (cameraService.ActiveCamera is not { } camera) return;
        var next = EnumUtils.GetNext(camera.CameraControlType);
        camera.ChangeControlType(next, next switch
        {
            CameraControlTypeEnum.FreeMoveZoom or CameraControlTypeEnum.Freeze or CameraControlTypeEnum.FreeRotateZoom
                or CameraControlTypeEnum.LocalMoveXYZoom => new CameraStrategyParams(),
            CameraControlTypeEnum.Follow => FollowNewTarget(),
            _ => null,
        });
    }

    /// <summary>At the world's origin, to be moved about by whoever tests.</summary>
    FollowCameraControlStrategy.Params FollowNewTarget()
    {
        _followTarget?.Destroy();
        var target = _followTarget = new("followTarget");
        return new(() => target.Transform.Position);
    }
}
