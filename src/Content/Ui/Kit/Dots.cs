using System.Numerics;

namespace Content.Ui.Kit;

/// <summary>A quiet pattern: not empty, and nothing to look at.</summary>
public sealed class Dots : Graphic
{
    const float Pitch = 120, Size = 40;

    static readonly PlateStyle Dot = new() { Radius = Size / 2, Top = Color.White.WithAlpha(0.13f), Bottom = Color.White.WithAlpha(0.13f) };

    public Dots() => GoesBeyondScreen = true;

    protected override void Paint(IUiPainter painter)
    {
        var room = FilledRect;
        int rows = (int)(room.Height / Pitch * 2), half = (int)(room.Width / Pitch / 2) + 1;
        for (int row = 0; row <= rows; row++)
            for (int i = -half; i <= half; i++)
            {
                Vector2 middle = new((i + row % 2 * 0.5f) * Pitch, room.MaxY - row * Pitch / 2 - Pitch / 4);
                if (middle.Y > room.Y + Size) painter.Plate(new(middle - new Vector2(Size / 2), new(Size)), Dot, Color);
            }
    }
}
