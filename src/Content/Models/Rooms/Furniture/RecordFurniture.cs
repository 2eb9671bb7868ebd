using static Content.Models.Forms;
using static Content.Models.Rooms.RecordRoom;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms.Furniture;

/// <summary>The furniture of the recording studio. What is missing while a piece is broken is a parameter.</summary>
public static class RecordFurniture
{
    const uint Chrome = 0xDCE4F4, Cream = 0xFFF6EA;

    /// <summary>The cases of the machines: they must stand out from the dark floor.</summary>
    const uint CaseFoot = 0x4A4468, Case = 0x7468A4, Rim = 0xC4B8F4;

    static readonly uint[] Lights = [Pink, Cyan, Lime, 0xFFD34A];

    // ---- sound -----------------------------------------------------------------------------------------

    /// <param name="buttons">Eight in each row.</param>
    public static Shape MixingDesk(int buttons) => Join(
        Legs(1.1f, 0.4f, 0.9f, 0.1f, Rim),
        Box(2.7f, 0.26f, 1.5f, 0.08f).Tip(20).At(0, 0.9f, 0).Paint(Rim, 0.5f),
        Join(
            Box(2.5f, 0.08f, 1.3f, 0).At(0, 0.2f, 0).Paint(CaseFoot, 0.4f),
            Many(buttons, i => Sheet(0.17f, 0.17f).At(-1.05f + i % 8 * 0.3f, 0.29f, 0.5f - i / 8 * 0.26f).Paint(Lights[i * 7 % 4], 0.3f, 0.6f)),
            Many(Math.Min(buttons, 8), i => Box(0.16f, 0.12f, 0.12f, 0).At(-1.05f + i * 0.3f, 0.28f, -0.46f + i * 3 % 4 * 0.09f)).Paint(Cream, 0.5f))
            .Tip(20).At(0, 0.9f, 0),
        Box(2.7f, 0.8f, 0.24f, 0.06f).At(0, 1.3f, 0.72f).Paint(CaseFoot, 0.4f),
        Many(buttons / 3, i => Patch(0.2f, 0.2f + i * 3 % 5 * 0.1f).At(-1.05f + i * 0.3f, 1.38f, 0.59f).Paint(Lights[(i + 2) % 4], 0, 0.9f)))
        .Scale(1.6f);

    public static Shape Speaker(float glow) => Join(
        Box(1.2f, 2.4f, 0.9f, 0.1f).Fade(CaseFoot, Case, 0.5f),
        Membrane(0.5f, glow).At(0, 0.72f, -0.45f),
        Membrane(0.34f, glow).At(0, 1.74f, -0.45f)).Scale(1.5f);

    static Shape Membrane(float radius, float glow) => Join(
        Plate(Outline.Circle(radius), 0.1f).Paint(Rim, 0.6f),
        Plate(Outline.Circle(radius * 0.8f), 0.14f).Paint(Black, 0.4f),
        Ball(radius * 0.42f).At(0, -radius * 0.42f, -0.05f).Paint(Pink, 0.8f, glow));

    public static Shape Amplifiers(int count) => Many(count, i => Amplifier(i switch { 0 => 0xFF8A3Au, 1 => 0x3FBFC8u, _ => 0xF2557Au })
        .Scale(i == 2 ? 0.8f : 1).At(i == 0 ? -0.5f : i == 1 ? 1.5f : 0.2f, i == 2 ? 1.5f : 0, i == 1 ? -0.4f : 0));

    static Shape Amplifier(uint colour) => Join(
        Box(2.1f, 1.5f, 1.1f, 0.1f).Weigh(colour, 0.4f),
        Box(1.8f, 0.9f, 0.06f, 0).At(0, 0.12f, -0.56f).Paint(Cream, 0.1f),
        Plate(Outline.Circle(0.38f), 0.06f, 0).At(0, 0.57f, -0.6f).Paint(0xB8A890, 0.1f),
        Many(4, k => Ball(0.1f).At(-0.6f + k * 0.4f, 1.14f, -0.56f)).Paint(Cream, 0.5f),
        Tube(0.07f, new(-0.4f, 1.5f, 0), new(0, 1.72f, 0), new(0.4f, 1.5f, 0)).Paint(Black, 0.4f));

    /// <summary>The tape runs from the first reel past the head to the second.</summary>
    public static Shape TapeMachine(int reels) => Join(
        Box(3, 3.9f, 1.1f, 0.1f).Fade(CaseFoot, Case, 0.5f),
        Box(2.8f, 1.9f, 0.1f, 0).At(0, 1.85f, -0.52f).Paint(0x9A8CD0, 0.4f),
        Many(5, i => Box(0.34f, 0.34f, 0.14f, 0).At(-0.9f + i * 0.45f, 0.6f, -0.56f).Paint(i == 0 ? 0xFF4A5Au : Cream, 0.4f)),
        Many(reels, i => Reel().At(i == 0 ? -0.74f : 0.74f, 2.9f, -0.64f)),
        reels == 2 ? Tape() : new Shape(),
        Box(0.7f, 0.36f, 0.3f, 0.04f).At(0, 1.3f, -0.6f).Paint(Gold, 1));

    static Shape Tape() => Both(side => Tube(0.06f, new(side * 1.36f, 2.6f, -0.66f), new(side * 0.3f, 1.44f, -0.7f))).Paint(0x6A3A28, 0.4f);

    static Shape Reel() => Join(
        Plate(Outline.Circle(0.74f), 0.14f, 0).Paint(Chrome, 1),
        Plate(Outline.Circle(0.6f), 0.06f, 0).At(0, 0, -0.06f).Paint(0x8A4A30, 0.5f),
        Many(3, i => Box(0.16f, 0.64f, 0.06f, 0).Lean(i * 120)).At(0, 0, -0.1f).Paint(Chrome, 1),
        Plate(Outline.Circle(0.22f), 0.06f, 0).At(0, 0, -0.12f).Paint(Chrome, 1));

    /// <summary>An old one with a grille.</summary>
    public static Shape Microphone() => Join(
        Cylinder(0.46f, 0.1f).Paint(Rim, 0.8f),
        Tube(0.07f, new(0, 0, 0), new(0, 1.5f, 0)).Paint(Chrome, 1),
        Join(
            Box(0.84f, 1.14f, 0.6f, 0.28f).Fade(0x9AA6C8, Chrome, 1.1f),
            Many(5, i => Box(0.07f, 0.84f, 0.06f, 0).At(-0.28f + i * 0.14f, 0.16f, -0.29f)).Paint(Black, 0.2f),
            Box(0.88f, 0.14f, 0.66f, 0.04f).At(0, 0.5f, 0).Paint(Gold, 1)).Tip(-14).At(0, 1.4f, 0)).Turn(-30);

    // ---- instruments -------------------------------------------------------------------------------------

    /// <param name="cymbals">With the small drums below them.</param>
    public static Shape Drums(int cymbals) => Join(
        Drum(0.8f, 0.75f).Tip(90).At(0, 0.82f, 0.35f),
        Plate(Outline.Circle(0.72f), 0.05f).At(0, 0.82f, -0.42f).Paint(Cream),
        Items.Sweets.Star(0.36f).At(0, 0.46f, -0.45f),
        Many(cymbals, i => CymbalAndDrum(i * 2 - 1))).Scale(1.4f);

    static Shape CymbalAndDrum(int side) => Join(
        Drum(0.42f, 0.36f).Tip(14).At(side * 0.55f, 1.55f, 0),
        Cylinder(0.39f, 0.03f).Tip(14).At(side * 0.55f, 1.92f, -0.09f).Paint(Cream),
        Tube(0.035f, new(side * 1.25f, 0, 0.2f), new(side * 1.25f, 2.0f, 0.2f)).Paint(Chrome, 1),
        Cone(0.52f, 0.06f, 0.1f, 0.02f).Tip(12).At(side * 1.25f, 2.0f, 0.2f).Paint(Gold, 1.2f));

    static Shape Drum(float radius, float height) => Cylinder(radius, height).Fade(0xB01C4A, 0xFF4A7A, 0.9f);

    public static Shape Guitars(int count) => Box(3.6f, 0.24f, 1, 0.06f).Paint(Rim, 0.5f)
        .Add(Many(count, i => Guitar(i == 0 ? 0xFF5A4Au : i == 1 ? Cyan : Gold).Tip(-8).At(-1.2f + i * 1.2f, 0.2f, 0)));

    public static Shape Guitar(uint colour) => Join(
        Plate(Outline.Of(0.14f, (-0.5f, 0), (0.5f, 0), (0.56f, 0.6f), (0.36f, 0.85f), (0.5f, 1.4f), (0.1f, 1.2f), (-0.3f, 1.5f), (-0.36f, 0.85f),
            (-0.56f, 0.6f)), 0.24f, 0.06f).Weigh(colour, 0.9f),
        Box(0.18f, 2, 0.12f, 0).At(0, 1.1f, -0.06f).Paint(0xC98A5A, 0.5f),
        Box(0.34f, 0.44f, 0.14f, 0.04f).At(0, 3, -0.04f).Paint(Cream, 0.6f),
        Box(0.5f, 0.1f, 0.08f, 0).At(0, 0.4f, -0.16f).Paint(Chrome, 1));

    /// <param name="keys">White ones, with the black ones between them.</param>
    public static Shape Keyboard(int keys) => Join(
        Both(side => Both(lean => Tube(0.07f, new(side * 1.2f, 0, lean * 0.5f), new(side * 1.2f, 1.3f, -lean * 0.5f)))).Paint(Chrome, 1),
        Join(
            Box(3.8f, 0.3f, 1.4f, 0.06f).Fade(0xC83A88, Pink, 0.6f),
            Many(keys, i => Box(0.23f, 0.08f, 0.8f, 0).At(-1.69f + i * 0.26f, 0.28f, -0.24f)).Paint(Cream, 0.8f),
            Many(keys, i => i % 7 is 2 or 6 ? new Shape() : Box(0.14f, 0.1f, 0.46f, 0).At(-1.56f + i * 0.26f, 0.32f, -0.06f)).Paint(Black, 0.6f),
            Many(6, i => Sheet(0.3f, 0.2f).At(-1.4f + i * 0.56f, 0.32f, 0.46f).Paint(Lights[(i + 1) % 4], 0.3f, 0.6f))).Tip(12).At(0, 1.3f, 0));

    // ---- on the walls ----------------------------------------------------------------------------------------

    /// <summary>In frames, as they are handed over.</summary>
    public static Shape Records(int count) => Many(count, i => Join(
        Box(2.6f, 2.9f, 0.14f, 0).At(0, -1.6f, 0).Paint(Cream, 0.5f),
        Box(2.3f, 2.6f, 0.16f, 0).At(0, -1.45f, -0.02f).Paint(Black, 0.3f),
        Plate(Outline.Circle(1.02f), 0.08f, 0).At(0, 0.04f, -0.12f).Paint(0xFFD04A, 1, 0.25f),
        Plate(Outline.Circle(0.72f), 0.08f, 0).At(0, 0.04f, -0.15f).Paint(0xFFB82E, 1, 0.2f),
        Plate(Outline.Circle(0.34f), 0.08f, 0).At(0, 0.04f, -0.18f).Paint(Lights[i]),
        Box(0.9f, 0.22f, 0.06f, 0).At(0, -1.3f, -0.12f).Paint(Gold, 1)).At(-3 + i * 3, 7, 0));

    /// <summary>Ridges that swallow the echo, upright and lying in turn.</summary>
    public static Shape Foam(int panels) => Many(panels, i => (i + i / 4) % 2 is var turned ? Join(
        Box(1.4f, 1.4f, 0.2f, 0).At(0, -0.7f, 0).Paint(turned == 0 ? 0xB83A88u : 0x5A44B0u, 0),
        Many(3, k => Ridge().At((k - 1) * 0.44f, 0, -0.1f)).Lean(turned * 90).Paint(turned == 0 ? Pink : 0x9A7CF0, 0))
        .At(-2.2f + i % 4 * 1.5f, 4.9f + i / 4 * 1.5f, 0) : new Shape());

    static Shape Ridge() => Plate(Outline.Of(0, (-0.16f, 0), (0.16f, 0), (0, 0.2f)), 1.24f, 0).Tip(90);

    public static Shape Note(float glow) => Join(
        Both(side => Ball(0.5f, 0.36f, 0.14f).Lean(-20).At(side * 0.9f - 0.3f, side * 0.14f, 0)),
        Both(side => Tube(0.1f, new(side * 0.9f + 0.14f, side * 0.14f + 0.3f, 0), new(side * 0.9f + 0.14f, side * 0.14f + 2.3f, 0))),
        Tube(0.16f, new(-0.76f, 2.2f, 0), new(1.04f, 2.5f, 0))).Paint(Cyan, 0, glow).At(0, 6, 0);

    /// <summary>On a rail.</summary>
    public static Shape Headphones(int count) => Box(5.6f, 0.24f, 0.3f, 0).At(0, 7.5f, 0).Paint(Rim, 0.5f).Add(Many(count, i => Join(
        Torus(0.6f, 0.1f, 0, 180).Tip(90).Paint(Cream, 0.6f),
        Both(side => Ball(0.22f, 0.36f, 0.34f).At(side * 0.66f, -0.5f, 0)).Paint(Lights[i], 0.7f),
        Both(side => Ball(0.14f, 0.28f, 0.28f).At(side * 0.46f, -0.42f, 0)).Paint(Black, 0.1f)).At(-1.9f + i * 1.9f, 6.9f, -0.4f)));

    // ---- light -------------------------------------------------------------------------------------------------

    public static Shape DiscoBall() => Join(Beam(), Tube(0.05f, new(0, 8.4f, 0), new(0, 10.3f, 0)).Paint(Chrome, 1), Mirrors().At(0, 6.2f, 0));
    public static Shape BrokenDiscoBall() => Wreck.Of(Join(Beam(), Mirrors().Lean(20), Box(0.4f, 0.1f, 0.4f, 0).At(1.4f, 0, -1).Paint(Chrome)));

    static Shape Beam() => Box(0.3f, 0.3f, 3.6f, 0.06f).At(0, 10.2f, 1.2f).Paint(Case, 0.4f);

    /// <summary>Little mirrors in rings from pole to pole; some of them flash.</summary>
    static Shape Mirrors()
    {
        const float radius = 1.2f;
        const int rings = 9;
        uint[] colours = [0xFFFFFF, 0xB8D4FF, 0xFFC0EC, 0x8E9BD8, 0xE4ECFF];
        return Join(
            Ball(radius * 0.97f).At(0, radius * 0.03f, 0).Paint(0x5A5490, 0.4f),
            Cylinder(0.2f, 0.2f, 0).At(0, 2 * radius, 0).Paint(Gold, 1),
            Many(rings - 1, ring =>
            {
                float down = (ring + 1) * 180f / rings, around = MathF.Sin(float.DegreesToRadians(down)) * radius * MathF.Tau;
                int count = (int)(around / 0.46f);
                return Many(count, i => Sheet(around / count - 0.06f, 0.36f).At(0, radius, 0).Tip(down).Turn(i * 360f / count + ring * 17).At(0, radius, 0)
                    .Paint(colours[(i * 3 + ring) % 5], 1.2f, (i + ring) % 4 == 0 ? 0.5f : 0.1f));
            }));
    }

    /// <summary>What the ball throws on the walls.</summary>
    public static readonly IReadOnlyList<Func<Shape>> Sparkles =
    [
        () => OnLeftWall(Spots(), 7.4f, 5.6f), () => OnRightWall(Spots(), -8.6f, 2.4f), () => OnLeftWall(Spots(), -7.6f, 6.4f),
    ];

    static Shape Spots() => Many(7, i => Plate(Outline.Polygon(4, 0.24f, 0), 0.06f, 0).At(-1.2f + i * 0.4f, i * 5 % 7 * 0.42f, 0)
        .Paint(Lights[i % 4], 0, 0.7f));

    public static readonly IReadOnlyList<Func<Shape>> Notes = [.. Enumerable.Range(0, 3)
        .Select(i => (Func<Shape>)(() => OnLeftWall(SmallNote().Paint(Lights[i], 0, 0.9f), -5.6f - i * 1.6f, 4.4f + i % 2)))];

    static Shape SmallNote() => Join(
        Ball(0.34f, 0.24f, 0.1f),
        Tube(0.07f, new(0.28f, 0.3f, 0), new(0.28f, 1.5f, 0)),
        Tube(0.1f, new(0.28f, 1.5f, 0), new(0.75f, 1.1f, 0)));

    public static Shape Spotlights(int count, float glow) => Join(
        Cylinder(0.7f, 0.16f, 0).Paint(Rim, 0.4f),
        Tube(0.1f, new(0, 0, 0), new(0, 4, 0)).Paint(Chrome, 1),
        Box(3.6f, 0.16f, 0.16f, 0).At(0, 4, 0).Paint(Chrome, 1),
        Many(count, i => Spotlight(Lights[i], glow).Tip(78).At(-1.4f + i * 1.4f, 4.3f, 0.4f)));

    /// <summary>It shines upwards, between two flaps.</summary>
    static Shape Spotlight(uint colour, float glow) => Join(
        Cone(0.3f, 0.46f, 1.2f, 0).Fade(Case, Cream, 0.6f),
        Cylinder(0.4f, 0.08f, 0).At(0, 1.18f, 0).Paint(colour, 0, glow),
        Box(1, 0.5f, 0.08f, 0).Tip(-35).At(0, 1.15f, 0.46f).Paint(Cream, 0.3f));

    public static Shape LavaLamp(float glow) => Join(
        Lathe(0, (0.72f, 0), (0.4f, 0.6f), (0.56f, 1)).Fade(0x8A7CC0, Chrome, 1),
        Lathe(0, (0.54f, 0), (0.74f, 0.8f), (0.36f, 2.5f)).At(0, 1, 0).Fade(0x4A3AE0, 0xB44AF0, 0.8f, glow * 0.5f),
        Cone(0.4f, 0.24f, 0.5f, 0).At(0, 3.5f, 0).Paint(Chrome, 1),
        Ball(0.42f).At(0.1f, 1.2f, -0.4f).Paint(0xFF8A2A, 0.3f, glow),
        Ball(0.32f).At(-0.16f, 2.05f, -0.36f).Paint(0xFF8A2A, 0.3f, glow),
        Ball(0.22f).At(0.1f, 2.8f, -0.28f).Paint(0xFF8A2A, 0.3f, glow)).Turn(-45);

    // ---- rest ----------------------------------------------------------------------------------------------------

    public static Shape Pillow() => Box(1, 0.8f, 0.4f, 0.19f).Tip(14).Weigh(Cyan, 0.2f).At(1.2f, 1, 0);

    public static Shape Shelf() => Join(
        Both(side => Box(0.2f, 3.6f, 1.1f, 0.05f).At(side * 1.6f, 0, 0)),
        Many(4, i => Box(3.2f, 0.18f, 1.1f, 0.04f).At(0, i * 1.14f, 0)),
        Box(3.1f, 3.5f, 0.1f, 0).At(0, 0, 0.5f)).Fade(CaseFoot, Case, 0.5f);

    /// <summary>Records from the lowest board upwards, eight on each.</summary>
    public static Shape Vinyl(int count) => Many(count, i => Box(0.2f, 0.85f, 0.8f, 0).Lean(i % 8 == 7 ? 10 : 0)
        .At(-1.25f + i % 8 * 0.34f, 0.18f + i / 8 * 1.14f, -0.05f).Paint(Lights[i * 3 % 4], 0.3f));

    /// <summary>It stands on the shelf.</summary>
    public static Shape RecordPlayer() => Join(
        Box(2.4f, 0.34f, 1.3f, 0.08f).Paint(0xFF5A4A, 0.6f),
        Cylinder(0.6f, 0.06f, 0).At(-0.3f, 0.34f, 0).Paint(Black, 1),
        Cylinder(0.22f, 0.03f, 0).At(-0.3f, 0.4f, 0).Paint(Gold, 0.6f),
        Tube(0.06f, new(0.85f, 0.46f, 0.4f), new(0.8f, 0.46f, -0.2f), new(0.2f, 0.44f, -0.3f)).Paint(Chrome, 1)).At(0, 3.6f, 0);

    public static Shape StarRug() => Join(
        Plate(Outline.Star(5, 2, 1, 0.1f), 0.08f, 0).Tip(90).Paint(Pink, 0),
        Plate(Outline.Star(5, 1.5f, 0.75f, 0.1f), 0.08f, 0).Tip(90).At(0, 0.04f, 0).Paint(0xFFD34A, 0)).At(0, 0.05f, 0);

    public static Shape RolledStarRug() => Wreck.Of(Join(
        StarRug().Scale(0.6f, 1, 1),
        Cylinder(0.3f, 2.6f, 0).Tip(-90).At(1.2f, 0.3f, -1.3f).Paint(Pink, 0)));
}
