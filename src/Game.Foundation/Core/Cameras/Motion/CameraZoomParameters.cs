using Services.Configuration;

namespace Core.Cameras.Motion;

public interface ICameraZoomParameters
{
    float Clamp(float zoom);
    float ZoomMin { get; }
    float ZoomMax { get; }
    float ZoomDefault { get; }
    float LerpSpeed { get; }
    bool UseLerp { get; }
    bool IsOrthographic { get; }
    ZoomModeEnum ZoomModeParsed { get; }
    float Speed { get; }
}

/// <inheritdoc cref="CameraMoveParameters"/>
public sealed class CameraZoomParameters(IConfigProxy<ZoomParametersConfig> config) : ICameraZoomParameters
{
    public float ZoomMin => config.Config.ZoomMin;
    public float ZoomMax => config.Config.ZoomMax;
    public float ZoomDefault => config.Config.ZoomDefault;
    public float LerpSpeed => config.Config.LerpSpeed;
    public bool UseLerp => LerpSpeed > 0;
    public bool IsOrthographic => config.Config.IsOrthographic;
    public ZoomModeEnum ZoomModeParsed => config.Config.ZoomModeParsed;
    public float Speed => config.Config.Speed;

    public float Clamp(float zoom) => zoom < ZoomMin ? ZoomMin : zoom > ZoomMax ? ZoomMax : zoom;
}

/// <summary>A zoom whose limits are worked out anew at every call.</summary>
public sealed class CustomCameraZoomParameters(
    Func<ZoomModeEnum> zoomMode,
    Func<float> min,
    Func<float> max,
    Func<float> defaultZoom,
    Func<float> lerpSpeed,
    Func<bool> useLerp,
    Func<float> speed,
    Func<bool> isOrthographic) : ICameraZoomParameters
{
    public float ZoomMin => min();
    public float ZoomMax => max();
    public float ZoomDefault => defaultZoom();
    public float LerpSpeed => lerpSpeed();
    public bool UseLerp => useLerp();
    public bool IsOrthographic => isOrthographic();
    public ZoomModeEnum ZoomModeParsed => zoomMode();
    public float Speed => speed();

    public float Clamp(float zoom) => zoom < ZoomMin ? ZoomMin : zoom > ZoomMax ? ZoomMax : zoom;
}
