using System.Numerics;

namespace Core.Utilities;

// Intersections of lines and segments.
public static partial class MathUtils
{
    /// <summary>The endless line through two points.</summary>
    public sealed record Line(Vector2 A, Vector2 B)
    {
        /// <summary>The origin for parallel lines.</summary>
        public static Vector2 FindIntersection(Line a, Line b)
        {
            GetIntersectionPoint(LinearFunctionParams(a.A, a.B), LinearFunctionParams(b.A, b.B), out var point);
            return point;
        }
    }

    /// <summary>The points that divide the way into this many equal parts, both ends included.</summary>
    public static Vector3[] DivideVectorToPoints(Vector3 pointA, Vector3 pointB, int divider) =>
        [.. Enumerable.Range(0, divider + 1).Select(i => Vector3.Lerp(pointA, pointB, (float)i / divider))];

    /// <summary>The y of the line through both points at this x; NaN if the line is vertical.</summary>
    public static float LinearFunctionCalc(Vector2 point1, Vector2 point2, float x) => point1.X == point2.X
        ? float.NaN
        : point1.Y + (x - point1.X) * (point2.Y - point1.Y) / (point2.X - point1.X);

    /// <summary>The line through both points as a·x + b·y = c.</summary>
    public static (float A, float B, float C) LinearFunctionParams(Vector2 point1, Vector2 point2)
    {
        float a = point2.Y - point1.Y, b = point1.X - point2.X;
        return (a, b, a * point1.X + b * point1.Y);
    }

    /// <summary>False for parallel lines.</summary>
    public static bool GetIntersectionPoint(
        (float A, float B, float C) lineParams0, (float A, float B, float C) lineParams1, out Vector2 intersectionPoint)
    {
        var ((a0, b0, c0), (a1, b1, c1)) = (lineParams0, lineParams1);
        float determinant = a0 * b1 - b0 * a1;
        intersectionPoint = determinant == 0 ? default : new((c0 * b1 - b0 * c1) / determinant, (a0 * c1 - c0 * a1) / determinant);
        return determinant != 0;
    }

    /// <summary>Whether two segments cross, and where. Parallel ones never do, even if they share points.</summary>
    public static bool Intersects(Vector2 a1, Vector2 a2, Vector2 b1, Vector2 b2, out Vector2 intersection)
    {
        intersection = default;
        Vector2 a = a2 - a1, b = b2 - b1, between = b1 - a1;
        float determinant = Cross(a, b);
        if (determinant == 0) return false;
        float t = Cross(between, b) / determinant, u = Cross(between, a) / determinant;
        if (t is < 0 or > 1 || u is < 0 or > 1) return false;
        intersection = a1 + a * t;
        return true;

        static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
    }

    public static bool LineIntersectsLine(Vector2 l1p1, Vector2 l1p2, Vector2 l2p1, Vector2 l2p2) => Intersects(l1p1, l1p2, l2p1, l2p2, out _);

    /// <summary>Whether any part of the segment lies in the rectangle.</summary>
    public static bool LineIntersectsRect(Vector2 p1, Vector2 p2, Rect r) => LineRectIntersection(p1, p2, r, out _) || (r.Contains(p1) && r.Contains(p2));

    /// <summary>Where the segment crosses an edge. If it crosses several, the right one counts first, then left, top and bottom.</summary>
    public static bool LineRectIntersection(Vector2 a, Vector2 b, Rect rectangle, out Vector2 intersectionPoint)
    {
        Vector2 min = rectangle.Min, max = rectangle.Max, upperLeft = new(min.X, max.Y), lowerRight = new(max.X, min.Y);
        return Intersects(a, b, lowerRight, max, out intersectionPoint)
            || Intersects(a, b, min, upperLeft, out intersectionPoint)
            || Intersects(a, b, upperLeft, max, out intersectionPoint)
            || Intersects(a, b, min, lowerRight, out intersectionPoint);
    }

    /// <summary>Whether any part of the segment lies in the box, found by clipping it at each edge.</summary>
    public static bool IntersectsLiangBarsky(Vector2 a, Vector2 b, Rect bbox)
    {
        var way = b - a;
        float enter = 0, leave = 1;
        return Clip(-way.X, a.X - bbox.X) && Clip(way.X, bbox.MaxX - a.X) && Clip(-way.Y, a.Y - bbox.Y) && Clip(way.Y, bbox.MaxY - a.Y);

        bool Clip(float speed, float distance)
        {
            if (speed == 0) return distance >= 0;
            float time = distance / speed;
            if (speed < 0) enter = MathF.Max(enter, time);
            else leave = MathF.Min(leave, time);
            return enter <= leave;
        }
    }
}
