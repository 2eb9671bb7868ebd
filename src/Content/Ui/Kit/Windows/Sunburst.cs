using System.Numerics;

namespace Content.Ui.Kit;

/// <summary>Short rays behind one thing that can be taken; they turn slowly and fade towards the edge of its rectangle.</summary>
public sealed class Sunburst : Graphic
{
    const int Count = 12;
    const float HalfWidth = 0.15f, Turning = 0.5f;

    /// <summary>At the middle.</summary>
    public uint Colour { get; init; } = 0xFFC94A;

    protected override void Paint(IUiPainter painter)
    {
        var room = RectTransform!.Rect;
        float length = MathF.Min(room.Width, room.Height) / 2, turn = (float)(EngineTime.Now * Turning % MathF.Tau);
        Color inner = Color.Of(Colour, 0.95f) * Color, outer = inner.WithAlpha(0);
        Span<(Vector2, Color)> corners = stackalloc (Vector2, Color)[Count * 3];
        for (int i = 0; i < Count; i++)
        {
            float angle = turn + i * MathF.Tau / Count;
            corners[i * 3] = (room.Center, inner);
            corners[i * 3 + 1] = (At(angle + HalfWidth), outer);
            corners[i * 3 + 2] = (At(angle - HalfWidth), outer);
        }
        painter.Triangles(corners);

        Vector2 At(float angle) => room.Center + length * new Vector2(MathF.Cos(angle), MathF.Sin(angle));
    }
}
