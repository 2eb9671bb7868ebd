using System.Numerics;

namespace Content.Ui.Kit;

/// <summary>A round seal with a wavy edge, for what is to be noticed on an offer.</summary>
public sealed class Seal : Graphic
{
    const int Waves = 14, Steps = 112;
    const float Depth = 0.05f, Softness = 1.6f;

    public required Tone Tone { get; init; }

    protected override void Paint(IUiPainter painter)
    {
        var room = RectTransform!.Rect;
        float radius = MathF.Min(room.Width, room.Height) / 2;
        Span<(Vector2, Color)> corners = stackalloc (Vector2, Color)[Steps * 9];
        Disc(corners, room.Center - new Vector2(0, radius * 0.08f), radius * 1.02f, Color.Of(Palette.Shade, 0.3f), Color.Of(Palette.Shade, 0.3f));
        painter.Triangles(corners);
        Disc(corners, room.Center, radius, Color.White, Color.White);
        painter.Triangles(corners);
        Disc(corners, room.Center, radius * 0.91f, Color.Of(Tone.Light), Color.Of(Tone.Base));
        painter.Triangles(corners);
    }

    /// <summary>Lit from above, and without steps at its edge.</summary>
    void Disc(Span<(Vector2, Color)> corners, Vector2 middle, float radius, Color top, Color bottom)
    {
        var centre = Shade(0);
        for (int i = 0; i < Steps; i++)
        {
            var (from, to, outerFrom, outerTo) = (At(i, 0), At(i + 1, 0), At(i, Softness), At(i + 1, Softness));
            ((ReadOnlySpan<(Vector2, Color)>)[(middle, centre), to, from, from, to, outerTo, from, outerTo, outerFrom]).CopyTo(corners[(i * 9)..]);
        }

        (Vector2, Color) At(int step, float beyond)
        {
            float angle = step * MathF.Tau / Steps, reach = radius * (1 - Depth + Depth * MathF.Cos(angle * Waves)) + beyond;
            var shade = Shade(MathF.Sin(angle));
            return (middle + reach * new Vector2(MathF.Cos(angle), MathF.Sin(angle)), beyond > 0 ? shade.WithAlpha(0) : shade);
        }

        Color Shade(float height)
        {
            float share = 0.5f - height / 2;
            return new Color(top.R + (bottom.R - top.R) * share, top.G + (bottom.G - top.G) * share, top.B + (bottom.B - top.B) * share, top.A) * Color;
        }
    }
}
