using System.Numerics;

namespace Content.Ui.Kit;

/// <summary>Fades out a row where it goes on beyond an end of its window.</summary>
public sealed class SoftEnd : Graphic
{
    /// <summary>The share of its width in which the row is completely hidden.</summary>
    const float Nothing = 0.2f;

    /// <summary>
    /// A triangle can't blend its colour upwards and its transparency sideways. With several narrow strips, the error is too small to be seen.
    /// </summary>
    const int Rows = 8;

    readonly Color _top, _bottom;
    readonly bool _isLeft;
    readonly Func<float> _depth;

    SoftEnd(PlateStyle ground, bool isLeft, Func<float> depth)
    {
        (_top, _bottom, _isLeft, _depth) = (ground.Top, ground.Bottom, isLeft, depth);
        GoesBeyondScreen = true;
    }

    /// <summary>To be added to the window of the row, after the row.</summary>
    /// <param name="ground">The background of the row, which is drawn again over it.</param>
    /// <param name="depth">0 while nothing lies beyond this end, 1 to fade the row out completely.</param>
    public static SceneObject Make(PlateStyle ground, bool isLeft, float width, Func<float> depth)
    {
        var end = SceneObject.Ui("end").With(new SoftEnd(ground, isLeft, depth));
        var (place, side) = (end.RectTransform!, isLeft ? 0 : 1);
        (place.AnchorMin, place.AnchorMax, place.Pivot, place.SizeDelta) = (new(side, 0), new(side, 1), new(side, 0.5f), new(width, 0));
        return end;
    }

    protected override void Paint(IUiPainter painter)
    {
        float depth = _depth();
        if (depth <= 0) return;
        var room = FilledRect;
        var (outer, inner) = _isLeft ? (room.X, room.MaxX) : (room.MaxX, room.X);
        float gone = float.Lerp(outer, inner, Nothing);
        for (int row = 0; row < Rows; row++)
        {
            float low = row / (float)Rows, high = (row + 1f) / Rows;
            Span<(Vector2, Color)> corners =
            [
                At(outer, high, depth), At(outer, low, depth), At(gone, high, depth), At(gone, low, depth), At(inner, high, 0), At(inner, low, 0),
            ];
            for (int i = 0; i + 2 < corners.Length; i++) painter.Triangles(corners[i..(i + 3)]);
        }

        (Vector2, Color) At(float x, float height, float alpha) =>
            (new(x, float.Lerp(room.Y, room.MaxY, height)), Color.Lerp(_bottom, _top, height).WithAlpha(alpha));
    }
}
