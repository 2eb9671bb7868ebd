using System.Numerics;
using Client.Gameplay.Ringroll.Actor;
using Content.Cameras;

namespace Content.Ringroll;

/// <summary>Keeps the face of a figure in sight: it looks where it walks, but never turns far away from the viewer.</summary>
sealed class FacingViewer : Component
{
    /// <summary>Degrees; models face -z.</summary>
    const float MostAside = 40, TurnSpeed = 420;

    float _yaw = CameraRig.ToViewer;

    protected override void OnLateUpdate(float delta)
    {
        float walk = Yaw();
        float aside = Math.Clamp(MathF.IEEERemainder(walk + 180 - CameraRig.ToViewer, 360), -MostAside, MostAside);
        float wanted = CameraRig.ToViewer + aside;
        _yaw += Math.Clamp(wanted - _yaw, -TurnSpeed * delta, TurnSpeed * delta);
        Transform.LocalRotation = Angles.FromEuler(0, _yaw - walk, 0);
    }

    /// <summary>The direction in which the figure moves over the board, not counting its somersaults.</summary>
    float Yaw()
    {
        if (SceneObject.GetInParents<ActorContainerView>(includeInactive: true) is not { } container) return 0;
        var forward = Vector3.Transform(Vector3.UnitZ, container.Transform.LocalRotation);
        return float.RadiansToDegrees(MathF.Atan2(forward.X, forward.Z));
    }
}
