using static Content.Models.Forms;
using static Content.Models.Rooms.IndianRoom;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms.Furniture;

/// <summary>The furniture of the palace hall, each piece finished and broken.</summary>
public static class IndianFurniture
{
    const uint Brass = 0xE8A22E, DarkWood = 0x7A3E34, Orange = 0xF2803C;

    internal static readonly uint[] Silks = [Magenta, Gold, Teal, Orange];

    static readonly uint[] Spices = [0xE8382E, 0x7AA83A, 0xFFB81E, 0xA8502A, 0xFF7A2A];

    // ---- carpet ------------------------------------------------------------------------------

    public static Shape Carpet() => Join(
        Box(7, 0.08f, 2.9f, 0).Paint(Magenta, 0),
        Box(6.5f, 0.1f, 2.4f, 0).Paint(Gold, 0),
        Box(6.2f, 0.12f, 2.1f, 0).Paint(Purple, 0),
        Many(4, i => Sheet(1, 1).Turn(45).At(-2.3f + i * 1.53f, 0.13f, 0)).Paint(Gold, 0),
        Many(4, i => Sheet(0.6f, 0.6f).Turn(45).At(-2.3f + i * 1.53f, 0.14f, 0)).Paint(Magenta, 0),
        Fringes(3.6f, 2.9f, Gold));

    /// <summary>Rolled up and forgotten.</summary>
    public static Shape BrokenCarpet() => Wreck.Of(Join(
        Cylinder(0.46f, 5.4f).Lean(90).At(-2.7f, 0.46f, 0).Paint(Magenta, 0),
        Cylinder(0.3f, 5.5f).Lean(90).At(-2.75f, 0.46f, 0).Paint(Gold, 0),
        Box(5.4f, 0.08f, 1.3f, 0).At(0, 0, -0.7f).Paint(Purple, 0)).Turn(8));

    // ---- divan -----------------------------------------------------------------------------------

    public static Shape Divan() => Sofa(4.6f, Magenta, Gold, 1.7f).Scale(1.15f);

    public static readonly IReadOnlyList<Func<Shape>> Pillows =
        [() => Pillow(Gold).At(-1.9f, 1, -0.1f), () => Pillow(Teal).At(1.7f, 1, -0.1f), () => Pillow(Orange).Turn(20).At(0.9f, 1, -0.3f)];

    public static Shape BrokenDivan() => Wreck.Of(Join(Divan().Lean(-5), Pillow(Gold).Tip(70).At(2.2f, 0.1f, -1.2f)));


    // ---- brass table ---------------------------------------------------------------------------

    public static Shape Table() => Join(Feet(), Tray().At(0, 1.25f, 0));

    public static readonly IReadOnlyList<Func<Shape>> Treats =
    [
        () => Pot().Scale(1.25f).At(-0.1f, 1.35f, 0.3f),
        () => Join(
            Cylinder(0.52f, 0.08f).Paint(Marble, 0.7f),
            Around(3, 0.27f, _ => Tangerine()), Tangerine().At(0, 0.36f, 0)).At(0.55f, 1.35f, -0.5f),
        () => Both(side => Cone(0.13f, 0.18f, 0.32f, 0).At(-0.55f + side * 0.22f, 1.35f, -0.5f + side * 0.1f)).Paint(Marble, 0.6f),
    ];

    static Shape Tangerine() => Join(Ball(0.26f).Paint(0xFF6A14, 0.4f), Items.Sweets.LeafAt(0.34f, 0, 50, 0x3FA04A).At(0, 0.5f, 0));

    /// <summary>The tray has slid off its feet.</summary>
    public static Shape BrokenTable() => Wreck.Of(Join(Feet(), Tray().Lean(32).At(0.5f, 0.9f, 0), Pot().Lean(95).At(0.9f, 0.4f, -1.6f)));

    static Shape Feet() => Corners(0.8f, 0.8f, () => Cone(0.2f, 0.13f, 1.3f, 0)).Paint(DarkWood, 0.4f);

    static Shape Tray() => Join(
        Lathe(0, (0, 0), (1.3f, 0), (1.42f, 0.16f), (1.3f, 0.16f), (1.26f, 0.1f), (0, 0.1f)).Fade(0xB87020, Gold, 1.1f),
        Stripe(0.1f, 0.9f).At(0, 0.12f, 0).Paint(0xC07A18, 0.8f));

    static Shape Pot() => Join(
        Lathe(0.04f, (0.2f, 0), (0.42f, 0.3f), (0.3f, 0.62f), (0.12f, 0.74f), (0, 1)).Fade(0x1F7A80, 0x4FD0C8, 1.1f),
        Horn(0.09f, 0.05f, new(0.36f, 0.25f, 0), new(0.6f, 0.5f, 0), new(0.68f, 0.8f, 0)).Paint(Brass, 1),
        Tube(0.06f, new(-0.3f, 0.2f, 0), new(-0.66f, 0.4f, 0), new(-0.28f, 0.62f, 0)).Paint(Brass, 1));

    // ---- elephant --------------------------------------------------------------------------------

    /// <param name="isReady">With its saddle.</param>
    public static Shape Elephant(bool isReady) => Join(
            Ball(0.62f, 0.52f, 0.78f).At(0, 0.45f, 0.1f),
            Ball(0.42f, 0.4f, 0.4f).At(0, 0.85f, -0.75f),
            Horn(0.17f, 0.08f, new(0, 1.15f, -1.08f), new(0, 0.75f, -1.3f), new(0, 0.35f, -1.3f), new(0, 0.28f, -1.55f)),
            Both(side => Ball(0.38f, 0.4f, 0.08f).Turn(side * -25).At(side * 0.5f, 0.88f, -0.6f)),
            Corners(0.28f, 0.36f, () => Cone(0.2f, 0.17f, 0.95f)).At(0, 0, 0.1f)).Fade(0x7E8FC8, 0xB9C8F2, 0.5f)
        .Add(
            Both(side => Ball(0.27f, 0.28f, 0.05f).At(0, 0.1f, -0.06f).Turn(side * -25).At(side * 0.52f, 0.88f, -0.6f)).Paint(0xF2A8C4, 0.2f),
            Both(side => Ball(0.06f).At(side * 0.2f, 1.22f, -1.08f)).Paint(0x3A2040, 1))
        .Add(isReady ? Saddle() : new Shape()).Scale(1.45f);

    /// <summary>It has fainted, and its cloth has slipped off.</summary>
    public static Shape BrokenElephant() => Wreck.Of(Join(
        Elephant(isReady: false).Lean(-84).At(1.1f, 0.84f, 0),
        Box(1.5f, 0.1f, 1.3f, 0.04f).Turn(24).At(1.6f, 0, -1.4f).Paint(0xE0306A, 0.3f)));

    static Shape Saddle() => Join(
        Box(0.98f, 0.1f, 0.9f, 0.04f).At(0, 1.42f, 0.1f).Paint(0xE0306A, 0.3f),
        Box(1.28f, 0.66f, 0.7f, 0.14f).At(0, 0.82f, 0.1f).Fade(Gold, 0xE0306A, 0.3f));

    // ---- swing seat ------------------------------------------------------------------------------

    public static Shape Swing() => Join(SwingFrame(), Ropes(0), Seat().At(0, 0.95f, 0));

    /// <summary>One rope is torn.</summary>
    public static Shape BrokenSwing() => Wreck.Of(Join(SwingFrame(), Ropes(1), Seat().At(1.3f, 0, 0).Lean(30).At(-1.3f, 1.3f, 0)));

    static Shape SwingFrame() => Join(
        Both(side => Both(depth => Tube(0.12f, new(side * 2, 0, depth * 0.8f), new(side * 1.9f, 4.2f, 0)))).Paint(0xC0703C, 0.4f),
        Tube(0.15f, new(-2.3f, 4.2f, 0), new(2.3f, 4.2f, 0)).Paint(Brass, 0.9f),
        Both(side => Ball(0.24f).At(side * 2.35f, 3.96f, 0)).Paint(Gold, 1));

    /// <param name="torn">How many are missing.</param>
    static Shape Ropes(int torn) => Many(2 - torn, i => Tube(0.06f, new(-1.3f + i * 2.6f, 4.2f, 0), new(-1.3f + i * 2.6f, 1.1f, 0))).Paint(Gold, 0.3f);

    static Shape Seat() => Join(
        Box(3, 0.16f, 1.2f).Paint(0xC0703C, 0.4f),
        Box(2.7f, 0.34f, 1.05f, 0.16f).At(0, 0.14f, 0).Weigh(Teal, 0.2f),
        Box(2.7f, 0.9f, 0.26f, 0.12f).At(0, 0.4f, 0.5f).Weigh(Magenta, 0.2f));

    // ---- shelf of spices, with open sacks before it ------------------------------------------------

    public static Shape Shelf() => Join(
        Box(3.4f, 3.7f, 0.12f, 0).At(0, 0, 0.4f).Paint(DarkWood, 0.2f),
        Both(side => Box(0.2f, 3.8f, 0.9f).At(side * 1.7f, 0, 0)).Paint(0xA0522E, 0.4f),
        Many(4, i => Box(3.4f, 0.16f, 0.9f, 0.04f).At(0, 0.1f + i * 1.2f, 0)).Paint(0xC0703C, 0.4f));

    /// <summary>Heaped with spice, from the lowest board upwards, three on each.</summary>
    public static Shape Bowls(int count) => Many(count, i => Join(
        Lathe(0, (0.24f, 0), (0.47f, 0.36f)).Paint(i % 2 == 0 ? Marble : Gold, 0.7f),
        Cone(0.45f, 0.02f, 0.56f, 0).At(0, 0.34f, 0).Paint(Spices[i * 3 % 5], 0)).At(-1.06f + i % 3 * 1.06f, 0.26f + i / 3 * 1.2f, -0.1f));

    public static readonly IReadOnlyList<Func<Shape>> Sacks = [() => Sack(0xE8382E).At(-0.9f, 0, -1.2f), () => Sack(0xFFB81E).At(0.5f, 0, -1.3f)];

    public static Shape BrokenShelf() =>
        Wreck.Of(Join(Shelf(), Bowls(2), Bowls(1).Lean(90).At(2, -0.8f, -0.9f), Sack(0xFFB81E).Lean(75).At(0.2f, 0.4f, -1.2f)).Lean(-5));

    static Shape Sack(uint spice) => Join(
        Lathe(0.06f, (0.4f, 0), (0.6f, 0.3f), (0.48f, 0.74f), (0.6f, 0.86f), (0.42f, 0.8f)).Weigh(0xE8C48A, 0),
        Cone(0.46f, 0.02f, 0.5f, 0).At(0, 0.76f, 0).Paint(spice, 0));

    // ---- sitar -----------------------------------------------------------------------------------

    public static Shape Sitar() => Join(
        Box(1.7f, 0.4f, 1.5f, 0.19f).Weigh(Purple, 0.2f),
        Join(
            Ball(0.8f, 1, 0.5f).Fade(0x9A4A20, 0xF2A04A, 0.9f),
            Plate(Outline.Ellipse(0.6f, 0.8f), 0.06f, 0).At(0, 1, -0.48f).Paint(0xFFE3A8, 0.5f),
            Box(0.34f, 3, 0.2f).At(0, 1.4f, -0.4f).Paint(0xC8402A, 0.6f),
            Many(3, i => Patch(0.05f, 3.6f).At(i * 0.1f - 0.1f, 0.6f, -0.54f)).Paint(Marble, 0.4f),
            Box(0.5f, 0.12f, 0.1f, 0).At(0, 0.55f, -0.5f).Paint(DarkWood),
            Many(4, i => Box(0.8f, 0.1f, 0.1f, 0).At(0, 3.1f + i * 0.3f, -0.4f)).Paint(Gold, 0.9f)).Scale(1.15f).Tip(-12).Lean(-6).At(0, 0.35f, -0.1f));

    public static Shape BrokenSitar() => Wreck.Of(Join(
        Box(1.7f, 0.24f, 1.5f, 0.1f).Paint(Purple),
        Ball(0.66f, 0.5f, 0.66f).At(-0.4f, 0.2f, -0.2f).Paint(0xF2A04A),
        Box(0.36f, 2.6f, 0.2f).Lean(84).At(0.2f, 0.4f, -0.3f).Paint(0xC8402A)));

    // ---- fountain ----------------------------------------------------------------------------------

    public static Shape Fountain() => Join(Basin(), Cylinder(1.3f, 0.06f, 0).At(0, 0.5f, 0).Paint(0x58C8F0, 1, 0.25f), Bowl().At(0, 1.25f, 0));

    public static readonly IReadOnlyList<Func<Shape>> Water =
    [
        () => Many(5, i => Plate(Outline.Of(0, (0, 0), (0.26f, 0.36f), (0, 0.8f), (-0.26f, 0.36f)), 0.06f, 0).Tip(-28).At(0, 0, -0.12f).Turn(i * 72))
            .At(0, 1.6f, 0).Paint(0xF78AB4, 0.3f),
        () => Many(4, i => Horn(0.1f, 0.05f, new(0.6f, 1.5f, 0), new(1, 1.4f, 0), new(1.12f, 0.55f, 0)).Turn(i * 90 + 45)).Paint(0xBDEBFF, 1, 0.2f),
    ];

    /// <summary>Dry, and the bowl has come down.</summary>
    public static Shape BrokenFountain() => Wreck.Of(Join(Basin(), Bowl().Lean(60).At(1.5f, 0.6f, -0.9f)));

    static Shape Basin() => Join(
        Lathe(0, (1.3f, 0), (1.62f, 0.16f), (1.62f, 0.72f), (1.32f, 0.72f), (1.3f, 0.3f), (0, 0.3f)).PaintSectors(12, 0.5f, Marble, 0xF2D0B0),
        Cone(0.34f, 0.22f, 1, 0).At(0, 0.3f, 0).Paint(Marble, 0.5f));

    static Shape Bowl() => Lathe(0, (0, 0), (0.3f, 0), (0.84f, 0.3f), (0.7f, 0.3f), (0, 0.16f)).Fade(0xF2D0B0, Marble, 0.6f);

    public static Shape Palm() => Plant(Gold, 0x4CB05A, 9, 1.5f).Scale(1.4f);

    // ---- silk canopy -----------------------------------------------------------------------------

    public static Shape Canopy() => Join(
        Silk(),
        Bedstead(),
        Box(2.9f, 0.5f, 3.4f, 0.2f).At(0, 0.4f, -0.3f).Paint(Marble, 0.1f, 0.2f),
        Box(3, 0.55f, 2.2f, 0.2f).At(0, 0.42f, -0.95f).Paint(Teal, 0.1f, 0.2f),
        Both(side => Box(1.2f, 0.9f, 0.5f, 0.22f).Tip(-30).At(side * 0.66f, 0.85f, 0.75f).Paint(side < 0 ? Gold : Orange, 0.2f, 0.2f)));

    static Shape Bedstead() => Box(3.2f, 0.5f, 3.7f, 0.14f).At(0, 0, -0.3f).Fade(0xE8A22E, 0xFFE29A, 0.2f);

    /// <summary>It falls from a crown behind the bed, and is tied back on both sides.</summary>
    static Shape Silk() => Join(
        Cone(0.7f, 0.4f, 0.5f, 0).At(0, 5, 1.4f).Paint(Gold, 0.8f),
        Ball(0.26f).At(0, 5.45f, 1.4f).Paint(Gold, 1),
        Plate(Outline.Of(0, (-1.7f, 0.3f), (1.7f, 0.3f), (0.3f, 5.1f), (-0.3f, 5.1f)), 0.1f, 0).At(0, 0, 1.6f).Fade(0x8A1C50, 0xC83A78, 0.1f),
        Both(side => Join(
            Horn(0.3f, 0.2f, new(side * 0.3f, 5, 1.4f), new(side * 0.8f, 3.7f, 1.3f), new(side * 1.6f, 2, 1.2f)),
            Horn(0.2f, 0.42f, new(side * 1.6f, 2, 1.2f), new(side * 1.65f, 0.4f, 1.1f)))).Fade(0xB82058, 0xFF6A9A, 0.1f));

    /// <summary>The silk has sunk onto the bed.</summary>
    public static Shape BrokenCanopy() => Wreck.Of(Join(Silk().Scale(1, 0.6f, 1).Lean(8), Bedstead()));
}
