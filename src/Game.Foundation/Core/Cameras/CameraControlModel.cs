using Core.Cameras.Motion;
using Services.JsonSerialization;

namespace Core.Cameras;

/// <summary>Turns touches into motion of the camera while it is entered.</summary>
public interface ICameraControlStrategy : IDisposable
{
    void Enter(CameraStrategyParams? args);
    void Exit();
}

/// <summary>Which control strategy is entered, and which axes the player may move.</summary>
public sealed class CameraControlModel
{
    IReadOnlyDictionary<CameraControlTypeEnum, ICameraControlStrategy> _strategies = new Dictionary<CameraControlTypeEnum, ICameraControlStrategy>();
    ICameraControlStrategy? _current;

    /// <summary>The one last asked for, whether or not there is a strategy for it.</summary>
    public CameraControlTypeEnum ControlType { get; private set; }

    public bool IsControlable { get; set; } = true;
    public bool IsMoveControlable { get; set; } = true;
    public bool IsZoomControlable { get; set; } = true;
    public bool IsRotationControlable { get; set; } = true;

    public void Init(IReadOnlyDictionary<CameraControlTypeEnum, ICameraControlStrategy> strategies) => _strategies = strategies;

    /// <summary>If this type is already active, its strategy is left and entered again with the new parameters.</summary>
    public void SetControlType(CameraControlTypeEnum controlType, CameraStrategyParams? args)
    {
        ControlType = controlType;
        _current?.Exit();
        _current = _strategies.GetValueOrDefault(controlType);
        _current?.Enter(args);
    }
}

/// <summary>Limits and speeds of the camera while a strategy is entered. An axis without parameters uses the defaults.</summary>
public class CameraStrategyParams(
    ICameraMoveParameters? move = null, ICameraRotationParameters? rotation = null, ICameraZoomParameters? zoom = null)
{
    public ICameraMoveParameters? CameraMoveParameters { get; } = move;
    public ICameraRotationParameters? CameraRotationParameters { get; } = rotation;
    public ICameraZoomParameters? CameraZoomParameters { get; } = zoom;
}

/// <summary>What the player's touches do to the camera. Configurations contain the names.</summary>
[JsonByName]
public enum CameraControlTypeEnum
{
    DragX = 0,
    ZoomDragXY = 1,
    FreeMoveZoom = 2,
    ZoomOnly = 3,
    RotateX = 4,
    Follow = 5,
    Freeze = 6,
    FreeRotateZoom = 7,
    LocalMoveXYZoom = 8,
}
