using System.Numerics;
using Core.CoreMath;

namespace Core.Utilities;

/// <summary>Angles, curves and rows of points.</summary>
public static class CVectorUtils
{
    /// <summary>Radians from one direction to the other, counter-clockwise positive.</summary>
    public static float DirectionAngle(Vector2 p1, Vector2 p2) => MathF.Atan2(p1.X * p2.Y - p1.Y * p2.X, Vector2.Dot(p1, p2));

    /// <summary>Degrees about the axis from B to A, both seen along the axis.</summary>
    public static float SignedAngle(Vector3 vectorA, Vector3 vectorB, Vector3 axis, bool clockwise = false)
    {
        var side = clockwise ? Vector3.Cross(vectorB, axis) : Vector3.Cross(axis, vectorB);
        var ahead = clockwise ? Vector3.Cross(axis, side) : Vector3.Cross(side, axis);
        return float.RadiansToDegrees(MathF.Atan2(Vector3.Dot(vectorA, side), Vector3.Dot(vectorA, ahead)));
    }

    /// <summary>Points of the quadratic Bézier curve from A to B, without A itself. The third point is the control point.</summary>
    public static List<Vector2> GetInterpolationPoints(Vector2 pointA, Vector2 pointB, Vector2 intersectionPoint, float interpolationStep)
    {
        if (!(interpolationStep > 0)) throw new ArgumentOutOfRangeException(nameof(interpolationStep), interpolationStep, "A curve needs steps forward.");
        var points = new List<Vector2>();
        for (int k = 1; k < 1 / interpolationStep + 1; k++)
        {
            float t = MathF.Min(k * interpolationStep, 1);
            points.Add(Vector2.Lerp(Vector2.Lerp(pointA, intersectionPoint, t), Vector2.Lerp(intersectionPoint, pointB, t), t));
        }
        return points;
    }

    /// <summary>The flat box around the points; without points, the empty one at the origin.</summary>
    public static BoundsEx GetBounds(IReadOnlyCollection<Vector2>? inputPoints)
    {
        if (inputPoints is not { Count: > 0 }) return new();
        Vector2 min = inputPoints.Aggregate(Vector2.Min), max = inputPoints.Aggregate(Vector2.Max);
        return new(min.X, max.X, min.Y, max.Y, 0, 0);
    }

    /// <summary>The nearest point on the infinite line.</summary>
    public static Vector3 PointToLine(Vector3 point, Vector3 vectorOrigin, Vector3 vectorEnd)
    {
        var way = vectorEnd - vectorOrigin;
        return way == Vector3.Zero ? vectorOrigin : vectorOrigin + way * (Vector3.Dot(point - vectorOrigin, way) / way.LengthSquared());
    }

    public static float PointToLineSqrDistance(Vector3 point, Vector3 vectorOrigin, Vector3 vectorEnd) =>
        Vector3.DistanceSquared(point, PointToLine(point, vectorOrigin, vectorEnd));

    public static IEnumerable<Vector2> RotateAroundPivot(IEnumerable<Vector2> pointsToRotate, Vector2 anchor, float angle, Vector3? axis = null) =>
        pointsToRotate.Select(point => RotateAroundPivot(new Vector3(point, 0), new(anchor, 0), angle, axis));

    /// <param name="pointToRotate">What is turned.</param>
    /// <param name="anchor">What it is turned about.</param>
    /// <param name="angle">Degrees.</param>
    /// <param name="axis">Away from the viewer when not given.</param>
    public static Vector2 RotateAroundPivot(Vector3 pointToRotate, Vector3 anchor, float angle, Vector3? axis = null)
    {
        var turn = Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis ?? Vector3.UnitZ), float.DegreesToRadians(angle));
        return (Vector3.Transform(pointToRotate - anchor, turn) + anchor).ToVector2XY();
    }

    public static void GetVectorsLength(IReadOnlyList<Vector3> points, out float totalLength, out float[] totalLengthes)
    {
        totalLengthes = [.. points.Zip(points.Skip(1), Vector3.Distance)];
        totalLength = totalLengthes.Sum();
    }

    /// <summary>The place at a share of the way along a row of points.</summary>
    /// <param name="points">At least two.</param>
    /// <param name="stepNormalized">0 to 1.</param>
    /// <param name="index">The point that comes next on the way.</param>
    /// <param name="resultPosition">The place.</param>
    public static void GetOnCurve(IReadOnlyList<Vector3> points, float stepNormalized, out int index, out Vector3 resultPosition)
    {
        GetVectorsLength(points, out float length, out float[] parts);
        float left = length * Math.Clamp(stepNormalized, 0, 1);
        for (index = 1; index < parts.Length && left > parts[index - 1]; index++) left -= parts[index - 1];
        float part = parts[index - 1];
        resultPosition = part == 0 ? points[index] : Vector3.Lerp(points[index - 1], points[index], MathF.Min(left / part, 1));
    }
}
