using System.Numerics;

namespace Content.Models;

/// <summary>Flat outlines for turned and cut forms: makers, rounding, normals, triangles.</summary>
public static class Outline
{
    // ---- makers ----------------------------------------------------------------------------

    public static Vector2[] Star(int tips, float outer, float inner, float round = 0.05f) =>
        Round([.. Enumerable.Range(0, tips * 2).Select(i => Polar(i % 2 == 0 ? outer : inner, 90 + i * 180f / tips))], round);

    public static Vector2[] Polygon(int corners, float radius, float round = 0.05f, float turn = 90) =>
        Round([.. Enumerable.Range(0, corners).Select(i => Polar(radius, turn + i * 360f / corners))], round);

    public static Vector2[] Circle(float radius) => Ellipse(radius, radius);

    public static Vector2[] Ellipse(float x, float y)
    {
        int steps = Detail.Around(MathF.Max(x, y));
        return [.. Enumerable.Range(0, steps).Select(i => new Vector2(x, y) * Polar(1, i * 360f / steps))];
    }

    public static Vector2[] Heart(float size)
    {
        int steps = Detail.IsFine ? 48 : size < 0.3f ? 12 : 20;
        float tip = size * 15 / 17;
        // Straight towards the tip: the curve itself would draw it out into a stem. Points close to the tip would leave a knob on a rounded rim.
        return [new(0, -tip), .. Enumerable.Range(0, steps).Select(i => ((i + 0.5f) / steps + 0.5f) * MathF.Tau).Select(t => size / 17 * new Vector2(
            16 * MathF.Pow(MathF.Sin(t), 3), 13 * MathF.Cos(t) - 5 * MathF.Cos(2 * t) - 2 * MathF.Cos(3 * t) - MathF.Cos(4 * t)))
            .Select(p => p with { Y = MathF.Max(p.Y, MathF.Abs(p.X) - tip) }).Where(p => p.Y > -0.85f * tip)];
    }

    public static Vector2[] Of(float round, params (float X, float Y)[] corners) => Round([.. corners.Select(c => new Vector2(c.X, c.Y))], round);

    /// <summary>A rectangle that stands on y = 0.</summary>
    public static Vector2[] Card(float width, float height, float round) =>
        Of(round, (-width / 2, 0), (width / 2, 0), (width / 2, height), (-width / 2, height));

    /// <summary>Like a doorway, standing on y = 0: straight sides, and half a circle above them.</summary>
    public static Vector2[] Arch(float width, float height)
    {
        int steps = Detail.Around(width / 2) / 2;
        var middle = new Vector2(0, height - width / 2);
        return [new(-width / 2, 0), new(width / 2, 0), .. Enumerable.Range(0, steps + 1).Select(i => middle + Polar(width / 2, i * 180f / steps))];
    }

    public static Vector2 Polar(float radius, float degrees)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new(radius * cos, radius * sin);
    }

    /// <summary>Replaces every corner by a small curve that starts at most <paramref name="round"/> before it.</summary>
    public static Vector2[] Round(Vector2[] corners, float round, bool closed = true)
    {
        if (round <= 0) return corners;
        var points = new List<Vector2>();
        int count = corners.Length, steps = Detail.IsFine ? 5 : round < 0.06f ? 1 : 2;
        for (int i = 0; i < count; i++)
        {
            var here = corners[i];
            if (!closed && (i == 0 || i == count - 1))
            {
                points.Add(here);
                continue;
            }
            Vector2 from = Towards(here, corners[(i + count - 1) % count]), to = Towards(here, corners[(i + 1) % count]);
            for (int k = 0; k <= steps; k++)
            {
                float t = k / (float)steps;
                points.Add((1 - t) * (1 - t) * from + 2 * t * (1 - t) * here + t * t * to);
            }
        }
        return [.. points];

        Vector2 Towards(Vector2 here, Vector2 other) =>
            here + (other - here) * MathF.Min(round / MathF.Max(Vector2.Distance(here, other), 1e-5f), 0.48f);
    }

    // ---- what the forms need ---------------------------------------------------------------

    /// <summary>
    /// The edges with outward normals at both ends, smoothed wherever the corner is blunt. The longer edge has more say: a flat lid stays flat
    /// up to its rounded rim.
    /// </summary>
    internal static (Vector2 A, Vector2 B, Vector2 NormalA, Vector2 NormalB)[] Edges(Vector2[] points, bool closed)
    {
        int count = points.Length, edgeCount = closed ? count : count - 1;
        float side = Side(points, closed);
        var normals = new Vector2[edgeCount]; // as long as their edges
        for (int i = 0; i < edgeCount; i++) normals[i] = side * Outwards(points[i], points[(i + 1) % count]);
        var edges = new (Vector2, Vector2, Vector2, Vector2)[edgeCount];
        for (int i = 0; i < edgeCount; i++) edges[i] = (points[i], points[(i + 1) % count], Blend(i, i - 1), Blend(i, i + 1));
        return edges;

        Vector2 Blend(int edge, int neighbour)
        {
            if (closed) neighbour = (neighbour + edgeCount) % edgeCount;
            var own = Unit(normals[edge]);
            if (neighbour < 0 || neighbour >= edgeCount || Vector2.Dot(own, Unit(normals[neighbour])) < 0.7f) return own;
            return Unit(normals[edge] + normals[neighbour]);
        }
    }

    /// <summary>For each point the outward step that moves both its edges by 1.</summary>
    internal static Vector2[] Miters(Vector2[] points)
    {
        int count = points.Length;
        float side = Side(points, closed: true);
        var miters = new Vector2[count];
        for (int i = 0; i < count; i++)
        {
            Vector2 last = points[(i + count - 1) % count], next = points[(i + 1) % count];
            Vector2 before = side * Unit(Outwards(last, points[i])), after = side * Unit(Outwards(points[i], next));
            var sum = before + after;
            miters[i] = sum.LengthSquared() < 1e-6f ? before : sum / MathF.Max(Vector2.Dot(sum, before), 0.5f);
        }
        return miters;
    }

    /// <summary>Ear clipping: works for any outline that does not cross itself.</summary>
    internal static List<(int A, int B, int C)> Triangulate(Vector2[] points)
    {
        var triangles = new List<(int, int, int)>(points.Length);
        var left = Enumerable.Range(0, points.Length).ToList();
        if (Area(points) < 0) left.Reverse();
        while (left.Count > 3)
        {
            int ear = 0;
            while (ear < left.Count - 1 && !IsEar(ear)) ear++;
            triangles.Add(Corner(ear));
            left.RemoveAt(ear);
        }
        triangles.Add((left[0], left[1], left[2]));
        return triangles;

        (int, int, int) Corner(int i) => (left[(i + left.Count - 1) % left.Count], left[i], left[(i + 1) % left.Count]);

        bool IsEar(int i)
        {
            var (a, b, c) = Corner(i);
            if (Cross(points[a], points[b], points[c]) <= 0) return false;
            foreach (int k in left)
                if (k != a && k != b && k != c && IsInside(points[k], points[a], points[b], points[c])) return false;
            return true;
        }
    }

    static float Side(Vector2[] points, bool closed) => closed && Area(points) < 0 ? -1 : 1;
    static Vector2 Outwards(Vector2 from, Vector2 to) => new(to.Y - from.Y, from.X - to.X);
    static Vector2 Unit(Vector2 v) => v.LengthSquared() < 1e-12f ? Vector2.Zero : Vector2.Normalize(v);
    static bool IsInside(Vector2 p, Vector2 a, Vector2 b, Vector2 c) => Cross(a, b, p) > 0 && Cross(b, c, p) > 0 && Cross(c, a, p) > 0;
    static float Cross(Vector2 a, Vector2 b, Vector2 c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);

    static float Area(Vector2[] points)
    {
        float sum = 0;
        for (int i = 0; i < points.Length; i++)
        {
            Vector2 a = points[i], b = points[(i + 1) % points.Length];
            sum += a.X * b.Y - b.X * a.Y;
        }
        return sum;
    }
}
