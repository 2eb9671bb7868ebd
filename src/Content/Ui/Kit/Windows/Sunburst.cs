namespace Content.Ui.Kit;

/// <summary>Short rays behind one thing that can be taken; they turn slowly and fade towards the edge of its rectangle.</summary>
public sealed class Sunburst : Graphic
{
    const int Count = 12;
    const float HalfWidth = 0.15f, Turning = 0.5f;

    public Sunburst() => GoesBeyondScreen = true;

    /// <summary>At the middle.</summary>
    public uint Colour { get; init; } = 0xFFC94A;

    protected override void Paint(IUiPainter painter)
    {
        var room = RectTransform!.Rect;
        Beams.Paint(painter, room.Center, MathF.Min(room.Width, room.Height) / 2, Count, HalfWidth, Turning, Color.Of(Colour, 0.95f) * Color);
    }
}
