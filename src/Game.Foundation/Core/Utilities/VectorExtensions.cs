using System.Numerics;

namespace Core.Utilities;

/// <summary>
/// Converts between points on the ground (x, z), on the screen (x, y) and in space. N stands for the coordinate that the 2D point doesn't have.
/// </summary>
public static class VectorExtensions
{
    const float MIN_RESCALE_THRESHOLD = 0.001f;

    public static Vector3 SetX(this Vector3 point, float newX) => point with { X = newX };
    public static Vector3 SetY(this Vector3 point, float newY) => point with { Y = newY };
    public static Vector3 SetZ(this Vector3 point, float newZ) => point with { Z = newZ };

    public static Vector2 ToVector2XY(this Vector3 point) => new(point.X, point.Y);
    public static Vector2 ToVector2XZ(this Vector3 point) => new(point.X, point.Z);
    public static Vector3 ToVector3XNY(this Vector2 point, float n = 0) => new(point.X, n, point.Y);
    public static Vector3 ToVector3XYN(this Vector2 point, float n = 0) => new(point.X, point.Y, n);

    /// <summary>Clamps each coordinate to the range from 0 to its maximum.</summary>
    public static Vector2 Clamp(this Vector2 point, float maxX, float maxY) => Vector2.Clamp(point, Vector2.Zero, new(maxX, maxY));

    /// <summary>
    /// Whether the point is further from the origin than the bounds. If so, the result is brought back along one axis only: x first.
    /// </summary>
    public static bool IsPointOutOfBoundsXZ(this Vector3 point, Vector3 bounds, out Vector3 boundedResult)
    {
        boundedResult = MathF.Abs(point.X) > bounds.X ? point with { X = MathF.CopySign(bounds.X, point.X) }
            : MathF.Abs(point.Z) > bounds.Z ? point with { Z = MathF.CopySign(bounds.Z, point.Z) }
            : point;
        return boundedResult != point;
    }

    /// <summary>Stretches the points about the origin until they are as large as the scale; null when there are none.</summary>
    /// <param name="points">The points.</param>
    /// <param name="scale">The new size.</param>
    /// <param name="useRatio">Measures both axes by the larger one, so that the shape stays.</param>
    public static List<Vector2>? RescalePoints(this IReadOnlyCollection<Vector2>? points, Vector2 scale, bool useRatio)
    {
        if (points is not { Count: > 0 }) return null;
        var size = points.Aggregate(Vector2.Max) - points.Aggregate(Vector2.Min);
        if (useRatio) size = new(MathF.Max(MathF.Max(size.X, size.Y), MIN_RESCALE_THRESHOLD));
        return [.. points.Select(point => point * scale / size)];
    }
}
