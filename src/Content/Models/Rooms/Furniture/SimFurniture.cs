using static Content.Models.Forms;
using static Content.Models.Rooms.RoomParts;
using static Content.Models.Rooms.SimRoom;

namespace Content.Models.Rooms.Furniture;

/// <summary>The furniture of the toy office. What is missing while a piece is broken is a parameter.</summary>
public static class SimFurniture
{
    const uint Ink = 0x3A3F6A, Snow = 0xFFFFFF, Gold = 0xFFC53A, Steel = 0xC9D3E6, Off = 0x4A4460, OffTop = 0x5A5470;

    static readonly uint[] Colours = [Red, Blue, Yellow, Violet, Green];

    // ---- desk ------------------------------------------------------------------------------------------

    public static Shape Desk() => Join(
        Box(4.2f, 0.26f, 1.8f, 0.1f).At(0, 1.6f, 0).Paint(Snow, 0.6f),
        Box(1, 1.6f, 1.5f, 0.1f).At(-1.4f, 0, 0).Paint(Orange, 0.5f),
        Box(1, 1.6f, 1.5f, 0.1f).At(1.4f, 0, 0).Paint(Blue, 0.5f),
        Both(side => Many(2, i => Ball(0.1f).At(side * 1.4f, 0.4f + i * 0.6f, -0.78f))).Paint(Snow, 0.8f));

    /// <summary>It turns and rolls.</summary>
    public static Shape Chair(int arms) => Join(
        Around(5, 0.4f, _ => Box(0.8f, 0.12f, 0.18f, 0).At(0, 0.16f, 0)).Paint(Ink, 0.5f),
        Around(5, 0.78f, _ => Ball(0.13f)).Paint(Snow, 0.5f),
        Tube(0.1f, new(0, 0.2f, 0), new(0, 0.9f, 0)).Paint(Steel, 1),
        Box(1.5f, 0.3f, 1.4f, 0.14f).At(0, 0.85f, 0).Weigh(Yellow, 0.4f),
        Box(1.4f, 1.5f, 0.3f, 0.14f).Tip(-8).At(0, 1.25f, 0.6f).Weigh(Yellow, 0.4f),
        Many(arms, i => Join(Box(0.2f, 0.14f, 0.9f, 0.06f).At(0, 1.5f, 0.1f), Box(0.12f, 0.6f, 0.3f, 0).At(0, 0.95f, 0.1f)).At(i * 1.5f - 0.75f, 0, 0))
            .Paint(Ink, 0.5f));

    /// <summary>It stands on the desk.</summary>
    public static Shape Computer(bool isOn) => Join(
        Box(1.9f, 1.3f, 0.18f, 0.08f).At(0, 2.3f, 0.2f).Paint(Ink, 0.6f),
        Box(1.66f, 1.04f, 0.2f, 0).At(0, 2.43f, 0.18f).Fade(isOn ? Green : Off, isOn ? 0x7CF0FF : OffTop, 0.2f, isOn ? 0.5f : 0),
        Cone(0.45f, 0.12f, 0.45f, 0).At(0, 1.86f, 0.2f).Paint(Ink),
        Box(1.3f, 0.1f, 0.45f, 0.03f).At(0, 1.86f, -0.5f).Paint(Ink, 0.5f),
        Cylinder(0.2f, 0.36f, 0).At(1.4f, 1.86f, -0.2f).Paint(Yellow, 0.7f),
        Many(3, i => Box(0.07f, 0.6f, 0.07f, 0).Lean(i * 14 - 14).At(1.34f + i * 0.06f, 1.95f, -0.2f).Paint(Colours[i])));

    // ---- arcade machine, pencil --------------------------------------------------------------------------

    public static Shape Arcade(bool isOn) => Join(
        Plate(Outline.Of(0.08f, (-0.5f, 0), (0.6f, 0), (0.6f, 2.95f), (-0.08f, 2.95f), (-0.08f, 2.45f), (-0.25f, 1.4f), (-0.66f, 1.2f), (-0.66f, 0.95f),
            (-0.5f, 0.85f)), 1.3f, 0.06f).Turn(-90).Fade(0x7A3FD8, Violet, 0.5f),
        Join(
            Box(1.12f, 1, 0.1f, 0).Fade(isOn ? 0x1E5AE8 : Off, isOn ? 0x3AE0FF : OffTop, 0.2f, isOn ? 0.6f : 0),
            isOn ? Game().At(0, 0, -0.07f) : new Shape()).Tip(-9).At(0, 1.44f, -0.2f),
        Box(1.2f, 0.42f, 0.12f, 0).At(0, 2.5f, -0.08f).Paint(0xFFE45A, 0.2f, isOn ? 0.6f : 0),
        Tube(0.05f, new(-0.28f, 1.25f, -0.45f), new(-0.28f, 1.5f, -0.5f)).Paint(Ink),
        Ball(0.12f).At(-0.28f, 1.42f, -0.5f).Paint(0xFF4A5A, 1),
        Many(2, i => Ball(0.1f).At(0.12f + i * 0.28f, 1.22f, -0.46f).Paint(i == 0 ? 0xFFE45A : Green, 1))).Scale(1.6f);

    /// <summary>The picture of the arcade game: an alien above the player's ship.</summary>
    static Shape Game() => Join(
        Patch(0.5f, 0.16f).At(0, 0.62f, 0),
        Patch(0.3f, 0.34f).At(0, 0.54f, 0),
        Both(side => Patch(0.1f, 0.16f).At(side * 0.25f, 0.46f, 0)),
        Patch(0.34f, 0.1f).At(0.12f, 0.12f, 0),
        Patch(0.1f, 0.1f).At(0.12f, 0.22f, 0)).Paint(0xFFF6A0, 0, 0.9f);

    /// <summary>A giant pencil that stands on its eraser.</summary>
    public static Shape Pencil() => Join(
        Cylinder(0.24f, 0.3f, 0.1f).Paint(0xFF8AA8),
        Cylinder(0.24f, 0.2f).At(0, 0.3f, 0).Paint(Steel, 1),
        Plate(Outline.Polygon(6, 0.24f, 0), 2.3f, 0).Tip(90).At(0, 1.65f, 0).Paint(Yellow, 0.5f),
        Cone(0.24f, 0.01f, 0.55f, 0.01f).At(0, 2.8f, 0).Paint(0xFFE3B8),
        Cone(0.1f, 0.005f, 0.22f, 0.005f).At(0, 3.18f, 0).Paint(0x3A2838));

    // ---- blocks --------------------------------------------------------------------------------------------

    public static Shape Shelf() => Join(
        Both(side => Box(0.24f, 3.9f, 1.1f, 0.08f).At(side * 1.6f, 0, 0)).Paint(Red, 0.5f),
        Many(4, i => Box(3.2f, 0.2f, 1.1f, 0.06f).At(0, i * 1.22f, 0)).Paint(Snow, 0.5f),
        Box(3.1f, 3.7f, 0.1f, 0).At(0, 0.1f, 0.45f).Paint(Blue, 0.2f));

    public static Shape Blocks(int count) => Many(count, i => Block(Colours[(i * 2 + i / 3) % 5]).Scale(0.72f).Turn(i * 23 % 20 - 10)
        .At(-0.95f + i % 3 * 0.95f, 0.2f + i / 3 * 1.22f, -0.05f));

    /// <summary>Three blocks, one on top of the others.</summary>
    public static Shape Pile() =>
        Join(Block(Red).At(-0.5f, 0, 0), Block(Blue).Turn(8).At(0.52f, 0, 0), Block(Yellow).Turn(-14).At(0.05f, 0.95f, 0)).Scale(0.9f);

    public static Shape Block(uint colour) => Join(
        Box(0.95f, 0.95f, 0.95f, 0.12f).Paint(colour, 0.5f),
        Plate(Outline.Star(5, 0.3f, 0.14f, 0), 0.06f, 0).At(0, 0.47f, -0.5f).Paint(Snow, 0.4f));

    // ---- slide -----------------------------------------------------------------------------------------------

    public static Shape Slide() => Join(Ladder(), Chute().Lean(43).At(0.75f, 1.55f, 0)).Scale(-1, 1, 1);

    /// <summary>The chute has come off its tower.</summary>
    public static Shape BrokenSlide() => Wreck.Of(Join(Ladder().Lean(-4), Chute().Lean(12).Turn(10).At(0.8f, 0.5f, -0.9f)).Scale(-1, 1, 1));

    static Shape Ladder() => Join(
        Corners(0.55f, 0.6f, () => Tube(0.1f, new(0, 0, 0), new(0, 4.1f, 0))).At(-1.4f, 0, 0).Paint(Blue, 0.6f),
        Box(1.4f, 0.2f, 1.5f, 0.06f).At(-1.4f, 3, 0).Paint(Yellow, 0.5f),
        Many(4, i => Box(0.14f, 0.14f, 1.2f, 0).At(-1.95f, 0.6f + i * 0.65f, 0)).Paint(Snow, 0.5f),
        Pyramid(2.1f, 1.1f).At(-1.4f, 4, 0).Paint(Red, 0.3f));

    static Shape Chute() => Join(
        Box(4.3f, 0.14f, 0.96f, 0).Paint(Red, 0.8f),
        Both(side => Box(4.3f, 0.42f, 0.14f, 0).At(0, 0, side * 0.55f)).Paint(Yellow, 0.7f));

    // ---- robot -------------------------------------------------------------------------------------------------

    /// <summary>When it is on, it waves.</summary>
    public static Shape Robot(bool isOn) => Join(
        Both(side => Box(0.5f, 0.3f, 0.8f, 0.08f).At(side * 0.4f, 0, -0.1f)).Paint(Ink, 0.5f),
        Box(1.4f, 1.2f, 1, 0.14f).At(0, 0.3f, 0).Fade(0x2A8AC8, Blue, 0.8f),
        Box(1.1f, 0.8f, 0.85f, 0.14f).At(0, 1.6f, 0).Paint(Steel, 1),
        Both(side => Ball(0.17f).At(side * 0.26f, 1.85f, -0.44f)).Paint(isOn ? 0xFFE45A : Ink, 0.4f, isOn ? 0.8f : 0),
        Box(0.5f, 0.1f, 0.06f, 0).At(0, 1.72f, -0.44f).Paint(Ink),
        Many(3, i => Ball(0.12f).At(-0.3f + i * 0.3f, 0.75f, -0.5f).Paint(Colours[i * 2 % 5], 0.6f, isOn ? 0.4f : 0)),
        Arm(-1, 0.4f),
        Arm(1, isOn ? 2.4f : 0.4f),
        Tube(0.05f, new(0, 2.4f, 0), new(0, 2.8f, 0)).Paint(Ink),
        Ball(0.14f).At(0, 2.7f, 0).Paint(Red, 0.8f, isOn ? 0.5f : 0)).Scale(1.2f);

    static Shape Arm(int side, float hand) => Join(
        Horn(0.16f, 0.12f, new(0.75f, 1.2f, 0), new(1.15f, float.Lerp(1.2f, hand, 0.3f), -0.1f), new(1.35f, hand, -0.2f)).Paint(Orange, 0.6f),
        Ball(0.2f).At(1.35f, hand - 0.1f, -0.2f).Paint(Ink, 0.5f)).Scale(side, 1, 1);

    // ---- whiteboard, ball pit, cooler ------------------------------------------------------------------------------

    /// <param name="notes">How much is written on it.</param>
    public static Shape Whiteboard(int notes) => Join(
        Both(side => Box(0.16f, 4, 0.16f, 0).At(side * 1.5f, 0, 0.1f)).Paint(Steel, 1),
        Box(3.4f, 2.3f, 0.14f).At(0, 1.6f, 0).Paint(Orange, 0.5f),
        Box(3.1f, 2, 0.16f, 0).At(0, 1.75f, -0.02f).Paint(Snow, 0.5f),
        Many(notes, i => Box(0.36f, 0.4f + i * 0.28f, 0.06f, 0).At(-1.1f + i * 0.55f, 1.95f, -0.14f).Paint(Colours[i], 0.2f)));

    public static Shape BallPit(int balls) => Join(
        Lathe(0, (1.75f, 0), (1.95f, 0.2f), (1.95f, 0.8f), (1.6f, 0.8f), (1.55f, 0.3f)).PaintSectors(12, 0.5f, Red, Snow, Blue, Snow),
        Lathe(0, (1.55f, 0.3f), (0, 0.3f)).Paint(Snow, 0.5f),
        Many(balls, i => Ball(0.28f).At(1.3f * MathF.Sqrt((i + 0.5f) / 22f), 0.42f + i % 3 * 0.08f, 0).Turn(i * 137.5f).Paint(Colours[i % 5], 0.8f)));

    public static Shape Cooler(bool isFull) => Join(
        Box(1.1f, 1.9f, 1, 0.12f).Fade(Steel, Snow, 0.6f),
        Patch(0.8f, 0.8f).At(0, 0.78f, -0.51f).Paint(Ink, 0.2f),
        Both(side => Box(0.2f, 0.24f, 0.24f, 0).At(side * 0.2f, 1.34f, -0.6f).Paint(side < 0 ? Blue : Red, 0.8f)),
        Box(0.86f, 0.1f, 0.5f, 0).At(0, 0.7f, -0.7f).Paint(Steel, 0.8f),
        isFull
            ? Join(
                Lathe(0, (0.2f, 0), (0.5f, 0.3f), (0.5f, 1.2f), (0.3f, 1.4f), (0, 1.4f)).At(0, 1.9f, 0).Fade(0x2A9AF0, 0x8AD8FF, 1.2f, 0.15f),
                Cone(0.13f, 0.19f, 0.38f, 0).At(-0.2f, 0.8f, -0.74f).Paint(Yellow, 0.4f))
            : Cylinder(0.45f, 1.2f, 0).Lean(90).At(0.4f, 0.45f, -1.1f).Paint(0xBDEBFF)).Scale(1.2f);

    // ---- lamp and trophies -------------------------------------------------------------------------------------------

    public static Shape Rocket(float glow) => Join(
        Around(3, 0.55f, _ => Plate(Outline.Of(0, (0, 0.9f), (0, 1.7f), (0.7f, 0.4f), (0.6f, 0)), 0.14f, 0)).Paint(Red, 0.6f),
        Lathe(0, (0.4f, 0.6f), (0.7f, 1.6f), (0.62f, 2.8f), (0, 4.1f)).Fade(0xF2F6FF, Snow, 0.6f, glow * 0.4f),
        Lathe(0, (0.46f, 3.2f), (0, 4.2f)).Paint(Red, 0.6f),
        Plate(Outline.Circle(0.3f), 0.1f, 0).At(0, 2.3f, -0.68f).Paint(0xFFE45A, 0, glow),
        Cone(0.05f, 0.4f, 0.6f, 0).Fade(0xFFE45A, Orange, 0, glow));

    public static Shape Trophies(int count) => Join(
        Box(2.6f, 0.6f, 1, 0.08f).Paint(Blue, 0.5f),
        Box(0.9f, 0.4f, 1, 0.08f).At(0, 0.6f, 0).Paint(Snow, 0.5f),
        Many(count, i => Cup().At(i == 0 ? 0 : i == 1 ? -0.85f : 0.85f, i == 0 ? 1 : 0.6f, 0)));

    static Shape Cup() => Join(
        Cylinder(0.26f, 0.14f, 0),
        Cone(0.08f, 0.08f, 0.3f, 0).At(0, 0.14f, 0),
        Lathe(0, (0.1f, 0), (0.34f, 0.3f), (0.36f, 0.7f), (0.28f, 0.7f), (0, 0.3f)).At(0, 0.4f, 0),
        Both(side => Torus(0.18f, 0.05f).Tip(90).At(side * 0.42f, 0.86f, 0))).Fade(0xE58A12, Gold, 1.2f);

    /// <summary>Painted on the right wall, from hill to hill. Each band swells over its neighbours as it comes, so they lie at different depths.</summary>
    public static readonly IReadOnlyList<Func<Shape>> Rainbow = InTurn(6, i => OnRightWall(
        Arc(0.52f, 6 - i * 0.5f, 0, 180).At(0, 0, 0.06f - i % 3 * 0.02f).Paint(new[] { Red, Orange, Yellow, Green, Blue, Violet }[i], 0), 2.4f, 2.9f));

    /// <summary>Two bunches of balloons in front of the left wall.</summary>
    public static readonly IReadOnlyList<Func<Shape>> Balloons = InTurn(6, i =>
        OnLeftWall(Balloon(Colours[i % 5], (i % 3 - 1) * 1.1f, i % 3 == 1 ? 3.2f : 2.4f), i < 3 ? -5.4f : 6.6f, 5.4f));

    /// <summary>Three are tied to one peg.</summary>
    static Shape Balloon(uint colour, float x, float height) => Join(
        Ball(0.66f, 0.78f, 0.5f).At(x, height, 0).Paint(colour, 0.9f),
        Tube(0.045f, new(0, 0, 0), new(x, height, 0)).Paint(Snow)).At(0, 0, -0.5f);
}
