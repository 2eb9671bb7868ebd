namespace Core.Cameras.Motion;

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
