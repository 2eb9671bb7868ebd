using static Content.Models.Forms;
using static Content.Models.Rooms.RoomParts;
using static Content.Models.Rooms.VintageRoom;

namespace Content.Models.Rooms.Furniture;

/// <summary>The furniture of the parlour, each piece finished and broken.</summary>
public static class VintageFurniture
{
    const uint Walnut = 0x8A4A30, LightWood = 0xC07A4C, Black = 0x3A2838;

    // ---- to sit on -------------------------------------------------------------------------------

    public static Shape Armchair() => RoomParts.Sofa(1.9f, Rose, Walnut, 1.9f).Scale(1.35f);
    public static Shape Pillow() => Box(1, 0.8f, 0.4f, 0.19f).Tip(14).Weigh(Mint, 0.2f).At(0.1f, 1.2f, 0.1f);

    /// <summary>A spring looks out of the seat.</summary>
    public static Shape BrokenArmchair() => Wreck.Of(Armchair()
        .Lean(6).Add(Many(3, i => Torus(0.16f, 0.04f).At(0.1f, 1.2f + i * 0.2f, -0.2f)).Paint(0xC9D3E6, 0.4f)));

    public static Shape Sofa() => RoomParts.Sofa(4.2f, Mint, Walnut,
        1.8f).Scale(1.15f).Add(Both(side => Box(1, 0.8f, 0.4f, 0.19f).Tip(14).Weigh(side < 0 ? Rose : Gold, 0.2f)
        .At(side * 1.7f, 1, 0)));

    public static Shape BrokenSofa() => Wreck.Of(Join(RoomParts.Sofa(4.2f, Mint, Walnut, 1.8f).Scale(1.15f).Lean(-5),
        Box(1, 0.8f, 0.4f, 0.19f).Tip(70).At(1.9f, 0.1f, -1.3f).Paint(Rose)));

    public static Shape Stool() => Join(Legs(0.36f, 0.36f, 0.9f, 0.08f, Walnut), Cylinder(0.6f, 0.26f, 0.1f).At(0, 0.85f, 0).Weigh(Rose, 0.2f)).At(0, 0, -1.4f);

    // ---- gramophone --------------------------------------------------------------------------------

    /// <param name="isWhole">With its horn where it belongs.</param>
    public static Shape Gramophone(bool isWhole) => Join(
        Legs(0.5f, 0.5f, 0.7f, 0.08f, 0x7A4030), Box(1.3f, 0.5f, 1.3f, 0.08f).At(0, 0.65f, 0).Fade(Walnut, LightWood, 0.6f),
        Cylinder(0.5f, 0.07f).At(0, 1.15f, 0).Paint(Black, 0.9f), Cylinder(0.16f, 0.08f).At(0, 1.16f, 0).Paint(0xE8607A),
        Horn(0.06f, 0.1f, new(0.45f, 1.15f, 0.4f), new(0.45f, 1.7f, 0.45f), new(0.2f, 1.95f, 0.2f)).Paint(Gold, 1.2f),
        isWhole ? Trumpet().Tip(38).At(0.2f, 1.85f, 0.2f) : Trumpet().Tip(110).Turn(30).At(1.1f, 0.7f, -0.6f)).Scale(1.5f);

    static Shape Trumpet() => Lathe(0.02f, (0.08f, 0), (0.16f, 0.3f), (0.34f, 0.62f), (0.74f, 0.86f), (0.66f, 0.86f), (0.28f, 0.62f),
        (0.05f, 0.1f)).Fade(0xE58A12, 0xFFE27A, 1.2f);

    // ---- tea table -----------------------------------------------------------------------------------

    public static Shape TeaTable() => Join(Cylinder(1, 0.12f, 0.04f).At(0, 1.05f, 0), Cone(0.5f, 0.1f, 1.05f)).Paint(0xFFF6E8, 0.7f);

    public static readonly IReadOnlyList<Func<Shape>> Tea =
    [
        () => Items.Cherries.Make(9).Scale(0.8f).At(0, 1.17f, 0.1f),
        () => Both(side => Join(Cylinder(0.2f, 0.04f, 0).Paint(0xFFFFFF, 0.7f), Cone(0.09f, 0.15f, 0.2f, 0).At(0, 0.04f, 0).Paint(Rose, 0.7f)).At(side * 0.66f,
            1.17f, -0.4f)),
    ];

    // ---- on the walls ----------------------------------------------------------------------------------

    public static Shape Curtains() => Join(
        Window(3.2f, 3.8f, 0xBDE8FF, 0xFFF0C8, 0xFFFFFF).At(0, 4, 0), Tube(0.1f, new(-2.9f, 8.3f, -0.2f), new(2.9f, 8.3f, -0.2f)).Paint(Gold, 1),
        Both(side => Join(Many(3, i => Cone(0.3f, 0.26f, 5.2f, 0).At(side * (1.55f + i * 0.42f), 3.1f, -0.2f)).Weigh(Rose, 0.1f),
            Box(1.5f, 0.2f, 0.5f, 0.06f).At(side * 1.97f, 4.6f, -0.3f)
            .Paint(Gold, 0.8f))));

    /// <summary>One curtain hangs by a thread, the other has gone.</summary>
    public static Shape BrokenCurtains() => Wreck.Dusty(Join(
        Window(3.2f, 3.8f, 0x6E6A8E, 0x5A5470, 0xFFFFFF).At(0, 4, 0), Tube(0.1f, new(-2.9f, 8.3f, -0.2f), new(2.6f, 7.3f, -0.2f)).Paint(Gold),
        Many(3, i => Cone(0.34f, 0.2f, 4.2f, 0).At(-1.6f - i * 0.4f, 3.9f, -0.2f)).Lean(-6).Paint(Rose, 0)));

    public static Shape Pictures() => Join(
        Picture(2, 2.6f, Gold, 0xE79AA0, Cream).At(-1.9f, 4.6f, 0), Picture(1.6f, 1.6f, Gold, Mint, 0xFFE27A).At(0.5f, 5.6f, 0),
            Picture(1.5f, 2, Gold, 0x8FB4E8, 0xFFFFFF, 0x9AD08A).At(2.5f, 4.5f, 0));

    /// <summary>Painted china, in rows under the cornice of both walls.</summary>
    public static readonly IReadOnlyList<Func<Shape>> Plates =
        [.. Enumerable.Range(0, 9).Select(i => (Func<Shape>)(() => i < 5 ? OnRightWall(China(i), 8.4f - i * 1.75f, 9) : OnLeftWall(China(i), 18 - i * 1.9f,
            8.6f)))];

    static Shape China(int i) => Join(
        Plate(Outline.Circle(0.66f), 0.08f, 0).Paint(0xFFFFFF, 0.8f),
            Plate(Outline.Circle(0.46f), 0.08f, 0).At(0, 0, -0.1f).Paint(i % 2 == 0 ? Rose : Mint, 0.6f),
        Plate(Outline.Star(6, 0.3f, 0.14f, 0), 0.06f, 0).At(0, 0, -0.2f).Paint(Gold, 0.6f));

    // ---- machines ----------------------------------------------------------------------------------------

    /// <param name="isWhole">With the receiver on its fork.</param>
    public static Shape Telephone(bool isWhole) => Join(
        Cone(0.5f, 0.1f, 1.5f, 0).Paint(Walnut, 0.5f), Cylinder(0.8f, 0.12f).At(0, 1.45f, 0).Paint(LightWood, 0.5f),
        Cone(0.5f, 0.3f, 0.5f, 0.05f).At(0, 1.57f, 0).Fade(0xB04050, Rose, 0.9f),
            Plate(Outline.Circle(0.26f), 0.08f, 0).Tip(30).At(0, 1.84f, -0.42f).Paint(Cream, 0.7f),
        Tube(0.12f, new(-0.55f, 0, 0), new(-0.3f, 0.16f, 0), new(0.3f, 0.16f, 0),
            new(0.55f, 0, 0)).At(isWhole ? new(0, 2.12f, 0) : new(0.6f, 0.12f, -1)).Paint(0xC85060, 0.9f)).Scale(1.2f);

    public static Shape SewingMachine(bool isWhole) => Join(
        Both(side => Join(Box(0.14f, 1.5f, 0.14f, 0).Lean(side * 12).At(side * 0.9f, 0, 0), Box(0.9f, 0.12f, 0.3f, 0).At(side * 0.9f, 0, 0))).Paint(Black,
            0.8f),
        Box(2.8f, 0.18f, 1.2f).At(0, 1.45f, 0).Fade(Walnut, LightWood, 0.5f))
        .Add(isWhole
            ?
            [
                Join(Box(1.9f, 0.2f, 0.6f), Box(0.5f, 0.9f, 0.4f, 0.14f).At(0.6f, 0.2f, 0), Box(1.7f, 0.34f, 0.34f, 0.14f).At(0, 0.86f, 0),
                    Box(0.3f, 0.7f, 0.3f).At(-0.7f, 0.3f, 0)).At(0, 1.62f, 0)
                    .Paint(Black, 1), Cylinder(0.4f, 0.14f, 0).Lean(90).At(1.05f, 2.5f, 0).Paint(Gold, 1.1f),
                        Box(1.1f, 0.08f, 1, 0).At(-0.7f, 1.66f, -0.2f).Paint(Rose, 0),
            ]
            : [Box(1.9f, 0.34f, 0.5f, 0.14f).Lean(24).At(0.2f, 1.5f, 0).Paint(Black)]);

    public static Shape Television(bool isOn) => Join(
        Legs(0.9f, 0.4f, 0.9f, 0.1f, Walnut), Box(2.6f, 1.9f, 1.2f, 0.14f).At(0, 0.85f, 0).Fade(Walnut, LightWood, 0.6f),
        Box(1.7f, 1.4f, 0.1f, 0.05f).At(-0.3f, 1.1f, -0.6f).Fade(isOn ? 0x6AD0F0u : 0x4A4460u, isOn ? 0xD8F8FFu : 0x5A5470u, 0.4f, isOn ? 0.5f : 0),
        Many(2, i => Ball(0.13f).At(0.9f, 1.9f - i * 0.5f, -0.62f)).Paint(Gold, 1),
        isOn ? Both(side => Tube(0.04f, new(0, 2.7f, 0), new(side * 0.8f, 3.8f, 0))).Paint(0xC9D3E6, 1) : Tube(0.04f, new(0.2f, 0.05f, -1.2f),
            new(1.6f, 0.05f, -1)).Paint(0xC9D3E6));

    // ---- tall ones -----------------------------------------------------------------------------------------

    /// <param name="cups">How much china is left.</param>
    public static Shape Cabinet(int cups) => Join(
        Box(2.8f, 1.5f, 1, 0.08f).Fade(Walnut, LightWood, 0.5f), Both(side => Box(1.1f, 1, 0.1f, 0.03f).At(side * 0.62f, 0.25f, -0.5f)).Paint(0xD0906A, 0.5f),
        Box(2.6f, 2.6f, 0.2f, 0).At(0, 1.5f, 0.35f).Paint(0x7A4030, 0.2f),
            Both(side => Box(0.18f, 2.7f, 0.8f).At(side * 1.25f, 1.5f, 0)).Paint(LightWood, 0.5f),
        Many(3, i => Box(2.6f, 0.12f, 0.8f, 0).At(0, 1.5f + i * 0.86f, 0)).Paint(0xD0906A, 0.4f), Box(3, 0.3f, 1, 0.1f).At(0, 4.1f, 0).Paint(Walnut, 0.5f),
        Many(cups, i => Cone(0.16f, 0.26f, 0.42f, 0).At(-0.75f + i % 3 * 0.75f, 1.64f + i / 3 * 0.86f,
            -0.1f).Paint(new[] { 0xFFFFFFu, Rose, 0x9AD4E8u }[i % 3], 0.8f)));

    /// <param name="keys">White ones.</param>
    public static Shape Piano(int keys) => Join(
        Box(3.8f, 2.6f, 1, 0.08f).At(0, 0, 0.3f).Fade(0x6A3426, 0xA85A3A, 0.8f), Box(3.9f, 0.4f, 1.1f, 0.08f).At(0, 1.1f, -0.6f).Paint(Walnut, 0.8f),
        Both(side => Box(0.24f, 1.2f, 0.24f).At(side * 1.75f, 0, -0.95f)).Paint(Walnut, 0.7f), Box(4, 0.2f, 1.2f).At(0, 2.55f, 0.3f).Paint(0xA85A3A, 0.8f),
        Many(keys, i => Box(0.2f, 0.1f, 0.6f, 0).At(-1.56f + i * 0.24f, 1.48f, -0.8f)).Paint(0xFFFFFF, 0.8f),
            Box(1.2f, 0.9f, 0.06f, 0).Tip(-12).At(0, 1.6f, -0.3f).Paint(Cream, 0.1f),
        Both(side => Cylinder(0.09f, 0.5f, 0).At(side * 1.5f, 2.75f, 0.2f)).Paint(Gold, 1));

    public static Shape Clock(bool isWhole) => Join(
        Box(1.5f, 0.7f, 1, 0.08f), Box(1.1f, 2.6f, 0.8f, 0.06f).At(0, 0.6f, 0), Box(1.5f, 1.5f, 1, 0.1f).At(0, 3.1f, 0),
        Plate(Outline.Of(0.1f, (-0.8f, 0), (0.8f, 0), (0, 0.6f)), 0.9f, 0).At(0, 4.6f, 0)).Fade(0x6A3426, 0xB06A44, 0.6f)
        .Add(
            Plate(Outline.Circle(0.55f), 0.1f, 0).At(0, 3.85f, -0.54f).Paint(Cream, 0.5f), Box(0.08f, 0.42f, 0.06f, 0).At(0, 3.85f, -0.64f).Paint(Black),
                Box(0.7f, 1.8f, 0.06f, 0).At(0, 0.95f, -0.42f).Paint(0x4A2820, 0.6f),
            isWhole ? Join(Tube(0.04f, new(0, 1.5f, -0.5f), new(0, 2.7f, -0.5f)), Plate(Outline.Circle(0.24f), 0.08f, 0).At(0, 1.4f, -0.5f)).Paint(Gold, 1.1f)
                : Plate(Outline.Circle(0.24f), 0.08f, 0).Tip(90).At(0.3f, 0.06f, -1.1f).Paint(Gold));

    public static Shape BirdCage(bool isWhole) => Join(
        Cylinder(0.6f, 0.12f).Paint(Gold, 0.9f), Tube(0.08f, new(0, 0, 0), new(0, 2.2f, 0)).Paint(Gold, 0.9f),
            Cylinder(0.85f, 0.16f).At(0, 2.2f, 0).Paint(Gold, 0.9f),
        Around(8, 0, i => Tube(0.04f, new(0.8f, 2.3f, 0), new(0.8f, 3.4f, 0), new(0.5f, 3.95f, 0), new(0, 4.1f, 0))).Paint(0xFFE27A, 0.9f),
            Ball(0.14f).At(0, 4.05f, 0).Paint(Gold, 1))
        .Add(isWhole ? [Ball(0.3f, 0.26f, 0.24f).At(0, 2.7f, 0).Paint(0xFFE23A, 0.2f), Ball(0.2f).At(-0.2f, 3, 0).Paint(0xFFE23A, 0.2f),
            Cone(0.08f, 0.01f, 0.2f, 0).Lean(-90).At(-0.36f, 3.2f, 0).Paint(0xF2803C)] : []);

    // ---- hearth rug --------------------------------------------------------------------------------------------

    public static Shape HearthRug() => Rug(1.7f, Rose, Cream, Mint, Cream);

    /// <summary>Asleep, as always.</summary>
    public static Shape Cat() => Join(
        Ball(0.75f, 0.4f, 0.6f), Ball(0.46f, 0.42f, 0.42f).At(-0.6f, 0.1f, -0.25f),
            Both(side => Cone(0.13f, 0.02f, 0.24f, 0).At(-0.6f + side * 0.25f, 0.82f, -0.25f)),
        Horn(0.14f, 0.08f, new(0.65f, 0.15f, 0), new(0.5f, 0.15f, -0.6f), new(-0.1f, 0.15f, -0.72f))).Fade(0xC8783A, 0xF2A85A, 0.1f).At(0, 0.12f, 0);

    public static Shape BrokenRug() => Wreck.Of(Rug(1.7f, Rose, Cream, Mint, Cream).Scale(1, 1,
        0.55f).Add(Cylinder(0.3f, 3, 0).Lean(90).At(-1.5f, 0.3f, 0.8f).Paint(Rose, 0)));
}
