using Core.Cameras;
using Core.UI;

namespace Client.Gameplay.Merge2.Merge2Field.Views;

/// <summary>Turns its object towards the camera of the game world. On an axis that is off, the distance to the camera is ignored.</summary>
public sealed class LookAtCameraComponent : SceneBehaviourEx
{
    Transform? _camera;

    public bool IsReverse { get; set; }
    public bool LookAtX { get; set; } = true;
    public bool LookAtY { get; set; } = true;
    public bool LookAtZ { get; set; }

    public void SetLookAtXYZ(bool isOn) => SetLookAtXYZ(isOn, isOn, isOn);

    /// <summary>Turns at once: a flat picture would be seen edge-on for a frame.</summary>
    public void SetLookAtXYZ(bool x, bool y, bool z)
    {
        (LookAtX, LookAtY, LookAtZ) = (x, y, z);
        Turn();
    }

    protected override void OnEnabled() => Turn();

    /// <summary>Comes after everything that moves the object.</summary>
    protected override void OnLateUpdate(float delta) => Turn();

    void Turn()
    {
        if (!_camera.Exists()) _camera = (GlobalRegs.Regs.Resolve<ICameraService>()?.ActiveCamera?.CameraInst ?? Camera.Active)?.Transform;
        if (_camera is null) return;
        var (own, target) = (Transform.Position, _camera.Position);
        Transform.LookAt(
            new(LookAtX ? target.X : own.X, LookAtY ? target.Y : own.Y, LookAtZ ? target.Z : own.Z),
            IsReverse ? -System.Numerics.Vector3.UnitY : System.Numerics.Vector3.UnitY);
    }
}
