using System.Numerics;
using static Content.Models.Forms;
using static Content.Models.Rooms.NewYorkRoom;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms.Furniture;

/// <summary>The furniture of the loft. What is missing while a piece is broken is a parameter.</summary>
public static class NewYorkFurniture
{
    const uint Chrome = 0xDCE4F4, Rubber = 0x2A2A3A, Wood = 0xC08A5A, Red = 0xF2564E, Bun = 0xE8A05A;

    // ---- sofa, table ---------------------------------------------------------------------------------

    public static Shape Couch() => Sofa(4.4f, Denim, DarkSteel, 1.8f).Scale(1.15f);

    public static readonly IReadOnlyList<Func<Shape>> Pillows = [() => Pillow(Yellow).At(-1.8f, 1, 0), () => Pillow(Pink).At(1.7f, 1, 0)];


    public static Shape CoffeeTable() => Join(
        Box(3, 0.22f, 1.6f, 0.06f).At(0, 0.85f, 0).Paint(Wood, 0.4f),
        Legs(1.2f, 0.55f, 0.85f, 0.1f, DarkSteel),
        Box(2.6f, 0.1f, 1.2f, 0).At(0, 0.3f, 0).Paint(Steel, 0.6f));

    public static readonly IReadOnlyList<Func<Shape>> Breakfast =
    [
        () => Join(Torus(0.32f, 0.16f).Paint(Bun, 0.3f), Torus(0.32f, 0.11f).At(0, 0.13f, 0).Paint(0xFF8FB8, 0.8f)).At(-0.8f, 1.07f, 0),
        () => Join(Cone(0.2f, 0.28f, 0.66f, 0).Paint(0xFFFFFF, 0.4f), Cylinder(0.3f, 0.1f, 0).At(0, 0.66f, 0).Paint(0x7A4A34, 0.4f)).At(0.2f, 1.07f, 0.1f),
        () => Newspaper().Turn(-24).At(1.06f, 1.07f, -0.05f),
    ];

    /// <summary>Folded: a headline, a picture, and columns beside and below it.</summary>
    static Shape Newspaper() => Join(
        Box(1.1f, 0.06f, 1.4f, 0).Turn(5).Paint(0xD8CFC8, 0),
        Box(1.1f, 0.12f, 1.4f, 0).Paint(0xF2ECE2, 0),
        Sheet(0.9f, 0.2f).At(0, 0.13f, 0.5f).Paint(DarkSteel, 0),
        Sheet(0.46f, 0.46f).At(-0.22f, 0.13f, 0.08f).Paint(Denim, 0),
        Many(4, i => Sheet(0.36f, 0.05f).At(0.27f, 0.13f, 0.26f - i * 0.12f)).Paint(0x9A98A8, 0),
        Many(3, i => Sheet(0.9f, 0.05f).At(0, 0.13f, -0.28f - i * 0.13f)).Paint(0x9A98A8, 0));

    // ---- kitchen ---------------------------------------------------------------------------------------

    public static Shape KitchenBar() => Join(
        Box(3.8f, 1.9f, 1.1f, 0.06f).Fade(DarkSteel, 0x6A7090, 0.5f),
        Box(4.1f, 0.2f, 1.5f, 0.06f).At(0, 1.88f, 0).Paint(Wood, 0.5f),
        Both(side => Box(0.14f, 3.5f, 0.14f, 0).At(side * 1.9f, 2, 0.4f)).Paint(DarkSteel, 0.6f),
        Box(4, 0.14f, 0.3f).At(0, 5.4f, 0.2f).Paint(DarkSteel),
        Many(3, i => Tube(0.03f, new(0, 4, 0), new(0, 5.4f, 0)).At(-1.2f + i * 1.2f, 0, 0.2f)).Paint(DarkSteel),
        Many(3, i => Cone(0.4f, 0.12f, 0.4f, 0).At(-1.2f + i * 1.2f, 3.7f, 0.2f)).Paint(Yellow, 0.5f, 0.3f),
        Pan().At(1.1f, 2.08f, 0));

    public static readonly IReadOnlyList<Func<Shape>> Stools =
        InTurn(3, i => Stool().At(-1.2f + i * 1.2f, 0, -1.2f));

    public static Shape BrokenBar() => Wreck.Of(Join(
        Box(3.8f, 1.9f, 1.1f, 0.06f).Paint(DarkSteel),
        Box(4.1f, 0.2f, 1.5f, 0.06f).Lean(5).At(0, 1.9f, 0).Paint(Wood),
        Stool().Tip(95).Turn(15).At(-0.6f, 0.3f, -1)));

    static Shape Stool() => Join(
        Tube(0.08f, new(0, 0, 0), new(0, 1.2f, 0)).Paint(Chrome, 1),
        Cylinder(0.34f, 0.08f, 0).Paint(Chrome, 1),
        Cylinder(0.4f, 0.2f, 0.08f).At(0, 1.15f, 0).Weigh(Yellow, 0.5f));

    /// <summary>With an egg in it.</summary>
    static Shape Pan() => Join(
        Cylinder(0.44f, 0.16f, 0).Paint(Rubber, 0.5f),
        Box(0.9f, 0.1f, 0.14f, 0).At(-0.8f, 0.08f, 0).Paint(Red, 0.5f),
        Cylinder(0.32f, 0.03f, 0).At(0, 0.16f, 0).Paint(0xFFFFFF, 0.3f),
        Ball(0.13f, 0.08f, 0.13f).At(0, 0.16f, 0).Paint(Yellow, 0.8f));

    public static Shape Fridge(bool isWhole) => Join(
            Box(2, 4, 1.5f, 0.18f).Fade(0x8FC8C0, 0xD0F0E8, 0.9f),
            Box(1.9f, 0.08f, 0.1f, 0).At(0, 2.7f, -0.74f).Paint(0x5A8A8A),
            Many(2, i => Box(0.12f, 0.8f, 0.14f, 0.04f).At(-0.7f, 1.6f + i * 1.5f, -0.8f)).Paint(Chrome, 1.1f))
        .Add(isWhole
            ? Join(
                Box(0.4f, 0.5f, 0.06f, 0).Lean(8).At(0.3f, 1.8f, -0.78f).Paint(Yellow, 0),
                Plate(Outline.Heart(0.2f), 0.08f, 0).At(0.4f, 3.3f, -0.8f).Paint(Pink, 0.4f))
            : Join(
                Box(1.7f, 2.5f, 0.14f).Turn(-38).At(0.5f, 0.1f, -1.3f).Paint(0xD0F0E8),
                Box(1.7f, 2.3f, 0.06f, 0).At(0, 0.2f, -0.77f).Paint(Rubber, 0)));

    // ---- on the walls --------------------------------------------------------------------------------------

    public static Shape Skyline(bool isLit) => Join(
        Box(4.4f, 3, 0.1f, 0).Fade(isLit ? 0xFFC29Au : 0x6A6480u, isLit ? 0x7C9CF0u : 0x5A5470u, 0, isLit ? 0.35f : 0),
        Many(7, i => Box(0.52f, 0.9f + i * 37 % 5 * 0.32f, 0.1f, 0).At(-1.8f + i * 0.6f, 0, -0.03f - i % 2 * 0.02f).Fade(0x5A62A8, 0x4A4F94, 0, 0.15f)),
        Many(isLit ? 16 : 0, i => Box(0.1f, 0.12f, 0.05f, 0).At(-1.85f + i * 0.245f, 0.2f + i * 7 % 4 * 0.24f, -0.11f)).Paint(0xFFE48A, 0, 0.8f),
        Many(isLit ? 5 : 4, i => Box(0.09f, 3, 0.2f, 0).At(-2.2f + i * 1.1f, 0, -0.05f)).Paint(DarkSteel),
        Many(4, i => Box(4.5f, 0.09f, 0.2f, 0).Lean(isLit || i != 2 ? 0 : 9).At(0, i * 0.98f, -0.05f)).Paint(DarkSteel)).Scale(1.8f, 1.8f, 1.2f).At(0, 2.2f, 0);

    /// <summary>Two tubes, each from the notch to the tip, brightest in their middle.</summary>
    public static Shape Heart(float glow) => Upright(Both(side => Tube(
        0.13f, [.. Enumerable.Range(0, 9).Select(i => new Vector3(Outline.Polar(0.62f, 160 - i * 25), 0)), new(-0.58f, -1.66f, 0)])
        .At(0.58f, 0.4f, 0).Scale(side, 1, 1))).Paint(Pink, 0, glow).PaintBy(p => p.Z < -0.1f ? 0xFFE8FAu : Pink).At(0, 6.6f, 0);

    public static Shape Bicycle() => Join(
        Both(side => Torus(0.85f, 0.09f).Tip(90).At(side * 1.3f, 0.85f, 0)).Paint(Rubber, 0.3f),
        Both(side => Many(3, i => Box(1.6f, 0.06f, 0.05f, 0).Lean(i * 60)).At(side * 1.3f, 0.85f, 0)).Paint(Chrome, 1),
        Join(
            Tube(0.1f, new(-1.3f, 0.85f, 0), new(-0.5f, 1.9f, 0)),
            Tube(0.1f, new(-0.5f, 1.9f, 0), new(0.85f, 2, 0)),
            Tube(0.1f, new(-0.1f, 0.75f, 0), new(0.85f, 2, 0)),
            Tube(0.1f, new(-0.1f, 0.75f, 0), new(-0.6f, 2.2f, 0)),
            Tube(0.1f, new(1.3f, 0.85f, 0), new(0.75f, 2.5f, 0))).Paint(0x4FD8D0, 0.8f),
        Box(0.8f, 0.2f, 0.36f, 0.06f).At(-0.66f, 2.2f, 0).Paint(0xFFF3E2, 0.3f),
        Tube(0.09f, new(0.4f, 2.4f, -0.3f), new(0.75f, 2.55f, 0.1f), new(1.2f, 2.4f, -0.3f)).Paint(0xFFF3E2, 0.6f));

    /// <summary>A string of bulbs from wall to wall.</summary>
    public static readonly IReadOnlyList<Func<Shape>> Bulbs = Spans(10, _ => BulbSpan());

    static Shape BulbSpan() => Join(
        Tube(0.05f, new(-2.5f, 0, -0.2f), new(0, -0.7f, -0.3f), new(2.5f, 0, -0.2f)).Paint(Rubber, 0),
        Many(4, i => Ball(0.2f).At(-1.9f + i * 1.27f, -0.72f - (i is 1 or 2 ? 0.25f : 0), -0.3f)).Paint(0xFFE08A, 0, 0.8f));

    // ---- along the right -------------------------------------------------------------------------------------

    public static Shape Shelf() => Join(
        Both(side => Box(0.16f, 4.2f, 0.9f, 0).At(side * 1.55f, 0, 0)).Paint(DarkSteel, 0.6f),
        Many(4, i => Box(3.1f, 0.16f, 0.9f, 0.04f).At(0, 0.2f + i * 1.25f, 0)).Paint(Wood, 0.4f),
        Box(3, 4, 0.1f, 0).At(0, 0.1f, 0.4f).Paint(0x7A4A44, 0));

    /// <summary>From the lowest board upwards, seven on each.</summary>
    public static Shape Books(int count) => Many(count, i => Box(0.3f, 0.7f + i * 7 % 4 * 0.1f, 0.6f, 0).Lean(i % 7 == 6 ? 12 : 0)
        .At(-1.2f + i % 7 * 0.37f, 0.36f + i / 7 * 1.25f, -0.05f).Paint(new[] { Yellow, Denim, Red, 0xFFF3E2u, 0x4FB08Au }[i * 3 % 5], 0.3f));

    /// <summary>It sells what its front shows.</summary>
    public static Shape SnackCart(bool isOpen) => Join(
            Box(2.4f, 1.3f, 1.3f, 0.1f).At(0, 0.6f, 0).Fade(0xC8383E, Red, 0.6f),
            Box(2.6f, 0.16f, 1.5f).At(0, 1.85f, 0).Paint(Chrome, 1),
            Both(side => Cylinder(0.42f, 0.16f, 0).Tip(90).At(side * 0.75f, 0.42f, -0.62f)).Paint(Rubber),
            Both(side => Cylinder(0.18f, 0.2f, 0).Tip(90).At(side * 0.75f, 0.42f, -0.62f)).Paint(Yellow),
            Box(2.1f, 0.86f, 0.1f, 0.03f).At(0, 0.9f, -0.66f).Paint(0xFFF3E2, 0.3f),
            HotDog().Tip(50).At(0, 1.25f, -0.74f))
        .Add(isOpen
            ? Join(Tube(0.07f, new(0, 1.8f, 0.4f), new(0, 4.2f, 0.4f)).Paint(Chrome, 1), Umbrella().At(0, 3.9f, 0.4f), HotDog().Scale(0.6f).At(-0.5f, 2, -0.3f))
            : Umbrella().Lean(80).At(-1, 1, -1.3f));

    static Shape Umbrella() => Cone(1.45f, 0.05f, 0.8f, 0).PaintSectors(12, 0.2f, Yellow, 0xFFFFFF);

    static Shape HotDog() => Join(
        Both(side => Ball(0.85f, 0.2f, 0.2f).At(0, 0, side * 0.2f)).Paint(0xF2B866, 0.3f),
        Tube(0.17f, new(-0.85f, 0.34f, 0), new(0.85f, 0.34f, 0)).Paint(0xB83A22, 0.7f),
        Tube(0.05f, new(-0.7f, 0.5f, -0.06f), new(-0.35f, 0.52f, 0.08f), new(0, 0.52f, -0.08f), new(0.35f, 0.52f, 0.08f), new(0.7f, 0.5f, -0.06f))
            .Paint(Yellow, 0.6f));

    // ---- from the street -------------------------------------------------------------------------------------

    /// <param name="wheels">How many it still has.</param>
    public static Shape Taxi(int wheels) => Join(
        Box(2, 0.52f, 1, 0.16f).At(0, 0.2f, 0).Fade(0xF09A10, Yellow, 0.9f),
        Box(1.1f, 0.46f, 0.88f, 0.16f).At(0.1f, 0.66f, 0).Paint(0x6FB4E8, 1),
        Box(0.96f, 0.12f, 0.84f, 0.04f).At(0.1f, 1.06f, 0).Paint(Yellow, 0.9f),
        Box(0.24f, 0.22f, 0.56f, 0.04f).At(0.1f, 1.18f, 0).Paint(0xFFFFFF, 0, 0.4f),
        Many(16, i => Box(0.22f, 0.13f, 1.03f, 0).At(-0.77f + i % 8 * 0.22f, 0.36f + i / 8 * 0.13f, 0).Paint((i + i / 8) % 2 == 0 ? Rubber : 0xFFFFFFu, 0.2f)),
        Both(side => Ball(0.13f).At(-0.98f, 0.36f, side * 0.32f)).Paint(0xFFFFFF, 0.5f, 0.3f),
        Box(0.1f, 0.12f, 1, 0).At(-1, 0.2f, 0).Paint(Chrome, 1),
        Many(wheels, i => Cylinder(0.26f, 0.16f, 0.04f).Tip(90).At(i % 2 == 0 ? -0.6f : 0.62f, 0.26f, i < 2 ? -0.4f : 0.56f)).Paint(Rubber)).Scale(1.5f);

    public static Shape Hydrant() => Join(
        Cylinder(0.5f, 0.2f),
        Cylinder(0.36f, 1.2f),
        Ball(0.4f, 0.3f, 0.4f).At(0, 1.05f, 0),
        Both(side => Cylinder(0.2f, 0.3f).Lean(90 * side).At(side * 0.3f, 0.85f, 0)),
        Cylinder(0.12f, 0.2f, 0).At(0, 1.6f, 0)).Fade(0xB02A34, Red, 0.8f).Scale(1.1f);

    public static Shape Hoop(bool isWhole) => Join(
            Box(1.6f, 0.3f, 1.4f).Paint(DarkSteel, 0.4f),
            Tube(0.14f, new(0, 0.2f, 0.4f), new(0, 5, 0.4f)).Paint(Steel, 0.6f),
            Box(2.6f, 1.9f, 0.14f).At(0, 4.5f, 0).Paint(0xFFFFFF, 0.4f),
            Box(1, 0.8f, 0.16f, 0).At(0, 4.7f, -0.02f).Paint(Red, 0.3f),
            Box(0.8f, 0.6f, 0.18f, 0).At(0, 4.8f, -0.03f).Paint(0xFFFFFF, 0.3f))
        .Add(isWhole
            ? Join(
                Torus(0.5f, 0.06f).At(0, 4.6f, -0.6f).Paint(0xF2803C, 0.8f),
                Lathe(0, (0.34f, 0), (0.5f, 0.7f)).At(0, 3.95f, -0.6f).Paint(0xFFF3E2, 0),
                Ball(0.45f).At(1.3f, 0, -0.7f).Paint(0xF2803C, 0.3f))
            : Join(Torus(0.5f, 0.06f).Tip(70).At(0.2f, 4, -0.2f), Ball(0.45f, 0.26f, 0.45f).At(1.3f, 0, -0.7f)).Paint(0xF2803C));

    public static Shape Palm() => Plant(Steel, 0x4CA65A).Scale(1.55f);

    /// <summary>A rug that looks like a pedestrian crossing.</summary>
    public static Shape Crossing() => Join(
        Box(4.4f, 0.08f, 2.4f, 0).Paint(Steel, 0),
        Many(6, i => Box(0.4f, 0.1f, 2, 0).At(-1.75f + i * 0.7f, 0, 0)).Paint(0xFFFFFF, 0));

    public static Shape BrokenCrossing() =>
        Wreck.Of(Join(Cylinder(0.4f, 2.4f).Tip(-90).At(1.2f, 0.4f, -1.2f).Paint(Steel, 0), Crossing().Scale(0.55f, 1, 1).At(-0.2f, 0, 0)));

    /// <param name="tilt">Where it looks, in degrees above the ground.</param>
    public static Shape Telescope(float tilt) => Join(
        Around(3, 0, _ => Tube(0.1f, new(0, 1.9f, 0), new(1, 0, 0))).Paint(Wood, 0.4f),
        Join(
            Join(Cylinder(0.26f, 1.6f), Cylinder(0.36f, 0.6f).At(0, 1.5f, 0), Cylinder(0.16f, 0.6f).At(0, -0.5f, 0)).Fade(0xE58A12, 0xFFE27A, 1.1f),
            Cylinder(0.3f, 0.04f, 0).At(0, 2.09f, 0).Paint(0x8FD0F8, 1, 0.2f),
            Cylinder(0.3f, 0.12f, 0).At(0, 0.2f, 0).Paint(DarkSteel, 0.6f)).At(0, -0.8f, 0).Tip(tilt - 90).At(0, 2.1f, 0));
}
