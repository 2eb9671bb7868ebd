using System.Numerics;

namespace Core.Cameras.Motion;

/// <summary>The rig that carries the camera, with one handle for each kind of motion.</summary>
public interface ICameraView
{
    Camera CameraInst { get; }

    /// <summary>Its place in the world is the camera's position.</summary>
    Transform MoveHandler { get; }

    Transform OffsetHandler { get; }

    /// <summary>Moved along its own z axis when zooming changes the distance.</summary>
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

/// <summary>Root of the camera's rig. The template says which of its parts is which handle.</summary>
public sealed class CameraView : Component, ICameraView
{
    public required Camera CameraInst { get; init; }
    public required Transform MoveHandler { get; init; }
    public required Transform OffsetHandler { get; init; }
    public required Transform ZoomHandler { get; init; }
    public required Transform RotationHandlerX { get; init; }
    public required Transform RotationHandlerY { get; init; }
    public Transform RootTransform => Transform;

    public Transform GetCameraTransform() => Transform;

    public void SetEnable(bool isVisible)
    {
        if (CameraInst.Exists()) CameraInst.Enabled = isVisible;
    }

    public void SetAllCamerasEnabled(bool isEnabled) => SetEnable(isEnabled);

    public Vector2 GetMainCameraSize() => 2 * CameraInst.OrthographicSize * new Vector2(Screen.Width / (float)Screen.Height, 1);

    public void SetCameraObjectOffset(Vector3 offset) => CameraInst.Transform.LocalPosition = offset;

    public void Init(ICameraFacade facade) { }
}
