using System.Numerics;

namespace Content.Models;

/// <summary>The few basic forms from which everything in the game is built.</summary>
public static class Forms
{
    // ---- joining ---------------------------------------------------------------------------

    public static Shape Join(params IEnumerable<Shape> parts) => new Shape().Add(parts);

    /// <summary>Makes a thing several times, numbered from 0, and joins them: books, petals, planks.</summary>
    public static Shape Many(int count, Func<int, Shape> make) => Join(Enumerable.Range(0, count).Select(make));

    /// <summary>Makes a thing for the left (-1) and for the right (1): eyes, ears, arms, handles.</summary>
    public static Shape Both(Func<int, Shape> make) => Join(make(-1), make(1));

    /// <summary>Makes a thing several times in a ring around the upright axis.</summary>
    public static Shape Around(int count, float radius, Func<int, Shape> make, float from = 0) =>
        Many(count, i => make(i).At(radius, 0, 0).Turn(from + i * 360f / count));

    /// <summary>Makes a thing for each corner of a rectangle: legs, posts.</summary>
    public static Shape Corners(float x, float z, Func<Shape> make) =>
        Join(make().At(-x, 0, -z), make().At(x, 0, -z), make().At(x, 0, z), make().At(-x, 0, z));

    // ---- boxes -----------------------------------------------------------------------------

    /// <summary>Box with rounded edges.</summary>
    public static Shape Box(float width, float height, float depth, float round = 0.05f)
    {
        round = MathF.Min(round, MathF.Min(width, MathF.Min(height, depth)) * 0.499f);
        var half = new Vector3(width, height, depth) / 2 - new Vector3(round);
        var centre = new Vector3(0, height / 2, 0);
        if (!Detail.IsFine && round < 0.15f) return Chamfered(centre, half, round);

        int steps = (Detail.Around(round) + 7) / 8;
        var shape = new Shape();
        int perRow = 2 * steps + 2;
        for (int face = 0; face < 6; face++)
        {
            int first = shape.VertexCount;
            for (int i = 0; i < perRow; i++)
                for (int j = 0; j < perRow; j++)
                {
                    float u = Slope(i), v = Slope(j), cornerU = i <= steps ? -1 : 1, cornerV = j <= steps ? -1 : 1, front = face % 2 == 0 ? 1 : -1;
                    var (direction, corner) = (face / 2) switch
                    {
                        0 => (new Vector3(front, u, v), new Vector3(front, cornerU, cornerV)),
                        1 => (new Vector3(u, front, v), new Vector3(cornerU, front, cornerV)),
                        _ => (new Vector3(u, v, front), new Vector3(cornerU, cornerV, front)),
                    };
                    direction = Vector3.Normalize(direction);
                    shape.Point(centre + half * corner + direction * round, direction);
                }
            shape.Skin(first, perRow, perRow);
        }
        return shape;

        float Slope(int k) => MathF.Tan(MathF.PI / 4 * (k <= steps ? k / (float)steps - 1 : (k - steps - 1) / (float)steps));
    }

    /// <summary>
    /// The coarse box: 24 vertices, 44 triangles. Each flat side has its own vertices and normals; narrow strips join the sides, and the normals
    /// that run across them make the edge look round.
    /// </summary>
    static Shape Chamfered(Vector3 centre, Vector3 half, float round)
    {
        var shape = new Shape();
        int[,] corner = new int[8, 3]; // by signs (bit 0 = x, 1 = y, 2 = z) and by the axis its side faces
        for (int signs = 0; signs < 8; signs++)
            for (int axis = 0; axis < 3; axis++)
            {
                var sign = new Vector3((signs & 1) * 2 - 1, (signs >> 1 & 1) * 2 - 1, (signs >> 2) * 2 - 1);
                var normal = new Vector3(axis == 0 ? sign.X : 0, axis == 1 ? sign.Y : 0, axis == 2 ? sign.Z : 0);
                corner[signs, axis] = shape.Point(centre + half * sign + normal * round, normal);
            }
        for (int axis = 0; axis < 3; axis++)
        {
            int along = 1 << axis, second = (axis + 1) % 3, third = (axis + 2) % 3, a = 1 << second, b = 1 << third;
            foreach (int side in (ReadOnlySpan<int>)[0, along])
                shape.Quad(corner[side, axis], corner[side | a, axis], corner[side | a | b, axis], corner[side | b, axis]);
            if (round > 0)
                foreach (int edge in (ReadOnlySpan<int>)[0, a, b, a | b]) // the four edges that run along this axis
                    shape.Quad(corner[edge, second], corner[edge | along, second], corner[edge | along, third], corner[edge, third]);
        }
        for (int signs = 0; signs < 8 && round > 0; signs++) shape.Triangle(corner[signs, 0], corner[signs, 1], corner[signs, 2]);
        return shape;
    }

    /// <summary>Pyramid on a square, without a floor.</summary>
    public static Shape Pyramid(float width, float height) => Many(4, side =>
    {
        var shape = new Shape();
        var outside = Vector3.Normalize(new(0, width / 2, -height));
        shape.Triangle(
            shape.Point(new(-width / 2, 0, -width / 2), outside), shape.Point(new(width / 2, 0, -width / 2), outside), shape.Point(new(0, height, 0), outside));
        return shape.Turn(side * 90);
    });

    // ---- turned forms ----------------------------------------------------------------------

    /// <summary>Turned form: a profile of (radius, height) points spun about the upright axis.</summary>
    public static Shape Lathe(float round, params (float Radius, float Height)[] profile) => Spin(
        Outline.Round([.. profile.Select(p => new Vector2(p.Radius, p.Height))], round, closed: false), Detail.Around(profile.Max(p => p.Radius)));

    public static Shape Cylinder(float radius, float height, float round = 0.03f) => Lathe(round, (0, 0), (radius, 0), (radius, height), (0, height));

    public static Shape Cone(float bottom, float top, float height, float round = 0.03f) => Lathe(round, (0, 0), (bottom, 0), (top, height), (0, height));

    public static Shape Ball(float radius) => Ball(radius, radius, radius);

    public static Shape Ball(float x, float y, float z)
    {
        int segments = Detail.Around(MathF.Max(x, MathF.Max(y, z))), rows = segments / 2;
        var profile = Enumerable.Range(0, rows + 1).Select(i => i * MathF.PI / rows).Select(a => new Vector2(MathF.Sin(a), 1 - MathF.Cos(a)));
        return Spin([.. profile], segments).Scale(x, y, z);
    }

    static Shape Spin(Vector2[] profile, int segments)
    {
        var shape = new Shape();
        int around = segments + 1;
        Vector2? last = null;
        foreach (var (a, b, normalA, normalB) in Outline.Edges(profile, closed: false))
        {
            // Where a corner is blunt, two edges share a ring.
            if (normalA != last) Ring(a, normalA);
            Ring(b, normalB);
            last = normalB;
            shape.Skin(shape.VertexCount - 2 * around, 2, around);
        }
        return shape;

        void Ring(Vector2 p, Vector2 n)
        {
            for (int i = 0; i <= segments; i++)
            {
                var (sin, cos) = MathF.SinCos(i % segments * MathF.Tau / segments);
                shape.Point(new(p.X * cos, p.Y, p.X * sin), new(n.X * cos, n.Y, n.X * sin));
            }
        }
    }

    // ---- cut forms -------------------------------------------------------------------------

    /// <summary>Flat plate cut along an outline in the x-y plane, with rounded rims; it faces the viewer.</summary>
    public static Shape Plate(Vector2[] outline, float thickness, float bevel = 0.02f)
    {
        var shape = new Shape();
        int steps = Detail.IsFine ? 3 : bevel < 0.03f ? 0 : 1;
        bevel = steps == 0 ? 0 : MathF.Min(bevel, thickness * 0.49f);
        var edges = Outline.Edges(outline, closed: true);
        var miters = Outline.Miters(outline);
        for (int i = 0; i < outline.Length; i++)
        {
            int first = shape.VertexCount, next = (i + 1) % outline.Length;
            for (int row = 0; row <= 2 * steps + 1; row++)
            {
                bool front = row <= steps;
                float angle = MathF.PI / 2 * (steps == 0 ? 1 : front ? row / (float)steps : 1 - (row - steps - 1) / (float)steps);
                float inset = bevel * (1 - MathF.Sin(angle)), lift = thickness / 2 - bevel + bevel * MathF.Cos(angle);
                float z = front ? -lift : lift, facing = (front ? -1 : 1) * MathF.Cos(angle);
                shape.Point(new(outline[i] - miters[i] * inset, z), new(edges[i].NormalA * MathF.Sin(angle), facing));
                shape.Point(new(outline[next] - miters[next] * inset, z), new(edges[i].NormalB * MathF.Sin(angle), facing));
            }
            shape.Skin(first, 2 * steps + 2, 2);
        }
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            int first = shape.VertexCount;
            for (int i = 0; i < outline.Length; i++) shape.Point(new(outline[i] - miters[i] * bevel, side * thickness / 2), new(0, 0, side));
            foreach (var (a, b, c) in Outline.Triangulate(outline)) shape.Triangle(first + a, first + b, first + c);
        }
        return shape;
    }

    // ---- bars ------------------------------------------------------------------------------

    /// <summary>Round bar along a smooth path, with round ends.</summary>
    public static Shape Tube(float radius, params Vector3[] path) => Horn(radius, radius, path);

    /// <summary>A tube whose thickness changes on the way.</summary>
    public static Shape Horn(float radius, float endRadius, params Vector3[] path)
    {
        var points = path.Length is 2 or > 8 ? path : Smooth(path); // a path of many points is smooth already
        bool isFine = Detail.IsFine, isThin = radius < 0.05f;
        int segments = isFine ? isThin ? 10 : 14 : isThin ? 5 : 8, cap = isFine ? 4 : isThin ? 1 : 2, rows = 0;
        var shape = new Shape();
        var side = Vector3.Zero;
        for (int i = 0; i < points.Length; i++)
        {
            var along = Vector3.Normalize(points[Math.Min(i + 1, points.Length - 1)] - points[Math.Max(i - 1, 0)]);
            side = Vector3.Normalize(side == Vector3.Zero
                ? Vector3.Cross(along, MathF.Abs(along.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX)
                : side - along * Vector3.Dot(side, along));
            float thickness = float.Lerp(radius, endRadius, i / (points.Length - 1f));
            if (i == 0)
                for (int k = 0; k < cap; k++) Ring(points[i], along, thickness, -MathF.PI / 2 * (1 - k / (float)cap));
            Ring(points[i], along, thickness, 0);
            if (i == points.Length - 1)
                for (int k = 1; k <= cap; k++) Ring(points[i], along, thickness, MathF.PI / 2 * k / cap);
        }
        shape.Skin(0, rows, segments + 1);
        return shape;

        void Ring(Vector3 centre, Vector3 along, float thickness, float latitude)
        {
            rows++;
            var up = Vector3.Cross(along, side);
            for (int k = 0; k <= segments; k++)
            {
                var (sin, cos) = MathF.SinCos(k % segments * MathF.Tau / segments);
                var normal = (side * cos + up * sin) * MathF.Cos(latitude) + along * MathF.Sin(latitude);
                shape.Point(centre + normal * thickness, normal);
            }
        }
    }

    /// <summary>Ring lying flat, or a part of it; 0 degrees is +x, counted towards +z.</summary>
    public static Shape Torus(float ring, float tube, float from = 0, float to = 360)
    {
        int steps = Math.Max(4, (int)MathF.Ceiling(Detail.Around(ring) * (to - from) / 360));
        var path = Enumerable.Range(0, steps + 1).Select(i => float.DegreesToRadians(from + (to - from) * i / steps))
            .Select(a => new Vector3(ring * MathF.Cos(a), tube, ring * MathF.Sin(a)));
        return Tube(tube, [.. path]);
    }

    /// <summary>A flat rectangle, lying on the ground and seen from above only: tiles, patterns.</summary>
    public static Shape Sheet(float width, float depth)
    {
        var shape = new Shape();
        shape.Point(new(-width / 2, 0, -depth / 2), Vector3.UnitY);
        shape.Point(new(width / 2, 0, -depth / 2), Vector3.UnitY);
        shape.Point(new(width / 2, 0, depth / 2), Vector3.UnitY);
        shape.Point(new(-width / 2, 0, depth / 2), Vector3.UnitY);
        shape.Quad(0, 1, 2, 3);
        return shape;
    }

    /// <summary>A flat arc, lying on the ground and seen from above only: patterns on rugs and floors. Degrees as for a torus.</summary>
    public static Shape Stripe(float width, float ring, float from = 0, float to = 360)
    {
        int steps = (int)MathF.Ceiling(Detail.Around(ring) * (to - from) / 180);
        var shape = new Shape();
        for (int i = 0; i <= steps; i++)
        {
            var way = Outline.Polar(1, from + (to - from) * i / steps);
            shape.Point(new Vector3(way.X, 0, way.Y) * (ring - width / 2), Vector3.UnitY);
            shape.Point(new Vector3(way.X, 0, way.Y) * (ring + width / 2), Vector3.UnitY);
        }
        shape.Skin(0, steps + 1, 2);
        return shape;
    }

    static Vector3[] Smooth(Vector3[] path)
    {
        int steps = Detail.IsFine ? 6 : 3;
        var points = new List<Vector3>();
        for (int i = 0; i < path.Length - 1; i++)
            for (int k = 0; k < steps; k++)
            {
                float t = k / (float)steps;
                Vector3 a = path[Math.Max(i - 1, 0)], b = path[i], c = path[i + 1], d = path[Math.Min(i + 2, path.Length - 1)];
                points.Add(0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t));
            }
        points.Add(path[^1]);
        return [.. points];
    }
}
