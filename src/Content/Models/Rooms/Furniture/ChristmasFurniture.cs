using Content.Models.Icons;
using Content.Models.Items;
using static Content.Models.Forms;
using static Content.Models.Rooms.ChristmasRoom;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms.Furniture;

/// <summary>The furniture of the winter cabin. What is missing while a piece is broken is a parameter.</summary>
public static class ChristmasFurniture
{
    const uint Wood = 0x8A5030, LightWood = 0xC98A5A, Blue = 0x6AC8FF, Sky = 0x3F8FE0, Coal = 0x2A2238;

    static readonly uint[] Baubles = [0xFF4A5A, Gold, Blue];

    // ---- tree and presents ---------------------------------------------------------------------------

    public static Shape Tree(int baubles) => Join(
        Cylinder(0.22f, 0.6f).Paint(Wood),
        Many(4, i => Cone(1.4f - i * 0.3f, 0.15f, 1.15f, 0.08f).At(0, 0.45f + i * 0.72f, 0).Fade(0x1F7A4A, 0x4FB86A, 0.1f)),
        Many(baubles, i => Bauble(i % 4, i / 4).Paint(Baubles[i % 3], 1.1f, 0.2f))).Scale(1.8f);

    /// <summary>On the slope of its tier.</summary>
    static Shape Bauble(int tier, int number)
    {
        float up = 0.14f + number % 3 * 0.18f;
        return Ball(0.11f).At(float.Lerp(1.4f - tier * 0.3f, 0.15f, up / 1.15f), 0.36f + tier * 0.72f + up, 0).Turn(number * 55 + tier * 25);
    }

    public static Shape Star() => Sweets.Star(0.34f).At(0, 3.65f, 0).Scale(1.8f);

    public static Shape Presents() => Join(
        Riches.Gift(Red, Gold).Scale(1.3f),
        Riches.Gift(Green, 0xFFFFFF).Scale(1.05f).At(1.6f, 0, -0.2f),
        Riches.Gift(Sky, 0xFFE27A).Scale(0.8f).At(-1.3f, 0, -0.5f));

    public static Shape BrokenPresents() => Wreck.Of(Join(
        Box(1.5f, 0.8f, 1.3f, 0.04f).Lean(7).Paint(Red, 0),
        Box(1.5f, 0.16f, 1.4f, 0).Lean(-50).At(1.3f, 0.4f, -0.4f).Paint(Red, 0),
        Box(0.9f, 0.6f, 0.9f, 0.04f).Turn(30).At(-1.4f, 0, -0.4f).Paint(Sky, 0)));

    public static Shape Teddy() => Join(
        Join(
            Ball(0.42f, 0.44f, 0.36f),
            Ball(0.36f, 0.32f, 0.32f).At(0, 0.72f, 0),
            Both(side => Ball(0.14f).At(side * 0.27f, 1.2f, 0)),
            Both(side => Ball(0.16f).At(side * 0.3f, 0, -0.32f)),
            Both(side => Ball(0.14f, 0.2f, 0.14f).At(side * 0.42f, 0.4f, -0.1f))).Fade(0x9A5C34, 0xD8965A, 0),
        Ball(0.16f, 0.12f, 0.1f).At(0, 0.88f, -0.3f).Paint(0xFFE0B8),
        Both(side => Ball(0.045f).At(side * 0.13f, 1.1f, -0.3f)).Paint(Coal, 1)).At(0.6f, 0, -1.1f);

    // ---- fire side ---------------------------------------------------------------------------------------

    public static Shape Fireplace(bool isLit) => Join(
        Box(2.4f, 2.0f, 0.8f, 0.08f).Fade(0x7A6A78, 0xA8949C, 0.1f),
        Box(2.8f, 0.28f, 1.1f, 0.08f).At(0, 1.95f, 0).Paint(Snow, 0.3f),
        Box(1.7f, 4.2f, 0.6f, 0).At(0, 2.2f, 0.15f).Fade(0x8C7A86, 0xB8A4AA, 0.1f),
        Many(20, i => Patch(0.44f, 0.17f).At(-0.55f + i % 2 * 0.36f + i * 5 % 3 * 0.36f, 2.4f + i * 0.19f, -0.16f)).Paint(0xD8C4C4, 0),
        Many(7, i => Box(0.4f, 0.16f, 0.04f, 0).At(i % 2 == 0 ? -0.95f : 0.95f, 0.2f + i * 0.24f, -0.42f)).Paint(0xD8C4C4, 0),
        Plate(Outline.Card(1.4f, 1.2f, 0.3f), 0.1f).At(0, 0, -0.38f).Fade(isLit ? 0xFF8A2Au : 0x4A3440u, 0x4A2030, 0, isLit ? 0.3f : 0),
        isLit ? Fire() : new Shape()).Scale(1.65f);

    static Shape Fire() => Many(3, i => Flame(0.2f + i % 2 * 0.1f, 0.6f + i % 2 * 0.4f).Scale(1, 1, 0.4f).At(-0.36f + i * 0.36f, 0.08f, -0.46f));

    /// <summary>On a line along the wall.</summary>
    public static Shape Stockings(int count) => Join(
        Tube(0.07f, new(-2.8f, 1.5f, 0), new(0, 1.2f, -0.1f), new(2.8f, 1.5f, 0)).Paint(Gold, 0.6f),
        Both(side => Ball(0.16f).At(side * 2.8f, 1.34f, 0)).Paint(Gold, 1),
        Many(count, i => Stocking(i % 2 == 0 ? Green : Snow).Scale(1.35f).At(-2.3f + i * 1.3f, 0, -0.15f))).At(0, 5.2f, 0);

    static Shape Stocking(uint colour) => Join(
        Plate(Outline.Of(0.16f, (-0.24f, 0.95f), (0.24f, 0.95f), (0.22f, 0.22f), (0.74f, 0.08f), (0.7f, -0.3f), (-0.14f, -0.3f), (-0.26f, 0.1f)), 0.26f, 0.08f)
            .Paint(colour, 0.1f),
        Box(0.62f, 0.3f, 0.34f, 0.08f).At(0, 0.8f, 0).Paint(colour == Snow ? Green : 0xFFFFFF)).Lean(-6);

    public static Shape Wreath(int berries) => Join(
        Torus(0.9f, 0.27f).Tip(90).Fade(0x1F7A4A, 0x4FB86A, 0.1f),
        Many(berries, i => Ball(0.15f).At(new(Outline.Polar(0.9f, i * 36), -0.5f))).Paint(0xFF4A5A, 1),
        Sweets.Bow(1, Gold).At(0, -1.3f, -0.54f)).At(0, 7.9f, 0);

    /// <summary>Red as Christmas, with a star and a rim of snow.</summary>
    public static Shape StarRug() => Join(
        Cylinder(2, 0.06f, 0.02f).Paint(Snow, 0),
        Cylinder(1.72f, 0.08f, 0.02f).Paint(Red, 0),
        Plate(Outline.Star(5, 1.45f, 0.62f, 0), 0.05f, 0).Tip(90).At(0, 0.08f, 0).Paint(Snow, 0));

    // ---- windows and lights ---------------------------------------------------------------------------------

    public static Shape SnowyWindow() => Join(
        Window(3.4f, 3.6f, 0x5A7CE0, 0xE8F4FF, Snow),
        Both(side => Arc(1, 0.5f, 0, 180).Scale(1 - side * 0.14f, 0.7f + side * 0.2f, 1).At(side * 0.7f, 0, -0.07f)).Paint(0xFFFFFF, 0, 0.2f),
        Many(7, i => Ball(0.09f).At(-1.3f + i * 0.42f, 0.8f + i * 5 % 7 * 0.38f, -0.1f)).Paint(0xFFFFFF, 0, 0.5f)).At(0, 3.9f, 0);

    /// <summary>Dark, and boarded up.</summary>
    public static Shape BrokenWindow() => Wreck.Dusty(Join(
        Window(3.4f, 3.6f, 0x5A5470, 0x6E6A8E, Snow),
        Wreck.Boards(4).At(0, 1.8f, -0.3f)).At(0, 3.9f, 0));

    /// <summary>As long as a whole wall, with the middle at the origin.</summary>
    public static Shape Lights(float glow) => Many(4, span => Join(
        Tube(0.05f, new(-2.5f, 0, 0), new(0, -0.8f, -0.1f), new(2.5f, 0, 0)).Paint(0x1F5A3A, 0),
        Many(4, i => Ball(0.2f).At(-1.9f + i * 1.27f, -0.8f - (i is 1 or 2 ? 0.25f : 0), -0.1f).Paint(Baubles[(i + span) % 3], 0.4f, glow)))
        .At(-7.5f + span * 5, 10.2f, 0));

    /// <summary>Snowflakes of paper below the lights.</summary>
    public static readonly IReadOnlyList<Func<Shape>> Flakes = InTurn(6, i => i < 3
        ? OnLeftWall(Flake(), 8.4f - i * 3.4f, 7 + i % 2)
        : OnRightWall(Flake(), 9 - (i - 3) * 1.9f, 6.2f + i % 2 * 1.7f));

    /// <summary>Six arms with two twigs each.</summary>
    static Shape Flake() => Many(6, arm => Join(
        Patch(0.16f, 0.95f),
        Both(side => Patch(0.13f, 0.36f).Lean(side * 50).At(0, 0.45f, 0))).Lean(arm * 60)).At(0, 0, -0.06f)
        .Paint(0xFFFFFF, 0.1f, 0.15f);

    // ---- toys ---------------------------------------------------------------------------------------------------

    public static Shape Nutcracker(bool isWhole) => Join(
        Box(1.4f, 0.3f, 1.2f, 0.06f).Paint(Green, 0.5f),
        Both(side => Box(0.42f, 1.1f, 0.5f, 0.08f).At(side * 0.28f, 0.3f, 0)).Paint(0x2A4490, 0.5f),
        Box(1.1f, 1.2f, 0.7f, 0.12f).At(0, 1.3f, 0).Fade(0xB0203A, Red, 0.6f),
        Both(side => Box(0.3f, 1.1f, 0.4f, 0.1f).At(side * 0.72f, 1.35f, 0)).Paint(Red, 0.6f),
        Many(3, i => Ball(0.08f).At(0, 1.5f + i * 0.3f, -0.36f)).Paint(Gold, 1),
        Box(0.85f, 0.9f, 0.7f, 0.14f).At(0, 2.5f, 0).Paint(0xFFD8B8, 0.4f),
        Both(side => Ball(0.08f).At(side * 0.2f, 2.95f, -0.36f)).Paint(Coal, 1),
        Box(0.6f, 0.34f, 0.2f, 0.05f).At(0, 2.42f, -0.32f).Paint(0xFFFFFF, 0.2f),
        isWhole
            ? Join(Cylinder(0.5f, 0.9f, 0.06f).Paint(0x2A2A4A, 0.6f), Cylinder(0.54f, 0.16f, 0).Paint(Gold, 1)).At(0, 3.35f, 0)
            : Cylinder(0.5f, 0.9f).Lean(90).At(0.9f, 0.5f, -0.9f).Paint(0x2A2A4A));

    /// <param name="wagons">On the round track, the engine first.</param>
    public static Shape Train(int wagons) => Join(
        Many(18, i => Sheet(0.9f, 0.22f).At(1.6f, 0.02f, 0).Turn(i * 20)).Paint(Wood, 0.1f),
        Join(Stripe(0.1f, 1.34f), Stripe(0.1f, 1.86f)).At(0, 0.05f, 0).Paint(0xDCE4F4, 0.8f),
        Many(wagons, i => (i == 0 ? Engine() : Wagon(i == 1 ? Green : Sky)).Scale(1.3f).At(1.6f, 0.06f, 0).Turn(10 + i * 52)));

    static Shape Engine() => Join(
        Wheels(),
        Box(0.6f, 0.16f, 1.05f, 0.04f).At(0, 0.2f, 0).Paint(Coal, 0.5f),
        Cylinder(0.25f, 0.7f).Tip(-90).At(0, 0.6f, -0.1f).Paint(Red, 0.8f),
        Box(0.6f, 0.7f, 0.4f, 0.05f).At(0, 0.3f, -0.32f).Paint(Red, 0.7f),
        Box(0.74f, 0.12f, 0.54f, 0.04f).At(0, 1, -0.32f).Paint(Gold, 0.8f),
        Cone(0.08f, 0.17f, 0.42f, 0).At(0, 0.8f, 0.38f).Paint(Coal, 0.5f));

    public static Shape Wagon(uint colour) => Join(
        Wheels(),
        Box(0.6f, 0.46f, 0.95f, 0.08f).At(0, 0.2f, 0).Paint(colour, 0.7f),
        Many(2, i => Ball(0.2f, 0.18f, 0.2f).At(0, 0.52f, -0.2f + i * 0.4f).Paint(i == 0 ? Gold : 0xFFFFFFu, 0.6f)));

    static Shape Wheels() => Both(side => Both(end => Cylinder(0.17f, 0.08f, 0).Lean(90).At(side * 0.32f - 0.04f, 0.17f, end * 0.28f))).Paint(Gold, 0.8f);

    public static Shape Sleigh() => Join(
        Both(side => Tube(0.08f, new(-1.5f, 0.12f, side * 0.55f), new(1.3f, 0.12f, side * 0.55f), new(1.8f, 0.5f, side * 0.55f),
            new(1.6f, 0.9f, side * 0.55f))).Paint(Gold, 1),
        Corners(0.8f, 0.5f, () => Box(0.12f, 0.5f, 0.12f, 0).At(0, 0.12f, 0)).Paint(Wood, 0.3f),
        Plate(Outline.Of(0.16f, (-1.4f, 0), (1.2f, 0), (1.5f, 0.8f), (0.4f, 0.6f), (-0.6f, 0.7f), (-1.5f, 1.5f)), 1.2f, 0.06f).At(0, 0.55f, 0)
            .Fade(0xA81C34, Red, 0.7f));

    /// <summary>Too full to be tied up.</summary>
    public static Shape Sack() => Join(
        Lathe(0.06f, (0.5f, 0), (0.72f, 0.45f), (0.46f, 1.1f), (0.62f, 1.34f), (0.4f, 1.3f)).Fade(0xC8905A, 0xFFE6B8, 0),
        Torus(0.5f, 0.08f).At(0, 1, 0).Paint(Green, 0.4f),
        Riches.Gift(Sky, Gold).Scale(0.5f).Lean(-12).At(-0.2f, 1.25f, 0.1f),
        Riches.Gift(0xF2638C, 0xFFFFFF).Scale(0.4f).Lean(20).At(0.34f, 1.25f, -0.1f)).At(-0.3f, 0.85f, 0);

    public static Shape SnowGlobe(bool isWhole) => Join(
        Cone(0.9f, 0.75f, 1, 0.06f).Fade(0x6A3426, LightWood, 0.6f),
        Cylinder(0.82f, 0.2f).At(0, 1, 0).Paint(Gold, 1),
        isWhole ? Globe().At(0, 1.1f, 0) : Ball(0.7f, 0.2f, 0.7f).At(0, 1.15f, 0).Paint(0xE8F4FF, 0));

    /// <summary>Models can't be transparent: what is inside the glass lies on the side that faces the viewer.</summary>
    static Shape Globe()
    {
        var hills = new[] { 196, 220, 245, 270, 295, 320, 344 }.Select(degrees => Outline.Polar(0.92f, degrees));
        return Join(
            Ball(1.05f).Fade(0xFFFFFF, 0x7ACBF5, 1.3f, 0.15f),
            Join(
                Plate([.. hills], 0.04f, 0).Paint(0xFFFFFF, 0, 0.2f),
                Plate(Outline.Of(0, (-0.5f, -0.34f), (0.5f, -0.34f), (0.22f, 0.04f), (0.34f, 0.04f), (0, 0.66f), (-0.34f, 0.04f), (-0.22f, 0.04f)), 0.06f, 0)
                    .At(0, 0, -0.04f).Fade(0x1F7A4A, 0x4FB86A, 0.2f),
                Many(6, i => Patch(0.12f, 0.12f).At(-0.66f + i * 0.26f, i * 2 % 3 * 0.26f, -0.03f)).Paint(0xFFFFFF, 0, 0.5f))
                .At(0, 0, -1.07f).Tip(-40).At(0, 1.05f, 0)).Turn(15);
    }

    // ---- cocoa, snowman, reindeer -----------------------------------------------------------------------------------

    public static Shape CocoaTable() => Join(
        Cylinder(1.2f, 0.14f, 0.04f).At(0, 1.05f, 0).Paint(LightWood, 0.5f),
        Cone(0.5f, 0.14f, 1.05f).Paint(Wood, 0.4f));

    public static readonly IReadOnlyList<Func<Shape>> Cocoa = [() => Mug(Red).At(-0.5f, 1.19f, 0.1f), () => Mug(Green).At(0.5f, 1.19f, -0.1f)];

    static Shape Mug(uint colour) => Join(
        Cylinder(0.38f, 0.66f, 0.03f).Paint(colour, 0.7f),
        Cylinder(0.32f, 0.04f, 0).At(0, 0.65f, 0).Paint(0x7A3E28, 0.6f),
        Both(side => Box(0.2f, 0.14f, 0.2f, 0.04f).Turn(side * 30).At(side * 0.13f, 0.66f, side * 0.08f)).Paint(0xFFFFFF, 0),
        Torus(0.18f, 0.07f).Tip(90).At(0.42f, 0.34f, 0).Paint(colour, 0.7f));

    /// <param name="balls">From below.</param>
    public static Shape Snowman(int balls) => balls < 3
        ? Join(
            Ball(1, 0.75f, 1).Paint(0xFFFFFF, 0),
            Ball(0.5f, 0.4f, 0.5f).At(1, 0, -1).Paint(0xFFFFFF, 0),
            Cone(0.1f, 0.02f, 0.5f, 0).Lean(90).At(0.2f, 0.1f, -1.4f).Paint(0xF2803C))
        : Join(
            Join(Ball(1, 0.85f, 1), Ball(0.72f, 0.64f, 0.72f).At(0, 1.35f, 0), Ball(0.52f, 0.48f, 0.52f).At(0, 2.4f, 0)).Fade(0xD8E4F8, 0xFFFFFF, 0.1f),
            Cone(0.12f, 0.01f, 0.5f, 0).Tip(90).At(0, 2.9f, -0.5f).Paint(0xF2803C, 0.3f),
            Both(side => Ball(0.07f).At(side * 0.18f, 3, -0.46f)).Paint(Coal, 1),
            Many(3, i => Ball(0.09f).At(0, 1.6f + i * 0.3f, -0.72f)).Paint(Coal, 0.6f),
            Torus(0.5f, 0.14f).At(0, 2.3f, 0).Paint(Red, 0.1f),
            Cylinder(0.62f, 0.08f, 0).At(0, 3.2f, 0).Paint(0x3A3254, 0.4f),
            Cylinder(0.4f, 0.6f, 0).At(0, 3.2f, 0).Paint(0x3A3254, 0.4f));

    public static Shape Reindeer(bool isWhole) => Join(
        Legs(0.36f, 0.55f, 1, 0.15f, 0x9A5C34),
        Ball(0.62f, 0.52f, 0.9f).At(0, 0.85f, 0).Fade(0x9A5C34, 0xC98A5A, 0.1f),
        Horn(0.3f, 0.22f, new(0, 1.5f, -0.6f), new(0, 2.3f, -0.95f)).Paint(0xB87848, 0.1f),
        Ball(0.34f, 0.3f, 0.46f).At(0, 2.1f, -1.15f).Paint(0xC98A5A, 0.1f),
        Ball(0.15f).At(0, 2.25f, -1.6f).Paint(0xFF4A5A, 0.8f, isWhole ? 0.6f : 0),
        Both(side => Ball(0.06f).At(side * 0.2f, 2.5f, -1.38f)).Paint(Coal, 1),
        Torus(0.3f, 0.08f).At(0, 1.75f, -0.75f).Paint(Red, 0.3f),
        Many(isWhole ? 2 : 1, i => Antler().Scale(i == 0 ? 1 : -1, 1, 1).At(i == 0 ? 0.16f : -0.16f, 2.6f, -1))).Scale(1.1f);

    /// <summary>Its tines point forwards, so that they can also be seen from the side.</summary>
    static Shape Antler() => Join(
        Horn(0.15f, 0.09f, new(0, 0, 0), new(0.28f, 0.55f, 0.4f), new(0.5f, 1.4f, 0.3f)),
        Horn(0.11f, 0.07f, new(0.1f, 0.25f, 0.15f), new(0.2f, 0.75f, -0.4f)),
        Horn(0.11f, 0.07f, new(0.35f, 0.8f, 0.4f), new(0.5f, 1.25f, -0.2f)),
        Horn(0.11f, 0.07f, new(0.3f, 0.6f, 0.4f), new(0.45f, 1, 0.95f))).Paint(0x7A4426, 0.3f);
}
