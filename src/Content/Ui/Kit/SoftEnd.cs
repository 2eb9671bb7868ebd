using System.Numerics;

namespace Content.Ui.Kit;

/// <summary>Lets a row that goes on there vanish into its ground.</summary>
public sealed class SoftEnd : Graphic
{
    /// <summary>Of the ground, which is drawn again over the row.</summary>
    public required Color Top { get; init; }

    /// <inheritdoc cref="Top"/>
    public required Color Bottom { get; init; }

    public bool IsLeft { get; init; }

    /// <summary>0 to 1.</summary>
    public Func<float> Depth { get; init; } = static () => 1;

    protected override void Paint(IUiPainter painter)
    {
        float depth = Depth();
        if (depth <= 0) return;
        var room = FilledRect;
        var (outer, inner) = IsLeft ? (room.X, room.MaxX) : (room.MaxX, room.X);
        (Vector2, Color) above = (new(outer, room.MaxY), Top.WithAlpha(depth)), below = (new(outer, room.Y), Bottom.WithAlpha(depth)),
            clearAbove = (new(inner, room.MaxY), Top.WithAlpha(0)), clearBelow = (new(inner, room.Y), Bottom.WithAlpha(0));
        painter.Triangles([above, below, clearAbove, clearAbove, below, clearBelow]);
    }
}
