using System.Numerics;

namespace Content.Ui.Kit;

/// <summary>Beams of light that turn slowly around something precious and fade outwards.</summary>
public sealed class Beams : Graphic
{
    const int Count = 14;
    const float Length = 1150, HalfWidth = 0.13f, Turning = 0.12f, Softness = 3;

    static readonly Color Light = Color.Of(0xFFD98A, 0.34f);

    public Beams() => GoesBeyondScreen = true;

    /// <summary>Where they come from; it may move.</summary>
    public required RectTransform Source { get; init; }

    protected override void Paint(IUiPainter painter)
    {
        var source = Transform.ToLocalPoint(Source.Position);
        Paint(painter, new(source.X, source.Y), Length, Count, HalfWidth, Turning, Light);
    }

    /// <param name="halfWidth">Radians.</param>
    /// <param name="turning">Radians in a second.</param>
    /// <param name="light">The colour in the middle. It fades to nothing on the outside.</param>
    internal static void Paint(IUiPainter painter, Vector2 middle, float length, int count, float halfWidth, float turning, Color light)
    {
        float turn = (float)(EngineTime.Now * turning % MathF.Tau);
        var nothing = light.WithAlpha(0);
        Span<(Vector2, Color)> corners = stackalloc (Vector2, Color)[count * 9];
        for (int i = 0; i < count; i++)
        {
            float angle = turn + i * MathF.Tau / count;
            Vector2 left = At(angle + halfWidth), right = At(angle - halfWidth), aside = Softness * Vector2.Normalize(left - right);
            // Two slivers at its sides, without which they would have steps.
            ((ReadOnlySpan<(Vector2, Color)>)
            [
                (middle, light), (left, nothing), (right, nothing),
                (middle, light), (left, nothing), (middle + aside, nothing), (middle, light), (right, nothing), (middle - aside, nothing),
            ]).CopyTo(corners[(i * 9)..]);
        }
        painter.Triangles(corners);

        Vector2 At(float angle) => middle + length * new Vector2(MathF.Cos(angle), MathF.Sin(angle));
    }
}
