namespace Core.Cameras.Motion;

/// <summary>How far the camera may turn, in degrees.</summary>
public interface ICameraRotationParameters
{
    bool IsClamped { get; }
    float DefaultX { get; }
    float DefaultY { get; }
    float ClampX(float angle);
    float ClampY(float angle);
}
