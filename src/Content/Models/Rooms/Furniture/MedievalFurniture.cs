using static Content.Models.Forms;
using static Content.Models.Rooms.MedievalRoom;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms.Furniture;

/// <summary>The furniture of the castle hall, each piece finished and broken.</summary>
public static class MedievalFurniture
{
    const uint Oak = 0x8A4E34, LightOak = 0xC07E4C, Steel = 0xDCE4F4, DarkSteel = 0x7F8CAB, Linen = 0xFFF3E2, PaleStone = 0xC4C8D8;

    // ---- hearth ----------------------------------------------------------------------------------

    public static Shape Hearth() => Join(
        Box(4, 3.3f, 1.3f, 0.14f).Fade(0x7C8098, Stone, 0.1f),
        Box(4.4f, 0.42f, 1.6f, 0.1f).At(0, 3.2f, 0).Paint(PaleStone, 0.1f),
        Chimney(),
        Mouth(0xFF8A2A, 0.35f),
        Logs());

    public static readonly IReadOnlyList<Func<Shape>> Fire = [() => FlameAt(0, 1.8f), () => FlameAt(-0.6f, 1.1f), () => FlameAt(0.56f, 1.3f)];

    /// <summary>Cold, with stones broken out.</summary>
    public static Shape BrokenHearth() => Wreck.Of(Join(
        Box(4, 3.3f, 1.3f, 0.14f).Paint(Stone, 0),
        Box(4.4f, 0.42f, 1.6f, 0.1f).Lean(4).At(0, 3.15f, 0).Paint(PaleStone, 0),
        Chimney(),
        Mouth(0x3A2A38, 0),
        Logs(),
        Box(0.9f, 0.5f, 0.7f, 0.08f).Turn(25).At(1.9f, 0, -1.4f).Paint(Stone, 0),
        Box(0.6f, 0.4f, 0.5f, 0.08f).Turn(-15).At(-2, 0, -1.2f).Paint(Stone, 0)));

    /// <summary>Up to the cornice, with a few of its stones showing.</summary>
    static Shape Chimney() => Join(
        Box(2.6f, 7.3f, 1, 0.1f).At(0, 3.5f, 0.2f).Fade(Stone, 0x9498B0, 0.1f),
        Many(7, i => Patch(0.8f, 0.5f).At(i * 3 % 4 % 3 * 0.75f - 0.75f, 4 + i * 0.9f, -0.34f)).Paint(PaleStone, 0));

    static Shape Mouth(uint ember, float glow) => Plate(Outline.Card(2.5f, 2.3f, 0.8f), 0.1f, 0).At(0, 0, -0.64f).Fade(ember, 0x4A2030, 0, glow);
    static Shape Logs() => Both(side => Tube(0.18f, new(side * 0.9f, 0.2f, -0.95f), new(-side * 0.7f, 0.3f, -0.8f))).Paint(Oak);
    static Shape FlameAt(float x, float height) => Flame(0.28f * height, height).Scale(1, 1, 0.5f).At(x, 0.3f, -0.85f);

    // ---- long table and benches --------------------------------------------------------------------

    public static Shape Table() => Join(TableTop(), Both(side => Trestle().At(side * 1.9f, 0, 0)));

    public static readonly IReadOnlyList<Func<Shape>> Feast =
    [
        () => Join(
            Cylinder(0.6f, 0.06f, 0).Paint(Gold, 1),
            Ball(0.46f, 0.26f, 0.34f).At(0, 0.06f, 0).Fade(0xA0522E, 0xE8A05A, 0.6f),
            Both(side => Ball(0.12f).At(side * 0.44f, 0.14f, -0.2f)).Paint(Linen, 0.3f)).At(0, 1.3f, 0),
        () => Both(side => Goblet().At(side * 1.1f, 1.3f, -0.3f)),
        () => Both(side => Candle().At(side * 1.9f, 1.3f, 0.1f)),
    ];

    /// <summary>One trestle has given way.</summary>
    public static Shape BrokenTable() => Wreck.Of(Join(
        TableTop().At(2.6f, -1.1f, 0).Lean(12).At(-2.6f, 1.1f, 0),
        Trestle().At(-1.9f, 0, 0),
        Trestle().Tip(80).At(2, 0.2f, -0.9f)));

    public static Shape Benches() => Bench().At(0, 0, -1.3f).Add(Bench().At(0, 0, 1.25f));
    public static Shape BrokenBenches() => Wreck.Of(Join(Bench().Lean(14).At(0, 0.4f, 1.25f), Bench().Tip(95).Turn(8).At(0.2f, 0.3f, -1.5f)));

    static Shape TableTop() => Box(5.2f, 0.22f, 1.5f, 0.06f).At(0, 1.1f, 0).Fade(Oak, LightOak, 0.4f);
    static Shape Trestle() => Join(Box(0.3f, 1.1f, 1, 0.06f), Box(0.4f, 0.16f, 1.3f)).Paint(Oak, 0.3f);

    static Shape Bench() =>
        Join(Box(4.8f, 0.16f, 0.6f), Both(side => Box(0.24f, 0.6f, 0.5f, 0).At(side * 1.9f, -0.6f, 0))).At(0, 0.6f, 0).Fade(Oak, 0xB06A40, 0.4f);

    static Shape Goblet() => Join(Cone(0.1f, 0.2f, 0.42f, 0).Paint(Gold, 1), Ball(0.16f, 0.05f, 0.16f).At(0, 0.38f, 0).Paint(0x9A2040, 0.8f));

    static Shape Candle(bool isLit = true)
    {
        var wax = Cylinder(0.1f, 0.5f, 0).Paint(Linen, 0.2f);
        return isLit ? wax.Add(Cone(0.09f, 0.01f, 0.26f, 0).At(0, 0.5f, 0).Paint(0xFFC85A, 0, 0.9f)) : wax;
    }

    // ---- throne ------------------------------------------------------------------------------------

    public static Shape Throne() => Join(
        Box(3.6f, 0.3f, 2.8f).Fade(0x7C8098, PaleStone, 0.1f),
        Seat().At(0, 0.3f, 0.3f),
        Crest().At(0, 4.3f, 0.9f),
        Both(side => Ball(0.22f).At(side * 1.05f, 1.5f, -0.4f)).Paint(Gold, 1));

    public static Shape BrokenThrone() => Wreck.Of(Join(
        Box(3.6f, 0.3f, 2.8f).Paint(PaleStone, 0),
        Seat().Lean(7).At(0, 0.3f, 0.3f),
        Crest().Lean(70).At(1.5f, 0.7f, -1.2f)));

    /// <summary>A crown, cut out of gold.</summary>
    static Shape Crest() => Join(
        Plate(Outline.Of(0, (-0.8f, 0), (0.8f, 0), (1, 1), (0.42f, 0.5f), (0, 1.2f), (-0.42f, 0.5f), (-1, 1)), 0.3f, 0).Fade(0xE58A12, 0xFFD86A, 1),
        Patch(0.24f, 0.24f).Lean(45).At(-0.1f, 0.24f, -0.17f).Paint(Red, 0.8f));

    static Shape Seat() => Sofa(1.8f, 0xC8283E, Gold, 3.2f).Scale(1.2f);

    // ---- armour --------------------------------------------------------------------------------------

    /// <param name="isWhole">With its plume, its lance and its shield.</param>
    public static Shape Armour(bool isWhole) => Join(
            Cylinder(0.5f, 0.14f).Paint(Oak, 0.4f),
            Join(
                Both(side => Cone(0.1f, 0.15f, 0.9f).At(side * 0.18f, 0, 0)),
                Lathe(0.1f, (0, 0.8f), (0.36f, 0.8f), (0.46f, 1.6f), (0.2f, 1.85f), (0, 1.85f)),
                Ball(0.29f, 0.32f, 0.29f).At(0, 1.8f, 0),
                Both(side => Ball(0.2f).At(side * 0.48f, 1.4f, 0)),
                Both(side => Tube(0.1f, new(side * 0.52f, 1.5f, 0), new(side * 0.6f, 1, -0.2f)))).Fade(0x6A7698, 0xC4CEE6, 0.8f),
            Cylinder(0.41f, 0.12f, 0).At(0, 0.95f, 0).Paint(Gold, 0.8f),
            Box(0.34f, 0.1f, 0.1f, 0).At(0, 2.06f, -0.26f).Paint(0x2A2238))
        .Add(isWhole
            ? Join(
                Horn(0.07f, 0.17f, new(0, 2.4f, 0), new(0, 2.8f, 0.15f), new(0, 2.6f, 0.6f)).Paint(0xE8384E, 0.1f),
                Lance().At(-0.66f, 0, -0.3f),
                Arms().Scale(0.4f).At(0.55f, 0.95f, -0.42f))
            : Lance().Lean(90).At(-1.2f, 0.1f, -0.9f)).Scale(1.5f);

    static Shape Lance() => Join(Tube(0.05f, new(0, 0.1f, 0), new(0, 2.6f, 0)).Paint(0xA55C30), Cone(0.13f, 0.01f, 0.45f).At(0, 2.6f, 0).Paint(Steel, 1));

    // ---- chandelier ----------------------------------------------------------------------------------

    public static Shape Chandelier() => Join(
        CornerCable(0.06f, 7.9f).Paint(DarkSteel, 0.9f),
        Wheel(isLit: true).At(0, 6.9f, 0));

    public static Shape BrokenChandelier() => Wreck.Of(Join(
        Tube(0.06f, new(0, 9.6f, 2), new(0, 10.9f, 3.2f)).Paint(DarkSteel),
        Wheel(isLit: false).Lean(16).At(0, 0.4f, 0)));

    static Shape Wheel(bool isLit) => Join(
        Torus(1.4f, 0.13f).Paint(Oak, 0.4f),
        Many(2, i => Box(2.8f, 0.14f, 0.2f, 0).Turn(i * 90).At(0, 0.06f, 0)).Paint(LightOak, 0.3f),
        Around(6, 1.4f, _ => Candle(isLit).At(0, 0.22f, 0)),
        Both(side => Tube(0.05f, new(side * 1.3f, 0.2f, 0), new(0, 1.1f, 0))).Paint(DarkSteel, 0.9f));

    /// <summary>As high as a man, for the dark corner below the chandelier.</summary>
    public static Shape Candlestick() => Join(
        Join(
            Lathe(0, (0.8f, 0), (0.7f, 0.25f), (0.2f, 0.5f), (0.16f, 1.4f), (0.34f, 1.6f), (0.16f, 1.8f), (0.14f, 3), (0, 3)),
            Tube(0.1f, new(-1, 2.9f, 0), new(-0.7f, 2.3f, 0), new(0, 2.1f, 0), new(0.7f, 2.3f, 0), new(1, 2.9f, 0)),
            Many(3, i => Cylinder(0.32f, 0.12f, 0).At(i - 1, i == 1 ? 3 : 2.8f, 0))).Weigh(Gold, 1),
        Many(3, i => Candle().Scale(1.5f).At(i - 1, i == 1 ? 3.1f : 2.9f, 0))).Turn(-45);

    // ---- four-poster -----------------------------------------------------------------------------------

    /// <summary>Only its head has a roof: a larger one would hide the bed.</summary>
    public static Shape Bed() => Join(
        BedFrame(),
        Box(3.5f, 0.5f, 2.7f, 0.16f).At(0, 0.8f, 0).Paint(Linen, 0.1f),
        Box(3.7f, 0.46f, 1.8f, 0.18f).At(0, 0.94f, -0.6f).Weigh(Blue, 0.15f),
        Box(3.72f, 0.48f, 0.4f, 0.14f).At(0, 0.95f, 0.3f).Paint(Gold, 0.2f),
        Both(side => Box(1.4f, 0.46f, 0.8f, 0.2f).Tip(-20).At(side * 0.82f, 1.25f, 0.85f)).Paint(0xFFFFFF, 0.1f),
        BedRoof().At(0, 4.3f, 0.95f),
        Both(side => Cone(0.36f, 0.22f, 3.6f, 0).At(side * 1.75f, 0.7f, 1.1f)).Weigh(Red, 0.15f));

    /// <summary>Its roof has sunk onto the bare boards.</summary>
    public static Shape BrokenBed() => Wreck.Of(Join(
        BedFrame(),
        Box(3.3f, 0.34f, 2.3f, 0.12f).Lean(4).At(0.2f, 0.8f, 0).Paint(0xE8DCD0, 0),
        Box(1.4f, 0.4f, 0.8f, 0.18f).Turn(30).At(-0.8f, 1.15f, -0.3f).Paint(Linen, 0),
        BedRoof().Lean(24).At(0.3f, 2.3f, 0.9f)));

    static Shape BedRoof() => Join(Box(4.1f, 0.5f, 1.3f, 0.12f).Weigh(Red, 0.15f), Box(4.2f, 0.14f, 1.4f).Paint(Gold, 0.8f));

    static Shape BedFrame() => Join(
        Both(side => Join(Cone(0.16f, 0.12f, 4.3f, 0).At(side * 1.85f, 0, 1.35f), Cone(0.18f, 0.14f, 1.9f, 0).At(side * 1.85f, 0, -1.35f))),
        Box(3.9f, 0.5f, 2.8f).At(0, 0.4f, 0),
        Box(3.7f, 1.2f, 0.16f).At(0, 0.2f, -1.35f),
        Box(3.7f, 2.2f, 0.16f).At(0, 0.4f, 1.35f)).Fade(Oak, LightOak, 0.4f);

    // ---- shelf of scrolls ------------------------------------------------------------------------------

    public static Shape Shelf() => Join(
        Box(3, 3.9f, 0.12f, 0).At(0, 0, 0.4f).Paint(Oak, 0.2f),
        Both(side => Box(0.2f, 4, 0.9f).At(side * 1.5f, 0, 0)).Paint(0xA0603C, 0.4f),
        Many(4, i => Box(3, 0.16f, 0.9f, 0.04f).At(0, 0.1f + i * 1.25f, 0)).Paint(LightOak, 0.4f));

    /// <summary>From the lowest board upwards, four on each: two books, and a heap of rolled paper in two layers.</summary>
    public static Shape Scrolls(int count) => Many(count, i => (i % 4 < 2
        ? Box(0.34f, 0.85f, 0.7f, 0.04f).Paint((i / 2 % 2 == 0) == (i % 2 == 0) ? Red : Blue, 0.4f).At(-1.1f + i % 4 * 0.42f, 0, 0)
        : i % 4 == 2 ? Both(side => Roll().At(0.62f + side * 0.25f, 0.24f, -0.5f)) : Roll().At(0.62f, 0.66f, -0.5f)).At(0, 0.26f + i / 4 * 1.25f, -0.05f));

    /// <summary>The last scroll lies open on top of the shelf.</summary>
    public static Shape Map() => Join(
        Box(1.7f, 0.05f, 1, 0).Paint(0xFFEFC8, 0.1f),
        Both(side => Tube(0.12f, new(side * 0.85f, 0.1f, -0.55f), new(side * 0.85f, 0.1f, 0.55f))).Paint(0xF2D8A0, 0.1f),
        Sheet(1.44f, 0.86f).At(0, 0.06f, 0).Paint(0x7AC0E0, 0),
        Join(Sheet(0.9f, 0.5f).Turn(14), Sheet(0.5f, 0.66f).Turn(-20).At(0.2f, 0, 0)).At(0.1f, 0.07f, 0).Paint(0x8CC47A, 0),
        Many(3, i => Sheet(0.16f, 0.08f).At(-0.56f + i * 0.26f, 0.08f, -0.3f + i * 0.1f)).Paint(Oak, 0),
        Both(side => Sheet(0.44f, 0.1f).Turn(side * 45)).At(0.34f, 0.08f, 0.06f).Paint(Red, 0)).At(0, 4.02f, 0);

    public static Shape BrokenShelf() => Wreck.Of(
        Join(Shelf(), Scrolls(3), Scrolls(1).Lean(95).At(-1.1f, -0.84f, -1.5f), Roll().At(0.6f, 0.26f, -1.9f)).Lean(-5));

    static Shape Roll() => Join(Cylinder(0.24f, 0.8f, 0).Tip(-90).Paint(0xFFEFC8, 0.1f), Arc(0.07f, 0.13f).At(0, 0, -0.01f).Paint(0xB07A4A, 0));

    // ---- barrels -----------------------------------------------------------------------------------------

    public static Shape Barrels() => Join(
        Barrel().At(0, 0, 0.5f),
        Barrel().Scale(0.85f).At(-0.3f, 0, -1.5f),
        Barrel().Scale(0.66f).At(0, 1.66f, 0.5f));

    public static Shape BrokenBarrels() => Wreck.Of(Join(Barrel().Lean(7).At(0, 0, 0.5f), Barrel().Scale(0.85f).Tip(90).Turn(40).At(-0.2f, 0.7f, -1)));

    static Shape Barrel() => Join(
        Lathe(0, (0.6f, 0), (0.8f, 0.8f), (0.62f, 1.7f), (0.56f, 1.7f), (0, 1.6f)).PaintSectors(12, 0.4f, LightOak, 0xA8683E),
        Cylinder(0.55f, 0.04f, 0).At(0, 1.62f, 0).Paint(0xE8B47A, 0.2f),
        Join(Lathe(0, (0.7f, 0.3f), (0.76f, 0.54f)), Lathe(0, (0.765f, 1.1f), (0.715f, 1.34f))).Paint(0x4A4E70, 0.9f));

    // ---- carpet ------------------------------------------------------------------------------------------

    public static Shape Carpet() => Join(
        Box(5, 0.08f, 2.6f, 0).Paint(Gold, 0),
        Box(4.9f, 0.1f, 2.2f, 0).Paint(0xB8243C, 0),
        Many(3, i => Sheet(1.1f, 1.1f).At((i - 1) * 1.5f, 0.11f, 0)).Paint(Gold, 0),
        Many(3, i => Sheet(0.66f, 0.66f).At((i - 1) * 1.5f, 0.12f, 0)).Paint(Blue, 0),
        Fringes(2.6f, 2.6f, Gold));

    public static Shape BrokenCarpet() =>
        Wreck.Of(Join(Cylinder(0.42f, 2.6f).Tip(-90).At(1.4f, 0.42f, -1.3f).Paint(0xB8243C, 0), Box(2.6f, 0.08f, 2.6f, 0).Paint(Gold, 0)));

    // ---- weapon rack -------------------------------------------------------------------------------------

    /// <summary>Swords and spears in turn, spread like a fan: upright, they would look like a fence.</summary>
    public static Shape WeaponRack(int weapons) => Join(
            Both(side => Box(0.24f, 2.2f, 0.3f).At(side * 1.7f, 0, 0.2f)),
            Box(3.7f, 0.26f, 0.9f).At(0, 0.1f, -0.1f),
            Box(3.7f, 0.26f, 0.3f).At(0, 1.7f, 0.2f)).Paint(Oak, 0.4f)
        .Add(Many(weapons, i => (i % 2 == 0 ? Sword().Scale(1, 1.15f, 1).Lean(180).At(0, 3.8f, 0) : Spear()).Lean(i * 8 - 13).At(-0.9f + i * 0.45f, 0, -0.1f)));

    static Shape Spear() =>
        Join(Tube(0.09f, new(0, 0.2f, 0), new(0, 3.8f, 0)).Paint(LightOak, 0.3f), Cone(0.26f, 0.01f, 0.8f, 0).At(0, 3.7f, 0).Paint(Steel, 1));

    internal static Shape Sword() => Join(
        Plate(Outline.Of(0, (-0.16f, 0), (0.16f, 0), (0.16f, 2.5f), (0, 2.95f), (-0.16f, 2.5f)), 0.08f, 0).At(0, 0.7f, 0).Fade(DarkSteel, Steel, 1.1f),
        Box(0.96f, 0.2f, 0.2f).At(0, 0.6f, 0).Paint(Gold, 1),
        Box(0.18f, 0.6f, 0.16f).Paint(Red, 0.4f),
        Ball(0.15f).At(0, -0.15f, 0).Paint(Gold, 1));

    internal static Shape Arms() => Join(
        Plate(Outline.Of(0.1f, (-1.05f, 1.2f), (1.05f, 1.2f), (1.05f, 0), (0, -1.4f), (-1.05f, 0)), 0.2f).Paint(Gold, 0.9f),
        Plate(Outline.Of(0.08f, (-0.85f, 1), (0.85f, 1), (0.85f, 0.05f), (0, -1.1f), (-0.85f, 0.05f)), 0.2f).At(0, 0, -0.12f).Fade(0x2A4490, Blue, 0.6f),
        Plate(Outline.Star(5, 0.62f, 0.28f, 0), 0.1f, 0).At(0, 0.15f, -0.3f).Paint(Gold, 0.9f));

    // ---- dragon, harp --------------------------------------------------------------------------------------

    /// <param name="isReady">Awake.</param>
    public static Shape Dragon(bool isReady) => Join(
        Join(
            Ball(0.85f, 0.8f, 0.95f),
            Ball(0.6f, 0.52f, 0.6f).At(0, 1.35f, -0.4f),
            Horn(0.4f, 0.06f, new(0, 0.4f, 0.7f), new(0.8f, 0.3f, 1.4f), new(1.7f, 0.5f, 1.2f)),
            Both(side => Ball(0.3f, 0.2f, 0.42f).At(side * 0.6f, 0, -0.75f)),
            Both(side => Ball(0.16f, 0.3f, 0.16f).Tip(40).At(side * 0.62f, 0.7f, -0.5f))).Fade(0x2F8A4A, 0x7AD06A, 0.2f),
        Ball(0.56f, 0.56f, 0.3f).At(0, 0.12f, -0.7f).Paint(0xFFE9A8, 0.1f),
        Ball(0.4f, 0.24f, 0.36f).At(0, 1.4f, -0.9f).Paint(0x9AE07A, 0.2f),
        Both(side => Ball(0.05f).At(side * 0.14f, 1.72f, -1.18f)).Paint(0x2F6A3A),
        Both(side => Cone(0.12f, 0.02f, 0.5f, 0).Lean(side * 24).At(side * 0.28f, 2.2f, -0.2f)).Paint(0xFFE9A8, 0.4f),
        Many(4, i => Cone(0.2f, 0.01f, 0.42f, 0).At(0, 2 - i * 0.26f, 0.1f + i * 0.24f)).Paint(0xF2953C, 0.3f),
        Both(DragonWing),
        Both(side => DragonEye(isReady).At(side * 0.26f, 1.82f, -0.84f)));

    static Shape DragonWing(int side) =>
        Plate(Outline.Of(0.04f, (0, 0), (0.5f, 1.1f), (1.5f, 1.2f), (1.3f, 0.6f), (0.9f, 0.5f), (0.8f, 0.05f), (0.4f, 0.1f), (0.2f, -0.3f)), 0.1f, 0)
            .Turn(side > 0 ? 20 : 160).At(side * 0.6f, 1, 0.3f).Paint(0xF2953C, 0.2f);

    static Shape DragonEye(bool isOpen) => isOpen
        ? Join(Ball(0.15f).Paint(0xFFFFFF, 0.8f), Ball(0.1f).At(0, 0.05f, -0.08f).Paint(0x2A2238, 1))
        : Box(0.26f, 0.06f, 0.1f, 0).At(0, 0.1f, -0.1f).Paint(0x2A2238);

    public static Shape Harp(int strings) => Join(
            Horn(0.2f, 0.14f, new(-0.9f, 0.2f, 0), new(-1, 2.4f, 0), new(-0.6f, 3.9f, 0)),
            Horn(0.16f, 0.2f, new(-0.6f, 3.9f, 0), new(0.2f, 3.2f, 0), new(1.2f, 3.4f, 0)),
            Horn(0.3f, 0.16f, new(-0.7f, 0.3f, 0), new(0.4f, 1.6f, 0), new(1.2f, 3.4f, 0)),
            Box(1.4f, 0.24f, 0.9f).At(-0.7f, 0, 0)).Fade(0xE58A12, 0xFFD86A, 0.9f)
        .Add(Many(strings, i => Tube(0.03f, new(0, 0.7f + i * 0.28f, 0), new(0, MathF.Max(3.2f, 3.7f - i * 0.12f), 0)).At(-0.6f + i * 0.18f, 0, 0))
            .Paint(0xFFF6E0, 0.8f));
}
