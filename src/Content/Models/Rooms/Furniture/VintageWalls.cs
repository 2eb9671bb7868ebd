using static Content.Models.Forms;
using static Content.Models.Rooms.Furniture.VintageFurniture;
using static Content.Models.Rooms.RoomParts;
using static Content.Models.Rooms.VintageRoom;

namespace Content.Models.Rooms.Furniture;

/// <summary>The wallpaper of the parlour, and what hangs on its walls.</summary>
public static class VintageWalls
{
    /// <summary>Striped paper above, panels below.</summary>
    public static Shape Paper() => OnWalls(() => Join(
        Many(12, i => Patch(0.5f, 7.4f).At(-9.4f + i * 1.72f, 3.2f, 0)).Paint(0xDDF2E8, 0),
        Many(8, i => Patch(2, 1.7f).At((i - 3.5f) * 2.52f, 0.95f, 0)).Paint(0x9AD4C6, 0.1f)));

    // ---- window with curtains ------------------------------------------------------------------------

    public static Shape Curtains() => Join(
        Window(3.2f, 3.8f, 0xBDE8FF, 0xFFF0C8, 0xFFFFFF).At(0, 4, 0),
        Tube(0.1f, new(-2.9f, 8.3f, -0.2f), new(2.9f, 8.3f, -0.2f)).Paint(Gold, 1),
        Both(side => Many(3, i => Cone(0.3f, 0.26f, 5.2f, 0).At(side * (1.55f + i * 0.42f), 3.1f, -0.2f))).Weigh(Rose, 0.1f),
        Both(side => Box(1.5f, 0.2f, 0.5f, 0.06f).At(side * 1.97f, 4.6f, -0.3f)).Paint(Gold, 0.8f));

    /// <summary>One curtain hangs by a thread, the other has gone.</summary>
    public static Shape BrokenCurtains() => Wreck.Dusty(Join(
        Window(3.2f, 3.8f, 0x6E6A8E, 0x5A5470, 0xFFFFFF).At(0, 4, 0),
        Tube(0.1f, new(-2.9f, 8.3f, -0.2f), new(2.6f, 7.3f, -0.2f)).Paint(Gold),
        Many(3, i => Cone(0.34f, 0.2f, 4.2f, 0).At(-1.6f - i * 0.4f, 3.9f, -0.2f)).Lean(-6).Paint(Rose, 0)));

    // ---- three pictures --------------------------------------------------------------------------------

    public static Shape Pictures() => Join(Boat().At(-2.5f, 4.7f, 0), Hill().At(0.2f, 5.1f, 0), Portrait().At(2.8f, 4.7f, 0));
    public static Shape BrokenPictures() => Wreck.Dusty(Pictures().At(0, -5, 0).Lean(14).At(0, 5, 0));

    static Shape Boat() => Join(
        Frame(0xBFE6FA),
        Patch(2, 0.7f).At(0, 0.2f, -0.1f).Paint(0x3A86D0, 0.2f),
        Cut((-0.7f, 0.8f), (0.7f, 0.8f), (0.45f, 0.4f), (-0.45f, 0.4f)).Paint(0xD83A4A, 0.2f),
        Cut((-0.06f, 0.9f), (-0.06f, 2.05f), (-0.72f, 0.9f)).Paint(0xFFFFFF, 0.1f),
        Cut((0.06f, 0.9f), (0.6f, 0.9f), (0.06f, 1.75f)).Paint(Gold, 0.1f));

    static Shape Hill() => Join(
        Frame(0xFFE2B0),
        Arc(0.42f, 0.21f).At(0.45f, 1.55f, -0.1f).Paint(0xFF8A3C, 0.2f, 0.2f),
        Cut((-1, 0.2f), (1, 0.2f), (1, 0.7f), (0.5f, 1), (0, 0.8f)).Paint(0x8CCB5E, 0.1f),
        Cut((-1, 0.2f), (0.6f, 0.2f), (0.1f, 0.9f), (-0.45f, 1.3f), (-1, 1.1f)).At(0, 0, -0.04f).Paint(0x4FA052, 0.1f));

    /// <summary>A picture of the cat.</summary>
    static Shape Portrait() => Join(
        Frame(0x8CCFC0),
        Cut((-0.62f, 0.45f), (0.62f, 0.45f), (0.74f, 1.1f), (0.66f, 1.95f), (0.3f, 1.55f), (-0.3f, 1.55f), (-0.66f, 1.95f), (-0.74f, 1.1f))
            .Paint(0xF28A34, 0.1f),
        Both(side => Patch(0.16f, 0.24f).At(side * 0.3f, 1.05f, -0.16f)).Paint(Black, 0.4f),
        Patch(0.2f, 0.14f).At(0, 0.8f, -0.16f).Paint(Cream, 0));

    static Shape Frame(uint ground) => Join(Box(2.4f, 2.5f, 0.12f).Paint(Gold, 0.8f), Patch(2, 2.1f).At(0, 0.2f, -0.07f).Paint(ground, 0));
    static Shape Cut(params (float X, float Y)[] corners) => Plate(Outline.Of(0, corners), 0.04f, 0).At(0, 0, -0.11f);

    // ---- painted china on a shelf below the cornice of both walls ----------------------------------------

    const float PlatePitch = 1.9f;

    public static readonly IReadOnlyList<Func<Shape>> Plates = InTurn(8, i => i < 4
        ? OnRightWall(China(i), 8.6f - i * PlatePitch, 8.8f)
        : OnLeftWall(China(i), 16.2f - i * PlatePitch, 8.8f));

    /// <summary>White with a thin blue rim and a rose, on its part of the shelf.</summary>
    static Shape China(int i) => Join(
        Box(PlatePitch, 0.14f, 0.5f, 0).At(0, -0.96f, -0.1f).Paint(LightWood, 0.4f),
        Plate(Outline.Circle(0.82f), 0.08f, 0).At(0, 0, -0.12f).Paint(0xFFFFFF, 0.8f),
        Arc(0.09f, 0.7f).At(0, 0, -0.18f).Paint(0x3F7AD0, 0.6f),
        Arc(0.05f, 0.5f).At(0, 0, -0.18f).Paint(0xD0DCEC, 0.6f),
        Join(Patch(0.07f, 0.5f).At(0, -0.36f, 0), Both(side => Patch(0.14f, 0.34f).Lean(side * 50).At(0, -0.26f, 0))).At(0, 0, -0.18f).Paint(0x4FA052, 0.4f),
        Arc(0.2f, 0.1f).At(0, 0.14f, -0.2f).Paint(i % 2 == 0 ? Rose : 0xF2A83C, 0.4f));
}
