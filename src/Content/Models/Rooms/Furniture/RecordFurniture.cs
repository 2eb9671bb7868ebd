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

    /// <param name="count">The cabinet, the amplifier on top of it with its cable, and a small one beside them.</param>
    public static Shape Amplifiers(int count) => Many(count, i => i switch
    {
        0 => Cabinet(CaseFoot, Case, 1.9f).Add(Many(4, k => Driver(0.4f).At(k % 2 * 0.9f - 0.45f, 0.5f + k / 2 * 0.9f, -0.6f))),
        1 => Join(Cabinet(CaseFoot, Case, 0.8f), Knobs(5, 0.4f), Cable()).At(0, 1.9f, 0),
        _ => Join(Cabinet(0xB0402A, 0xFF8A3A, 1.5f), Driver(0.46f).At(0, 0.6f, -0.6f), Knobs(4, 1.26f)).Turn(-12).Scale(0.9f).At(2.1f, 0, -0.5f),
    });

    static Shape Cabinet(uint foot, uint top, float height) => Join(
        Box(2.1f, height, 1.1f, 0.1f).Fade(foot, top, 0.4f),
        Patch(1.86f, height - 0.24f).At(0, 0.12f, -0.56f).Paint(Black, 0.1f));

    /// <summary>The cone of a loudspeaker, behind its cloth.</summary>
    static Shape Driver(float radius) => Join(
        Arc(radius, radius / 2).Paint(Rim, 0.3f),
        Arc(radius * 0.4f, radius * 0.2f).At(0, 0, -0.02f).Paint(CaseFoot, 0.3f));

    static Shape Knobs(int count, float height) => Join(
        Box(1.8f, 0.3f, 0.06f, 0).At(0, height - 0.15f, -0.57f).Paint(Gold, 0.9f),
        Many(count, i => Box(0.16f, 0.18f, 0.12f, 0).At((i - (count - 1) / 2f) * 0.34f, height - 0.09f, -0.64f)).Paint(Cream, 0.5f));

    /// <summary>A loose cable that hangs from the amplifier down to the floor.</summary>
    static Shape Cable() => Tube(0.06f, new(-0.7f, 0.4f, -0.6f), new(-0.8f, -1.2f, -0.9f), new(-0.2f, -1.84f, -1.5f), new(0.9f, -1.84f, -1.3f))
        .Paint(0xFFD34A, 0.4f);

    /// <summary>Leans back, so that its reels can be seen from above. The tape runs from the full one past the head to the other.</summary>
    public static Shape TapeMachine(int reels) => Join(
        Box(3.5f, 0.5f, 1.5f, 0.08f).Paint(CaseFoot, 0.4f),
        Join(
            Box(3.2f, 2.2f, 0.8f, 0.06f).Fade(0xB8B4D0, Chrome, 0.5f),
            Both(side => Box(0.24f, 2.3f, 1, 0.06f).At(side * 1.6f, 0, 0)).Fade(0x8A4A30, 0xC98A5A, 0.5f),
            Many(2, i => Join(
                Patch(0.6f, 0.44f).Paint(Cream, 0.2f, 0.4f),
                Patch(0.07f, 0.36f).Lean(i * 50 - 30).At(0, 0.04f, -0.02f).Paint(0xE8384E, 0.2f)).At(-1.08f + i * 0.74f, 0.2f, -0.42f)),
            Many(4, i => Box(0.2f, 0.3f, 0.16f, 0).At(0.44f + i * 0.27f, 0.24f, -0.42f)).Paint(Black, 0.5f),
            Many(reels, i => Reel(i == 0 ? 0.68f : 0.42f).At(i == 0 ? -0.8f : 0.8f, 1.74f, -0.5f)),
            reels == 2 ? Tape() : new Shape()).Tip(-24).At(0, 0.45f, 0)).Scale(0.92f);

    static Shape Tape() => Join(
        Tube(0.06f, new(-1.4f, 1.5f, -0.52f), new(-0.5f, 0.84f, -0.52f), new(0.5f, 0.84f, -0.52f), new(1.1f, 1.5f, -0.52f)).Paint(0x6A3A28, 0.4f),
        Box(0.5f, 0.24f, 0.2f, 0).At(0, 0.74f, -0.5f).Paint(Gold, 1));

    /// <param name="tape">The radius to which it is wound.</param>
    static Shape Reel(float tape) => Join(
        Plate(Outline.Circle(0.78f), 0.1f, 0).Paint(0x9AA6C8, 1),
        Arc(tape, tape / 2).At(0, 0, -0.07f).Paint(0x7A3E28, 0.5f),
        Many(3, i => Patch(0.2f, 0.74f).Lean(i * 120 + 20)).At(0, 0, -0.09f).Paint(0xFFFFFF, 1),
        Arc(0.24f, 0.12f).At(0, 0, -0.11f).Paint(Pink, 0.5f));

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
        Box(0.18f, 2, 0.12f, 0).At(0, 1.1f, -0.07f).Paint(0xC98A5A, 0.5f),
        Box(0.34f, 0.44f, 0.14f, 0.04f).At(0, 3, -0.04f).Paint(Cream, 0.6f),
        Box(0.5f, 0.1f, 0.08f, 0).At(0, 0.4f, -0.16f).Paint(Chrome, 1));

    /// <param name="keys">White ones, with the black ones between them.</param>
    public static Shape Keyboard(int keys) => Join(
        Both(side => Tube(0.1f, new(side * 1.5f, 0.1f, -0.4f), new(side * -1.3f, 2, -0.4f))).Paint(Chrome, 1),
        Both(side => Box(0.24f, 0.16f, 1.6f, 0).At(side * 1.5f, 0, 0)).Paint(Chrome, 1),
        Join(
            Box(3.8f, 0.3f, 1.4f, 0.06f).Fade(0xC83A88, Pink, 0.6f),
            Many(keys, i => Box(0.23f, 0.08f, 0.8f, 0).At(-1.69f + i * 0.26f, 0.28f, -0.24f)).Paint(Cream, 0.8f),
            Many(keys, i => i % 7 is 2 or 6 ? new Shape() : Box(0.14f, 0.1f, 0.46f, 0).At(-1.56f + i * 0.26f, 0.32f, -0.06f)).Paint(Black, 0.6f),
            Many(6, i => Sheet(0.3f, 0.2f).At(-1.4f + i * 0.56f, 0.32f, 0.46f).Paint(Lights[(i + 1) % 4], 0.3f, 0.6f))).Tip(12).At(0, 2, 0));

    // ---- on the walls ----------------------------------------------------------------------------------------

    /// <summary>Gold records in frames.</summary>
    public static Shape Records(int count) => Many(count, i => Join(
        Box(2.6f, 2.9f, 0.14f, 0).At(0, -1.6f, 0).Paint(Cream, 0.5f),
        Box(2.3f, 2.6f, 0.16f, 0).At(0, -1.45f, -0.02f).Paint(Black, 0.3f),
        Plate(Outline.Circle(1.02f), 0.08f, 0).At(0, 0.04f, -0.12f).Paint(0xFFD04A, 1, 0.25f),
        Plate(Outline.Circle(0.72f), 0.08f, 0).At(0, 0.04f, -0.15f).Paint(0xFFB82E, 1, 0.2f),
        Plate(Outline.Circle(0.34f), 0.08f, 0).At(0, 0.04f, -0.18f).Paint(Lights[i]),
        Box(0.9f, 0.22f, 0.06f, 0).At(0, -1.3f, -0.12f).Paint(Gold, 1)).At(-3 + i * 3, 7, 0));

    /// <summary>Grey panels with points that absorb the echo.</summary>
    public static Shape Foam(int panels) => Many(panels, i => Join(
        Box(1.48f, 1.48f, 0.14f, 0).At(0, -0.74f, 0),
        Many(4, k => Pyramid(0.72f, 0.46f).Tip(90).At(k % 2 * 0.72f - 0.36f, k / 2 * 0.72f - 0.36f, -0.07f)))
        .Paint((i + i / 4) % 2 == 0 ? 0x9EA2BCu : 0x71758Fu, 0).At(-2.2f + i % 4 * 1.5f, 4.9f + i / 4 * 1.5f, 0));

    public static Shape Note(float glow) => Join(
        Both(side => Ball(0.5f, 0.36f, 0.14f).Lean(-20).At(side * 0.9f - 0.3f, side * 0.14f, 0)),
        Both(side => Tube(0.1f, new(side * 0.9f + 0.14f, side * 0.14f + 0.3f, 0), new(side * 0.9f + 0.14f, side * 0.14f + 2.3f, 0))),
        Tube(0.16f, new(-0.76f, 2.2f, 0), new(1.04f, 2.5f, 0))).Paint(Cyan, 0, glow).At(0, 6, 0);

    /// <summary>Each hangs over its own peg.</summary>
    public static Shape Headphones(int count) => Join(
        Box(6.2f, 0.5f, 0.16f, 0).At(0, 7.3f, 0).Paint(Rim, 0.5f),
        Many(3, i => Tube(0.1f, new(PegPlace(i), 7.5f, 0), new(PegPlace(i), 7.6f, -0.7f))).Paint(Gold, 0.9f),
        Many(count, i => Upright(Join(
            Torus(0.68f, 0.13f, 0, 180).Tip(90).Paint(Lights[i], 0.6f),
            Both(side => Ball(0.3f, 0.42f, 0.4f).At(side * 0.66f, -0.62f, 0)).Paint(Lights[i], 0.7f),
            Both(side => Ball(0.2f, 0.34f, 0.34f).At(side * 0.42f, -0.54f, 0)).Paint(Cream, 0.1f)).Scale(0.8f)).At(PegPlace(i), 6.7f, -0.4f)));

    static float PegPlace(int i) => (i - 1) * 2.05f;

    // ---- light -------------------------------------------------------------------------------------------------

    public static Shape DiscoBall() => Join(CornerCable(0.05f, 8.4f).Paint(Chrome, 1), Mirrors().At(0, 6.2f, 0));

    /// <summary>It has rolled aside: the lava lamp stands behind the place where it hung.</summary>
    public static Shape BrokenDiscoBall() =>
        Wreck.Of(Join(Mirrors().Lean(20), Box(0.4f, 0.1f, 0.4f, 0).At(1.4f, 0, -1).Paint(Chrome))).At(-1.4f, 0, 0);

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

    /// <summary>The light that the disco ball throws on the walls.</summary>
    public static readonly IReadOnlyList<Func<Shape>> Sparkles =
    [
        () => OnLeftWall(Spots().Scale(-1, 1, 1), 10, 6.4f), () => OnRightWall(Spots(), -10, 6.4f),
    ];

    /// <summary>Round spots that are larger the farther they are from the ball.</summary>
    static Shape Spots() => Many(9, i => Arc(0.3f + i / 4 * 0.14f, 0.15f + i / 4 * 0.07f)
        .At(new(Outline.Polar(1.4f + i / 4 * 1.3f, -80 + i % 4 * 44 + i / 4 * 14), -0.06f)).Paint(i % 2 == 0 ? 0xD0A8FFu : 0xF0B0F0u, 0, 0.3f));

    public static readonly IReadOnlyList<Func<Shape>> Notes = InTurn(3, i =>
        OnLeftWall(SmallNote().Paint(Lights[i], 0, 0.9f), -5.6f - i * 1.6f, 4.4f + i % 2));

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
        Lathe(0, (0.54f, 0), (0.74f, 0.8f), (0.36f, 2.5f)).At(0, 1, 0).Fade(0xFF3A5A, 0xFF8A3A, 0.8f, glow * 0.5f),
        Cone(0.4f, 0.24f, 0.5f, 0).At(0, 3.5f, 0).Paint(Chrome, 1),
        Ball(0.42f).At(0.1f, 1.2f, -0.4f).Paint(0xFFE04A, 0.3f, glow),
        Ball(0.32f).At(-0.16f, 2.05f, -0.36f).Paint(0xFFE04A, 0.3f, glow),
        Ball(0.22f).At(0.1f, 2.8f, -0.28f).Paint(0xFFE04A, 0.3f, glow)).Turn(-45);

    // ---- rest ----------------------------------------------------------------------------------------------------

    public static Shape Pillow() => RoomParts.Pillow(Cyan).At(1.2f, 1, 0);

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
        Box(5, 0.08f, 3, 0).Paint(Cream, 0),
        Box(4.7f, 0.1f, 2.7f, 0).Paint(0xC83A88, 0),
        Fringes(2.6f, 3, Cream),
        Plate(Outline.Star(5, 1.2f, 0.56f, 0), 0.04f, 0).Tip(90).Turn(90).At(0, 0.12f, 0).Paint(0xFFD34A, 0),
        Both(side => Plate(Outline.Star(5, 0.5f, 0.24f, 0), 0.04f, 0).Tip(90).Turn(90).At(side * 1.75f, 0.12f, 0)).Paint(Cyan, 0));

    public static Shape RolledStarRug() => Wreck.Of(Join(
        StarRug().Scale(0.6f, 1, 1),
        Cylinder(0.34f, 3, 0).Tip(-90).At(1.4f, 0.34f, -1.5f).Paint(0xC83A88, 0)));
}
