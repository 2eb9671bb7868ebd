using System.Numerics;
using static Content.Models.Forms;
using static Content.Models.Rooms.Furniture.IndianFurniture;
using static Content.Models.Rooms.IndianRoom;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms.Furniture;

/// <summary>What hangs on the walls of the palace hall, and is painted on them.</summary>
public static class IndianWalls
{
    const uint Brass = 0xE8A22E;

    /// <summary>Golden blossoms on the saffron, a row of arches on the teal below.</summary>
    public static Shape Ornaments() => OnWalls(() => Join(
        Many(27, i => Patch(0.7f, 0.7f).At((i % 9 - 4) * 2.2f + i / 9 % 2 * 1.1f - 0.5f, 4.4f + i / 9 * 1.9f, 0)).Paint(0xFFB566, 0),
        Many(13, i => Arc(0.13f, 0.6f, 0, 180).At((i - 6) * 1.55f, 1.6f, 0)).Paint(0x7ED8C8, 0),
        Many(13, i => Patch(0.34f, 0.34f).At(0, -0.17f, 0).Lean(45).At((i - 6) * 1.55f, 1.5f, 0)).Paint(Gold, 0.3f)));

    // ---- onion-shaped windows with the evening sky in them -------------------------------------

    public static Shape Arches() => Many(3, i => Arch(0x4AA8D8, 0xFFAE6A, 0x9A5AA8, 0.35f).At((i - 1) * 4.6f, 1.9f, 0));

    /// <summary>The glass is dull, and one window is boarded up.</summary>
    public static Shape BrokenArches() => Wreck.Dusty(Many(3, i => Arch(0x5A5470, 0x6E6A8E, 0x4A4460, 0).At((i - 1) * 4.6f, 1.9f, 0)).Add(
        Wreck.Boards(3.4f).At(4.6f, 4.2f, -0.4f)));

    /// <summary>A golden frame, the sky, a far dome, and a lattice before it.</summary>
    static Shape Arch(uint sky, uint horizon, uint dome, float glow) => Join(
        Onion(1.65f, 2.9f).Paint(Gold, 0.8f),
        Onion(1.3f, 2.65f).At(0, 0.3f, -0.05f).Fade(horizon, sky, 0.2f, glow),
        Onion(0.62f, 0.6f).At(0.2f, 0.32f, -0.1f).Paint(dome, 0, glow / 2),
        Both(side => Patch(0.12f, 3.1f).At(side * 0.45f, 0.3f, -0.2f)).Paint(Marble, 0.3f),
        Many(3, i => Patch(2.6f, 0.12f).At(0, 1 + i * 0.95f, -0.2f)).Paint(Marble, 0.3f),
        Box(3.7f, 0.24f, 0.5f, 0.04f).At(0, -0.1f, -0.1f).Paint(Marble, 0.3f));

    /// <summary>Straight at the sides, round above, and drawn out into a tip.</summary>
    static Shape Onion(float half, float straight)
    {
        return Plate([new(-half, 0), new(half, 0), .. Enumerable.Range(0, 17).Select(Point)], 0.14f, 0);

        Vector2 Point(int i)
        {
            var round = Outline.Polar(1, i * 11.25f);
            return new(round.X * half, straight + half * (0.8f * round.Y + 0.7f * MathF.Pow(round.Y, 36)));
        }
    }

    // ---- hanging lamps ---------------------------------------------------------------------------

    public static Shape Lamps() => Join(
        Rail(),
        Many(3, i => Tube(0.05f, new(0, LampHeight(i) + 1.4f, 0), new(0, 9.6f, 0)).At((i - 1) * 1.7f, 0, 0)).Paint(Brass, 0.8f),
        Many(3, i => Lamp(0.6f).At((i - 1) * 1.7f, LampHeight(i), 0)));

    /// <summary>One hangs crooked, two have come down.</summary>
    public static Shape BrokenLamps() => Wreck.Of(Join(
        Rail(),
        Lamp(0).Lean(70).At(-1.2f, 0.5f, -0.4f),
        Lamp(0).Lean(-100).At(1.5f, 0.6f, 0.1f),
        Tube(0.05f, new(0, 8, 0), new(0, 9.6f, 0)).Paint(Brass),
        Lamp(0).Lean(14).At(0.2f, 6.7f, 0)));

    static float LampHeight(int i) => i == 1 ? 5.6f : 7;

    /// <summary>Held by the wall behind it.</summary>
    static Shape Rail() => Join(
        Tube(0.1f, new(-2.3f, 9.6f, 0), new(2.3f, 9.6f, 0)),
        Both(side => Tube(0.08f, new(side * 2, 9.6f, 0), new(side * 2, 9.6f, 0.7f)))).Paint(Brass, 0.9f);

    static Shape Lamp(float glow) => Join(
        Lathe(0, (0, 0), (0.3f, 0.1f), (0.62f, 0.6f), (0.3f, 1.05f)).Paint(0xFFFFFF, 0, glow).PaintSectors(6, 0, 0xFF9A4A, 0xFFE08A),
        Cone(0.42f, 0.06f, 0.42f, 0).At(0, 1, 0).Paint(Brass, 1),
        Ball(0.1f).At(0, -0.16f, 0).Paint(Brass, 1));

    // ---- picture of a peacock --------------------------------------------------------------------

    public static Shape Peacock() => Join(
        Box(4.4f, 3.9f, 0.16f).Paint(Gold, 0.8f),
        Box(4, 3.5f, 0.2f, 0).At(0, 0.2f, 0).Fade(0x7A2A6A, 0xC83A7A, 0),
        Many(9, i => Feather(i).Scale(0.88f, 0.88f, 1).Lean(-80 + i * 20).At(0, 0.9f, -0.12f - i % 2 * 0.01f)),
        Plate(Outline.Of(0.1f, (-0.34f, 0), (0.34f, 0), (0.3f, 0.7f), (0.14f, 1.1f), (0.16f, 1.5f), (-0.16f, 1.5f), (-0.14f, 1.1f), (-0.3f, 0.7f)), 0.1f)
            .At(0, 0.4f, -0.24f).Fade(0x2A6AC8, 0x4AB0E8, 0.4f),
        Arc(0.3f, 0.15f).At(0, 1.95f, -0.32f).Paint(0x3A8AE0, 0.4f),
        Many(3, i => Patch(0.1f, 0.5f).Lean(i * 24 - 24)).At(0, 2.15f, -0.33f).Paint(Gold, 0.4f),
        Patch(0.2f, 0.2f).Lean(45).At(0, 1.75f, -0.34f).Paint(Gold, 0.4f)).At(0, 4.6f, 0);

    /// <summary>It hangs by one corner, its colours gone.</summary>
    public static Shape BrokenPeacock() => Wreck.Dusty(Peacock().At(0, -4.6f, 0).Lean(13)).At(0.2f, 4.2f, 0);

    static Shape Feather(int i) => Join(
        Plate(Outline.Of(0, (-0.09f, 0), (0.09f, 0), (0.36f, 1.7f), (0, 2.2f), (-0.36f, 1.7f)), 0.05f, 0).Paint(i % 2 == 0 ? 0x2FA36Au : 0x3CBFA0u, 0.2f),
        Plate(Outline.Polygon(6, 0.22f, 0), 0.05f, 0).At(0, 1.66f, -0.03f).Paint(Gold, 0.4f),
        Plate(Outline.Polygon(6, 0.12f, 0), 0.05f, 0).At(0, 1.66f, -0.05f).Paint(0x2A5AC0, 0.4f));

    // ---- silk along both walls, below the cornice --------------------------------------------------

    public static readonly IReadOnlyList<Func<Shape>> Garlands = Spans(10.6f, Swag);

    static Shape Swag(int i) => Join(
        Sagging(2.5f, 1.4f).Fade(Palette.Mix(Silks[i % 2], 0x8A1C50, 0.4f), Silks[i % 2], 0.1f),
        Sagging(2.4f, 0.75f).At(0, 0, -0.14f).Paint(Palette.Mix(Silks[i % 2], 0xFFFFFF, 0.16f), 0.1f),
        Ball(0.26f).At(2.5f, -0.4f, 0).Paint(Gold, 1));

    static Shape Sagging(float half, float depth) =>
        Plate([.. Enumerable.Range(0, 8).Select(k => Outline.Polar(1, 180 + k * 180 / 7f) * new Vector2(half, depth))], 0.12f, 0);
}
