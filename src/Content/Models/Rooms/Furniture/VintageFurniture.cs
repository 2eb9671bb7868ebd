using static Content.Models.Forms;
using static Content.Models.Rooms.RoomParts;
using static Content.Models.Rooms.VintageRoom;

namespace Content.Models.Rooms.Furniture;

/// <summary>The furniture of the parlour, each piece finished and broken.</summary>
public static class VintageFurniture
{
    internal const uint Walnut = 0x8A4A30, LightWood = 0xC07A4C, Black = 0x3A2838, Chrome = 0xC9D3E6;

    // ---- to sit on -------------------------------------------------------------------------------

    public static Shape Armchair() => RoomParts.Sofa(1.9f, Rose, Walnut, 1.9f).Scale(1.35f);
    public static Shape Pillow() => RoomParts.Pillow(Mint).At(0.1f, 1.2f, 0.1f);

    /// <summary>A spring sticks out of the seat.</summary>
    public static Shape BrokenArmchair() =>
        Wreck.Of(Join(Armchair().Lean(6), Many(3, i => Torus(0.16f, 0.04f).At(0.1f, 1.2f + i * 0.2f, -0.2f)).Paint(Chrome, 0.4f)));

    public static Shape Sofa() => Join(BareSofa(), Both(side => RoomParts.Pillow(side < 0 ? Rose : Gold).At(side * 1.7f, 1, 0)));
    public static Shape BrokenSofa() => Wreck.Of(Join(BareSofa().Lean(-5), RoomParts.Pillow(Rose).Tip(60).At(1.9f, 0.1f, -1.3f)));

    static Shape BareSofa() => RoomParts.Sofa(4.2f, Mint, Walnut, 1.8f).Scale(1.15f);

    public static Shape Stool() => Join(Legs(0.36f, 0.36f, 0.9f, 0.08f, Walnut), Cylinder(0.6f, 0.26f, 0.1f).At(0, 0.85f, 0).Weigh(Rose, 0.2f)).At(0, 0, -1.4f);

    // ---- gramophone --------------------------------------------------------------------------------

    /// <param name="isWhole">With its horn where it belongs.</param>
    public static Shape Gramophone(bool isWhole) => Join(
        Legs(0.5f, 0.5f, 0.7f, 0.08f, 0x7A4030),
        Box(1.3f, 0.5f, 1.3f, 0.08f).At(0, 0.65f, 0).Fade(Walnut, LightWood, 0.6f),
        Cylinder(0.5f, 0.07f).At(0, 1.15f, 0).Paint(Black, 0.9f),
        Cylinder(0.16f, 0.08f).At(0, 1.16f, 0).Paint(0xE8607A),
        Horn(0.06f, 0.1f, new(0.45f, 1.15f, 0.4f), new(0.45f, 1.7f, 0.45f), new(0.2f, 1.95f, 0.2f)).Paint(Gold, 1.2f),
        isWhole ? Trumpet().Tip(38).At(0.2f, 1.85f, 0.2f) : Trumpet().Tip(110).Turn(30).At(1.1f, 0.7f, -0.6f)).Scale(1.5f);

    static Shape Trumpet() =>
        Lathe(0.02f, (0.08f, 0), (0.16f, 0.3f), (0.34f, 0.62f), (0.74f, 0.86f), (0.66f, 0.86f), (0.28f, 0.62f), (0.05f, 0.1f)).Fade(0xE58A12, 0xFFE27A, 1.2f);

    // ---- tea table -----------------------------------------------------------------------------------

    public static Shape TeaTable() => Join(
        Cylinder(1.05f, 0.14f, 0.04f).At(0, 1.03f, 0).Paint(0x8FD4C8, 0.7f),
        Cone(0.6f, 0.12f, 1.05f).Fade(Walnut, LightWood, 0.6f));

    public static readonly IReadOnlyList<Func<Shape>> Tea =
    [
        () => Items.Cherries.Make(9).Scale(0.8f).At(0, 1.17f, 0.1f),
        () => Both(side => Cup().At(side * 0.66f, 1.17f, -0.42f)),
    ];

    static Shape Cup() => Join(
        Cylinder(0.3f, 0.04f, 0).Paint(0x4A8FD0, 0.7f),
        Cone(0.14f, 0.23f, 0.3f, 0).At(0, 0.04f, 0).Paint(0xFFFFFF, 0.7f),
        Cylinder(0.18f, 0.02f, 0).At(0, 0.34f, 0).Paint(0xA85020, 0.9f),
        Torus(0.11f, 0.045f).Tip(90).At(0.26f, 0.2f, 0).Paint(0xFFFFFF, 0.7f));

    // ---- telephone -----------------------------------------------------------------------------------

    /// <param name="isWhole">With the receiver on its fork.</param>
    public static Shape Telephone(bool isWhole) => Join(
        Legs(0.5f, 0.5f, 1.4f, 0.1f, Walnut),
        Box(1.7f, 0.2f, 1.5f, 0.08f).At(0, 1.35f, 0).Fade(Walnut, LightWood, 0.5f),
        Phone().At(0, 1.55f, 0),
        isWhole ? Receiver().At(0, 2.55f, 0.2f) : Join(Receiver().Turn(30).At(0.6f, 0.1f, -1.4f), Cord()));

    static Shape Phone() => Join(
        Plate(Outline.Of(0.2f, (-0.75f, 0), (0.75f, 0), (0.42f, 0.95f), (-0.42f, 0.95f)), 0.9f, 0.1f).Fade(0xA83248, Rose, 0.9f),
        Dial().Tip(-24).At(0, 0.44f, -0.5f),
        Both(side => Box(0.14f, 0.24f, 0.5f).At(side * 0.34f, 0.9f, 0.15f)).Paint(Gold, 1));

    /// <summary>A golden disc with nine holes.</summary>
    static Shape Dial() => Join(
        Plate(Outline.Circle(0.4f), 0.1f, 0).Paint(Cream, 0.7f),
        Many(9, i => Patch(0.1f, 0.1f).At(0.27f, -0.05f, -0.07f).Lean(i * 36 - 60)).Paint(Black, 0.2f),
        Plate(Outline.Circle(0.13f), 0.06f, 0).At(0, 0, -0.06f).Paint(Gold, 1));

    static Shape Receiver() => Join(
        Tube(0.11f, new(-0.6f, 0, 0), new(-0.3f, 0.18f, 0), new(0.3f, 0.18f, 0), new(0.6f, 0, 0)),
        Both(side => Cone(0.26f, 0.18f, 0.26f, 0).At(side * 0.66f, -0.24f, 0))).Paint(0xC83C54, 0.9f);

    static Shape Cord() => Tube(0.05f, new(0.6f, 1.8f, -0.4f), new(1.1f, 1.1f, -0.9f), new(0.9f, 0.2f, -1.3f)).Paint(Black);

    // ---- sewing machine ------------------------------------------------------------------------------

    /// <param name="isWhole">With its arm up and cloth under its needle.</param>
    public static Shape SewingMachine(bool isWhole) => Join(
        Both(side => Box(0.16f, 1.5f, 0.16f, 0).Lean(side * 12).At(side * 0.9f, 0, 0)).Paint(Black, 0.8f),
        Both(side => Box(0.9f, 0.14f, 0.34f, 0).At(side * 0.9f, 0, 0)).Paint(Black, 0.8f),
        Box(3, 0.2f, 1.4f).At(0, 1.45f, 0).Fade(Walnut, LightWood, 0.5f),
        isWhole ? Join(Stitcher(), Cloth()).At(0, 1.65f, 0.1f) : Stitcher().Lean(28).At(0.4f, 1.7f, 0));

    /// <summary>A foot, a pillar, an arm that reaches over the cloth, and its wheel.</summary>
    static Shape Stitcher() => Join(
        Join(
            Box(2.3f, 0.26f, 0.8f),
            Box(0.6f, 1.5f, 0.6f, 0.14f).At(0.7f, 0.1f, 0),
            Box(2.1f, 0.5f, 0.56f, 0.14f).At(0, 1.2f, 0),
            Box(0.44f, 0.8f, 0.5f, 0.1f).At(-0.85f, 0.75f, 0)).Fade(0xF2D8B0, 0xFFF6E4, 1),
        Box(1.2f, 0.14f, 0.6f, 0).At(0, 1.38f, 0).Paint(Gold, 1),
        Box(2.34f, 0.1f, 0.84f, 0).At(0, 0.1f, 0).Paint(Gold, 1),
        Tube(0.05f, new(-0.85f, 0.2f, 0), new(-0.85f, 0.8f, 0)).Paint(Chrome, 1),
        Cylinder(0.6f, 0.2f, 0).Lean(-90).At(1.1f, 1.35f, 0).Paint(Gold, 1.1f),
        Cylinder(0.14f, 0.4f, 0).At(0.4f, 1.68f, 0).Paint(Rose, 0.2f));

    static Shape Cloth() => Box(1, 0.08f, 1.4f, 0).At(-0.9f, 0.26f, -0.15f).Paint(0xE8607E, 0);

    // ---- television ----------------------------------------------------------------------------------

    public static Shape Television(bool isOn) => Join(
        Legs(0.9f, 0.4f, 0.9f, 0.1f, Walnut),
        Box(2.6f, 1.9f, 1.2f, 0.14f).At(0, 0.85f, 0).Fade(Walnut, LightWood, 0.6f),
        Box(1.7f, 1.4f, 0.1f, 0.05f).At(-0.3f, 1.1f, -0.6f).Fade(isOn ? 0x6AD0F0u : 0x4A4460u, isOn ? 0xD8F8FFu : 0x5A5470u, 0.4f, isOn ? 0.5f : 0),
        Many(2, i => Ball(0.13f).At(0.9f, 1.9f - i * 0.5f, -0.62f)).Paint(Gold, 1),
        isOn
            ? Both(side => Tube(0.04f, new(0, 2.7f, 0), new(side * 0.8f, 3.8f, 0))).Paint(Chrome, 1)
            : Tube(0.04f, new(0.2f, 0.05f, -1.2f), new(1.6f, 0.05f, -1)).Paint(Chrome));

    // ---- tall ones -----------------------------------------------------------------------------------

    /// <param name="cups">How much china is left.</param>
    public static Shape Cabinet(int cups) => Join(
        Box(2.8f, 1.5f, 1, 0.08f).Fade(Walnut, LightWood, 0.5f),
        Both(side => Box(1.1f, 1, 0.1f, 0.03f).At(side * 0.62f, 0.25f, -0.5f)).Paint(0xD0906A, 0.5f),
        Box(2.6f, 2.6f, 0.2f, 0).At(0, 1.5f, 0.35f).Paint(0x7A4030, 0.2f),
        Both(side => Box(0.18f, 2.7f, 0.8f).At(side * 1.25f, 1.5f, 0)).Paint(LightWood, 0.5f),
        Many(3, i => Box(2.6f, 0.12f, 0.8f, 0).At(0, 1.5f + i * 0.86f, 0)).Paint(0xD0906A, 0.4f),
        Box(3, 0.3f, 1, 0.1f).At(0, 4.1f, 0).Paint(Walnut, 0.5f),
        Many(cups, i => Cone(0.16f, 0.26f, 0.42f, 0).At(-0.75f + i % 3 * 0.75f, 1.64f + i / 3 * 0.86f, -0.1f)
            .Paint(new[] { 0xFFFFFFu, Rose, 0x9AD4E8u }[i % 3], 0.8f)));

    /// <param name="keys">White ones.</param>
    public static Shape Piano(int keys) => Join(
        Box(3.8f, 2.6f, 1, 0.08f).At(0, 0, 0.3f).Fade(0x6A3426, 0xA85A3A, 0.8f),
        Box(3.9f, 0.4f, 1.1f, 0.08f).At(0, 1.1f, -0.6f).Paint(Walnut, 0.8f),
        Both(side => Box(0.24f, 1.2f, 0.24f).At(side * 1.75f, 0, -0.95f)).Paint(Walnut, 0.7f),
        Box(4, 0.2f, 1.2f).At(0, 2.55f, 0.3f).Paint(0xA85A3A, 0.8f),
        Many(keys, i => Box(0.2f, 0.1f, 0.6f, 0).At(-1.56f + i * 0.24f, 1.48f, -0.8f)).Paint(0xFFFFFF, 0.8f),
        Box(1.2f, 0.9f, 0.06f, 0).Tip(-12).At(0, 1.6f, -0.3f).Paint(Cream, 0.1f),
        Both(side => Join(
            Box(0.36f, 0.1f, 0.36f, 0).Paint(Gold, 1),
            Box(0.17f, 0.56f, 0.17f, 0).Paint(0xFFFFFF, 0.1f),
            Flame(0.13f, 0.4f).At(0, 0.56f, 0)).At(side * 1.5f, 2.75f, 0.2f)));

    /// <param name="isWhole">With its pendulum.</param>
    public static Shape Clock(bool isWhole) => Join(
        Join(
            Box(1.5f, 0.7f, 1, 0.08f),
            Box(1.1f, 2.6f, 0.8f, 0.06f).At(0, 0.6f, 0),
            Box(1.5f, 1.5f, 1, 0.1f).At(0, 3.1f, 0),
            Plate(Outline.Of(0.1f, (-0.8f, 0), (0.8f, 0), (0, 0.6f)), 0.9f, 0).At(0, 4.6f, 0)).Fade(0x6A3426, 0xB06A44, 0.6f),
        Plate(Outline.Circle(0.6f), 0.1f, 0).At(0, 3.85f, -0.54f).Paint(Cream, 0.5f),
        Box(0.09f, 0.46f, 0.06f, 0).At(0, 3.85f, -0.64f).Paint(Black),
        Box(0.34f, 0.09f, 0.06f, 0).At(0.14f, 3.82f, -0.64f).Paint(Black),
        Box(0.7f, 1.8f, 0.06f, 0).At(0, 0.95f, -0.42f).Paint(0x4A2820, 0.6f),
        isWhole
            ? Join(Tube(0.04f, new(0, 1.5f, -0.5f), new(0, 2.7f, -0.5f)), Plate(Outline.Circle(0.24f), 0.08f, 0).At(0, 1.4f, -0.5f)).Paint(Gold, 1.1f)
            : Plate(Outline.Circle(0.24f), 0.08f, 0).Tip(90).At(0.3f, 0.06f, -1.1f).Paint(Gold));

    // ---- bird cage -----------------------------------------------------------------------------------

    /// <param name="isWhole">With its bird.</param>
    public static Shape BirdCage(bool isWhole) => Join(
            Cylinder(0.6f, 0.12f),
            Tube(0.08f, new(0, 0, 0), new(0, 1.8f, 0)),
            Cylinder(1.05f, 0.2f).At(0, 1.8f, 0)).Paint(Gold, 0.9f)
        .Add(
            Around(8, 0, _ => Tube(0.045f, new(1, 1.9f, 0), new(1, 3.4f, 0), new(0.6f, 4.1f, 0), new(0, 4.3f, 0))).Paint(Cream, 0.6f),
            Torus(0.16f, 0.05f).Tip(90).At(0, 4.4f, 0).Paint(Gold, 1),
            isWhole ? Bird().At(0, 2.3f, 0) : new Shape());

    static Shape Bird() => Join(
        Ball(0.42f, 0.36f, 0.34f).Fade(0x2E7AD0, 0x5CB4F5, 0.3f),
        Ball(0.3f).At(-0.24f, 0.46f, -0.1f).Paint(0x5CB4F5, 0.3f),
        Cone(0.1f, 0.01f, 0.26f, 0).Lean(-90).At(-0.46f, 0.76f, -0.16f).Paint(0xFF9A2E),
        Box(0.7f, 0.1f, 0.24f, 0).Lean(-24).At(0.56f, 0.3f, 0).Paint(0x2E6AC0, 0.2f));

    // ---- rug with its cat ------------------------------------------------------------------------------

    public static Shape HearthRug() => Join(
        Box(3.9f, 0.08f, 2.8f, 0).Paint(Rose, 0),
        Box(3.4f, 0.1f, 2.3f, 0).Paint(Cream, 0),
        Box(3.1f, 0.12f, 2, 0).Paint(Mint, 0),
        Fringes(2.05f, 2.8f, Cream));

    public static Shape BrokenRug() =>
        Wreck.Of(Join(HearthRug().Scale(0.6f, 1, 1).At(-0.7f, 0, 0), Cylinder(0.36f, 2.8f, 0).Tip(-90).At(0.8f, 0.36f, -1.4f).Paint(Rose, 0)));

    /// <summary>It looks at the player, and waits for somebody to play with.</summary>
    public static Shape Cat() => Join(
        Join(
            Ball(0.62f, 0.62f, 0.66f),
            Ball(0.56f, 0.46f, 0.48f).At(0, 0.95f, -0.3f),
            Both(side => Cone(0.2f, 0.02f, 0.36f, 0).Lean(side * 14).At(side * 0.34f, 1.68f, -0.3f)),
            Horn(0.14f, 0.1f, new(0.45f, 0.2f, 0.4f), new(1, 0.3f, 0.5f), new(1.05f, 1.1f, 0.5f), new(0.8f, 1.6f, 0.5f))).Fade(0xE08030, 0xFFB05A, 0.1f),
        Many(3, i => Box(0.5f - i * 0.06f, 0.1f, 0.5f, 0.04f).Tip(-30 - i * 16).At(0, 1.1f - i * 0.26f, 0.3f + i * 0.14f)).Paint(0xA84E1E, 0),
        Many(3, i => Box(0.09f, 0.05f, 0.34f, 0).At((i - 1) * 0.17f, 1.82f - i % 2 * 0.01f, -0.4f)).Paint(0xA84E1E, 0),
        Ball(0.3f, 0.2f, 0.16f).At(0, 0.98f, -0.68f).Paint(Cream),
        Ball(0.36f, 0.4f, 0.2f).At(0, 0.2f, -0.52f).Paint(Cream),
        Both(side => Ball(0.18f, 0.13f, 0.24f).At(side * 0.24f, 0, -0.62f)).Paint(Cream),
        Both(side => Ball(0.08f, 0.11f, 0.05f).At(side * 0.22f, 1.34f, -0.76f)).Paint(Black, 0.9f),
        Ball(0.06f).At(0, 1.2f, -0.84f).Paint(0xE8607A)).Turn(-40).At(0, 0.1f, 0);

    /// <summary>Grandmother's knitting. One ball has rolled away, towards the cat.</summary>
    public static Shape Wool() => Join(
        Lathe(0, (0.95f, 0), (1.25f, 1), (1.05f, 1), (0, 0.6f)).Weigh(0xE0A060, 0.1f),
        Around(3, 0.5f, i => BallOfWool(new[] { Rose, Gold, 0x5FB8D0u }[i]).At(0, 0.7f, 0), 40),
        Both(side => Join(Cone(0.06f, 0.06f, 2, 0).Paint(Chrome, 1), Ball(0.15f).At(0, 1.9f, 0).Paint(Rose)).Lean(side * 28).At(side * 0.2f, 0.8f, 0.2f)),
        BallOfWool(Rose).At(-0.9f, 0, -1.7f),
        Tube(0.045f, new(-0.7f, 0.05f, -1.5f), new(0.2f, 0.05f, -1.9f), new(0.9f, 0.05f, -1.3f), new(1.1f, 0.9f, -0.4f)).Paint(Rose, 0));

    static Shape BallOfWool(uint colour) => Join(
        Ball(0.52f).Weigh(colour, 0),
        Many(3, i => Lathe(0, (0.53f, -0.05f), (0.53f, 0.05f)).Tip(50).Turn(i * 60).At(0, 0.52f, 0)).Paint(Palette.Mix(colour, 0xFFFFFF, 0.4f), 0));
}
