using System.Numerics;
using Core.Cameras.Motion;

namespace Core.Cameras;

/// <summary>
/// The only way to move, turn and zoom the camera of the game world. Where nothing else is said, a move or zoom glides to its target;
/// turning applies at once.
/// </summary>
public interface ICameraFacade
{
    /// <summary>Factor on the speed of dragging.</summary>
    float MoveSpeedMult { get; set; }

    bool IsOn { get; }

    /// <summary>Whether the player may control the camera at all; the switches of the axes count only then.</summary>
    bool IsControlable { get; set; }

    bool IsMoveControlable { get; set; }
    bool IsRotationControlable { get; set; }
    bool IsZoomControlable { get; set; }

    Vector3 CameraPosition { get; set; }

    /// <summary>Degrees: the horizontal and the vertical angle, and 0.</summary>
    Vector3 CameraRotation { get; set; }

    CameraControlModel CameraControlModel { get; }
    Camera CameraInst { get; }
    CameraControlTypeEnum CameraControlType { get; }
    ICameraMover Mover { get; }
    ICameraRotator Rotator { get; }
    ICameraView CameraView { get; }

    void ChangeControlType(CameraControlTypeEnum controlType, CameraStrategyParams? args);

    void SetMoveParameters(ICameraMoveParameters? parameters);
    void SetRotationParameters(ICameraRotationParameters? parameters);

    /// <summary>New parameters also bring their default zoom.</summary>
    void SetZoomParameters(ICameraZoomParameters? parameters);

    /// <summary>Ends forced moves and zooms and goes back to the defaults of all axes.</summary>
    void ResetToDefaultImmediate();

    void SetCameraCoords(Vector3 newCoords);

    /// <summary>One step of a drag along a direction, scaled by speed.</summary>
    void MoveCamera(Vector3 moveDir);

    void LookAroundByDelta(float deltaHor, float deltaVert);
    void RotateCamera((float Horizontal, float Vertical) delta);
    Transform GetCameraTransform();

    /// <summary>One step of zoom, scaled by speed and kept in range.</summary>
    void ChangeZoom(float delta);

    void SetZoom(float val, bool clampToBorders);

    /// <summary>As the camera shows it now.</summary>
    float GetZoom();

    /// <summary>Smallest and largest.</summary>
    Vector2 GetZoomRange();

    float GetRelativeZoom();

    /// <summary>0 to 1 within the range.</summary>
    float GetZoomNormalized();

    /// <summary>Glides to a zoom in this time. The player has no say in the zoom meanwhile.</summary>
    void ForceLerpZoomTo(float newZoom, float durationSec, bool clampToBorders);

    /// <summary>Glides to a place in this time. The player cannot move the camera meanwhile.</summary>
    void ForceLerpCoordsTo(Vector3 newCoords, float durationSec);

    void SetEnable(bool isVisible);

    /// <summary>Width and height of what an orthographic camera shows.</summary>
    Vector2 GetMainCameraSize();

    /// <summary>Moves the camera within its rig, at once.</summary>
    void SetCameraObjectOffset(Vector3 cameraOffset);

    /// <summary>Position, rotation and zoom, the zoom kept in range.</summary>
    void SetRTZ(Vector3 position, Vector2 rotation, float zoom);
}
