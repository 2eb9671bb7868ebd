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
