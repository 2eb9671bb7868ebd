using static Content.Models.Forms;
using static Content.Models.Rooms.RecordRoom;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms.Furniture;

/// <summary>The furniture of the recording studio. What is missing while a piece is broken is a parameter.</summary>
public static class RecordFurniture
{
    const uint Plum = 0x463C68, Chrome = 0xDCE4F4, Cream = 0xFFF6EA;

    static readonly uint[] Lights = [Pink, Cyan, Lime, 0xFFD34A];

    // ---- sound -----------------------------------------------------------------------------------------

    public static Shape MixingDesk(int knobs) => Join(
        Box(2.3f, 0.5f, 1.2f, 0.1f).At(0, 0.9f, 0).Fade(Black, 0x5A4C8C, 0.5f), Legs(0.95f, 0.4f, 0.9f, 0.08f, Black),
        Many(knobs, i => Box(0.11f, 0.07f, 0.2f, 0).At(-0.95f + i % 8 * 0.27f, 1.38f, -0.36f + i / 8 * 0.34f).Paint(Lights[i * 7 % 4], 0.3f,
            0.6f))).Scale(1.7f);

    public static Shape Speaker(float glow)
    {
        return Box(1.1f, 2.3f, 0.9f, 0.1f).Fade(Black, Plum, 0.5f).Add(Membrane(0.4f).At(0, 0.7f, -0.45f), Membrane(0.28f).At(0, 1.6f, -0.45f)).Scale(1.5f);

        Shape Membrane(float radius) => Join(
            Plate(Outline.Circle(radius), 0.1f).Paint(0x8A7CC0, 0.6f), Plate(Outline.Circle(radius * 0.75f), 0.14f).Paint(0x1E1A30, 0.4f),
            Ball(radius * 0.3f).At(0, -radius * 0.3f, -0.05f).Paint(Pink, 0.8f, glow));
    }

    public static Shape Amplifiers(int count) => Many(count, i => Join(
        Box(2.1f, 1.3f, 1.1f, 0.1f).Fade(Black, Plum, 0.4f), Box(1.8f, 0.8f, 0.06f, 0).At(0, 0.12f, -0.56f).Paint(0x6A5CA0, 0.1f),
        Many(4, k => Ball(0.09f).At(-0.6f + k * 0.4f, 1, -0.56f)
            .Paint(Lights[k], 0.5f, 0.4f))).Scale(i == 2 ? 0.8f : 1).At(i == 0 ? -0.4f : i == 1 ? 1.3f : 0.3f, i == 2 ? 1.3f : 0, i == 1 ? -0.5f : 0));

    public static Shape TapeMachine(int reels) => Join(
        Box(2, 3.4f, 1, 0.1f).Fade(Black, Plum, 0.5f), Box(1.8f, 1.5f, 0.08f, 0).At(0, 1.7f, -0.5f).Paint(0x8A7CC0, 0.6f),
        Many(reels, i => Join(Plate(Outline.Circle(0.42f), 0.1f, 0).Paint(Chrome, 1.1f),
            Plate(Outline.Polygon(3, 0.26f, 0), 0.1f, 0).At(0, 0, -0.05f).Paint(Black)).At(i == 0 ? -0.45f : 0.45f, 2.5f, -0.6f)),
        Many(4, i => Box(0.26f, 0.2f, 0.1f, 0).At(-0.6f + i * 0.4f, 1.1f, -0.52f).Paint(Lights[i], 0.4f, 0.4f)));

    public static Shape Microphone() => Join(
        Cylinder(0.36f, 0.08f).Paint(0x3A3254, 0.8f), Tube(0.05f, new(0, 0, 0), new(0, 1.9f, 0)).Paint(Chrome, 1),
        Ball(0.2f, 0.26f, 0.2f).At(0, 1.85f, 0).Paint(0xC9D3E6, 1.1f), Torus(0.2f, 0.03f).At(0, 2.02f, 0).Paint(Gold, 1));

    // ---- instruments -------------------------------------------------------------------------------------

    /// <param name="cymbals">With the small drums below them.</param>
    public static Shape Drums(int cymbals) => Join(
        Cylinder(0.8f, 0.75f).Tip(90).At(0, 0.82f, 0.35f).Fade(0xB01C4A, 0xFF4A7A, 0.9f),
            Plate(Outline.Circle(0.72f), 0.05f).At(0, 0.82f, -0.42f).Paint(Cream), Items.Sweets.Star(0.36f).At(0, 0.46f, -0.45f),
        Many(cymbals, i => i * 2 - 1 is var side ? Join(
            Cylinder(0.42f, 0.36f).Tip(14).At(side * 0.55f, 1.55f, 0).Fade(0xB01C4A, 0xFF4A7A, 0.9f),
                Cylinder(0.39f, 0.03f).Tip(14).At(side * 0.55f, 1.92f, -0.09f).Paint(Cream),
            Tube(0.035f, new(side * 1.25f, 0, 0.2f), new(side * 1.25f, 2.0f, 0.2f)).Paint(Chrome, 1),
                Cone(0.52f, 0.06f, 0.1f, 0.02f).Tip(12).At(side * 1.25f, 2.0f, 0.2f).Paint(Gold, 1.2f)) : new Shape())).Scale(1.4f);

    public static Shape Guitars(int count) => Box(3.4f, 0.24f, 1, 0.06f).Paint(Black,
        0.5f).Add(Many(count, i => Guitar(i == 0 ? 0xFF5A4Au : i == 1 ? Cyan : Gold).Tip(-8).At(-1.1f + i * 1.1f, 0.2f, 0)));

    public static Shape Guitar(uint colour) => Join(
        Plate(Outline.Of(0.14f, (-0.5f, 0), (0.5f, 0), (0.56f, 0.6f), (0.36f, 0.85f), (0.5f, 1.4f), (0.1f, 1.2f), (-0.3f, 1.5f), (-0.36f, 0.85f),
            (-0.56f, 0.6f)), 0.24f, 0.06f).Weigh(colour, 0.9f),
        Box(0.16f, 2, 0.12f, 0).At(0, 1.1f, -0.06f).Paint(0x8A5030, 0.5f), Box(0.3f, 0.4f, 0.14f, 0.04f).At(0, 3, -0.04f).Paint(Black, 0.6f),
            Box(0.5f, 0.1f, 0.08f, 0).At(0, 0.4f, -0.16f).Paint(Chrome, 1));

    public static Shape Keyboard(int keys) => Join(
        Both(side => Both(lean => Tube(0.07f, new(side * 1.2f, 0, lean * 0.5f), new(side * 1.2f, 1.3f, -lean * 0.5f)))).Paint(Chrome, 1),
            Box(3.4f, 0.3f, 1.1f, 0.06f).At(0, 1.3f, 0).Fade(Black, 0x5A4C8C, 0.6f),
        Many(keys, i => Box(0.19f, 0.08f, 0.6f, 0).At(-1.46f + i * 0.225f, 1.58f, -0.2f)).Paint(Cream, 0.8f),
            Many(6, i => Box(0.14f, 0.08f, 0.14f, 0).At(-1.2f + i * 0.4f, 1.58f, 0.34f).Paint(Lights[i % 4], 0.3f, 0.6f)));

    // ---- on the walls ----------------------------------------------------------------------------------------

    public static Shape Records(int count) => Many(count, i => Join(
        Plate(Outline.Circle(0.62f), 0.08f, 0.02f).Paint(Gold, 1.3f), Plate(Outline.Circle(0.44f), 0.08f, 0).At(0, 0, -0.05f).Paint(0xF0A51E, 1),
        Plate(Outline.Circle(0.22f), 0.08f, 0).At(0, 0, -0.1f).Paint(Lights[i])).Scale(1.7f).At(-2.8f + i * 2.8f, 7, 0));

    public static Shape Foam(int panels) => Many(panels,
        i => Plate(Outline.Polygon(6, 0.86f, 0), 0.24f, 0.08f)
        .At(-3 + i % 5 * 1.52f + i / 5 * 0.76f, 5.4f + i / 5 * 1.34f, 0).Paint((i + i / 5) % 3 == 0 ? Pink : i % 2 == 0 ? 0x8A6CD8u : 0x4F3E90u, 0));

    public static Shape Note(float glow) => Join(
        Both(side => Ball(0.5f, 0.36f, 0.14f).Lean(-20).At(side * 0.9f - 0.3f, side * 0.14f, 0)),
            Both(side => Tube(0.1f, new(side * 0.9f + 0.14f, side * 0.14f + 0.3f, 0), new(side * 0.9f + 0.14f, side * 0.14f + 2.3f, 0))),
        Tube(0.16f, new(-0.76f, 2.2f, 0), new(1.04f, 2.5f, 0))).Paint(Cyan, 0, glow).At(0, 6, 0);

    public static Shape Headphones(int count) => Box(3.6f, 0.2f, 0.2f, 0).At(0, 6.9f, 0).Paint(Black, 0.5f).Add(Many(count, i => Join(
        Torus(0.36f, 0.07f, 0, 180).Tip(-90).Paint(Black, 0.6f),
            Both(side => Ball(0.16f, 0.22f, 0.2f).At(side * 0.36f, -0.3f, 0)).Paint(Lights[i], 0.7f)).At(-1.35f + i * 0.9f, 6.4f, -0.2f)));

    // ---- light -------------------------------------------------------------------------------------------------

    public static Shape DiscoBall() => Join(Beam(), Tube(0.05f, new(0, 8.4f, 0), new(0, 10.3f, 0)).Paint(Chrome, 1), Mirrors().At(0, 6.4f, 0));
    public static Shape BrokenDiscoBall() => Wreck.Of(Join(Beam(), Mirrors().Lean(20).At(0, 0, 0), Box(0.4f, 0.1f, 0.4f, 0).At(1.4f, 0, -1).Paint(Chrome)));

    static Shape Beam() => Box(0.3f, 0.3f, 3.6f, 0.06f).At(0, 10.2f, 1.2f).Paint(Black, 0.4f);
    static Shape Mirrors() => Ball(1.05f).PaintSectors(12, 1.3f, 0xFFFFFF, 0xB8C8F8, 0xF8B8E8).Add(Cylinder(0.2f, 0.2f, 0).At(0, 2.05f, 0).Paint(Gold, 1));

    /// <summary>What the ball throws on the walls.</summary>
    public static readonly IReadOnlyList<Func<Shape>> Sparkles = [() => OnLeftWall(Spots(), 7.4f, 5.6f), () => OnRightWall(Spots(), -8, 4.6f),
        () => OnLeftWall(Spots(), -7.6f, 6.4f)];

    static Shape Spots() => Many(7, i => Plate(Outline.Polygon(4, 0.24f, 0), 0.06f, 0).At(-1.2f + i * 0.4f, i * 5 % 7 * 0.42f, 0).Paint(Lights[i % 4], 0,
        0.7f));

    public static readonly IReadOnlyList<Func<Shape>> Notes = [.. Enumerable.Range(0, 3).Select(i => (Func<Shape>)(() => OnLeftWall(Join(
        Ball(0.34f, 0.24f, 0.1f), Tube(0.07f, new(0.28f, 0.3f, 0), new(0.28f, 1.5f, 0)), Tube(0.1f, new(0.28f, 1.5f, 0), new(0.75f, 1.1f, 0))).Paint(Lights[i],
            0, 0.9f), -5.6f - i * 1.6f, 4.4f + i % 2)))];

    public static Shape Spotlights(int count, float glow) => Join(
        Cylinder(0.7f, 0.16f, 0).Paint(Black, 0.4f), Tube(0.1f, new(0, 0, 0), new(0, 4.4f, 0)).Paint(Chrome, 1),
            Box(3, 0.16f, 0.16f, 0).At(0, 4.4f, 0).Paint(Chrome, 1),
        Many(count, i => Join(Cone(0.26f, 0.46f, 0.7f, 0).Paint(Black, 0.6f),
            Cylinder(0.4f, 0.08f, 0).At(0, 0.68f, 0).Paint(Lights[i], 0, glow)).Tip(130).At(-1.2f + i * 1.2f, 4.3f, 0)));

    public static Shape LavaLamp(float glow) => Join(
        Cone(0.7f, 0.42f, 0.9f, 0).Fade(0x8A7CC0, Chrome, 1),
            Lathe(0, (0.42f, 0), (0.7f, 0.8f), (0.34f, 2.4f)).At(0, 0.9f, 0).Fade(Pink, 0xFFB05A, 0.4f, glow),
            Cone(0.36f, 0.2f, 0.5f, 0).At(0, 3.3f, 0).Paint(Chrome, 1),
        Many(4, i => Ball(0.2f + i % 2 * 0.06f).At(i % 2 * 0.2f - 0.1f, 1.3f + i * 0.45f, -0.46f + i * 0.05f)).Paint(0xFFE45A, 0.3f, glow));

    // ---- rest ----------------------------------------------------------------------------------------------------

    public static Shape Pillow() => Box(1, 0.8f, 0.4f, 0.19f).Tip(14).Weigh(Cyan, 0.2f).At(1.2f, 1, 0);

    public static Shape Shelf() => Join(
        Both(side => Box(0.2f, 3.6f, 1.1f, 0.05f).At(side * 1.6f, 0, 0)), Many(4, i => Box(3.2f, 0.18f, 1.1f, 0.04f).At(0, i * 1.14f, 0)),
            Box(3.1f, 3.5f, 0.1f, 0).At(0, 0, 0.5f)).Fade(Black, Plum, 0.5f);

    /// <summary>From the lowest board upwards, eight on each.</summary>
    public static Shape Vinyl(int count) => Many(count, i => Box(0.2f, 0.85f, 0.8f, 0).Lean(i % 8 == 7 ? 10 : 0).At(-1.25f + i % 8 * 0.34f,
        0.18f + i / 8 * 1.14f, -0.05f).Paint(Lights[i * 3 % 4], 0.3f));

    public static Shape StarRug() => Join(Plate(Outline.Star(5, 2, 1, 0.1f), 0.08f, 0).Tip(90).Paint(Pink, 0),
        Plate(Outline.Star(5, 1.5f, 0.75f, 0.1f), 0.08f, 0).Tip(90).At(0, 0.04f, 0).Paint(0xFFD34A, 0)).At(0, 0.05f, 0);
}
