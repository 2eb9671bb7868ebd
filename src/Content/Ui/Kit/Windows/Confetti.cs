using System.Numerics;

namespace Content.Ui.Kit;

/// <summary>Scraps of paper that sail down its rectangle, for as long as there is something to celebrate.</summary>
public sealed class Confetti : Graphic
{
    /// <summary>On a screen of usual width.</summary>
    const int Count = 32;

    const float Margin = 30;

    public Confetti() => GoesBeyondScreen = true;

    protected override void Paint(IUiPainter painter)
    {
        var room = FilledRect;
        int count = Math.Clamp((int)(Count * room.Width / Canvas.Reference.X), Count, Count * 4);
        Span<(Vector2, Color)> corners = stackalloc (Vector2, Color)[count * 6];
        for (int i = 0; i < count; i++)
        {
            // The golden ratio spreads the scraps evenly, and no two are alike.
            float across = i * 0.618f % 1, ahead = i * 0.377f % 1, way = room.Height + 2 * Margin;
            float fallen = (float)((ahead * way + EngineTime.Now * (110 + i % 5 * 26)) % way);
            float phase = (float)(EngineTime.Now * (1.4 + i % 4 * 0.3) % MathF.Tau) + i;
            Vector2 middle = new(room.X + across * room.Width + 26 * MathF.Sin(phase), room.MaxY + Margin - fallen);
            Vector2 along = new(MathF.Cos(phase), MathF.Sin(phase)), up = new Vector2(-along.Y, along.X) * MathF.Cos(phase * 2);
            (along, up) = (along * (9 + i % 3 * 3), up * (8 + i % 4 * 3));
            Vector2 a = middle - along - up, b = middle + along - up, c = middle + along + up, d = middle - along + up;
            var color = Palette.Party[i % Palette.Party.Length];
            ((ReadOnlySpan<(Vector2, Color)>)[(a, color), (b, color), (c, color), (a, color), (c, color), (d, color)]).CopyTo(corners[(i * 6)..]);
        }
        painter.Triangles(corners);
    }
}
