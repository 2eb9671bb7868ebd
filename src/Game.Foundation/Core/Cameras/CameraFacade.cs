using System.Collections;
using System.Numerics;
using Core.Cameras.Motion;
using Core.Coroutines;
using Services.Configuration;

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

    /// <summary>Also goes to the default zoom of the new parameters.</summary>
    void SetZoomParameters(ICameraZoomParameters? parameters);

    /// <summary>Ends forced moves and zooms and goes back to the defaults of all axes. Despite its name, place and zoom glide there.</summary>
    void ResetToDefaultImmediate();

    void SetCameraCoords(Vector3 newCoords);

    /// <summary>One step of a drag along a direction, scaled by speed.</summary>
    void MoveCamera(Vector3 moveDir);

    void LookAroundByDelta(float deltaHor, float deltaVert);
    void RotateCamera((float Horizontal, float Vertical) delta);

    /// <summary>The root of its rig, not the camera itself.</summary>
    Transform GetCameraTransform();

    /// <summary>One step of zoom, scaled by speed and kept in range.</summary>
    void ChangeZoom(float delta);

    void SetZoom(float val, bool clampToBorders);

    /// <summary>The current zoom, also in the middle of a glide.</summary>
    float GetZoom();

    /// <summary>Smallest and largest.</summary>
    Vector2 GetZoomRange();

    float GetRelativeZoom();

    /// <summary>0 to 1 within the range.</summary>
    float GetZoomNormalized();

    /// <summary>Glides to a zoom in this time. The player cannot zoom meanwhile.</summary>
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

public sealed class CameraFacade : ICameraFacade, IDisposable
{
    readonly ICameraZoomer _zoomer;
    readonly IEnabledService _enabledService;
    readonly EngineEvent<CameraState> _stateChanged = new();
    readonly ForcedMotion _forcedMove, _forcedZoom;

    public CameraFacade(
        ICameraView view,
        ICameraMover mover,
        ICameraRotator rotator,
        ICameraZoomer zoomer,
        CameraControlModel controlModel,
        IEnabledService enabledService,
        ICoroutineService coroutineService,
        IConfigProxy<CameraCommonConfig> config)
    {
        (CameraView, Mover, Rotator, _zoomer, CameraControlModel, _enabledService) = (view, mover, rotator, zoomer, controlModel, enabledService);
        _forcedMove = new(coroutineService, isFree => IsMoveControlable = isFree);
        _forcedZoom = new(coroutineService, isFree => IsZoomControlable = isFree);
        CameraInst.Mask = Layers.Mask(config.Config.CullingMaskLayers);
        enabledService.EnabledChanged += SetEnable;
        SetEnable(enabledService.IsActive);
    }

    public ICameraView CameraView { get; }
    public ICameraMover Mover { get; }
    public ICameraRotator Rotator { get; }
    public CameraControlModel CameraControlModel { get; }
    public Camera CameraInst => CameraView.CameraInst;
    public CameraState CameraState { get; private set; }
    public bool IsOn { get; private set; } = true;

    public void Dispose() => _enabledService.EnabledChanged -= SetEnable;

    public void SetEnable(bool isVisible)
    {
        IsOn = isVisible;
        CameraView.SetEnable(isVisible);
    }

    public void AddOnStateChanged(Action<CameraState> listener) => _stateChanged.AddListener(listener);

    public void SetState(CameraState state)
    {
        CameraState = state;
        _stateChanged.Invoke(state);
    }

    // ---- the player's control --------------------------------------------------------------

    public CameraControlTypeEnum CameraControlType => CameraControlModel.ControlType;
    public bool IsControlable { get => CameraControlModel.IsControlable; set => CameraControlModel.IsControlable = value; }
    public bool IsMoveControlable { get => CameraControlModel.IsMoveControlable; set => CameraControlModel.IsMoveControlable = value; }
    public bool IsRotationControlable { get => CameraControlModel.IsRotationControlable; set => CameraControlModel.IsRotationControlable = value; }
    public bool IsZoomControlable { get => CameraControlModel.IsZoomControlable; set => CameraControlModel.IsZoomControlable = value; }

    public void ChangeControlType(CameraControlTypeEnum controlType, CameraStrategyParams? args) => CameraControlModel.SetControlType(controlType, args);
    public void SetMoveParameters(ICameraMoveParameters? parameters) => Mover.SetMoveParameters(parameters);
    public void SetRotationParameters(ICameraRotationParameters? parameters) => Rotator.SetRotationParameters(parameters);

    public void SetZoomParameters(ICameraZoomParameters? parameters)
    {
        // A glide that the mode before has begun would go on in this one.
        _forcedZoom.Stop();
        _zoomer.SetZoomParameters(parameters);
    }

    public void ResetToDefaultImmediate()
    {
        _forcedMove.Stop();
        _forcedZoom.Stop();
        Mover.ResetToDefault();
        Rotator.ResetToDefault();
        _zoomer.ResetToDefault();
    }

    // ---- place and direction ---------------------------------------------------------------

    public float MoveSpeedMult { get => Mover.CustomSpeedMult; set => Mover.CustomSpeedMult = value; }
    public Vector3 CameraPosition { get => Mover.ActualCameraPosition; set => Mover.SetCameraPosition(value); }
    public Vector3 CameraRotation { get => Rotator.CameraRotation; set => Rotator.CameraRotation = value; }

    public void SetCameraCoords(Vector3 newCoords) => Mover.SetCameraPosition(newCoords);
    public void MoveCamera(Vector3 moveDir) => Mover.MoveCamera(moveDir);
    public void SetCameraRotation(Vector3 targetRotation) => CameraRotation = targetRotation;
    public void LookAroundByDelta(float deltaHor, float deltaVert) => Rotator.LookAroundByDelta(deltaHor, deltaVert);
    public void RotateCamera((float Horizontal, float Vertical) delta) => Rotator.LookAroundByDelta(delta.Horizontal, delta.Vertical);
    public Transform GetCameraTransform() => CameraView.GetCameraTransform();
    public Vector2 GetMainCameraSize() => CameraView.GetMainCameraSize();
    public void SetCameraObjectOffset(Vector3 cameraOffset) => CameraView.SetCameraObjectOffset(cameraOffset);

    public void SetRTZ(Vector3 position, Vector2 rotation, float zoom)
    {
        CameraPosition = position;
        SetZoom(zoom, clampToBorders: true);
        CameraRotation = new(rotation, 0);
    }

    public void ForceLerpCoordsTo(Vector3 newCoords, float durationSec)
    {
        var start = Mover.ActualCameraPosition;
        _forcedMove.Start(durationSec, share => Mover.ActualCameraPosition = Lerper.Lerp(start, newCoords, share));
    }

    // ---- zoom ------------------------------------------------------------------------------

    public void ChangeZoom(float delta) => _zoomer.ChangeZoom(delta);
    public void SetZoom(float val, bool clampToBorders) => _zoomer.SetZoom(val, clampToBorders);
    public float GetZoom() => _zoomer.GetZoom();
    public Vector2 GetZoomRange() => _zoomer.GetZoomRange();
    public float GetRelativeZoom() => _zoomer.GetZoomRelative();
    public float GetZoomNormalized() => _zoomer.GetZoomNormalized();

    public void ForceLerpZoomTo(float newZoom, float durationSec, bool clampToBorders)
    {
        var range = GetZoomRange();
        float start = GetZoom(), target = clampToBorders ? MathF.Min(MathF.Max(newZoom, range.X), range.Y) : newZoom;
        _forcedZoom.Start(durationSec, share => _zoomer.SetZoomValue(Lerper.Lerp(start, target, share)));
    }

    /// <summary>A glide during which the player has no control over the axis.</summary>
    sealed class ForcedMotion(ICoroutineService coroutineService, Action<bool> setControlable)
    {
        Routine? _motion, _handBack;

        /// <param name="durationSec">With 0 the target is reached at once.</param>
        /// <param name="show">Called in each frame with the share of the way, up to 1.</param>
        public void Start(float durationSec, Action<float> show)
        {
            Stop();
            setControlable(false);
            _motion = coroutineService.StartCoroutine(Move(durationSec, show));
            _handBack = coroutineService.DelayAction(() => setControlable(true), durationSec);
        }

        public void Stop()
        {
            if (_handBack is { IsRunning: true }) setControlable(true);
            coroutineService.StopCoroutine(_motion);
            coroutineService.StopCoroutine(_handBack);
        }

        static IEnumerator Move(float durationSec, Action<float> show)
        {
            for (float elapsed = EngineTime.Delta; elapsed < durationSec; elapsed += EngineTime.Delta)
            {
                show(elapsed / durationSec);
                yield return null;
            }
            show(1);
        }
    }
}

public enum CameraState
{
    None = 0,
    Disabled = 1,
    Acitve = 2,
}
