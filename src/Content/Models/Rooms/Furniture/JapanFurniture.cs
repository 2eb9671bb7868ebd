using static Content.Models.Forms;
using static Content.Models.Rooms.JapanRoom;

namespace Content.Models.Rooms.Furniture;

/// <summary>The furniture of the tea house, each piece finished and broken.</summary>
public static class JapanFurniture
{
    const uint Blue = 0x5C9AE0, DeepBlue = 0x2F5A9A, Bark = 0x8A5640, Pearl = 0xFFE3A8;

    // ---- paper lamp --------------------------------------------------------------------------

    public static Shape Lamp() => Join(
        Box(1.1f, 0.2f, 1.1f).Paint(DarkWood, 0.3f),
        Box(0.9f, 2.5f, 0.9f, 0).At(0, 0.2f, 0).Fade(0xFFB65C, 0xFFF0C0, 0, 0.6f),
        Frame(),
        Box(1.1f, 0.16f, 1.1f).At(0, 2.66f, 0).Paint(DarkWood, 0.3f));

    /// <summary>Its light is out, its lid lies beside it.</summary>
    public static Shape BrokenLamp() => Wreck.Of(Join(
        Join(Box(1.1f, 0.2f, 1.1f).Paint(DarkWood), Box(0.86f, 1.5f, 0.86f, 0).At(0, 0.2f, 0).Paint(Paper, 0), Frame()).Lean(6),
        Box(1.1f, 0.16f, 1.1f).Tip(62).Turn(25).At(0.9f, 0.45f, -0.75f).Paint(DarkWood)));

    static Shape Frame() => Join(
        Corners(0.46f, 0.46f, () => Box(0.12f, 2.6f, 0.12f, 0.03f)),
        Box(0.98f, 0.08f, 0.98f, 0).At(0, 1.1f, 0), Box(0.98f, 0.08f, 0.98f, 0).At(0, 1.9f, 0)).Paint(DarkWood, 0.3f);

    // ---- tea table ---------------------------------------------------------------------------

    public static Shape TeaTable() => Join(TableTop(), Corners(1.35f, 0.65f, TableLeg));

    public static readonly IReadOnlyList<Func<Shape>> TeaSet =
    [
        () => Teapot().At(-0.3f, 0.96f, 0),
        () => Join(Cup().At(0.75f, 0.96f, -0.4f), Cup().At(1.05f, 0.96f, 0.3f)),
        () => Join(
            Box(0.6f, 0.06f, 1.6f, 0).Paint(0x3A4F8E, 0.6f),
            Box(0.07f, 0.07f, 1.7f, 0).At(0, 0.2f, -0.1f).Paint(LightWood, 0),
            Many(3, i => Ball(0.19f).At(0, 0.06f, -0.2f + i * 0.34f).Paint(new[] { 0xFFB3C8u, 0xFFFFFFu, 0xA8DC8Au }[i], 0.3f))).At(-1.2f, 0.96f, 0),
        () => Cushion(Lacquer).Turn(12).At(-2.8f, 0, -0.2f),
    ];

    /// <summary>One side has sunk to the ground, the teapot has rolled away.</summary>
    public static Shape BrokenTeaTable() => Wreck.Of(Join(
        Join(TableTop(), TableLeg().At(-1.35f, 0, -0.65f), TableLeg().At(-1.35f, 0, 0.65f)).At(1.7f, -0.72f, 0).Lean(12).At(-1.7f, 0.72f, 0),
        TableLeg().Lean(90).Turn(30).At(0.6f, 0.15f, -1.5f),
        Teapot().Lean(100).At(-0.9f, 0.42f, -1.6f)));

    static Shape TableTop() => Box(3.4f, 0.24f, 2.0f, 0.11f).At(0, 0.72f, 0).Fade(0xA0522E, 0xD98A50, 0.6f);
    static Shape TableLeg() => Box(0.3f, 0.76f, 0.3f, 0.08f).Paint(0x8A4A30, 0.4f);

    static Shape Teapot() => Join(
        Ball(0.42f, 0.34f, 0.42f).Fade(0x2F7A62, 0x6CCBA4, 1),
        Ball(0.09f).At(0, 0.64f, 0).Paint(0xFFE08A, 0.8f),
        Horn(0.1f, 0.05f, new(0.35f, 0.19f, 0), new(0.54f, 0.34f, 0), new(0.62f, 0.56f, 0)).Paint(0x5CBB94, 1),
        Tube(0.045f, new(-0.32f, 0.54f, 0), new(-0.2f, 0.94f, 0), new(0.2f, 0.94f, 0), new(0.32f, 0.54f, 0)).Paint(Wood));

    static Shape Cup() => Join(
        Lathe(0.02f, (0.13f, 0), (0.19f, 0.26f), (0.15f, 0.26f)).Paint(0xFFF6E6, 0.8f),
        Cylinder(0.15f, 0.02f, 0).At(0, 0.19f, 0).Paint(0x9CCB5A));

    // ---- cushions ----------------------------------------------------------------------------

    public static Shape Cushions() => Cushion(Indigo);
    public static Shape SecondCushion() => Cushion(0xE8A23C).Turn(-40).At(2.1f, 0, 0.7f);

    /// <summary>Flat and thrown about.</summary>
    public static Shape BrokenCushions() =>
        Wreck.Of(Join(Cushion(Indigo).Scale(1, 0.5f, 1), Cushion(0xE8A23C).Scale(1, 0.6f, 1).Lean(-24).Turn(-40).At(1.5f, 0.42f, 0.7f)));

    static Shape Cushion(uint colour) => Join(
        Box(1.7f, 0.42f, 1.7f, 0.2f).Warp(p => p with { Y = p.Y * (1.15f - 0.22f * (p.X * p.X + p.Z * p.Z)) })
            .Fade(Palette.Mix(colour, 0x301040, 0.3f), colour, 0.1f),
        Ball(0.1f, 0.05f, 0.1f).At(0, 0.44f, 0).Paint(Pearl),
        Corners(0.8f, 0.8f, () => Ball(0.09f).At(0, 0.1f, 0).Paint(Pearl)));

    // ---- bonsai in blossom -------------------------------------------------------------------

    public static Shape Bonsai() => Join(Stand(), Pot(), Branches());

    public static readonly IReadOnlyList<Func<Shape>> Blossoms =
    [
        () => Blossom(0.62f).At(-0.95f, 2.65f, 0),
        () => Blossom(0.58f).At(0.92f, 2.7f, 0),
        () => Blossom(0.82f).At(0.08f, 3.2f, 0),
    ];

    /// <summary>Bare, with a few last petals on the ground.</summary>
    public static Shape BrokenBonsai() => Wreck.Of(Join(
        Stand(),
        Join(Pot(), Branches()).At(0, -1.32f, 0).Lean(6).At(0, 1.32f, 0),
        Many(5, i => Ball(0.14f, 0.04f, 0.1f).At(-1.2f + i * 0.6f, 0, -1.1f - i * 7 % 3 * 0.2f).Paint(0xFFB4CB, 0))));

    static Shape Stand() => Join(
        Box(2.3f, 0.22f, 1.7f, 0.08f).At(0, 1.1f, 0).Fade(Lacquer, 0xE8645A, 0.7f),
        Corners(0.9f, 0.6f, () => Box(0.24f, 1.15f, 0.24f, 0.06f).Paint(0x9A2C34, 0.6f)));

    static Shape Pot() => Join(
        Lathe(0.06f, (0, 0), (0.62f, 0), (0.85f, 0.46f), (0.74f, 0.46f), (0.7f, 0.36f)).Scale(1, 1, 0.7f).At(0, 1.32f, 0).Fade(DeepBlue, Blue, 0.9f),
        Ball(0.74f, 0.12f, 0.5f).At(0, 1.58f, 0).Paint(Moss, 0));

    static Shape Branches() => Join(
        Horn(0.2f, 0.09f, new(0, 1.7f, 0), new(0.25f, 2.2f, 0), new(-0.2f, 2.7f, 0), new(0.1f, 3.3f, 0)).Fade(0x6A3E2E, 0x9C6446, 0.1f),
        Horn(0.1f, 0.05f, new(0.1f, 2.4f, 0), new(-0.5f, 2.7f, 0), new(-0.9f, 2.75f, 0)).Paint(Bark, 0.1f),
        Horn(0.1f, 0.05f, new(-0.1f, 2.6f, 0), new(0.5f, 2.75f, 0), new(0.85f, 2.8f, 0)).Paint(Bark, 0.1f));

    static Shape Blossom(float radius) => Many(9, i => Ball(radius * 0.46f, radius * 0.32f, radius * 0.46f)
        .At(radius * 0.64f * MathF.Sqrt(i / 8f), radius * (0.28f - 0.24f * i / 8f), 0).Turn(i * 137.5f)
        .Fade(0xE8749C, i % 3 == 0 ? 0xFFD3E0u : 0xFFB4CBu, 0.05f));

    // ---- chest of drawers ----------------------------------------------------------------------

    public static Shape Chest() => ChestBody().Add(Many(6, i => Drawer().At(DrawerX(i), DrawerY(i), -0.45f)));

    /// <summary>One drawer hangs out, one has gone and its front lies on the floor.</summary>
    public static Shape BrokenChest() => Wreck.Of(ChestBody().Add(Many(6, i => i switch
    {
        3 => Box(1.3f, 0.66f, 0.1f, 0).At(DrawerX(i), DrawerY(i), -0.72f).Paint(0x3A2228, 0),
        4 => Drawer().Tip(14).At(DrawerX(i), DrawerY(i) - 0.08f, -0.95f),
        _ => Drawer().At(DrawerX(i), DrawerY(i), -0.45f),
    })).Lean(-5).Add(Box(1.3f, 0.66f, 0.1f, 0.02f).Tip(-70).Turn(20).At(1.5f, 0.06f, -1.9f).Paint(0xD98F56)));

    static Shape ChestBody() =>
        Join(Box(3.0f, 2.5f, 1.5f, 0.08f).Fade(0x8A4A30, 0xB8683E, 0.4f), Box(3.2f, 0.2f, 1.7f, 0.06f).At(0, 2.45f, 0).Paint(DarkWood, 0.4f));

    static Shape Drawer() => Join(Box(1.32f, 0.68f, 0.7f).Paint(0xD98F56, 0.4f), Torus(0.14f, 0.035f).Tip(90).At(0, 0.36f, -0.38f).Paint(0x4A4A5A, 0.8f));
    static float DrawerX(int i) => i % 2 == 0 ? -0.72f : 0.72f;
    static float DrawerY(int i) => 0.16f + i / 2 * 0.77f;

    // ---- folding screen ------------------------------------------------------------------------

    public static Shape FoldingScreen() => Many(4, ScreenPanel);

    /// <summary>One panel has come off and leans against the others.</summary>
    public static Shape BrokenFoldingScreen() =>
        Wreck.Of(Join(ScreenPanel(0), ScreenPanel(1), ScreenPanel(3), ScreenPanel(0).At(1.55f, 0, 0).Turn(-24).Lean(-24).Tip(-10).At(1.5f, 0.2f, -0.9f)));

    static Shape ScreenPanel(int i) => Join(
        Box(1.1f, 3.4f, 0.1f, 0.03f).Paint(DarkWood, 0.4f),
        Box(0.94f, 3.22f, 0.14f, 0).At(0, 0.09f, 0).Fade(0xF7C65A, 0xFFE9A8, 0.4f, 0.05f),
        Many(4, k => Plate(Outline.Star(5, 0.2f, 0.12f, 0), 0.05f).At(-0.2f + (i + k) % 3 * 0.22f, 0.7f + k * 0.7f, -0.08f)
            .Paint(k % 2 == 0 ? 0xF2638Cu : 0xFFFFFFu, 0.2f)),
        Horn(0.05f, 0.02f, new(-0.4f, 0.2f + i * 0.1f, -0.08f), new(0, 1.3f, -0.08f), new(0.35f, 2.6f, -0.08f)).Paint(0x7A4A38))
        .Turn(i % 2 == 0 ? 24 : -24).At(-1.55f + i * 1.03f, 0, 0);

    // ---- kimono on its stand -------------------------------------------------------------------

    public static Shape Kimono() => Join(
        KimonoStand(),
        Plate(Robe(), 0.2f, 0.08f).At(0, 0.15f, 0).Fade(0x8A4FC8, 0xF57AB0, 0.1f),
        Box(1.36f, 0.5f, 0.3f, 0.08f).At(0, 1.5f, 0).Paint(0xFFC53A, 0.3f),
        Both(side => Box(0.16f, 1.2f, 0.24f, 0).Lean(side * 20).At(side * 0.02f, 1.95f, -0.03f)).Paint(0xFFF8EE, 0.1f),
        Join(new[] { (-1.35f, 2.3f), (1.35f, 2.2f), (-0.4f, 0.4f), (0.1f, 0.85f), (0.45f, 0.35f), (-0.35f, 1.25f), (0.4f, 1.3f) }
            .Select(p => Plate(Outline.Star(5, 0.17f, 0.1f, 0), 0.06f).At(p.Item1, p.Item2 + 0.1f, -0.11f).Paint(0xFFF0D8)))).Scale(0.92f, 1.2f, 0.92f);

    /// <summary>The robe has slipped off and lies in front.</summary>
    public static Shape BrokenKimono() => Wreck.Of(Join(
        KimonoStand().Lean(-5),
        Plate(Robe(), 0.2f, 0.08f).Tip(-80).Turn(12).At(0.3f, 0.2f, -3.2f).Paint(0xB86FC0, 0.1f)).Scale(0.92f));

    static Shape KimonoStand() => Join(
        Tube(0.08f, new(-2, 3.1f, 0.15f), new(2, 3.1f, 0.15f)),
        Both(side => Join(Box(0.16f, 3.2f, 0.16f, 0.04f).At(side * 1.85f, 0, 0.15f), Box(0.2f, 0.14f, 1.1f).At(side * 1.85f, 0, 0.1f)))).Paint(DarkWood, 0.4f);

    static System.Numerics.Vector2[] Robe() => Outline.Of(
        0.12f, (-0.75f, 0), (0.75f, 0), (0.62f, 1.9f), (1.7f, 1.7f), (1.75f, 2.9f), (0.4f, 3.05f), (0, 2.75f), (-0.4f, 3.05f), (-1.75f, 2.9f), (-1.7f, 1.7f),
        (-0.62f, 1.9f));

    // ---- stone lantern with a plant behind it ----------------------------------------------------

    public static Shape StoneLantern() => Join(LanternFoot(), LanternLight(), LanternRoof().At(0, 2.75f, 0), Bamboo().At(2.4f, 0, 1.6f));

    public static Shape BrokenStoneLantern() => Wreck.Of(Join(LanternFoot(), LanternRoof().Lean(115).At(1.2f, 0.75f, -0.7f)));

    static Shape LanternFoot() => Join(
        Box(1.5f, 0.3f, 1.5f, 0.06f),
        Cone(0.4f, 0.3f, 1.3f).At(0, 0.3f, 0),
        Box(1.3f, 0.24f, 1.3f, 0.06f).At(0, 1.55f, 0),
        Corners(0.44f, 0.44f, () => Box(0.2f, 1, 0.2f, 0).At(0, 1.75f, 0))).Fade(0x7E8292, 0xB4B8C6, 0.1f);

    static Shape LanternLight() => Box(0.8f, 0.96f, 0.8f, 0).At(0, 1.78f, 0).Fade(0xFFB04A, 0xFFE9A0, 0, 0.7f);

    /// <summary>Like that of a temple: the corners are drawn out and turned up.</summary>
    static Shape LanternRoof() => Join(
        Box(2, 0.16f, 2, 0),
        Many(3, i => Box(1.7f - i * 0.5f, 0.2f, 1.7f - i * 0.5f, 0).At(0, 0.14f + i * 0.17f, 0)),
        Ball(0.2f, 0.24f, 0.2f).At(0, 0.62f, 0))
        .Warp(p => p with { Y = p.Y + 0.34f * MathF.Pow(MathF.Abs(p.X * p.Z), 1.5f) }).Fade(0x8A90A4, 0xC4C8D6, 0.1f);

    // ---- bamboo --------------------------------------------------------------------------------

    public static Shape Bamboo() => BambooPot()
        .Add(Many(4, i => Stalk(5).Add(Many(5, k => BambooLeaf(0x6CBF58).Turn(k * 75 + i * 20).At(0, 2.0f + k * 0.32f, 0)))
        .Scale(0.8f + i % 3 * 0.14f).Lean(i * 6 - 9).At(MathF.Sin(i * 2.5f) * 0.32f, 0.7f, MathF.Cos(i * 2.5f) * 0.32f)));

    /// <summary>Two bent stalks are left.</summary>
    public static Shape BrokenBamboo() => Wreck.Of(BambooPot().Add(
        Stalk(3).Lean(-16).At(-0.2f, 0.7f, 0),
        Stalk(4).Add(BambooLeaf(0xC9A860).Turn(40).At(0, 2.4f, 0), BambooLeaf(0xC9A860).Turn(190).At(0, 2.8f, 0)).Lean(26).At(0.2f, 0.7f, 0)));

    static Shape BambooPot() => Box(1.2f, 0.9f, 1.2f, 0.1f).Fade(DeepBlue, Blue, 0.8f);
    static Shape Stalk(int joints) => Many(joints, k => Cone(0.08f, 0.11f, 0.72f, 0).At(0, k * 0.72f, 0).Fade(0x5C9A4A, 0xA6D872, 0.5f));
    static Shape BambooLeaf(uint colour) => Items.Sweets.LeafAt(0.95f, 0, 12, colour);

    // ---- lucky cat on its cushion ----------------------------------------------------------------

    public static Shape LuckyCat() => Join(Cushion(0xE8705A).Turn(30), Cat().Scale(1.25f).At(0, 0.42f, 0));

    /// <summary>It has toppled over, and sleeps on with its head on the cushion.</summary>
    public static Shape BrokenLuckyCat() => Wreck.Of(Join(
        Cushion(0xE8705A).Scale(1, 0.6f, 1).Turn(30).At(-0.3f, 0, 0),
        Cat().Scale(1.25f).At(0, -0.6f, 0).Lean(-78).Tip(-20).Turn(5).At(0.65f, 0.7f, 0)));

    static Shape Cat()
    {
        const uint fur = 0xFFF8EE;
        return Join(
            Ball(0.55f, 0.52f, 0.48f).Paint(fur),
            Ball(0.5f, 0.42f, 0.45f).At(0, 0.74f, 0).Paint(fur),
            Ball(0.15f, 0.36f, 0.15f).Lean(-12).At(-0.48f, 0.72f, -0.1f).Paint(fur),
            Ball(0.14f, 0.26f, 0.14f).Lean(-30).At(0.4f, 0.2f, -0.26f).Paint(fur),
            Torus(0.36f, 0.07f).At(0, 0.72f, 0).Paint(Lacquer, 0.4f),
            Ball(0.11f).At(0, 0.62f, -0.42f).Paint(0xFFC53A, 1.2f),
            Ball(0.05f, 0.035f, 0.03f).At(0, 1.1f, -0.45f).Paint(0xFF7A8A),
            Both(side => Join(
                Ball(0.2f, 0.12f, 0.24f).At(side * 0.26f, 0, -0.34f).Paint(fur),
                Cone(0.17f, 0.03f, 0.26f, 0.04f).Lean(side * 18).At(side * 0.28f, 1.42f, 0).Paint(side < 0 ? 0xF2A05Au : fur),
                Cone(0.09f, 0.02f, 0.16f, 0.02f).Lean(side * 18).At(side * 0.28f, 1.44f, -0.1f).Paint(0xFF9EAE),
                Tube(0.026f, new(side * 0.26f, 1.19f, -0.38f), new(side * 0.18f, 1.25f, -0.42f), new(side * 0.1f, 1.19f, -0.44f)).Paint(0x3A2228),
                Tube(0.02f, new(side * 0.12f, 1.06f, -0.43f), new(side * 0.06f, 1.02f, -0.45f), new(0, 1.07f, -0.455f)).Paint(0x6A3A3A))));
    }
}
