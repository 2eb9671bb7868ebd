using System.Numerics;

namespace Engine;

/// <summary>Covers its rectangle but for a hole, through which the pointer reaches what lies behind.</summary>
public sealed class HoleGraphic : Graphic
{
    const int CornerSteps = 8;

    /// <summary>In the element's own space.</summary>
    public Rect Hole { get; set; }

    /// <summary>Rounds the corners of the hole.</summary>
    public float Radius { get; set; }

    protected internal override bool Hits(Vector2 point) => base.Hits(point) && !Hole.Contains(point);

    protected internal override void Paint(IUiPainter painter)
    {
        var all = FilledRect;
        Vector2 min = Vector2.Clamp(Hole.Min, all.Min, all.Max), max = Vector2.Clamp(Hole.Max, all.Min, all.Max);
        Fill(painter, all.Min, new(all.MaxX, min.Y));
        Fill(painter, new(all.X, max.Y), all.Max);
        Fill(painter, new(all.X, min.Y), new(min.X, max.Y));
        Fill(painter, new(max.X, min.Y), new(all.MaxX, max.Y));
        float radius = MathF.Min(Radius, MathF.Min(max.X - min.X, max.Y - min.Y) / 2);
        if (radius <= 0) return;
        Round(painter, min, new(radius));
        Round(painter, max, new(-radius));
        Round(painter, new(min.X, max.Y), new(radius, -radius));
        Round(painter, new(max.X, min.Y), new(-radius, radius));
    }

    void Fill(IUiPainter painter, Vector2 min, Vector2 max)
    {
        if (max.X <= min.X || max.Y <= min.Y) return;
        Vector2 a = new(max.X, min.Y), b = new(min.X, max.Y);
        painter.Triangles([(min, Color), (a, Color), (max, Color), (min, Color), (max, Color), (b, Color)]);
    }

    /// <summary>Fills a corner of the hole up to a quarter of a circle.</summary>
    /// <param name="inwards">From the corner to the middle of that circle.</param>
    void Round(IUiPainter painter, Vector2 corner, Vector2 inwards)
    {
        Span<(Vector2, Color)> triangles = stackalloc (Vector2, Color)[CornerSteps * 3];
        for (int i = 0; i < CornerSteps; i++)
        {
            triangles[3 * i] = (corner, Color);
            triangles[3 * i + 1] = (OnCircle(i), Color);
            triangles[3 * i + 2] = (OnCircle(i + 1), Color);
        }
        painter.Triangles(triangles);

        Vector2 OnCircle(int step)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI / 2 * step / CornerSteps);
            return corner + inwards * new Vector2(1 - cos, 1 - sin);
        }
    }
}
