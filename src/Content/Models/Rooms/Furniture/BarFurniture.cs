using System.Numerics;
using static Content.Models.Forms;
using static Content.Models.Rooms.BarRoom;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms.Furniture;

/// <summary>The furniture of the lemonade bar. What is missing while a piece is broken is a parameter.</summary>
public static class BarFurniture
{
    const uint Dark = 0x3A3254;

    // ---- counter --------------------------------------------------------------------------------------

    public static Shape Counter() => Join(
        Box(4.4f, 1.5f, 1.0f, 0.1f).Fade(0x1F8F8A, 0x3CC0B4, 0.4f), Box(4.7f, 0.2f, 1.3f, 0.09f).At(0, 1.48f, 0).Paint(Cream, 0.7f),
        Many(5, i => Plate(Outline.Circle(0.28f), 0.08f).At(-1.7f + i * 0.85f, 0.75f, -0.5f)).Paint(Lemon, 0.4f));

    public static readonly IReadOnlyList<Func<Shape>> Drinks =
    [
        () => Many(3, i => Items.Cherries.Make(5).Scale(0.74f).At(-1.9f + i * 0.74f, 2, -0.2f)),
        () => Lathe(0.05f, (0, 0), (0.44f, 0), (0.54f, 1.1f), (0.48f, 1.1f)).At(1.5f, 2, 0).Fade(0xFFC91E, 0xFFF08A, 1.2f),
    ];

    public static Shape Stools(int count) => Many(count, i => Stool(i == 1 ? 0xFFB52Eu : Red).At((i - 1) * 1.9f, 0, 0));

    public static Shape Stool(uint colour) => Join(
        Cylinder(0.34f, 0.08f).Paint(Chrome, 1), Tube(0.08f, new(0, 0, 0), new(0, 1.1f, 0)).Paint(Chrome, 1),
        Cylinder(0.46f, 0.26f, 0.1f).At(0, 1.08f, 0).Weigh(colour, 0.5f));

    /// <param name="bottles">From the lower board upwards, seven on each.</param>
    public static Shape Shelf(int bottles) => Join(
        Many(2, row => Box(3.7f, 0.14f, 0.5f, 0.04f).At(0, row * 1.2f, 0)).Paint(0xC98048),
        Many(bottles, i => Lathe(0, (0.15f, 0), (0.15f, 0.42f), (0.06f, 0.56f), (0.06f, 0.74f), (0, 0.74f)).At(-1.5f + i % 7 * 0.5f, 0.14f + i / 7 * 1.2f, 0)
            .Weigh(Items.Sweets.Rainbow[(i + i / 7 * 2) % 6], 1.1f, 0.2f))).At(0, 3.4f, 0);

    // ---- on the walls -----------------------------------------------------------------------------------

    public static Shape Sign(float glow) => Join(
        Ball(0.75f, 0.52f, 0.16f).Paint(0xFFE23A, 0, glow * 0.7f),
        Tube(0.08f, [.. Enumerable.Range(0, 25).Select(i => Outline.Polar(1, i * 15)).Select(p => new Vector3(0.95f * p.X, 0.52f + 0.7f * p.Y, 0))])
            .Paint(Lime, 0, glow * 1.1f),
        Items.Sweets.LeafAt(0.6f, 0, 35, Lime).At(0.4f, 1.0f, -0.05f)).Scale(2.1f).At(0, 5, 0);

    /// <param name="lines">What there is today.</param>
    public static Shape Menu(int lines) => Join(
        Box(3, 3.6f, 0.16f).Paint(0xA8683E, 0.4f), Box(2.6f, 3.2f, 0.18f, 0).At(0, 0.2f, -0.02f).Paint(Dark, 0.1f),
        Many(lines, i => Join(Ball(0.18f, 0.18f, 0.08f).At(-0.95f, 0.5f + i * 0.52f, -0.14f).Paint(Items.Sweets.Rainbow[i % 6], 0.4f),
            Box(1.3f, 0.12f, 0.05f, 0).At(0.1f, 0.62f + i * 0.52f, -0.14f).Paint(Cream, 0)))).At(0, 3.7f, 0);

    public static Shape Darts(int darts) => Join(
        Plate(Outline.Circle(1.3f), 0.2f, 0).Paint(Dark, 0.3f), Ring(1.1f, Cream, 1), Ring(0.82f, Red, 2), Ring(0.54f, Cream, 3), Ring(0.26f, Teal, 4),
        Many(darts, i => Join(Tube(0.05f, new(0, 0, 0), new(0.1f, 0.16f, -0.7f)).Paint(Chrome, 1),
            Cone(0.16f, 0.02f, 0.3f, 0).Tip(80).At(0.1f, 0.16f, -0.7f).Paint(Lemon))
            .At(-0.4f + i * 0.45f, 0.3f - i * 0.3f, -0.2f))).At(0, 5.2f, 0);

    static Shape Ring(float radius, uint colour, int layer) => Plate(Outline.Circle(radius), 0.06f, 0).At(0, 0, -0.1f - layer * 0.05f).Paint(colour, 0.2f);

    /// <summary>Paper fruit on strings.</summary>
    public static readonly IReadOnlyList<Func<Shape>> Lampions = [.. Enumerable.Range(0, 7).Select(i => (Func<Shape>)(() =>
        OnRightWall(Join(Ball(0.5f, 0.42f, 0.4f).Paint(new[] { Lemon, 0xF28A3Cu, 0x9AE05Au }[i % 3], 0, 0.35f),
            Tube(0.04f, new(0, 0.7f, 0), new(0, 2, 0)).Paint(Dark)).At(0, 0, -0.6f), -8.4f + i * 2.8f, 8.7f - i % 2 * 0.7f)))];

    // ---- machines -----------------------------------------------------------------------------------------

    public static Shape Tap(bool isFull) => Join(
        Cylinder(0.9f, 1.1f, 0.08f).Fade(0x1F8F8A, 0x3CC0B4, 0.5f),
            Lathe(0, (0.72f, 0), (0.86f, 1.7f), (0.8f, 1.7f), (0, isFull ? 1.5f : 0.2f)).At(0, 1.1f, 0).Fade(isFull ? 0xFFC91Eu : 0xBDD8E0u,
            isFull ? 0xFFF08Au : 0xDCEEF4u, 1.2f),
        Tube(0.1f, new(0, 1.35f, -0.7f), new(0, 1.35f, -1.1f), new(0, 1.1f, -1.15f)).Paint(Chrome, 1.1f))
        .Add(isFull ? [Cylinder(0.95f, 0.16f, 0).At(0, 2.85f, 0).Paint(Red, 0.6f),
            Ball(0.34f, 0.28f, 0.28f).At(0, 3, 0).Paint(Lemon, 0.4f)] : [Cylinder(0.95f, 0.16f, 0).Tip(80).At(0.9f, 0.9f, -1.1f).Paint(Red)]);

    public static Shape Jukebox(bool isOn) => Join(
        Plate(Outline.Card(2.3f, 3.9f, 1.1f), 1.2f, 0.08f).Fade(0x8A2430, Red, 0.8f),
            Plate(Outline.Card(1.9f, 3.5f, 0.9f), 0.1f, 0).At(0, 0.2f, -0.64f).Fade(0xFF9A3A, 0xFFE45A, 0.2f, isOn ? 0.6f : 0),
        Plate(Outline.Card(1.5f, 3.1f, 0.7f), 0.1f, 0).At(0, 0.3f, -0.72f).Fade(0x2A5A7A, isOn ? 0x8AE0F0u : 0x5A5470u, 0.6f, isOn ? 0.3f : 0),
            Plate(Outline.Circle(0.5f), 0.08f, 0).At(0, 2.5f, -0.8f).Paint(0x2A2440, 0.9f),
        Plate(Outline.Circle(0.18f), 0.08f, 0).At(0, 2.5f, -0.88f).Paint(Lemon),
            Many(5, i => Box(0.2f, 0.3f, 0.1f, 0).At(-0.5f + i * 0.25f, 1.4f, -0.8f).Paint(i % 2 == 0 ? Cream : Lime, 0.4f, isOn ? 0.4f : 0)));

    public static Shape Fan(int blades) => Join(
        Box(0.3f, 0.3f, 3.6f, 0.06f).At(0, 10.2f, 1.2f).Paint(0xC98048, 0.4f), Tube(0.1f, new(0, 8.2f, 0), new(0, 10.3f, 0)).Paint(Chrome, 1),
            Cylinder(0.5f, 0.4f).At(0, 7.9f, 0).Paint(Chrome, 1),
        Many(blades, i => Blade().Turn(i * 90 + 45).At(0, 8.1f, 0)), Ball(0.34f).At(0, 7.4f, 0).Paint(0xFFF0C0, 0, blades == 4 ? 0.8f : 0));

    public static Shape Blade() => Box(1.9f, 0.1f, 0.6f, 0.04f).At(1.3f, 0, 0).Paint(0xF2A05A, 0.4f);

    public static Shape Freezer(bool isWhole) => Join(
        Box(3, 1.7f, 1.5f, 0.14f).Fade(0x8AD0E8, Cream, 0.7f),
            Many(4, i => Plate(Outline.Of(0, (-0.2f, 0.5f), (0.2f, 0.5f), (0, 0)), 0.06f, 0).At(-1 + i * 0.66f, 0.5f, -0.77f).Paint(0xE8A05A)),
        Many(4, i => Ball(0.22f, 0.16f, 0.06f).At(-1 + i * 0.66f, 0.95f, -0.77f).Paint(Items.Sweets.Rainbow[i], 0.3f)))
        .Add(isWhole ? Many(4, i => Ball(0.34f, 0.22f, 0.5f).At(-1 + i * 0.66f, 1.6f, 0).Paint(Items.Sweets.Rainbow[i], 0.3f)) : Box(2.8f, 0.12f,
            1.3f).Lean(-30).At(0.8f, 0.9f, -0.7f).Paint(Chrome));

    // ---- tables, stage ----------------------------------------------------------------------------------------

    public static Shape Table() => Join(Cylinder(0.95f, 0.12f, 0.04f).At(0, 1.1f, 0), Tube(0.09f, new(0, 0, 0), new(0, 1.1f, 0)),
        Cylinder(0.5f, 0.08f)).Paint(Cream, 0.7f);

    public static readonly IReadOnlyList<Func<Shape>> Sundaes = [.. new[] { -2.2f,
        2.2f }.Select(x => (Func<Shape>)(() => Items.Cherries.Make(8).Scale(0.75f).At(x, 1.2f, 0)))];

    public static Shape Palm() => Plant(0xF28A3C, 0x4CB05A, 11, 1.5f).Scale(1.6f);

    public static Shape Stage(bool isReady) => Join(
        Box(4, 0.5f, 2.6f, 0.08f).Fade(0xA8683E, 0xF2A05A, 0.5f),
            Many(9, i => Ball(0.12f).At(-1.8f + i * 0.45f, 0.16f, -1.32f)).Paint(0xFFF0A0, 0, isReady ? 0.8f : 0))
        .Add(isReady
            ? [Cylinder(0.34f, 0.08f, 0).At(0.6f, 0.5f, -0.3f).Paint(Dark, 0.8f), Tube(0.06f, new(0.6f, 0.5f, -0.3f), new(0.6f, 2, -0.3f)).Paint(Chrome, 1),
                Ball(0.22f, 0.26f, 0.22f).At(0.6f, 1.9f, -0.3f).Paint(Red, 0.8f),
                Box(1, 1.1f, 0.8f, 0.08f).At(-1.2f, 0.5f, 0.3f).Paint(Dark, 0.5f),
                    Plate(Outline.Circle(0.36f), 0.1f, 0).At(-1.2f, 1.05f, -0.12f).Paint(Lemon, 0.4f)]
            : [Tube(0.06f, new(-0.8f, 0.56f, -0.6f), new(0.9f, 0.56f, 0.2f)).Paint(Chrome)]);
}
