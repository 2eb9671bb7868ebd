namespace Core.Cameras;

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

    /// <summary>Asking for the active type enters it anew with these parameters.</summary>
    public void SetControlType(CameraControlTypeEnum controlType, CameraStrategyParams? args)
    {
        ControlType = controlType;
        _current?.Exit();
        _current = _strategies.GetValueOrDefault(controlType);
        _current?.Enter(args);
    }
}
