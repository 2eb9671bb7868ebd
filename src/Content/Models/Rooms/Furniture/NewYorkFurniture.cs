using System.Numerics;
using static Content.Models.Forms;
using static Content.Models.Rooms.NewYorkRoom;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms.Furniture;

/// <summary>The furniture of the loft. What is missing while a piece is broken is a parameter.</summary>
public static class NewYorkFurniture
{
    const uint Chrome = 0xDCE4F4, Rubber = 0x2A2A3A, Wood = 0xC08A5A;

    // ---- sofa, table ---------------------------------------------------------------------------------

    public static Shape Couch() => Sofa(4.4f, Denim, DarkSteel, 1.8f).Scale(1.15f);

    public static readonly IReadOnlyList<Func<Shape>> Pillows =
        [() => Pillow(Yellow).At(-1.8f, 1, 0), () => Pillow(Pink).At(1.7f, 1, 0)];

    static Shape Pillow(uint colour) => Box(1.1f, 0.85f, 0.4f, 0.19f).Tip(14).Weigh(colour, 0.2f);

    public static Shape CoffeeTable() => Join(Box(3, 0.22f, 1.6f, 0.06f).At(0, 0.85f, 0).Paint(Wood, 0.4f), Legs(1.2f, 0.55f, 0.85f, 0.1f, DarkSteel),
        Box(2.6f, 0.1f, 1.2f, 0).At(0, 0.3f, 0).Paint(Steel, 0.6f));

    public static readonly IReadOnlyList<Func<Shape>> Breakfast =
    [
        () => Torus(0.3f, 0.15f).At(-0.7f, 1.07f, 0).Paint(0xE8A05A, 0.3f).Add(Torus(0.3f, 0.1f).At(-0.7f, 1.2f, 0).Paint(0xFF8FB8, 0.8f)),
        () => Join(Cone(0.16f, 0.22f, 0.56f, 0).Paint(0xFFFFFF, 0.4f), Cylinder(0.24f, 0.08f, 0).At(0, 0.56f, 0).Paint(0x7A4A34, 0.4f)).At(0.3f, 1.07f, 0.1f),
        () => Box(0.9f, 0.08f, 0.7f, 0).Turn(12).At(1, 1.07f, -0.2f).Paint(0xFFF3E2, 0),
    ];

    // ---- kitchen ---------------------------------------------------------------------------------------

    public static Shape KitchenBar() => Join(
        Box(3.8f, 1.9f, 1.1f, 0.06f).Fade(DarkSteel, 0x6A7090, 0.5f), Box(4.1f, 0.2f, 1.5f, 0.06f).At(0, 1.88f, 0).Paint(Wood, 0.5f),
        Many(3, i => Join(Tube(0.03f, new(0, 4, 0), new(0, 5.4f, 0)).Paint(DarkSteel),
            Cone(0.4f, 0.12f, 0.4f, 0).At(0, 3.7f, 0).Paint(Yellow, 0.5f, 0.3f)).At(-1.2f + i * 1.2f, 0, 0.2f)),
        Box(4, 0.14f, 0.3f).At(0, 5.4f, 0.2f).Paint(DarkSteel), Both(side => Box(0.14f, 3.5f, 0.14f, 0).At(side * 1.9f, 2, 0.4f)).Paint(DarkSteel, 0.6f),
        Cylinder(0.3f, 0.5f, 0).At(1.2f, 2.08f, 0).Paint(0xE8484E, 0.8f));

    public static readonly IReadOnlyList<Func<Shape>> Stools = [.. Enumerable.Range(0,
        3).Select(i => (Func<Shape>)(() => Stool().At(-1.2f + i * 1.2f, 0, -1.2f)))];

    public static Shape BrokenBar() => Wreck.Of(Join(
        Box(3.8f, 1.9f, 1.1f, 0.06f).Paint(DarkSteel), Box(4.1f, 0.2f, 1.5f, 0.06f).Lean(7).At(0, 1.9f, 0).Paint(Wood),
            Stool().Tip(95).Turn(15).At(-0.6f, 0.3f, -1)));

    static Shape Stool() => Join(Tube(0.08f, new(0, 0, 0), new(0, 1.2f, 0)).Paint(Chrome, 1), Cylinder(0.34f, 0.08f, 0).Paint(Chrome, 1),
        Cylinder(0.4f, 0.2f, 0.08f).At(0, 1.15f, 0).Weigh(Yellow, 0.5f));

    public static Shape Fridge(bool isWhole) => Join(
        Box(2, 4, 1.5f, 0.18f).Fade(0x8FC8C0, 0xD0F0E8, 0.9f), Box(1.9f, 0.08f, 0.1f, 0).At(0, 2.7f, -0.74f).Paint(0x5A8A8A),
        Many(2, i => Box(0.12f, 0.8f, 0.14f, 0.04f).At(-0.7f, 1.6f + i * 1.5f, -0.8f)).Paint(Chrome, 1.1f))
        .Add(isWhole
            ? [Box(0.4f, 0.5f, 0.06f, 0).Lean(8).At(0.3f, 1.8f, -0.78f).Paint(Yellow, 0),
                Plate(Outline.Heart(0.2f), 0.08f, 0).At(0.4f, 3.3f, -0.8f).Paint(Pink, 0.4f)]
            : [Box(1.7f, 2.5f, 0.14f).Turn(-38).At(0.5f, 0.1f, -1.3f).Paint(0xD0F0E8), Box(1.7f, 2.3f, 0.06f, 0).At(0, 0.2f, -0.77f).Paint(Rubber, 0)]);

    // ---- on the walls --------------------------------------------------------------------------------------

    public static Shape Skyline(bool isLit) => Join(
        Box(4.4f, 3.0f, 0.1f, 0).Fade(isLit ? 0xFFC29Au : 0x6A6480u, isLit ? 0x7C9CF0u : 0x5A5470u, 0, isLit ? 0.35f : 0),
        Many(7, i => Box(0.52f, 0.9f + i * 37 % 5 * 0.32f, 0.1f, 0).At(-1.8f + i * 0.6f, 0, -0.03f - i % 2 * 0.02f).Fade(0x5A62A8, 0x4A4F94, 0, 0.15f)),
        Many(isLit ? 16 : 0, i => Box(0.1f, 0.12f, 0.05f, 0).At(-1.85f + i * 0.245f, 0.2f + i * 7 % 4 * 0.24f, -0.11f).Paint(0xFFE48A, 0, 0.8f)),
        Many(isLit ? 5 : 4, i => Box(0.09f, 3.0f, 0.2f, 0).At(-2.2f + i * 1.1f, 0, -0.05f)).Paint(DarkSteel),
        Many(4, i => Box(4.5f, 0.09f, 0.2f, 0).Lean(isLit || i != 2 ? 0 : 9).At(0, i * 0.98f, -0.05f)).Paint(DarkSteel)).Scale(1.8f, 1.8f, 1.2f).At(0, 2.2f, 0);

    public static Shape Heart(float glow)
    {
        var outline = Outline.Heart(1.3f);
        return Tube(0.12f, [.. outline.Append(outline[0]).Select(p => new Vector3(p, 0))]).Paint(Pink, 0, glow).At(0, 6.6f, 0);
    }

    public static Shape Bicycle() => Join(
        Both(side => Join(Torus(0.8f, 0.08f).Tip(90).Paint(Rubber, 0.3f),
            Many(3, i => Box(1.5f, 0.05f, 0.05f, 0).Lean(i * 60)).Paint(Chrome, 1)).At(side * 1.25f, 0.8f, 0)),
        Join(Tube(0.08f, new(-1.25f, 0.8f, 0), new(-0.5f, 1.8f, 0)), Tube(0.08f, new(-0.5f, 1.8f, 0), new(0.8f, 1.9f, 0)),
            Tube(0.08f, new(-0.1f, 0.7f, 0), new(0.8f, 1.9f, 0)),
            Tube(0.08f, new(-0.1f, 0.7f, 0), new(-0.5f, 1.8f, 0)), Tube(0.08f, new(1.25f, 0.8f, 0), new(0.75f, 2.3f, 0))).Paint(0xF2564E, 0.8f),
        Box(0.7f, 0.16f, 0.3f, 0.06f).At(-0.6f, 1.95f, 0).Paint(0x6A3E2E, 0.3f),
            Tube(0.07f, new(0.55f, 2.3f, -0.4f), new(0.75f, 2.35f, 0.1f)).Paint(Chrome, 1));

    /// <summary>A string of bulbs from wall to wall.</summary>
    public static readonly IReadOnlyList<Func<Shape>> Bulbs =
        [.. Enumerable.Range(0, 4).SelectMany(i => new Func<Shape>[] { () => OnLeftWall(BulbSpan(), 7.5f - i * 5, 10),
            () => OnRightWall(BulbSpan(), -7.5f + i * 5, 10) })];

    static Shape BulbSpan() => Join(
        Tube(0.05f, new(-2.5f, 0, -0.2f), new(0, -0.7f, -0.3f), new(2.5f, 0, -0.2f)).Paint(Rubber, 0),
        Many(4, i => Ball(0.2f).At(-1.9f + i * 1.27f, -0.72f - (i is 1 or 2 ? 0.25f : 0), -0.3f)).Paint(0xFFE08A, 0, 0.8f));

    // ---- along the right -------------------------------------------------------------------------------------

    public static Shape Shelf() => Join(
        Both(side => Box(0.16f, 4.2f, 0.9f, 0).At(side * 1.55f, 0, 0)).Paint(DarkSteel, 0.6f),
            Many(4, i => Box(3.1f, 0.16f, 0.9f, 0.04f).At(0, 0.2f + i * 1.25f, 0)).Paint(Wood, 0.4f),
        Box(3, 4, 0.1f, 0).At(0, 0.1f, 0.4f).Paint(0x7A4A44, 0));

    /// <summary>From the lowest board upwards, seven on each.</summary>
    public static Shape Books(int count) => Many(count, i => Box(0.3f, 0.7f + i * 7 % 4 * 0.1f, 0.6f, 0).Lean(i % 7 == 6 ? 12 : 0).At(-1.2f + i % 7 * 0.37f,
        0.36f + i / 7 * 1.25f, -0.05f)
        .Paint(new[] { Yellow, Denim, 0xF2564Eu, 0xFFF3E2u, 0x4FB08Au }[i * 3 % 5], 0.3f));

    public static Shape SnackCart(bool isOpen) => Join(
        Box(2.4f, 1.2f, 1.3f, 0.1f).At(0, 0.6f, 0).Fade(0xC8383E, 0xF2564E, 0.6f), Box(2.6f, 0.16f, 1.5f).At(0, 1.75f, 0).Paint(Chrome, 1),
        Both(side => Join(Cylinder(0.5f, 0.16f, 0).Tip(90).Paint(Rubber), Cylinder(0.2f, 0.2f, 0).Tip(90).Paint(Yellow)).At(side * 0.7f, 0.5f, -0.62f)),
        Many(4, i => Ball(0.36f, 0.13f, 0.14f).At(-0.75f + i * 0.5f, 1.92f, -0.2f)).Paint(0xE8A05A, 0.4f))
        .Add(isOpen
            ? [Tube(0.06f, new(0, 1.8f, 0.3f), new(0, 3.6f, 0.3f)).Paint(Chrome, 1),
                Cone(1.45f, 0.05f, 0.8f, 0).At(0, 3.2f, 0.3f).PaintSectors(12, 0.2f, Yellow, 0xFFFFFF)]
            : [Cone(1.2f, 0.05f, 1.1f, 0).Lean(80).At(-1, 1, -1.3f).PaintSectors(12, 0.2f, Yellow, 0xFFFFFF)]);

    /// <param name="wheels">How many it still has.</param>
    public static Shape Taxi(int wheels) => Join(
        Box(1.9f, 0.5f, 0.9f, 0.16f).At(0, 0.18f, 0).Fade(0xF09A10, Yellow, 0.9f), Box(1.0f, 0.46f, 0.8f, 0.16f).At(0.05f, 0.62f, 0).Paint(0x9AD4F5, 1),
        Box(0.9f, 0.1f, 0.74f, 0.04f).At(0.05f, 1.04f, 0).Paint(Yellow, 0.9f), Box(0.36f, 0.14f, 0.2f, 0.04f).At(0.05f, 1.12f, 0).Paint(0xFFFFFF, 0, 0.4f),
        Many(10, i => Box(0.17f, 0.1f, 0.92f, 0).At(-0.8f + i * 0.178f, 0.4f, 0).Paint(i % 2 == 0 ? 0x2A2A3Au : 0xFFFFFFu)),
        Many(wheels, i => Cylinder(0.22f, 0.16f, 0.04f).Tip(90).At(i % 2 == 0 ? -0.58f : 0.58f, 0.22f, i < 2 ? -0.32f : 0.48f)).Paint(Rubber)).Scale(1.5f);

    public static Shape Hydrant() => Join(
        Cylinder(0.5f, 0.2f), Cylinder(0.36f, 1.2f), Ball(0.4f, 0.3f, 0.4f).At(0, 1.05f, 0),
            Both(side => Cylinder(0.2f, 0.3f).Lean(90 * side).At(side * 0.3f, 0.85f, 0)),
        Cylinder(0.12f, 0.2f, 0).At(0, 1.6f, 0)).Fade(0xB02A34, 0xF2564E, 0.8f).Scale(1.1f);

    public static Shape Hoop(bool isWhole) => Join(
        Box(1.6f, 0.3f, 1.4f).Paint(DarkSteel, 0.4f), Tube(0.14f, new(0, 0.2f, 0.4f), new(0, 5, 0.4f)).Paint(Steel, 0.6f),
        Box(2.6f, 1.9f, 0.14f).At(0, 4.5f, 0).Paint(0xFFFFFF, 0.4f), Box(1, 0.8f, 0.16f, 0).At(0, 4.7f, -0.02f).Paint(0xF2564E, 0.3f),
            Box(0.8f, 0.6f, 0.18f, 0).At(0, 4.8f, -0.03f).Paint(0xFFFFFF, 0.3f))
        .Add(isWhole
            ? [Torus(0.5f, 0.06f).At(0, 4.6f, -0.6f).Paint(0xF2803C, 0.8f), Lathe(0, (0.34f, 0), (0.5f, 0.7f)).At(0, 3.95f, -0.6f).Paint(0xFFF3E2, 0),
                Ball(0.45f).At(1.3f, 0, -0.7f).Paint(0xF2803C, 0.3f)]
            : [Torus(0.5f, 0.06f).Tip(70).At(0.2f, 4, -0.2f).Paint(0xF2803C), Ball(0.45f, 0.26f, 0.45f).At(1.3f, 0, -0.7f).Paint(0xF2803C)]);

    public static Shape Palm() => Plant(Steel, 0x4CA65A).Scale(1.55f);

    /// <summary>Like the street outside.</summary>
    public static Shape Crossing() => Box(4.4f, 0.08f, 2.4f, 0).Paint(Steel,
        0).Add(Many(6, i => Box(0.4f, 0.1f, 2, 0).At(-1.75f + i * 0.7f, 0, 0)).Paint(0xFFFFFF, 0));

    /// <param name="tilt">Where it looks, in degrees above the ground.</param>
    public static Shape Telescope(float tilt) => Join(
        Around(3, 0, _ => Tube(0.08f, new(0, 1.7f, 0), new(0.9f, 0, 0))).Paint(Wood, 0.4f),
        Join(Cylinder(0.24f, 1.5f), Cylinder(0.32f, 0.4f).At(0, 1.4f, 0), Cylinder(0.16f, 0.5f).At(0, -0.4f, 0)).At(0, -0.7f, 0).Tip(tilt - 90).At(0, 1.9f,
            0).Fade(0xE58A12, 0xFFE27A, 1.1f));
}
