namespace Core.Cameras;

public enum CameraState
{
    None = 0,
    Disabled = 1,
    Acitve = 2,
}
