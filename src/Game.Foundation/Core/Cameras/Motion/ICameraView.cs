using System.Numerics;

namespace Core.Cameras.Motion;

/// <summary>The rig that carries the camera, with one handle for each kind of motion.</summary>
public interface ICameraView
{
    Camera CameraInst { get; }

    /// <summary>Its place in the world is the camera's position.</summary>
    Transform MoveHandler { get; }

    Transform OffsetHandler { get; }

    /// <summary>Moved along its own z where zooming is a distance.</summary>
    Transform ZoomHandler { get; }

    Transform RotationHandlerX { get; }
    Transform RotationHandlerY { get; }
    Transform RootTransform { get; }

    Transform GetCameraTransform();
    void SetEnable(bool isVisible);
    Vector2 GetMainCameraSize();
    void SetCameraObjectOffset(Vector3 offset);
    void SetAllCamerasEnabled(bool isEnabled);
    void Init(ICameraFacade facade);
}
