using Services.Configuration;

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

/// <inheritdoc cref="CameraMoveParameters"/>
public sealed class CameraRotationParameters(IConfigProxy<RotationParametersConfig> config) : ICameraRotationParameters
{
    public bool IsClamped => config.Config.IsClamped;
    public float DefaultX => config.Config.DefaultX;
    public float DefaultY => config.Config.DefaultY;

    public float ClampX(float angle) => ClampAngle(angle, config.Config.MinX, config.Config.MaxX);
    public float ClampY(float angle) => ClampAngle(angle, config.Config.MinY, config.Config.MaxY);

    /// <summary>Clamps an angle. Beyond 360 degrees, it is first brought back by one full turn.</summary>
    public float ClampAngle(float angle, float min, float max)
    {
        if (!IsClamped) return angle;
        if (angle < -360) angle += 360;
        if (angle > 360) angle -= 360;
        return angle < min ? min : angle > max ? max : angle;
    }
}
