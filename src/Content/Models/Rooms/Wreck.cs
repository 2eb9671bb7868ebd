using static Content.Models.Forms;

namespace Content.Models.Rooms;

/// <summary>The broken look: "asleep", not ruined. Each piece brings its own missing and hanging parts; dust and crumbs are the same for all.</summary>
public static class Wreck
{
    public static Shape Dusty(Shape piece) => piece.Tint(0x9C8F98, 0.58f);

    /// <summary>Dust on the piece and crumbs in front of it.</summary>
    public static Shape Of(Shape piece)
    {
        var (low, high) = piece.Bounds();
        float width = high.X - low.X;
        return Dusty(piece).Add(Many(6, i => Box(0.22f + i % 3 * 0.1f, 0.14f, 0.2f).Turn(i * 50)
            .At(low.X + width * i / 5f, 0, low.Z - 0.25f - i % 2 * 0.3f).Paint(i % 2 == 0 ? 0xA89A9Eu : 0x8A7C84u, 0)));
    }
}
