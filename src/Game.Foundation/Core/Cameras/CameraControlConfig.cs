using Services.JsonSerialization;

namespace Core.Cameras;

/// <summary>How the camera is controlled in a game mode.</summary>
public sealed record CameraControlConfig
{
    public CameraControlConfig() { }

    public CameraControlConfig(CameraControlTypeEnum controlType) => ControlTypeName = controlType.ToString();

    [JsonMember("controlType")]
    public string ControlTypeName { get; init; } = nameof(CameraControlTypeEnum.DragX);

    /// <summary>Throws for a name that is none of the enumeration.</summary>
    public CameraControlTypeEnum ControlType => Enum.Parse<CameraControlTypeEnum>(ControlTypeName);
}
