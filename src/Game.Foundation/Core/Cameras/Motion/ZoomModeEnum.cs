namespace Core.Cameras.Motion;

/// <summary>What zooming changes: the field of view, the distance, both, or the size of an orthographic picture.</summary>
public enum ZoomModeEnum
{
    None = 0,
    ByFOV = 1,
    ByDistance = 2,
    ByDistanceAndFOV = 3,
    ByOrthographicSize = 30,
}
