using System.Numerics;
using Services.Configuration;

namespace Core.Cameras.Motion;

/// <summary>Where the camera may be. Without bounds every place is inside.</summary>
public interface ICameraMoveParameters
{
    float SpeedMult { get; }
    float LerpSpeed { get; }
    bool UseLerp { get; }

    /// <summary>Middle of the soft bounds.</summary>
    Vector3 CenterCoords { get; }

    CameraMoveBounds? MoveBounds { get; }

    /// <summary>The camera's default place. If it is null, a reset leaves the camera where it is.</summary>
    Vector3? EnterCoordsOrNull { get; }

    Vector3 EnterCoordsOrDefault { get; }

    bool IsInsideSoftBounds(Vector3 coords);
    bool IsInsideHardBounds(Vector3 coords);
    Vector3 GetSoftBoundedPosition(Vector3 coords);
    Vector3 GetHardBoundedPosition(Vector3 coords);

    /// <summary>0 inside the soft bounds, rising to 1 at the hard ones.</summary>
    float GetSoftToHardNormalizedPercent(Vector3 coords);

    Rect GetSoftBoundsRect();
}

/// <summary>Read from the configuration at every call, so that an update of it counts at once.</summary>
public sealed class CameraMoveParameters(IConfigProxy<MoveParametersConfig> config, Func<Vector3?>? enterPosition = null) : ICameraMoveParameters
{
    public float SpeedMult => config.Config.SpeedMult;
    public float LerpSpeed => config.Config.LerpSpeed;
    public bool UseLerp => LerpSpeed > 0;
    public CameraMoveBounds? MoveBounds => config.Config.MoveBounds;
    public Vector3 CenterCoords => MoveBounds?.SoftBounds.Center ?? Vector3.Zero;
    public Vector3? EnterCoordsOrNull => enterPosition?.Invoke();
    public Vector3 EnterCoordsOrDefault => EnterCoordsOrNull ?? Vector3.Zero;

    public bool IsInsideSoftBounds(Vector3 coords) => MoveBounds?.SoftBounds.IsInside(coords) ?? true;
    public bool IsInsideHardBounds(Vector3 coords) => MoveBounds?.HardBounds.IsInside(coords) ?? true;
    public Vector3 GetSoftBoundedPosition(Vector3 coords) => MoveBounds?.SoftBounds.GetBounded(coords) ?? coords;
    public Vector3 GetHardBoundedPosition(Vector3 coords) => MoveBounds?.HardBounds.GetBounded(coords) ?? coords;
    public Rect GetSoftBoundsRect() => MoveBounds?.SoftBounds.ToRect() ?? default;

    public float GetSoftToHardNormalizedPercent(Vector3 coords)
    {
        if (MoveBounds is not { SoftBounds: var soft, HardBounds: var hard }) return 0;
        return MathF.Max(
            Share(coords.X, soft.MinX, soft.MaxX, hard.MinX, hard.MaxX),
            MathF.Max(
                Share(coords.Y, soft.MinY, soft.MaxY, hard.MinY, hard.MaxY),
                Share(coords.Z, soft.MinZ, soft.MaxZ, hard.MinZ, hard.MaxZ)));

        static float Share(float at, float softMin, float softMax, float hardMin, float hardMax)
        {
            var (from, to) = at > softMax ? (softMax, hardMax) : (softMin, hardMin);
            bool isOutside = at < softMin || at > softMax;
            return isOutside && from != to ? Math.Clamp((at - from) / (to - from), 0, 1) : 0;
        }
    }
}
