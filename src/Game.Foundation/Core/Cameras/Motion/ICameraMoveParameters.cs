using System.Numerics;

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

    /// <summary>Where the camera goes when these parameters take over.</summary>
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
