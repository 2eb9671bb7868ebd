using static Content.Models.Forms;
using static Content.Models.Rooms.MedievalRoom;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms.Furniture;

/// <summary>The furniture of the castle hall, each piece finished and broken.</summary>
public static class MedievalFurniture
{
    const uint Oak = 0x8A4E34, LightOak = 0xC07E4C, Steel = 0xDCE4F4, DarkSteel = 0x7F8CAB;

    // ---- hearth ----------------------------------------------------------------------------------

    public static Shape Hearth() => Join(
        Box(4, 3.3f, 1.3f, 0.14f).Fade(0x7C8098, Stone, 0.1f), Box(4.4f, 0.42f, 1.6f, 0.1f).At(0, 3.2f, 0).Paint(0xC4C8D8, 0.1f),
        Box(2.6f, 2.6f, 1, 0.1f).At(0, 3.5f, 0.2f).Fade(Stone, 0x9498B0, 0.1f), Mouth(0xFF8A2A, 0.35f), Logs());

    public static readonly IReadOnlyList<Func<Shape>> Fire = [() => Flame(0, 1.7f), () => Flame(-0.55f, 1.1f), () => Flame(0.5f, 1.2f)];

    /// <summary>Cold, with stones broken out.</summary>
    public static Shape BrokenHearth() => Wreck.Of(Join(
        Box(4, 3.3f, 1.3f, 0.14f).Paint(Stone, 0), Box(4.4f, 0.42f, 1.6f, 0.1f).Lean(4).At(0, 3.15f, 0).Paint(0xC4C8D8, 0), Mouth(0x3A2A38, 0), Logs(),
        Box(0.9f, 0.5f, 0.7f, 0.08f).Turn(25).At(1.9f, 0, -1.4f).Paint(Stone, 0), Box(0.6f, 0.4f, 0.5f, 0.08f).Turn(-15).At(-2, 0, -1.2f).Paint(Stone, 0)));

    static Shape Mouth(uint ember, float glow) => Plate(Outline.Card(2.5f, 2.3f, 0.8f), 0.1f, 0).At(0, 0, -0.64f).Fade(ember, 0x4A2030, 0, glow);
    static Shape Logs() => Both(side => Tube(0.18f, new(side * 0.9f, 0.2f, -0.95f), new(-side * 0.7f, 0.3f, -0.8f))).Paint(Oak);
    static Shape Flame(float x, float height) => Cone(0.42f, 0.02f, height, 0).Scale(1, 1, 0.5f).At(x, 0.3f, -0.85f).Fade(0xFF5A1E, 0xFFE25A, 0, 0.9f);

    // ---- long table and benches --------------------------------------------------------------------

    public static Shape Table() => Join(TableTop(), Both(side => Trestle().At(side * 1.9f, 0, 0)));

    public static readonly IReadOnlyList<Func<Shape>> Feast =
    [
        () => Join(Cylinder(0.6f, 0.06f, 0).Paint(Gold, 1), Ball(0.46f, 0.26f, 0.34f).At(0, 0.06f, 0).Fade(0xA0522E, 0xE8A05A, 0.6f)).At(0, 1.3f, 0),
        () => Both(side => Join(Cone(0.1f, 0.2f, 0.42f, 0).Paint(Gold, 1), Ball(0.16f, 0.05f, 0.16f).At(0, 0.38f, 0).Paint(0x9A2040, 0.8f)).At(side * 1.1f,
            1.3f, -0.3f)),
        () => Both(side => Candle().At(side * 1.9f, 1.3f, 0.1f)),
    ];

    /// <summary>One trestle has given way.</summary>
    public static Shape BrokenTable() => Wreck.Of(Join(
        TableTop().At(2.6f, -1.1f, 0).Lean(12).At(-2.6f, 1.1f, 0), Trestle().At(-1.9f, 0, 0), Trestle().Tip(80).At(2, 0.2f, -0.9f)));

    public static Shape Benches() => Bench().At(0, 0, -1.3f).Add(Bench().At(0, 0, 1.25f));
    public static Shape BrokenBenches() => Wreck.Of(Join(Bench().Lean(14).At(0, 0.4f, 1.25f), Bench().Tip(95).Turn(8).At(0.2f, 0.3f, -1.5f)));

    static Shape TableTop() => Box(5.2f, 0.22f, 1.5f, 0.06f).At(0, 1.1f, 0).Fade(Oak, LightOak, 0.4f);
    static Shape Trestle() => Join(Box(0.3f, 1.1f, 1, 0.06f), Box(0.4f, 0.16f, 1.3f)).Paint(Oak, 0.3f);
    static Shape Bench() => Join(Box(4.8f, 0.16f, 0.6f), Both(side => Box(0.24f, 0.6f, 0.5f, 0).At(side * 1.9f, -0.6f, 0))).At(0, 0.6f, 0).Fade(Oak, 0xB06A40,
        0.4f);

    static Shape Candle(bool isLit = true) => Join(
        Cylinder(0.1f, 0.5f, 0).Paint(0xFFF3E2, 0.2f), isLit ? Cone(0.09f, 0.01f, 0.26f, 0).At(0, 0.5f, 0).Paint(0xFFC85A, 0, 0.9f) : new Shape());

    // ---- throne ------------------------------------------------------------------------------------

    public static Shape Throne() => Join(
        Box(3.6f, 0.3f, 2.8f).Fade(0x7C8098, 0xC4C8D8, 0.1f), Seat().At(0, 0.3f, 0.3f), Items.Sweets.Crown(0.5f).At(0, 4.3f, 0.85f),
            Both(side => Ball(0.22f).At(side * 1.05f, 1.5f, -0.4f).Paint(Gold, 1)));

    public static Shape BrokenThrone() => Wreck.Of(Join(
        Box(3.6f, 0.3f, 2.8f).Paint(0xC4C8D8, 0), Seat().Lean(7).At(0, 0.3f, 0.3f), Items.Sweets.Crown(0.5f).Lean(70).At(1.5f, 0.5f, -1.2f)));

    static Shape Seat() => Sofa(1.8f, 0xC8283E, Gold, 3.2f).Scale(1.2f);

    // ---- on the walls --------------------------------------------------------------------------------

    public static Shape Banners() => Join(Banner(Red).At(-4, 0, 0), Banner(Blue).At(4, 0, 0));

    /// <summary>One hangs by a corner, the other has come down.</summary>
    public static Shape BrokenBanners() => Wreck.Dusty(Join(Banner(Blue).Lean(9).At(3.2f, 0, 0),
        Banner(Red).At(0, -4.5f, 0).Scale(1, 0.55f, 1).Tip(82).At(-4, 0.1f, -0.4f)));

    static Shape Banner(uint colour) => Join(
        Plate(Outline.Of(0.04f, (-0.55f, 0.5f), (0, 0), (0.55f, 0.5f), (0.55f, 2.5f), (-0.55f, 2.5f)), 0.08f)
            .Fade(Palette.Mix(colour, 0x300020, 0.3f), colour, 0.1f),
        Plate(Outline.Star(4, 0.36f, 0.16f, 0.04f), 0.1f).At(0, 1.5f, -0.08f).Paint(0xFFD04A, 0.8f),
        Tube(0.06f, new(-0.7f, 2.5f, 0), new(0.7f, 2.5f, 0)).Paint(Gold, 1)).Scale(1.9f).At(0, 3.6f, 0);

    /// <summary>Above the hearth, with two swords behind it.</summary>
    public static Shape Shield() => Join(Both(side => Sword().Lean(side * 45).At(side * -1.3f, -1.2f, 0)), Arms().At(0, 0, -0.2f)).At(0, 8.1f, 0);

    public static Shape BrokenShield() => Wreck.Dusty(Join(Sword().Lean(62).At(-1.4f, 7.6f, 0), Arms().Lean(-24).At(0.3f, 7.8f, -0.2f)));

    static Shape Arms() => Join(
        Plate(Outline.Of(0.1f, (-1.05f, 1.2f), (1.05f, 1.2f), (1.05f, 0), (0, -1.4f), (-1.05f, 0)), 0.2f).Paint(Gold, 0.9f),
        Plate(Outline.Of(0.08f, (-0.85f, 1), (0.85f, 1), (0.85f, 0.05f), (0, -1.1f), (-0.85f, 0.05f)), 0.2f).At(0, 0, -0.12f).Fade(0x2A4490, Blue, 0.6f),
        Plate(Outline.Star(5, 0.55f, 0.26f, 0), 0.1f, 0).At(0, 0.15f, -0.3f).Paint(Gold, 0.9f));

    static Shape Sword() => Join(
        Box(0.26f, 2.9f, 0.08f, 0).At(0, 0.7f, 0).Fade(DarkSteel, Steel, 1.1f), Box(0.9f, 0.16f, 0.16f).At(0, 0.6f, 0).Paint(Gold, 1),
            Box(0.16f, 0.6f, 0.14f).Paint(Oak, 0.4f));

    public static Shape Torches(bool isLit) => Both(side => Join(
        Cone(0.1f, 0.2f, 1.1f, 0).Tip(20).Paint(Oak, 0.3f), Cylinder(0.28f, 0.2f, 0).At(0, 1, -0.36f).Paint(DarkSteel, 0.9f),
        isLit ? Cone(0.28f, 0.02f, 1, 0).At(0, 1.16f, -0.4f).Fade(0xFF5A1E, 0xFFE25A, 0, 0.9f) : new Shape()).At(side * 1.6f, 5, -0.1f));

    /// <summary>A rose of coloured glass.</summary>
    public static Shape Window() => Join(
        Plate(Outline.Circle(1.95f), 0.2f, 0).Paint(0x767A96, 0.2f), Many(8, i => Pane(0.44f, i).At(new(Outline.Polar(1.3f, i * 45), 0))),
        Many(6, i => Pane(0.3f, i + 2).At(new(Outline.Polar(0.62f, i * 60 + 30), 0))), Pane(0.26f, 1)).At(0, 7.5f, 0);

    public static Shape BrokenWindow() => Wreck.Dusty(Join(
        Plate(Outline.Circle(1.9f), 0.2f, 0).Paint(0x767A96, 0), Plate(Outline.Circle(1.6f), 0.1f, 0).At(0, 0, -0.12f).Paint(0x4A4460, 0),
        Box(4, 0.5f, 0.14f, 0.04f).Lean(18).At(-0.1f, 0.2f, -0.3f).Paint(LightOak, 0),
            Box(3.8f, 0.46f, 0.14f, 0.04f).Lean(-12).At(0, -1, -0.3f).Paint(Oak, 0))).At(0, 7.5f, 0);

    // ---- armour --------------------------------------------------------------------------------------

    /// <param name="isWhole">With its plume and its lance.</param>
    public static Shape Armour(bool isWhole) => Join(
        Cylinder(0.45f, 0.14f), Both(side => Cone(0.1f, 0.14f, 0.9f).At(side * 0.18f, 0, 0)),
        Lathe(0.1f, (0, 0.8f), (0.36f, 0.8f), (0.46f, 1.6f), (0.2f, 1.85f), (0, 1.85f)), Ball(0.27f, 0.3f, 0.27f).At(0, 1.8f, 0),
        Both(side => Ball(0.22f).At(side * 0.5f, 1.35f, 0))).Fade(DarkSteel, Steel, 1.1f)
        .Add(Box(0.4f, 0.07f, 0.1f, 0.03f).At(0, 2.08f, -0.25f).Paint(0x2A2238))
        .Add(isWhole
            ?
            [
                Horn(0.05f, 0.14f, new(0, 2.38f, 0), new(0, 2.7f, 0.15f), new(0, 2.6f, 0.5f)).Paint(0xE8384E, 0.1f),
                Tube(0.04f, new(-0.62f, 0.1f, -0.3f), new(-0.62f, 2.6f, -0.3f)).Paint(0xA55C30),
                    Cone(0.12f, 0.01f, 0.4f).At(-0.62f, 2.6f, -0.3f).Paint(Steel, 1),
            ]
            : [Tube(0.04f, new(-0.9f, 0.05f, -0.9f), new(1.4f, 0.05f, -0.7f)).Paint(0xA55C30)]).Scale(1.5f);

    // ---- chandelier ----------------------------------------------------------------------------------

    /// <summary>A wheel on a beam that leans out of the corner.</summary>
    public static Shape Chandelier() => Join(
        Box(0.4f, 0.4f, 4, 0.08f).At(0, 10.2f, 1.2f).Paint(Oak, 0.3f), Tube(0.06f, new(0, 7.9f, 0), new(0, 10.3f, 0)).Paint(DarkSteel, 0.9f),
            Wheel(isLit: true).At(0, 6.9f, 0));

    public static Shape BrokenChandelier() => Wreck.Of(Join(
        Box(0.4f, 0.4f, 4, 0.08f).At(0, 10.2f, 1.2f).Paint(Oak, 0), Tube(0.06f, new(0, 9, 0), new(0, 10.3f, 0)).Paint(DarkSteel),
            Wheel(isLit: false).Lean(16).At(0, 0.4f, 0)));

    static Shape Wheel(bool isLit) => Join(
        Torus(1.4f, 0.13f).Paint(Oak, 0.4f), Many(2, i => Box(2.8f, 0.14f, 0.2f, 0).Turn(i * 90).At(0, 0.06f, 0)).Paint(LightOak, 0.3f),
            Around(6, 1.4f, _ => Candle(isLit).At(0, 0.22f, 0)),
        Both(side => Tube(0.05f, new(side * 1.3f, 0.2f, 0), new(0, 1.1f, 0))).Paint(DarkSteel, 0.9f));

    // ---- four-poster -----------------------------------------------------------------------------------

    public static Shape Bed() => Join(
        BedFrame(), Box(3.5f, 0.4f, 2.5f, 0.16f).At(0, 0.8f, 0).Paint(0xFFF3E2, 0.1f), Box(3.6f, 0.46f, 1.7f, 0.18f).At(0, 0.84f, -0.45f).Weigh(Red, 0.15f),
        Both(side => Box(1.3f, 0.4f, 0.7f, 0.18f).At(side * 0.8f, 1.15f, 0.85f)).Paint(0xFFE9D8, 0.1f),
        Box(4.1f, 0.5f, 3.1f, 0.12f).At(0, 4.3f, 0).Weigh(Red, 0.15f), Box(4.2f, 0.14f, 3.2f, 0.05f).At(0, 4.26f, 0).Paint(Gold, 0.8f),
        Both(side => Cone(0.34f, 0.24f, 3.6f, 0).At(side * 1.75f, 0.7f, 1.2f)).Weigh(Red, 0.15f));

    /// <summary>Its canopy has sunk onto the bare boards.</summary>
    public static Shape BrokenBed() => Wreck.Of(Join(
        BedFrame(), Box(3.3f, 0.34f, 2.3f, 0.12f).Lean(4).At(0.2f, 0.8f, 0).Paint(0xE8DCD0, 0),
            Box(4.1f, 0.5f, 3.1f, 0.12f).Lean(24).At(0.3f, 2.3f, 0).Paint(Red, 0)));

    static Shape BedFrame() => Join(
        Corners(1.85f, 1.35f, () => Cone(0.16f, 0.12f, 4.3f, 0)), Box(3.9f, 0.5f, 2.8f).At(0, 0.4f, 0), Box(3.7f, 2.2f, 0.16f).At(0, 0.4f, 1.35f)).Fade(Oak,
            LightOak, 0.4f);

    // ---- shelf of scrolls ------------------------------------------------------------------------------

    public static Shape Shelf() => Join(
        Box(3, 3.9f, 0.12f, 0).At(0, 0, 0.4f).Paint(Oak, 0.2f), Both(side => Box(0.2f, 4, 0.9f).At(side * 1.5f, 0, 0)).Paint(0xA0603C, 0.4f),
        Many(4, i => Box(3, 0.16f, 0.9f, 0.04f).At(0, 0.1f + i * 1.25f, 0)).Paint(LightOak, 0.4f));

    /// <summary>Rolls and books in turn, from the lowest board upwards, four on each.</summary>
    public static Shape Scrolls(int count) => Many(count, i => (i % 3 == 0
        ? Box(0.4f, 0.85f, 0.6f, 0.04f).Paint(i % 2 == 0 ? Red : Blue, 0.4f)
        : Join(Cylinder(0.2f, 0.7f, 0).Paint(0xFFEFC8, 0.1f), Cylinder(0.22f, 0.14f, 0).At(0, 0.28f, 0).Paint(Red, 0.3f)))
        .At(-1 + i % 4 * 0.66f, 0.26f + i / 4 * 1.25f, -0.05f));

    public static Shape BrokenShelf() => Wreck.Of(Join(Shelf(), Scrolls(3), Scrolls(1).Lean(80).At(1.8f, 0.6f, -1)).Lean(-5));

    // ---- barrels -----------------------------------------------------------------------------------------

    public static Shape Barrels() => Join(Barrel().At(0, 0, 0.5f), Barrel().Scale(0.85f).At(-0.3f, 0, -1.5f),
        Barrel().Scale(0.7f).Tip(90).Turn(90).At(0.4f, 2.2f, 0.4f));

    public static Shape BrokenBarrels() => Wreck.Of(Join(Barrel().Lean(7).At(0, 0, 0.5f), Barrel().Scale(0.85f).Tip(90).Turn(40).At(-0.2f, 0.7f, -1)));

    static Shape Barrel() => Join(
        Lathe(0, (0.6f, 0), (0.8f, 0.8f), (0.62f, 1.7f), (0.56f, 1.7f), (0, 1.6f)).PaintSectors(12, 0.4f, LightOak, 0xA8683E),
        Many(2, i => Lathe(0, (0.74f, 0), (0.78f, 0.16f)).At(0, 0.34f + i * 0.82f, 0)).Paint(DarkSteel, 0.9f));

    // ---- carpet ------------------------------------------------------------------------------------------

    public static Shape Carpet() => Join(
        Box(5, 0.08f, 2.6f, 0).Paint(Gold, 0), Box(4.9f, 0.1f, 2.2f, 0).Paint(0xB8243C, 0),
            Many(3, i => Sheet(0.8f, 0.8f).Turn(45).At((i - 1) * 1.5f, 0.11f, 0).Paint(Gold, 0)));

    public static Shape BrokenCarpet() => Wreck.Of(Join(Cylinder(0.42f, 2.6f).Tip(-90).At(1.4f, 0.42f, -1.3f).Paint(0xB8243C, 0),
        Box(2.6f, 0.08f, 2.6f, 0).At(0, 0, 0).Paint(Gold, 0)));

    // ---- weapons, dragon, harp ---------------------------------------------------------------------------

    public static Shape WeaponRack(int weapons) => Join(
        Both(side => Box(0.2f, 2.4f, 0.5f).At(side * 1.5f, 0, 0)), Many(2, i => Box(3.1f, 0.18f, 0.3f).At(0, 0.7f + i * 1.3f, 0))).Paint(Oak, 0.4f)
        .Add(Many(weapons, i => (i % 2 == 0 ? Sword().Lean(180).At(0, 3.3f, 0) : Join(
            Tube(0.08f, new(0, 0.1f, 0), new(0, 3.2f, 0)).Paint(LightOak, 0.3f),
                Cone(0.2f, 0.01f, 0.6f, 0).At(0, 3.1f, 0).Paint(Steel, 1.1f))).At(-1.1f + i * 0.55f, 0, -0.3f)));

    /// <param name="isReady">Awake.</param>
    public static Shape Dragon(bool isReady) => Join(
        Join(Ball(0.85f, 0.8f, 0.95f), Ball(0.55f, 0.5f, 0.6f).At(0, 1.35f, -0.5f),
            Horn(0.4f, 0.06f, new(0, 0.4f, 0.7f), new(0.8f, 0.3f, 1.4f), new(1.7f, 0.5f, 1.2f)),
            Both(side => Ball(0.3f, 0.2f, 0.4f).At(side * 0.6f, 0, -0.7f))).Fade(0x2F8A4A, 0x7AD06A, 0.2f),
        Ball(0.6f, 0.6f, 0.3f).At(0, 0.2f, -0.72f).Paint(0xFFE9A8, 0.1f),
            Many(4, i => Cone(0.18f, 0.01f, 0.36f, 0).At(0, 1.5f - i * 0.16f, 0.35f + i * 0.25f)).Paint(0xF2953C, 0.3f),
        Both(side => Plate(Outline.Of(0.04f, (0, 0), (1.2f, 0.9f), (1.1f, 0.2f), (0.7f, 0.1f), (0.5f, -0.3f)), 0.1f,
            0).Turn(side > 0 ? 20 : 160).At(side * 0.6f, 1, 0.3f)).Paint(0xF2953C, 0.2f),
        Both(side => isReady ? Ball(0.11f).At(side * 0.24f, 1.75f, -1).Paint(0x2A2238, 1) : Box(0.24f, 0.05f, 0.06f, 0).At(side * 0.24f, 1.8f,
            -1.04f).Paint(0x2A2238)));

    public static Shape Harp(int strings) => Join(
        Horn(0.2f, 0.14f, new(-0.9f, 0.2f, 0), new(-1, 2.4f, 0), new(-0.6f, 3.9f, 0)),
            Horn(0.16f, 0.2f, new(-0.6f, 3.9f, 0), new(0.2f, 3.2f, 0), new(1.2f, 3.4f, 0)),
        Horn(0.3f, 0.16f, new(-0.7f, 0.3f, 0), new(0.4f, 1.6f, 0), new(1.2f, 3.4f, 0)), Box(1.4f, 0.24f, 0.9f).At(-0.7f, 0, 0)).Fade(0xE58A12, 0xFFD86A, 0.9f)
        .Add(Many(strings, i => Tube(0.03f, new(-0.6f + i * 0.18f, 0.7f + i * 0.28f, 0), new(-0.6f + i * 0.18f, 3.6f - i * 0.03f, 0))).Paint(0xFFF6E0, 0.8f));

    /// <summary>Little flags below the cornice of both walls.</summary>
    public static readonly IReadOnlyList<Func<Shape>> Pennants =
        [.. Enumerable.Range(0, 4).SelectMany(i => new Func<Shape>[] { () => OnLeftWall(PennantRow(), 7.6f - i * 5, 10.5f),
            () => OnRightWall(PennantRow(), -7.6f + i * 5, 10.5f) })];

    static Shape PennantRow() => Many(4, i => Plate(Outline.Of(0, (-0.5f, 0), (0.5f, 0), (0, -1.2f)), 0.08f, 0).At(-1.9f + i * 1.25f, 0,
        0).Paint(i % 2 == 0 ? Red : Gold, 0.1f));

    static Shape Pane(float size, int i) => Plate(Outline.Polygon(6, size, 0), 0.1f, 0).At(0, 0, -0.14f).Paint(new[] { Red, Gold, Blue, 0x3FB68Au }[i % 4],
        0.3f, 0.35f);
}
