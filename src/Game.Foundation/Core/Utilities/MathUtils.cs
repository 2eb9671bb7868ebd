using System.Numerics;

namespace Core.Utilities;

public static partial class MathUtils
{
    /// <summary>Wraps an index around a ring of this length: -1 becomes the last one.</summary>
    public static int Mod(int value, int threshold)
    {
        // Dividing the smallest int by -1 throws an exception.
        if (threshold is 0 or -1) return threshold == 0 ? value : 0;
        int rest = value % threshold;
        return rest < 0 ? rest + threshold : rest;
    }

    public static int GetRandomSign() => RandomSource.Float() <= 0.5f ? -1 : 1;

    /// <summary>Speeds up until the first time, then runs evenly until the second, then slows down until 1.</summary>
    public static float Ease(float t, float k1, float k2)
    {
        const float quarter = MathF.PI / 2;
        float slowing = 1 - k2, whole = k1 / quarter + k2 - k1 + slowing / quarter;
        float way = t < k1 ? k1 / quarter * (MathF.Sin(t / k1 * quarter - quarter) + 1)
            : t < k2 ? k1 / quarter + t - k1
            : k1 / quarter + k2 - k1 + slowing / quarter * MathF.Sin((t - k2) / slowing * quarter);
        return way / whole;
    }

    // ---- turns -----------------------------------------------------------------------------

    /// <param name="point">What is turned.</param>
    /// <param name="pivot">What it is turned about.</param>
    /// <param name="angles">Degrees about x, y and z, as in <see cref="Transform.LocalEuler"/>.</param>
    public static Vector3 RotatePointAroundPivot(Vector3 point, Vector3 pivot, Vector3 angles) =>
        Vector3.Transform(point - pivot, Angles.FromEuler(angles)) + pivot;

    /// <summary>Degrees between the directions; 0 when one of them has no length.</summary>
    public static float Angle(Vector3 from, Vector3 to)
    {
        float lengths = MathF.Sqrt(from.LengthSquared() * to.LengthSquared());
        return lengths == 0 ? 0 : float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector3.Dot(from, to) / lengths, -1, 1)));
    }

    public static float Angle(Vector2 from, Vector2 to) => Angle(new Vector3(from, 0), new Vector3(to, 0));

    /// <summary>Degrees from one direction to the other about the axis.</summary>
    public static float SignedAngle(Vector3 from, Vector3 to, Vector3 axis) => Angle(from, to) * MathF.Sign(Vector3.Dot(axis, Vector3.Cross(from, to)));

    /// <summary>How far the matrix stretches each axis.</summary>
    public static Vector3 GetScale(Matrix4x4 matrix) => new(matrix.X.Length(), matrix.Y.Length(), matrix.Z.Length());

    // ---- areas -----------------------------------------------------------------------------

    public static (float MinX, float MaxX, float MinY, float MaxY) GetBounds(Vector2[] points)
    {
        Vector2 min = points.Aggregate(Vector2.Min), max = points.Aggregate(Vector2.Max);
        return (min.X, max.X, min.Y, max.Y);
    }

    public static bool IsInPolygon(Vector2[] poly, Vector2 p)
    {
        bool isInside = false;
        if (poly.Length < 3) return false;
        var previous = poly[^1];
        foreach (var corner in poly)
        {
            var (left, right) = corner.X > previous.X ? (previous, corner) : (corner, previous);
            if (corner.X < p.X == p.X <= previous.X && (right.X - left.X) * (p.Y - left.Y) < (p.X - left.X) * (right.Y - left.Y)) isInside = !isInside;
            previous = corner;
        }
        return isInside;
    }

    /// <summary>A place on the ground inside the polygon. If the polygon is very thin, the place may lie outside.</summary>
    public static Vector3 GetRandomPointInsideArea(Vector2[] points)
    {
        const int WHILE_SAFE_COUNT = 100;
        var (minX, maxX, minY, maxY) = GetBounds(points);
        Vector2 point = default;
        for (int i = 0; i < WHILE_SAFE_COUNT && (i == 0 || !IsInPolygon(points, point)); i++)
            point = new(RandomSource.Float(minX, maxX), RandomSource.Float(minY, maxY));
        return point.ToVector3XNY();
    }

    /// <summary>A place on the ground within this distance.</summary>
    public static Vector3 RandomizePoint(Vector3 point, float offsetDist) => (point.ToVector2XZ() + RandomSource.InsideCircle() * offsetDist).ToVector3XNY();

    /// <summary>A place on the ground between these distances.</summary>
    public static Vector3 RandomizePoint(Vector3 point, float offsetDistMin, float offsetDistMax)
    {
        var (sin, cos) = MathF.SinCos(RandomSource.Float(0, MathF.Tau));
        return (point.ToVector2XZ() + new Vector2(cos, sin) * RandomSource.Float(offsetDistMin, offsetDistMax)).ToVector3XNY();
    }

    // ---- cells -----------------------------------------------------------------------------

    /// <summary>Visits the outermost cells of a rectangle once each, from the smallest corner along x first.</summary>
    public static void LoopRectBorders(Vector2Int center, Vector2Int rectSize, Action<Vector2Int> pixelCheck)
    {
        var cell = center - new Vector2Int(rectSize.X / 2, rectSize.Y / 2);
        var direction = new Vector2Int(1, 0);
        for (int side = 0; side < 4; side++)
        {
            for (int steps = (side % 2 == 0 ? rectSize.X : rectSize.Y) - 1; steps > 0; steps--)
            {
                pixelCheck(cell);
                cell += direction;
            }
            direction = new(-direction.Y, direction.X);
        }
    }

    /// <summary>Visits the cells around the middle one, ring by ring.</summary>
    public static void Spiral(int rows, int cols, Action<int, int> action)
    {
        var center = new Vector2Int(rows / 2, cols / 2);
        for (int ring = 1; ring <= Math.Max(center.X, center.Y); ring++)
            LoopRectBorders(center, new(2 * ring + 1, 2 * ring + 1), cell =>
            {
                if (IsValidIndex(center.X, center.Y, rows, cols, cell.X, cell.Y)) action(cell.X, cell.Y);
            });
    }

    /// <summary>A cell of the grid, but not its middle one.</summary>
    public static bool IsValidIndex(int centerX, int centerY, int rows, int cols, int x, int y) =>
        x >= 0 && x < rows && y >= 0 && y < cols && (x, y) != (centerX, centerY);
}
