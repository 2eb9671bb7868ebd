using static Content.Models.Forms;
using static Content.Models.Items.Sweets;

namespace Content.Models.Items;

/// <summary>The first merge chain: from a single cherry to the royal cherries under their crowns.</summary>
public static class Cherries
{
    public static Shape Make(int level) => level switch
    {
        1 => Cherry(0.36f).Add(LeafAt(0.34f, 0, 12).At(0.16f, 1.12f, 0)),
        2 => Pair(),
        3 => Basket(),
        4 => Jam(),
        5 => Lemonade(),
        6 => Cupcake(),
        7 => Tart(),
        8 => Sundae(),

        9 => Join(
            Dish(0.72f), Tier(0.56f, 0.5f, 0xF7B8C8, Cream).At(0, 0.08f, 0),
            Around(7, 0.4f, _ => Whip(0.13f, 0.15f).Add(Cherry(0.1f, 0).At(0, 0.1f, 0)).At(0, 0.61f, 0)), Cherry(0.2f, 1.8f).At(0, 0.6f, 0)),

        10 => Join(
            Dish(0.82f), Tier(0.64f, 0.42f, Rose, Cream).At(0, 0.08f, 0), Tier(0.42f, 0.36f, 0xF7B8C8, 0xD42848).At(0, 0.53f, 0),
            Around(9, 0.54f, _ => Cherry(0.1f, 0).At(0, 0.52f, 0)), Around(6, 0.28f, _ => Whip(0.1f, 0.14f).At(0, 0.92f, 0)),
            Cherry(0.18f, 1.8f).At(0, 0.92f, 0)),

        11 => Join(
            Stand(0.74f), Tier(0.6f, 0.36f, 0xC8284A, Cream).At(0, 0.4f, 0), Tier(0.43f, 0.32f, Pink, 0xFFFFFF).At(0, 0.8f, 0),
            Tier(0.27f, 0.28f, 0xC8284A, Gold).At(0, 1.14f, 0),
            Around(10, 0.52f, i => (i % 2 == 0 ? Cherry(0.09f, 0) : Ball(0.06f).Paint(Gold, 1.2f)).At(0, 0.8f, 0)),
            Around(7, 0.35f, _ => Cherry(0.075f, 0).At(0, 1.15f, 0)), Cherry(0.17f, 1.6f).At(0, 1.44f, 0)),

        _ => Golden(),
    };

    static Shape Pair() => Join(
        Cherry(0.3f, 0).At(-0.3f, 0.04f, 0), Cherry(0.3f, 0).At(0.32f, 0, -0.06f),
        Horn(0.026f, 0.034f, new(-0.3f, 0.53f, 0), new(-0.16f, 0.85f, 0), new(0.06f, 1.08f, 0)).Paint(Stem),
        Horn(0.026f, 0.034f, new(0.32f, 0.48f, -0.06f), new(0.24f, 0.8f, 0), new(0.06f, 1.08f, 0)).Paint(Stem),
        LeafAt(0.46f, 0, 10).At(0.06f, 1.05f, 0), LeafAt(0.34f, 180, 20).At(0.06f, 1.05f, 0));

    static Shape Basket() => Join(
        Lathe(0.05f, (0, 0), (0.42f, 0), (0.56f, 0.42f), (0.5f, 0.42f), (0.4f, 0.1f))
            .PaintBy(p => ((int)(p.Y * 14) + (int)(MathF.Atan2(p.Z, p.X) * 5 + 20)) % 2 == 0 ? 0xE0A25Au : 0xC98440u),
        Torus(0.54f, 0.055f).At(0, 0.37f, 0).Paint(0xD08E48),
        Tube(0.045f, new(-0.54f, 0.4f, 0), new(-0.42f, 0.95f, 0), new(0, 1.18f, 0), new(0.42f, 0.95f, 0), new(0.54f, 0.4f, 0)).Paint(0xD08E48),
        Around(6, 0.3f, _ => Cherry(0.18f, 0).At(0, 0.34f, 0), 20), Cherry(0.2f, 1.6f).At(0, 0.48f, 0), LeafAt(0.3f, -30, 20).At(0.1f, 0.78f, -0.1f));

    static Shape Jam() => Join(
        Lathe(0.1f, (0, 0), (0.42f, 0), (0.42f, 0.66f), (0.32f, 0.78f), (0, 0.78f)).Fade(0x8E0F2E, 0xE33A50, 1.2f),
        Cylinder(0.37f, 0.14f, 0.05f).At(0, 0.78f, 0).PaintSectors(12, 0.3f, 0xFFFFFF, 0xF2638C),
        Lathe(0.03f, (0.36f, 0.78f), (0.49f, 0.7f), (0.36f, 0.82f)).Paint(0xFFF3F3),
        Box(0.46f, 0.34f, 0.04f, 0.02f).At(0, 0.2f, -0.42f).Paint(Cream), Cherry(0.1f, 1.4f).At(0, 0.25f, -0.45f));

    static Shape Lemonade() => Join(
        Lathe(0.05f, (0, 0), (0.28f, 0), (0.4f, 0.9f), (0.35f, 0.9f)).Fade(0xC41E48, 0xFFA36A, 1.3f),
        Cylinder(0.37f, 0.03f).At(0, 0.84f, 0).Paint(0xFFB98A, 0.8f),
        Box(0.2f, 0.2f, 0.2f).Turn(25).At(-0.08f, 0.78f, 0.05f).Paint(0xFFE9E0, 1),
        Tube(0.04f, new(0.05f, 0.5f, 0.1f), new(0.2f, 1.25f, 0.1f), new(0.38f, 1.34f, 0.1f)).PaintBy(p => (int)(p.Y * 12) % 2 == 0 ? 0xFFFFFFu : Rose),
        Plate(Outline.Circle(0.2f), 0.06f, 0.02f).At(-0.4f, 0.95f, -0.02f).Paint(0xFFC23A),
        Plate(Outline.Circle(0.155f), 0.07f, 0.01f).At(-0.4f, 0.95f, -0.025f).Paint(0xFFE88A), Cherry(0.13f, 2).At(0.05f, 0.86f, -0.24f));

    /// <summary>Three rings of cream, and a cherry.</summary>
    public static Shape Cupcake() => Join(
        Cone(0.34f, 0.5f, 0.46f, 0.04f).Pleat(14, 0.05f).Fade(0xC23A68, 0xFF86A8),
        Join(Ball(0.6f, 0.17f, 0.6f).At(0, 0.36f, 0), Ball(0.46f, 0.16f, 0.46f).At(0, 0.58f, 0), Ball(0.3f, 0.14f, 0.3f).At(0, 0.79f, 0))
            .Fade(0xF6C9B4, Cream, 0.4f),
        Cherry(0.21f, 1.6f).At(0, 0.97f, 0));

    static Shape Tart() => Join(
        Lathe(0.04f, (0, 0), (0.5f, 0), (0.64f, 0.24f), (0.55f, 0.26f), (0.5f, 0.18f), (0, 0.18f)).Pleat(18, 0.035f).Fade(Crust, Dough),
        Around(8, 0.4f, _ => Cherry(0.135f, 0).At(0, 0.16f, 0)), Around(4, 0.16f, _ => Cherry(0.13f, 0).At(0, 0.18f, 0)), Whip(0.2f, 0.3f).At(0, 0.34f, 0),
        Cherry(0.13f, 2).At(0, 0.56f, 0), LeafAt(0.24f, 200, 15).At(-0.1f, 0.5f, -0.15f));

    static Shape Sundae() => Join(
        Lathe(0.04f, (0, 0), (0.3f, 0), (0.28f, 0.05f), (0.07f, 0.1f), (0.07f, 0.26f), (0.4f, 0.46f), (0.52f, 0.74f), (0.46f, 0.74f))
            .Fade(0x9AD8EE, 0xE6F8FF, 1.3f),
        Ball(0.27f).At(-0.2f, 0.56f, 0).Paint(Pink), Ball(0.27f).At(0.2f, 0.56f, 0).Paint(Cream), Ball(0.28f).At(0, 0.76f, 0.04f).Paint(0xE2435F),
        Whip(0.26f, 0.3f).At(0, 1.16f, 0), Cherry(0.14f, 2).At(0, 1.36f, 0),
        Tube(0.05f, new(0.28f, 0.8f, 0.1f), new(0.5f, 1.45f, 0.1f)).PaintBy(p => (int)(p.Y * 14) % 2 == 0 ? Dough : Crust));

    static Shape Golden() => Join(
        Stand(0.72f), Around(10, 0.54f, i => Ball(0.085f).At(0, 0.38f, 0).Paint(i % 2 == 0 ? 0xFFFFFFu : 0xFF6A8Au, 1.1f)),
        Cherry(0.34f, 0, 0, 0xFF2A4E).At(-0.33f, 0.42f, -0.05f), Cherry(0.34f, 0, 0, 0xFF2A4E).At(0.36f, 0.42f, -0.12f),
        Tube(0.04f, new(-0.33f, 0.98f, -0.05f), new(-0.2f, 1.35f, 0), new(0.04f, 1.62f, 0)).Paint(Gold, 1.2f),
        Tube(0.04f, new(0.36f, 0.98f, -0.12f), new(0.28f, 1.3f, 0), new(0.04f, 1.62f, 0)).Paint(Gold, 1.2f),
        LeafAt(0.52f, 0, 8, 0xFFD23E).At(0.04f, 1.6f, 0), LeafAt(0.42f, 180, 16, 0xFFD23E).At(0.04f, 1.6f, 0),
        Crown(0.19f).Lean(-10).At(-0.36f, 1.0f, -0.06f), Crown(0.19f).Lean(10).At(0.4f, 1.0f, -0.12f),
        Sparkles((0.13f, -0.76f, 1.2f), (0.1f, 0.8f, 1.3f), (0.08f, -0.62f, 1.6f)));
}
