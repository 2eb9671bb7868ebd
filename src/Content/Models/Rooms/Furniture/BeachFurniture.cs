using Content.Models.Icons;
using static Content.Models.Forms;
using static Content.Models.Rooms.BeachRoom;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms.Furniture;

/// <summary>What stands on the beach. What is missing while a piece is broken is a parameter.</summary>
public static class BeachFurniture
{
    const uint Wood = 0xC98048, DarkWood = 0x8A5030, Snow = 0xFFFFFF, Green = 0x4CC06A, Gold = 0xFFD34A, Rope = 0xFFF6EA;

    // ---- shade and rest --------------------------------------------------------------------------------

    /// <summary>High enough for the viewer to see what is under it.</summary>
    public static Shape Parasol() => Join(
        Tube(0.07f, new(0, 0, 0), new(0, 3, 0)).Paint(Rope),
        Cone(1.25f, 0.03f, 0.6f, 0.03f).At(0, 2.5f, 0).PaintSectors(12, 0.2f, Snow, Coral),
        Ball(0.09f).At(0, 3.04f, 0).Paint(Gold)).Lean(8);

    /// <param name="slats">Of the seat and the back.</param>
    public static Shape DeckChair(int slats) => Join(
        Many(slats, i => Join(
            Box(0.18f, 0.1f, 1.6f, 0).At(0, 0.4f, -0.2f),
            Box(0.18f, 0.1f, 1.2f, 0).Tip(55).At(0, 0.75f, 0.95f)).At((2 - i) * 0.18f, 0, 0).Paint(i % 2 == 0 ? Snow : Blue)),
        Legs(0.4f, 0.6f, 0.42f, 0.07f, Wood)).Scale(1.45f);

    public static Shape Palm(int leaves) => Join(
        Horn(0.2f, 0.13f, new(0, 0, 0), new(0.15f, 1.2f, 0), new(0.55f, 2.4f, 0), new(1.0f, 3.3f, 0)).Fade(0x9A6440, 0xC99058, 0.1f),
        Many(leaves, i => Items.Sweets.LeafAt(1.45f, 0, leaves < 8 ? -40 : i % 2 == 0 ? 14 : -8, Green).Turn(i * 360f / leaves).At(1.0f, 3.3f, 0)),
        Many(leaves / 2, i => Ball(0.17f).At(0.2f, 3.0f, 0).Turn(i * 120).At(0.95f, 0, 0)).Paint(DarkWood, 0.4f)).Scale(1.75f);

    public static Shape Hammock(bool isHung) => Join(
        Both(side => Tube(0.15f, new(side * 2.3f, 0, 0), new(side * 2.5f, 3, 0))).Paint(DarkWood, 0.3f),
        isHung
            ? Join(
                Stripes(i => Horn(0.16f, 0.16f, new(-1.6f, 1.5f, -0.6f + i * 0.2f), new(0, 0.9f, -0.6f + i * 0.2f), new(1.6f, 1.5f, -0.6f + i * 0.2f))),
                Both(side => Tube(0.05f, new(side * 1.6f, 1.5f, 0), new(side * 2.45f, 2.6f, 0)).Paint(Rope)),
                Box(0.8f, 0.34f, 1, 0.16f).At(-1.1f, 1.45f, 0).Paint(Yellow, 0.1f))
            : Stripes(i => Horn(0.16f, 0.16f, new(-2.2f, 2.2f, -0.3f + i * 0.1f), new(-1, 0.3f, -0.6f + i * 0.2f), new(1.2f, 0.15f, -0.9f + i * 0.26f))));

    static Shape Stripes(Func<int, Shape> make) => Many(7, i => make(i).Paint(i % 2 == 0 ? Coral : Snow, 0));

    // ---- toys --------------------------------------------------------------------------------------------

    public static Shape Boards(int count) => Many(count, i => Surfboard(i switch { 0 => 0xFF7A45, 1 => Blue, _ => Green })
        .Scale(1.6f - i * 0.12f).Lean(10 - i * 9).At(-1 + i * 1.1f, 0, 0));

    static Shape Surfboard(uint foot) => Join(
        Plate([.. Outline.Ellipse(0.45f, 1.6f).Select(p => p with { X = p.X * (1 - 0.11f * p.Y) })], 0.14f, 0.06f).Fade(foot, 0xFFE45A, 0.9f),
        Box(0.1f, 2.7f, 0.17f, 0).At(0, -1.35f, 0).Paint(Snow, 0.6f)).At(0, 1.55f, 0);

    public static Shape Sandcastle(int towers) => Join(
        Join(
            Box(1.3f, 0.4f, 1.3f, 0.08f),
            Around(towers, 0.7f, _ => Tower(0.26f, 0.8f), 45),
            towers == 4 ? Tower(0.36f, 1.2f) : Ball(0.6f, 0.3f, 0.5f).At(0.7f, 0, -0.5f)).Fade(0xD9A860, 0xFFE0A0, 0),
        towers == 4 ? Signs.Flag().Scale(0.6f).At(0, 1.5f, 0) : new Shape(),
        Bucket().At(1.3f, 0, -0.7f)).Scale(1.4f);

    static Shape Tower(float radius, float height) => Join(
        Cone(radius, radius * 0.77f, height, 0.04f),
        Cone(radius * 0.96f, 0.02f, height / 3, 0.03f).At(0, height, 0));

    static Shape Bucket() => Join(
        Cone(0.2f, 0.3f, 0.45f, 0).Paint(Coral, 0.8f),
        Torus(0.24f, 0.03f).Tip(90).At(0, 0.5f, 0).Paint(Snow));

    public static Shape Toys(bool isFull) => Join(
        Ball(0.85f, isFull ? 0.85f : 0.4f, 0.85f).PaintSectors(6, 0.8f, Coral, Snow, Blue, Snow, Yellow, Snow).Lean(25).At(0, 0.1f, 0),
        Torus(0.6f, isFull ? 0.2f : 0.08f).At(-0.4f, 0, -1.6f).PaintSectors(8, 0.7f, Coral, Snow));

    public static Shape Boat(bool isWhole) => Join(
        Plate(Outline.Of(0.2f, (-2.2f, 1), (2.4f, 1.1f), (1.6f, 0), (-1.6f, 0)), 1.4f, 0.3f).Fade(0x1F6AA8, Blue, 0.6f),
        Box(4.3f, 0.16f, 1.5f, 0.06f).At(0, 0.95f, 0).Paint(Snow, 0.5f),
        Box(3.3f, 0.1f, 1, 0).At(0, 1.06f, 0).Paint(DarkWood, 0.2f),
        Many(2, i => Box(0.4f, 0.1f, 1.2f, 0).At(-0.8f + i * 1.5f, 1.14f, 0).Paint(Wood, 0.3f)),
        isWhole ? Both(Oar) : Tube(0.07f, new(-1.4f, 0.08f, -1.5f), new(1.2f, 0.08f, -1.2f)).Paint(Wood));

    static Shape Oar(int side) => Join(
        Tube(0.06f, new(-0.6f, 1.25f, side * 0.4f), new(1.2f, 1.3f, side * 0.6f)),
        Box(0.7f, 0.06f, 0.3f, 0).Turn(side * -6).At(1.5f, 1.28f, side * 0.64f)).Paint(Wood, 0.3f);

    /// <summary>A ring to swim in.</summary>
    public static Shape Flamingo(bool isFull) => Join(
        Torus(1, isFull ? 0.42f : 0.16f).Fade(0xE83E84, 0xFF9AC0, 0.7f),
        isFull
            ? Join(Head(), Cone(0.34f, 0.04f, 0.8f, 0).Tip(-50).At(0, 0.6f, 1.1f).Paint(0xFF9AC0, 0.6f))
            : Head().At(0, -0.5f, 1).Tip(78).At(0, 0.36f, -0.9f)).Scale(1.15f);

    /// <summary>On a long neck, with a bent beak.</summary>
    static Shape Head() => Join(
        Horn(0.28f, 0.18f, new(0, 0.5f, -1), new(0, 1.1f, -1.45f), new(0, 1.8f, -1.1f), new(0, 2.3f, -0.9f), new(0, 2.6f, -1.2f)).Paint(0xFF7AB0, 0.7f),
        Ball(0.3f, 0.28f, 0.36f).At(0, 2.3f, -1.3f).Paint(0xFF7AB0, 0.7f),
        Horn(0.17f, 0.13f, new(0, 2.55f, -1.55f), new(0, 2.45f, -1.85f)).Paint(0xFFF0E4, 0.6f),
        Horn(0.13f, 0.04f, new(0, 2.45f, -1.85f), new(0, 2.1f, -1.95f)).Paint(0x3A2838, 0.6f),
        Both(side => Ball(0.08f).At(side * 0.28f, 2.6f, -1.38f)).Paint(0x2A2238, 1));

    // ---- refreshments ----------------------------------------------------------------------------------------

    public static Shape FruitBar(bool isOpen) => Join(
        Box(3.4f, 1.7f, 1.1f, 0.08f).Fade(DarkWood, Wood, 0.3f),
        Many(8, i => Box(0.1f, 1.5f, 0.06f, 0).At(-1.5f + i * 0.43f, 0.1f, -0.56f)).Paint(0xE8B47A, 0.2f),
        Box(3.8f, 0.2f, 1.5f, 0.06f).At(0, 1.68f, 0).Paint(0xE8B47A, 0.4f),
        Both(side => Tube(0.12f, new(side * 1.7f, 1.7f, 0.3f), new(side * 1.7f, 4, 0.3f))).Paint(DarkWood, 0.3f),
        isOpen
            ? Plate(Outline.Of(0.06f, (-2.3f, 0), (2.3f, 0), (1.5f, 1.1f), (-1.5f, 1.1f)), 2, 0.1f).At(0, 3.8f, 0.1f).Fade(0xC89040, 0xF2D080, 0)
            : Box(4, 0.3f, 1.9f, 0.06f).Lean(24).At(0.3f, 3, 0).Paint(0xD8A858, 0));

    public static readonly IReadOnlyList<Func<Shape>> Fruit =
    [
        () => Pineapple().At(-1.1f, 1.88f, 0),
        () => Ball(0.45f, 0.34f, 0.38f).PaintSectors(8, 0.6f, 0x2F8A4A, 0x7AD06A).At(0, 1.88f, 0),
        () => Both(side => Ball(0.24f).At(side * 0.25f, 0, 0)).Paint(0xF2803C, 0.4f).At(1.1f, 1.88f, 0),
    ];

    static Shape Pineapple() => Join(
        Ball(0.34f, 0.42f, 0.34f).Paint(Yellow, 0.3f),
        Around(5, 0.05f, _ => Plate(Outline.Of(0, (-0.08f, 0), (0.08f, 0), (0.2f, 0.6f)), 0.05f, 0)).At(0, 0.8f, 0).Paint(Green));

    public static Shape IceCart(bool isOpen) => Join(
        Box(2.2f, 1.2f, 1.2f, 0.14f).At(0, 0.6f, 0).Fade(0x8AE0E8, Snow, 0.6f),
        Both(side => Wheel().At(side * 0.65f, 0.5f, -0.62f)),
        Many(2, i => Ball(0.34f, 0.24f, 0.42f).At(-0.65f + i * 0.7f, 1.72f, 0).Paint(i == 0 ? 0xFFF0C0u : 0x9AE0B0u, 0.3f)),
        isOpen ? BarFurniture.Cornet(Items.Sweets.Rose).At(0.85f, 1.7f, -0.2f) : new Shape(),
        isOpen
            ? Join(Tube(0.06f, new(-0.4f, 1.8f, 0.4f), new(-0.4f, 3.4f, 0.4f)).Paint(Snow), Shade(1.1f, 0.6f).At(-0.4f, 3.1f, 0.4f))
            : Shade(1.2f, 0.9f).Lean(80).At(-1, 1, -1.1f));

    static Shape Wheel() => Join(
        Cylinder(0.5f, 0.16f, 0).Tip(90).Paint(Coral),
        Cylinder(0.2f, 0.2f, 0).Tip(90).Paint(Snow));

    static Shape Shade(float radius, float height) => Cone(radius, 0.05f, height, 0).PaintSectors(12, 0.2f, 0x3FC8C0, Snow);

    /// <summary>So full that some coins lie in front of it.</summary>
    public static Shape TreasureChest() => Join(
        Riches.Chest(0x8A4A28, 0xC98048).Scale(2.2f),
        Many(7, i => Cylinder(0.24f, 0.1f, 0).Tip(i % 3 * 12).At(-1.1f + i * 0.36f, i % 3 * 0.06f, -1.1f - i * 3 % 4 * 0.14f)).Fade(0xF0A01E, Gold, 1.1f));

    // ---- posts -------------------------------------------------------------------------------------------------

    public static Shape LifeguardChair(bool isWhole) => Join(
        Corners(0.85f, 0.8f, () => Box(0.2f, 3, 0.2f, 0.04f)).Paint(Snow, 0.4f),
        Many(isWhole ? 4 : 2, i => Box(1.7f, 0.16f, 0.2f, 0).At(0, 0.5f + i * 0.6f, -0.85f)).Paint(Snow, 0.4f),
        Box(2, 0.2f, 1.8f, 0.06f).At(0, 2.9f, 0).Paint(Coral, 0.5f),
        Box(2, 1.3f, 0.2f, 0.06f).At(0, 3.1f, 0.8f).Paint(Coral, 0.5f),
        isWhole ? Join(Lifebelt(), Roof()) : new Shape());

    static Shape Lifebelt() => Torus(0.5f, 0.14f).Tip(90).PaintSectors(8, 0.6f, Coral, Snow).At(1.1f, 2.1f, -0.9f);

    static Shape Roof() => Join(
        Both(side => Tube(0.07f, new(side * 0.9f, 3, 0.8f), new(side * 0.9f, 5, 0.8f))).Paint(Snow),
        Box(2.4f, 0.14f, 2, 0.05f).At(0, 5, 0.2f).Paint(Yellow, 0.3f));

    public static Shape Torch(bool isLit) => Join(
        Tube(0.1f, new(0, 0, 0), new(0, 3, 0)).Paint(Wood, 0.2f),
        Cone(0.16f, 0.32f, 0.5f, 0).At(0, 2.9f, 0).Paint(DarkWood, 0.2f),
        isLit ? Flame(0.32f, 1).At(0, 3.3f, 0) : new Shape());

    /// <summary>A pole bent over a round grate, with a shell on top.</summary>
    public static Shape Shower(bool isOn) => Join(
        Cylinder(1.3f, 0.14f, 0).Paint(0xB8763E, 0.3f),
        Many(5, i => Box(0.36f, 0.08f, i is 0 or 4 ? 1.5f : 2.3f, 0).At(-0.9f + i * 0.45f, 0.12f, 0)).Paint(0xF2C88A, 0.3f),
        Tube(0.13f, new(-0.85f, 0.1f, 0), new(-0.85f, 4.4f, 0), new(-0.5f, 4.95f, 0), new(0.1f, 4.95f, 0), new(0.4f, 4.5f, 0)).Paint(Snow, 0.6f),
        Scallop().Scale(0.5f).At(-0.85f, 4.7f, 0),
        isOn
            ? Join(ShowerHead().Lean(-16).At(0.5f, 3.95f, 0), Many(7, i => Drop().At(0.1f + i % 3 * 0.45f, 0.5f + i * 1.37f % 3, i % 2 * 0.3f - 0.15f)))
            : ShowerHead().Lean(70).At(0.5f, 0.6f, -0.7f));

    static Shape ShowerHead() => Join(Cone(0.8f, 0.2f, 0.5f, 0).Fade(0xB4C4D8, Snow, 0.9f), Cylinder(0.84f, 0.12f, 0).Paint(Coral, 0.5f));

    static Shape Drop() => Lathe(0, (0, 0), (0.13f, 0.14f), (0, 0.5f)).Paint(0x2A9AF0, 0.8f, 0.2f);

    /// <summary>Seven ribs that spread from the hinge.</summary>
    static Shape Scallop() => Join(
        Many(7, i => Horn(0.12f, 0.3f, new(0, 0, 0), new(0, 1.4f, 0)).Scale(1, 1, 0.6f).Lean(i * 22 - 66).Paint(i % 2 == 0 ? 0xFF7A6Au : 0xFFA090u, 0.5f)),
        Box(0.7f, 0.3f, 0.3f, 0.1f).Paint(0xFF7A6A, 0.5f));

    /// <summary>Over the sea.</summary>
    public static readonly IReadOnlyList<Func<Shape>> Gulls = InTurn(6, i => i < 3
        ? OnLeftWall(Gull(), -6 + i * 4.6f, 7.4f + i % 2 * 1.4f)
        : OnRightWall(Gull(), -7 + (i - 3) * 3.6f, 8.6f - i % 2 * 1.3f));

    static Shape Gull() => Both(side => Horn(0.2f, 0.06f, new(0, 0, 0), new(side * 0.6f, 0.45f, 0), new(side * 1.3f, 0.1f, 0))).Paint(Snow, 0, 0.1f);
}
