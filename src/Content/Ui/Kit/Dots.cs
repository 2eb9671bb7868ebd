using System.Numerics;

namespace Content.Ui.Kit;

/// <summary>A quiet pattern for large backgrounds, which should not look empty.</summary>
public sealed class Dots : Graphic
{
    const float Pitch = 120, Size = 40;

    static readonly PlateStyle Dot = new() { Radius = Size / 2, Top = Color.White.WithAlpha(0.13f), Bottom = Color.White.WithAlpha(0.13f) };

    public Dots() => GoesBeyondScreen = true;

    /// <summary>For what is larger or smaller than its element.</summary>
    public static void Paint(IUiPainter painter, Rect room, Color color)
    {
        int rows = (int)(room.Height / Pitch * 2), first = (int)MathF.Floor(room.X / Pitch), last = (int)MathF.Ceiling(room.MaxX / Pitch);
        for (int row = 0; row <= rows; row++)
            for (int i = first; i <= last; i++)
            {
                Vector2 middle = new((i + row % 2 * 0.5f) * Pitch, room.MaxY - row * Pitch / 2 - Pitch / 4);
                if (middle.Y > room.Y + Size && middle.X > room.X + Size / 2 && middle.X < room.MaxX - Size / 2)
                    painter.Plate(new(middle - new Vector2(Size / 2), new(Size)), Dot, color);
            }
    }

    protected override void Paint(IUiPainter painter) => Paint(painter, FilledRect, Color);
}
