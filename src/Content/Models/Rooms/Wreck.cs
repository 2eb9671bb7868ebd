using static Content.Models.Forms;

namespace Content.Models.Rooms;

/// <summary>The broken look: "asleep", not ruined. Each piece brings its own missing and hanging parts; dust and crumbs are the same for all.</summary>
public static class Wreck
{
    public static Shape Dusty(Shape piece) => piece.Tint(0xC4B4C6, 0.38f);

    /// <summary>A neon tube without light: its colour came from the gas.</summary>
    public static Shape Unlit(Shape tube) => Dusty(tube.Tint(0x54406A, 0.7f));

    /// <summary>Dust on the piece and crumbs in front of it.</summary>
    public static Shape Of(Shape piece)
    {
        var (low, high) = piece.Bounds();
        float width = high.X - low.X;
        return Dusty(piece).Add(Many(6, i => Box(0.22f + i % 3 * 0.1f, 0.14f, 0.2f).Turn(i * 50)
            .At(low.X + width * i / 5f, 0, low.Z - 0.25f - i % 2 * 0.3f).Paint(i % 2 == 0 ? 0xA89A9Eu : 0x8A7C84u, 0)));
    }

    /// <summary>Two boards, nailed across a window.</summary>
    public static Shape Boards(float width) => Join(
        Box(width, 0.5f, 0.15f, 0.04f).Lean(15).At(-0.05f, 0.4f, 0).Paint(0xE8B47A, 0),
        Box(width - 0.2f, 0.46f, 0.15f, 0.04f).Lean(-10).At(0.05f, -0.9f, 0).Paint(0xC07E4C, 0));

    // ---- worn walls and floors -----------------------------------------------------------------

    public static Func<Shape> LeftWall(float along, float height, float size) => () => RoomParts.OnLeftWall(Hole(size, -1, 1), along, height);
    public static Func<Shape> RightWall(float along, float height, float size) => () => RoomParts.OnRightWall(Hole(size, 1, 1), along, height);
    public static Func<Shape> Floor(float x, float z, float turn) => () => Hole(1.1f, 1, -1, turn).Tip(-90).At(x, 0, z);

    /// <summary>
    /// The cover has come off, and laths show in the dark. The viewer, who always looks from the same side, sees how thick it was: the dark lies
    /// towards <paramref name="x"/> and <paramref name="y"/>, so that the edge is broad on the other sides.
    /// </summary>
    static Shape Hole(float size, int x, int y, float turn = 0)
    {
        return Join(
            Torn(0.05f).Lean(turn).Paint(0xD8A680, 0),
            Join(
                Torn(0.11f).Lean(turn).Fade(0x6E4450, 0x4A2840, 0),
                Plate(Outline.Of(0, (-0.9f, -0.45f), (0.89f, -0.45f), (1.06f, -0.25f), (-1.03f, -0.25f)), 0.17f, 0).Lean(turn).Paint(0x9E6E62, 0),
                Plate(Outline.Of(0, (-0.95f, 0.05f), (0.92f, 0.05f), (0.78f, 0.25f), (-0.89f, 0.25f)), 0.17f, 0).Lean(turn).Paint(0x865A58, 0))
                .Scale(0.82f, 0.82f, 1).At(0.14f * x, 0.14f * y, 0)).Scale(size, size, 1);

        static Shape Torn(float thick) => Plate(Outline.Of(0, (-1.05f, -0.3f), (-0.5f, -0.85f), (0, -0.55f), (0.5f, -0.9f), (1.1f, -0.2f), (0.75f, 0.3f),
            (0.9f, 0.75f), (0.1f, 0.6f), (-0.4f, 0.95f), (-0.85f, 0.4f)), thick, 0);
    }
}
