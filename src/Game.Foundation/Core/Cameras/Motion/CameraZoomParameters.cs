using Services.Configuration;

namespace Core.Cameras.Motion;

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
