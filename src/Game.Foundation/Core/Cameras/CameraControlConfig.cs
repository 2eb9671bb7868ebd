namespace Core.Cameras;

/// <summary>How the camera is controlled in a game mode. A remote value with a name that is none of the enumeration can't be read, and the default counts.</summary>
public sealed record CameraControlConfig
{
    public CameraControlConfig() { }

    public CameraControlConfig(CameraControlTypeEnum controlType) => ControlType = controlType;

    public CameraControlTypeEnum ControlType { get; init; }
}
