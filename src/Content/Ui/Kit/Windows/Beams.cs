using System.Numerics;

namespace Content.Ui.Kit;

/// <summary>Beams of light that turn slowly around something precious and fade outwards.</summary>
public sealed class Beams : Graphic
{
    const int Count = 14;
    const float Length = 1150, HalfWidth = 0.13f, Turning = 0.12f;

    static readonly Color Inner = Color.Of(0xFFD98A, 0.34f), Outer = Inner.WithAlpha(0);

    public Beams() => GoesBeyondScreen = true;

    /// <summary>Where they come from; it may move.</summary>
    public required RectTransform Source { get; init; }

    protected override void Paint(IUiPainter painter)
    {
        var source = Transform.ToLocalPoint(Source.Position);
        Vector2 middle = new(source.X, source.Y);
        float turn = (float)(EngineTime.Now * Turning % MathF.Tau);
        Span<(Vector2, Color)> corners = stackalloc (Vector2, Color)[Count * 3];
        for (int i = 0; i < Count; i++)
        {
            float angle = turn + i * MathF.Tau / Count;
            corners[i * 3] = (middle, Inner);
            corners[i * 3 + 1] = (At(angle + HalfWidth), Outer);
            corners[i * 3 + 2] = (At(angle - HalfWidth), Outer);
        }
        painter.Triangles(corners);

        Vector2 At(float angle) => middle + Length * new Vector2(MathF.Cos(angle), MathF.Sin(angle));
    }
}
