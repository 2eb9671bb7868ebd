using System.Numerics;

namespace Engine;

/// <summary>Covers its rectangle but for a hole, through which the pointer reaches what lies behind.</summary>
public sealed class HoleGraphic : Graphic
{
    /// <summary>In the element's own space.</summary>
    public Rect Hole { get; set; }

    protected internal override bool Hits(Vector2 point) => base.Hits(point) && !Hole.Contains(point);

    protected internal override void Paint(IUiPainter painter)
    {
        var all = RectTransform!.Rect;
        Vector2 min = Vector2.Clamp(Hole.Min, all.Min, all.Max), max = Vector2.Clamp(Hole.Max, all.Min, all.Max);
        Fill(painter, all.Min, new(all.MaxX, min.Y));
        Fill(painter, new(all.X, max.Y), all.Max);
        Fill(painter, new(all.X, min.Y), new(min.X, max.Y));
        Fill(painter, new(max.X, min.Y), new(all.MaxX, max.Y));
    }

    void Fill(IUiPainter painter, Vector2 min, Vector2 max)
    {
        if (max.X <= min.X || max.Y <= min.Y) return;
        Vector2 a = new(max.X, min.Y), b = new(min.X, max.Y);
        painter.Triangles([(min, Color), (a, Color), (max, Color), (min, Color), (max, Color), (b, Color)]);
    }
}
