using System.Numerics;
using Content.Models.Items;
using static Content.Models.Forms;
using static Content.Models.Rooms.BarRoom;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms.Furniture;

/// <summary>The furniture of the lemonade bar. What is missing while a piece is broken is a parameter.</summary>
public static class BarFurniture
{
    const uint Dark = 0x3A3254, Orange = 0xF28A3C, Wood = 0xA8683E, Peel = 0xFFC21E;

    // ---- counter --------------------------------------------------------------------------------------

    public static Shape Counter() => Join(
        Box(4.4f, 1.5f, 1.0f, 0.1f).Fade(0x1F8F8A, 0x3CC0B4, 0.4f),
        Box(4.7f, 0.2f, 1.3f, 0.09f).At(0, 1.48f, 0).Paint(Cream, 0.7f),
        Many(5, i => Plate(Outline.Circle(0.28f), 0.08f).At(-1.7f + i * 0.85f, 0.75f, -0.5f)).Paint(Lemon, 0.4f));

    public static readonly IReadOnlyList<Func<Shape>> Drinks =
    [
        () => Many(3, i => Cherries.Make(5).Scale(0.74f).At(-1.9f + i * 0.74f, 2, -0.2f)),
        () => Pitcher().At(1.5f, 2, 0),
    ];

    static Shape Pitcher() => Join(
        Lathe(0, (0.42f, 0), (0.52f, 1.1f), (0.46f, 1.1f), (0, 0.95f)).Fade(0xFFC91E, 0xFFF08A, 1.2f),
        Tube(0.07f, new(0.46f, 0.9f, 0), new(0.86f, 0.75f, 0), new(0.46f, 0.25f, 0)).Paint(0xFFF6C0, 1.2f),
        Slice().Scale(0.7f).At(-0.1f, 1, -0.2f));

    public static Shape Stools(int count) => Many(count, i => Stool(i == 1 ? 0xFFB52Eu : Red).At((i - 1) * 1.9f, 0, 0));

    public static Shape Stool(uint colour) => Join(
        Cylinder(0.34f, 0.08f).Paint(Chrome, 1),
        Tube(0.08f, new(0, 0, 0), new(0, 1.1f, 0)).Paint(Chrome, 1),
        Cylinder(0.46f, 0.26f, 0.1f).At(0, 1.08f, 0).Weigh(colour, 0.5f));

    /// <param name="bottles">From the lower board upwards, seven on each.</param>
    public static Shape Shelf(int bottles) => Join(
        Many(2, row => Box(3.7f, 0.14f, 0.5f, 0.04f).At(0, row * 1.2f, 0)).Paint(0xC98048),
        Many(bottles, i => Bottle(Sweets.Rainbow[(i + i / 7 * 2) % 6]).At(-1.5f + i % 7 * 0.5f, 0.14f + i / 7 * 1.2f, 0))).At(0, 3.4f, 0);

    static Shape Bottle(uint colour) => Lathe(0, (0.15f, 0), (0.15f, 0.42f), (0.06f, 0.56f), (0.06f, 0.74f), (0, 0.74f)).Weigh(colour, 1.1f, 0.2f);

    // ---- on the walls -----------------------------------------------------------------------------------

    /// <summary>Half a lemon in neon tubes, on a dark board that lets it shine.</summary>
    public static Shape Sign(float glow) => Join(
        Plate(Outline.Card(5, 3.6f, 0.5f), 0.16f, 0).Paint(Dark, 0.3f),
        Plate(Fruit(0.94f), 0.06f, 0).At(0, 1.6f, -0.12f).Paint(0xFFD02A, 0.2f, glow * 0.5f),
        Many(3, i => Box(0.12f, 1.5f, 0.06f, 0).At(0, -0.75f, 0).Lean(i * 60)).Scale(1.3f, 1, 1).At(0, 1.6f, -0.16f).Paint(0xFFFBE0, 0, glow * 0.6f),
        Tube(0.12f, [.. Fruit(1).Append(Fruit(1)[0]).Select(p => new Vector3(p, 0))]).At(0, 1.6f, -0.2f).Paint(0xFFF27A, 0, glow),
        Sweets.LeafAt(1.3f, 0, 16, Lime).At(0.4f, 2.75f, -0.2f).Paint(0x5CE07A, 0, glow * 0.6f)).At(0, 5.3f, 0);

    /// <summary>The outline of a lemon that lies on its side.</summary>
    static Vector2[] Fruit(float size) => [.. Enumerable.Range(0, 24).Select(i => Outline.Polar(1, i * 15))
        .Select(p => size * new Vector2(1.35f * p.X + 0.45f * MathF.Pow(p.X, 9), 1.05f * p.Y))];

    /// <param name="lines">How many drinks it lists.</param>
    public static Shape Menu(int lines) => Join(
        Box(3, 3.6f, 0.16f).Paint(Wood, 0.4f),
        Box(2.6f, 3.2f, 0.18f, 0).At(0, 0.2f, -0.02f).Paint(Dark, 0.1f),
        Many(lines, i => Join(
            Patch(i == 3 ? 0.7f : 1, 0.14f).At(i == 3 ? 0.25f : 0.4f, 0, 0).Paint(Cream, 0),
            Patch(0.28f, 0.2f).At(-0.45f, -0.03f, 0).Paint(Sweets.Rainbow[i], 0)).At(0.15f, 0.6f + i * 0.44f, -0.13f)),
        lines > 1 ? Glass().At(-0.85f, 0.55f, -0.14f) : new Shape()).At(0, 3.7f, 0);

    /// <summary>Drawn in chalk.</summary>
    static Shape Glass() => Join(
        Plate(Outline.Of(0, (-0.22f, 0), (0.22f, 0), (0.34f, 1.1f), (-0.34f, 1.1f)), 0.04f, 0).Paint(Lemon, 0),
        Box(0.09f, 1, 0.06f, 0).Lean(14).At(0.1f, 0.9f, 0).Paint(Red, 0));

    public static Shape Darts(int darts) => Join(
        Plate(Outline.Circle(1.3f), 0.2f, 0).Paint(Dark, 0.3f),
        Ring(1.1f, Cream, 1),
        Ring(0.82f, Red, 2),
        Ring(0.54f, Cream, 3),
        Ring(0.26f, Red, 4),
        Many(darts, i => Dart().At(-0.85f + i * 0.45f, i * 0.55f - 0.3f, -0.15f))).Scale(1.15f).At(0, 6.2f, 0);

    static Shape Ring(float radius, uint colour, int layer) => Arc(radius, radius / 2).At(0, 0, -0.1f - layer * 0.02f).Paint(colour, 0.2f);

    /// <summary>Two fins cross at its end.</summary>
    static Shape Dart() => Join(
        Tube(0.06f, new(0, 0, 0), new(0, 0.6f, 0)).Paint(Dark, 0.6f),
        Many(2, i => Plate(Outline.Of(0, (0, 0.45f), (0.2f, 0.65f), (0.2f, 0.95f), (-0.2f, 0.95f), (-0.2f, 0.65f)), 0.05f, 0).Turn(i * 90))
            .Paint(0x2F9AF0, 0.3f)).Tip(80);

    /// <summary>Fruit that glows, on one cable from end to end of the wall.</summary>
    public static readonly IReadOnlyList<Func<Shape>> Lampions = InTurn(4, LampSpan);

    static Shape LampSpan(int span)
    {
        const float width = RoomDesign.Reach / 2, top = 10.1f, sag = 0.7f;
        return OnRightWall(Join(
            Tube(0.06f, new(-width / 2, top, 0.35f), new(0, top - sag, 0), new(width / 2, top, 0.35f)).Paint(Dark, 0),
            Both(side => FruitLamp((span * 2 + (side + 1) / 2) % 3).At(side * 1.3f, top - 1.5f, 0))).At(0, 0, -0.35f), (span - 1.5f) * width, 0);
    }

    static Shape FruitLamp(int kind) => Join(
        Ball(0.5f, 0.42f, 0.4f).Paint(new[] { Lemon, Orange, 0x9AE05Au }[kind], 0, 0.35f),
        Tube(0.05f, new(0, 0.7f, 0), new(0, 1.1f, 0)).Paint(Dark, 0));

    // ---- machines -----------------------------------------------------------------------------------------

    /// <summary>A jar of lemonade with slices in it, on a table, with a full glass below the tap.</summary>
    public static Shape Tap(bool isFull) => Join(
        Legs(1, 0.65f, 1.3f, 0.16f, Wood),
        Box(2.6f, 0.2f, 1.9f, 0.06f).At(0, 1.25f, 0).Paint(Red, 0.5f),
        Lathe(0, (0.8f, 0), (0.92f, 0.16f), (0.92f, 1.7f), (0.66f, 2), (0, 2)).At(-0.2f, 1.45f, 0.2f)
            .Fade(isFull ? 0xFFC21Eu : 0xBDD8E0u, isFull ? 0xFFEC6Au : 0xDCEEF4u, 1.2f),
        Tube(0.13f, new(-0.2f, 1.85f, -0.6f), new(-0.2f, 1.85f, -1), new(-0.2f, 1.65f, -1.02f)).Paint(Chrome, 1.1f),
        isFull
            ? Join(
                Many(3, i => Slice().Scale(0.8f).At(0, 0, -0.94f).Turn(i * 38 - 38).At(-0.2f, i == 1 ? 2.95f : 2.4f, 0.2f)),
                Lid().At(-0.2f, 3.43f, 0.2f), DrinkingGlass().At(0.85f, 1.45f, -0.45f))
            : Lid().Tip(80).At(0.9f, 0.7f, -1.3f));

    static Shape Slice() => Join(
        Plate(Outline.Circle(0.5f), 0.08f, 0).Paint(0xFFFBE0, 0.3f),
        Many(6, i => Plate(Outline.Of(0, (0, 0.06f), (0.18f, 0.36f), (-0.18f, 0.36f)), 0.04f, 0).Lean(i * 60)).At(0, 0, -0.05f).Paint(0xFFB81E, 0.3f));

    static Shape Lid() => Join(Cylinder(0.7f, 0.16f, 0).Paint(Chrome, 1), Ball(0.36f, 0.28f, 0.28f).At(0, 0.14f, 0).Paint(Peel, 0.4f));

    static Shape DrinkingGlass() => Join(
        Cone(0.26f, 0.36f, 0.84f, 0).Fade(0xFFB81E, 0xFFF6C0, 1.2f),
        Box(0.09f, 1, 0.09f, 0).Lean(16).At(0.04f, 0.5f, 0).Paint(Red, 0.3f));

    public static Shape Jukebox(bool isOn) => Join(
        Plate(Outline.Arch(2.7f, 4.4f), 1.4f, 0.1f).Fade(0x8A2430, Red, 0.8f),
        Front(2.5f, 4.25f, 0).Fade(0xFF7A2A, 0xFFE45A, 0.2f, isOn ? 0.7f : 0),
        Front(1.9f, 3.9f, 1).Fade(0xC83A78, 0x6AE0F0, 0.2f, isOn ? 0.6f : 0),
        Front(1.5f, 3.65f, 2).Paint(0x2A4A6A, 0.6f),
        Plate(Outline.Circle(0.56f), 0.08f, 0).At(0, 2.75f, -0.94f).Paint(0x2A2440, 0.9f),
        Plate(Outline.Circle(0.22f), 0.08f, 0).At(0, 2.75f, -0.99f).Paint(Lemon),
        Box(2.1f, 0.34f, 0.5f, 0.06f).Tip(-20).At(0, 1.5f, -0.75f).Paint(Chrome, 1),
        Many(5, i => Box(0.3f, 0.2f, 0.3f, 0).Tip(-20).At(-0.76f + i * 0.38f, 1.72f, -0.86f).Paint(i % 2 == 0 ? Cream : Red, 0.4f, isOn ? 0.3f : 0)),
        Many(4, i => Box(0.16f, 1.1f, 0.1f, 0).At(-0.54f + i * 0.36f, 0.25f, -0.92f)).Paint(Peel, 1),
        Both(side => Join(
            Tube(0.15f, new(side * 1.1f, 0.2f, -0.78f), new(side * 1.1f, 2.9f, -0.78f)).Paint(Lime, 0.4f, isOn ? 0.7f : 0),
            Many(3, i => Ball(0.1f).At(side * 1.1f, 0.6f + i * 0.8f, -0.9f)).Paint(0xFFFFFF, 0, isOn ? 0.6f : 0))));

    static Shape Front(float width, float height, int layer) => Plate(Outline.Arch(width, height), 0.1f, 0).At(0, 0, -0.7f - layer * 0.06f);

    public static Shape Fan(int blades) => Join(
        CornerCable(0.1f, 8.2f).Paint(Chrome, 1),
        Cylinder(0.5f, 0.4f).At(0, 7.9f, 0).Paint(Chrome, 1),
        Many(blades, i => Blade().Turn(i * 90 + 45).At(0, 8.1f, 0)),
        Ball(0.34f).At(0, 7.4f, 0).Paint(0xFFF0C0, 0, blades == 4 ? 0.8f : 0));

    public static Shape Blade() => Box(1.9f, 0.1f, 0.6f, 0.04f).At(1.3f, 0, 0).Paint(Wood, 0.4f);

    /// <summary>Whole, it has three ice creams on top. Broken, it has only one, and its lid lies beside it.</summary>
    public static Shape Freezer(bool isWhole) => Join(
        Box(3.3f, 1.5f, 1.5f, 0.14f).Fade(0x5AB4E0, 0xA8E0F4, 0.7f),
        Box(3.4f, 0.2f, 1.6f, 0.06f).At(0, 1.45f, 0).Paint(0xFFFFFF, 0.7f),
        Many(4, i => Join(
            Patch(0.4f, 0.64f).At(0, 0.5f, 0).Paint(i % 2 == 0 ? Sweets.Rose : Lemon, 0.3f),
            Patch(0.12f, 0.28f).At(0, 0.22f, 0).Paint(0xF2D0A0, 0)).At(-1.2f + i * 0.8f, 0, -0.77f)),
        isWhole
            ? Many(3, i => Cornet(i switch { 0 => Sweets.Rose, 1 => 0xFFF0C0, _ => 0x9AE0B0 }).Scale(0.8f).At(-1.05f + i * 1.05f, 1.3f, 0))
            : Join(Box(3.2f, 0.12f, 1.3f).Lean(-30).At(0.8f, 0.9f, -0.9f).Paint(Chrome), Cornet(Sweets.Rose).Scale(0.8f).Lean(-24).At(-0.8f, 1.3f, 0.1f)));

    public static Shape Cornet(uint ice) => Join(
        Cone(0.05f, 0.62f, 1.7f, 0).Fade(0xC97B36, 0xF2B866, 0.2f),
        Ball(0.72f, 0.6f, 0.72f).At(0, 1.4f, 0).Paint(ice, 0.4f));

    // ---- tables, stage ----------------------------------------------------------------------------------------

    public static Shape Table() => Join(
        Cylinder(1.05f, 0.14f, 0.04f).At(0, 1.1f, 0).Paint(Orange, 0.6f),
        Cylinder(0.9f, 0.03f, 0).At(0, 1.23f, 0).Paint(Lemon, 0.6f),
        Tube(0.09f, new(0, 0, 0), new(0, 1.1f, 0)).Paint(Chrome, 1),
        Cylinder(0.5f, 0.08f).Paint(Chrome, 1));

    /// <summary>With low stools, to the viewer's left and right.</summary>
    public static Shape TableForTwo() => Join(Table(), Both(side => Stool(Red).Scale(0.9f, 0.7f, 0.9f).At(side * 1.6f, 0, 0).Turn(-45)));

    public static readonly IReadOnlyList<Func<Shape>> Sundaes = [() => Sundae().At(-2.2f, 0, 0), () => Sundae().At(2.2f, 0, 0)];

    static Shape Sundae() => Cherries.Make(8).Scale(0.95f).At(0, 1.24f, 0);

    /// <summary>In a pot.</summary>
    public static Shape Palm(int leaves) => Join(
        Lathe(0.05f, (0, 0), (0.55f, 0), (0.75f, 1), (0.62f, 1), (0, 0.85f)).Weigh(Orange, 0.5f),
        BeachFurniture.Palm(leaves).Scale(0.55f).At(0, 0.8f, 0));

    /// <summary>In a pot, for the corner below the fan.</summary>
    public static Shape LemonTree() => Join(
        Lathe(0.05f, (0, 0), (0.6f, 0), (0.85f, 1.1f), (0.7f, 1.1f), (0, 0.95f)).Weigh(Red, 0.5f),
        Tube(0.15f, new(0, 0.9f, 0), new(0.1f, 2.6f, 0)).Paint(Wood, 0.1f),
        Join(Ball(0.75f).Scale(1.5f).At(0, 3.2f, 0), Around(3, 0.8f, _ => Ball(0.75f).Scale(1.4f).At(0, 2.3f, 0), 15)).Fade(0x2F8A4A, 0x6CC850, 0.1f),
        Many(9, i => Ball(0.24f, 0.28f, 0.24f).At(0, 2.7f + i * 4 % 9 * 0.24f, -1.6f + i * 4 % 9 * 0.05f).Turn(-30 + (i - 4) * 18)).Paint(Lemon, 0.8f));

    public static Shape Stage(bool isReady) => Join(
        Plate(Outline.Arch(4.6f, 2.8f), 0.5f, 0.06f).Tip(90).At(0, 0.25f, 0.9f).Fade(Wood, 0xF2A05A, 0.5f),
        Many(8, i => Ball(0.14f).At(2.32f, 0.12f, 0).Turn((i + 0.5f) * 22.5f)).At(0, 0, 0.4f).Paint(0xFFF0A0, 0, isReady ? 0.9f : 0),
        Plate(Outline.Star(5, 0.8f, 0.38f, 0), 0.04f, 0).Tip(90).At(-0.1f, 0.52f, -0.9f).Paint(Lemon, 0.2f),
        isReady
            ? Join(Singer(), Both(side => Loudspeaker().Turn(side * 14).At(side * 1.5f, 0.5f, 0.4f)))
            : Join(Loudspeaker().Lean(12).At(1.5f, 0.5f, 0.4f), Singer().Lean(88).At(-1.9f, 1.3f, -0.7f)));

    static Shape Singer() => RecordFurniture.Microphone().Turn(65).Scale(1.15f).At(0.3f, 0.5f, 0.1f);

    static Shape Loudspeaker() => Join(
        Box(1, 1.6f, 0.8f, 0.08f).Fade(Dark, 0x5A4E80, 0.5f),
        Many(2, i => Join(
            Arc(0.36f - i * 0.1f, 0.18f - i * 0.05f).Paint(Lemon, 0.4f),
            Arc(0.14f, 0.07f).At(0, 0, -0.02f).Paint(Dark, 0.4f)).At(0, 0.5f + i * 0.68f, -0.42f)));
}
