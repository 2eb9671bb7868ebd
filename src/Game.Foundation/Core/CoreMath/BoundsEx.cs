using System.Numerics;

namespace Core.CoreMath;

/// <summary>A box, borders included.</summary>
public sealed record BoundsEx(float MinX, float MaxX, float MinY, float MaxY, float MinZ, float MaxZ)
{
    public BoundsEx() : this(0, 0, 0, 0, 0, 0) { }

    public Vector3 Center => new((MinX + MaxX) * 0.5f, (MinY + MaxY) * 0.5f, (MinZ + MaxZ) * 0.5f);

    public bool IsInside(Vector3 point) => GetBounded(point) == point;

    public Vector3 GetBounded(Vector3 point) => new(Bound(point.X, MinX, MaxX), Bound(point.Y, MinY, MaxY), Bound(point.Z, MinZ, MaxZ));

    /// <summary>The box as seen along the z axis.</summary>
    public Rect ToRect() => new(MinX, MinY, MaxX - MinX, MaxY - MinY);

    // Not Math.Clamp: it throws when the bounds are the wrong way round, and these come from configuration.
    static float Bound(float value, float min, float max) => value < min ? min : value > max ? max : value;
}
