namespace Core.Cameras;

public sealed record CameraCommonConfig
{
    /// <summary>Names of the layers that the camera draws.</summary>
    public string[] CullingMaskLayers { get; init; } = [];
}
