using static Content.Models.Forms;
using static Content.Models.Rooms.JapanRoom;

namespace Content.Models.Rooms.Furniture;

/// <summary>What hangs or stands in the walls of the tea house.</summary>
public static class JapanWalls
{
    // ---- sliding doors: glowing paper behind a wooden lattice --------------------------------

    public static Shape Doors() => Many(4, i => Door().At(-3 + i * 2, 0.45f, -(i % 2 * 0.12f)));

    /// <summary>One door is torn and leans out of its rail.</summary>
    public static Shape BrokenDoors() => Many(4, i => i != 1
        ? Wreck.Dusty(Door()).At(-3 + i * 2, 0.45f, -(i % 2 * 0.12f))
        : Wreck.Of(Door().Add(Plate(Outline.Star(7, 0.55f, 0.25f, 0), 0.16f, 0.01f).At(0.1f, 3.1f, 0).Paint(0x4A3440, 0))).Lean(7).Tip(-6)
            .At(-0.9f, 0.15f, -1.02f));

    static Shape Door() => Join(
        Box(2.0f, 5.0f, 0.08f, 0).Fade(0xFFE3B0, Paper, 0, 0.28f), Both(side => Box(0.16f, 5.0f, 0.2f, 0.04f).At(side * 0.94f, 0, 0).Paint(Wood, 0.3f)),
        Join(new[] { 0, 0.95f, 4.84f }.Select(y => Box(2.0f, 0.18f, 0.2f, 0.04f).At(0, y, 0).Paint(Wood, 0.3f))),
        Box(1.8f, 0.86f, 0.12f, 0).At(0, 0.12f, 0).Paint(LightWood, 0.3f),
        Both(side => Box(0.07f, 3.8f, 0.14f, 0).At(side * 0.32f, 1.05f, 0).Paint(Wood, 0.3f)),
        Many(4, i => Box(1.8f, 0.07f, 0.14f, 0).At(0, 1.81f + i * 0.76f, 0).Paint(Wood, 0.3f)));

    // ---- moon window onto a garden -----------------------------------------------------------

    public static Shape Window() => Join(
        Plate(Outline.Circle(1.75f), 0.2f, 0.02f).Fade(0xBDE8C8, 0x8FD6F5, 0, 0.35f), Frame(),
        Hill(-0.8f, 1.05f, 0.75f).At(0, 0, -0.1f).Paint(0x6CBF62, 0, 0.2f), Hill(0.75f, 1.1f, 0.55f).At(0, 0, -0.12f).Paint(0x55A85A, 0, 0.2f),
        Plate(Outline.Circle(0.34f), 0.1f).At(0.6f, 0.75f, -0.08f).Paint(0xFFF3C0, 0, 0.5f), Bars()).At(0, 3.5f, 0);

    /// <summary>The glass is dull, and boarded up.</summary>
    public static Shape BrokenWindow() => Wreck.Dusty(Join(
        Plate(Outline.Circle(1.75f), 0.2f, 0.02f).Fade(0x5A5470, 0x6E6A8E, 0), Frame(), Bars(),
        Wreck.Boards(3.9f).At(0, 0, -0.28f))).At(0, 3.5f, 0);

    /// <summary>Ends at the frame.</summary>
    static Shape Hill(float x, float width, float height) => Plate(Outline.Ellipse(width, height), 0.1f).At(x, -1.25f, 0).Warp(p =>
    {
        float far = MathF.Max(1, new System.Numerics.Vector2(p.X, p.Y).Length() / 1.7f);
        return new(p.X / far, p.Y / far, p.Z);
    });

    static Shape Frame() => Torus(1.75f, 0.15f).Tip(90).Fade(Wood, LightWood, 0.4f);

    static Shape Bars() => Both(side => Box(0.09f, 3.3f, 0.1f, 0).At(side * 0.58f, -1.65f, -0.14f)).Add(Box(3.4f, 0.09f, 0.1f, 0).At(0, 0, -0.14f)).Paint(Wood);

    // ---- scroll with a rising sun over mountains ---------------------------------------------

    public static Shape Scroll() => Picture().At(0, 2, 0);

    /// <summary>It hangs by one end.</summary>
    public static Shape BrokenScroll() => Wreck.Dusty(Picture().At(0.75f, -3.3f, 0).Lean(-16)).At(-0.75f, 5.3f, -0.05f);

    static Shape Picture() => Join(
        Box(1.5f, 3.3f, 0.06f, 0).Paint(Indigo), Box(1.2f, 2.5f, 0.08f, 0).At(0, 0.45f, -0.01f).Paint(Paper),
        Plate(Outline.Circle(0.42f), 0.1f).At(0.1f, 2.2f, -0.02f).Paint(Lacquer),
        Many(3, i => Plate(Outline.Of(0.2f, (-0.5f + i * 0.1f, 0), (0.5f - i * 0.1f, 0), (0, 0.9f - i * 0.22f)), 0.1f)
            .At(-0.1f + i * 0.12f, 0.55f, -0.02f - i * 0.02f).Paint(Palette.Mix(0x9DB4D8, 0x5A78B8, i * 0.4f))),
        Tube(0.09f, new(-0.85f, 0, 0), new(0.85f, 0, 0)).Paint(DarkWood, 0.4f), Tube(0.09f, new(-0.85f, 3.3f, 0), new(0.85f, 3.3f, 0)).Paint(DarkWood, 0.4f));
}
