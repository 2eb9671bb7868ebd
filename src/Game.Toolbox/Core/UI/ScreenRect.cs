using System.Numerics;

namespace Core.UI;

/// <summary>Debug marks on the screen. Each is drawn above everything else, for one frame.</summary>
public static class ScreenRect
{
    static Marks? _marks;

    static ScreenRect() => TestReset.Register(static () => _marks = null);

    /// <param name="rect">In pixels, from the top left.</param>
    public static void DrawScreenRect(Rect rect, Color color)
    {
        if (!_marks.Exists()) Canvas.Make("screen_marks", int.MaxValue).Add(_marks = new());
        _marks.Rects.Add((rect, color));
    }

    /// <inheritdoc cref="DrawScreenRect"/>
    public static void DrawScreenRectBorder(Rect rect, float thickness, Color color)
    {
        DrawScreenRect(rect with { Height = thickness }, color);
        DrawScreenRect(rect with { Width = thickness }, color);
        DrawScreenRect(rect with { X = rect.MaxX - thickness, Width = thickness }, color);
        DrawScreenRect(rect with { Y = rect.MaxY - thickness, Height = thickness }, color);
    }

    sealed class Marks : Graphic
    {
        public List<(Rect Rect, Color Color)> Rects { get; } = [];

        protected override void Paint(IUiPainter painter)
        {
            foreach (var (rect, color) in Rects)
            {
                Vector2 a = At(rect.X, rect.Y), b = At(rect.MaxX, rect.Y), c = At(rect.MaxX, rect.MaxY), d = At(rect.X, rect.MaxY);
                painter.Triangles([(a, color), (b, color), (c, color), (a, color), (c, color), (d, color)]);
            }
            Rects.Clear();
        }

        static Vector2 At(float x, float y) => (new Vector2(x, Screen.Height - y) - Screen.Size / 2) * Canvas.UnitsPerPixel;
    }
}
