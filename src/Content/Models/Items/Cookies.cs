using static Content.Models.Forms;
using static Content.Models.Items.Sweets;

namespace Content.Models.Items;

/// <summary>The third merge chain: from a plain biscuit to the golden gingerbread castle.</summary>
public static class Cookies
{
    public static Shape Make(int level) => level switch
    {
        1 => ButterBiscuit(),

        2 => Upright(Biscuit(0.58f, 0.24f, 0xD99A52).Add(
            Many(9, i => Ball(0.09f, 0.07f, 0.08f).At(0.44f * MathF.Sqrt((i + 0.4f) / 9), 0.17f, 0).Turn(i * 137.5f).Paint(Chocolate, 0.8f)))),

        3 => JamHeart(),
        4 => GingerbreadMan(),
        5 => Detail.At(Detail.LargePicture, Doughnut),

        6 => Join(
            Macaron(Pink).At(-0.34f, 0, 0.1f), Macaron(Mint).At(0.34f, 0, 0.1f), Macaron(Lemon).At(0, 0, -0.3f), Macaron(Lilac).At(0, 0.36f, 0),
            LeafAt(0.24f, 10, 20).At(0.05f, 0.72f, 0), Cherry(0.11f, 0, colour: 0xF0507A).At(-0.03f, 0.7f, 0)),

        7 => StackWithMilk(),
        8 => Jar(),
        9 => House(0.8f).At(0, 0.08f, 0).Add(Dish(0.78f)),

        10 => House(0.9f, rich: true).At(0, 0.1f, 0).Add(
            Cylinder(0.88f, 0.1f, 0.04f).Fade(0xD8ECFA, 0xFFFFFF), Fir(0.5f).At(-0.62f, 0.08f, -0.15f), GingerbreadMan().Scale(0.3f).At(0.62f, 0.1f, -0.4f)),

        11 => Castle(golden: false),
        _ => Castle(golden: true),
    };

    /// <summary>Toothed and baked brown along its edge, with rows of holes.</summary>
    static Shape ButterBiscuit()
    {
        return Join(
            Both(side => Join(Many(6, i => Tooth(0.15f * (i - 2.5f), side * 0.33f)), Many(4, i => Tooth(side * 0.41f, 0.15f * (i - 1.5f)))))
                .Fade(0xA85A22, 0xD08A42),
            Plate(Outline.Card(0.84f, 0.68f, 0.08f), 0.2f, 0.07f).At(0, -0.34f, -0.03f).Fade(0xE8A050, 0xFFCF88),
            Many(12, i => Ball(0.034f, 0.034f, 0.02f).At(0.19f * (i % 4 - 1.5f), 0.2f * (i / 4 - 1) - 0.034f, -0.13f)).Paint(0xA8642E, 0))
            .Tip(-16).Lean(-12);

        static Shape Tooth(float x, float y) => Ball(0.09f).At(x, y - 0.09f, 0);
    }

    static Shape JamHeart()
    {
        var wavy = Outline.Star(12, 0.62f, 0.54f, 0.1f);
        return Join(
            Plate(wavy, 0.16f, 0.06f).At(0, 0, 0.17f).Paint(0xE0A055), Plate(Outline.Circle(0.54f), 0.2f, 0.05f).At(0, 0, 0.03f).Paint(0xD8284A, 1),
            Plate(wavy, 0.16f, 0.06f).At(0, 0, -0.1f).Fade(Crust, 0xF7C880),
            Plate(Outline.Heart(0.3f), 0.12f, 0.05f).At(0, 0, -0.16f).Paint(0xE8274A, 1.3f)).Tip(-16).At(0, 0.62f, 0);
    }

    static Shape Doughnut() => Upright(Join(
        Torus(0.38f, 0.23f).Fade(0xC9823E, 0xEDB368),
        Torus(0.38f, 0.235f).Warp(p => p with { Y = MathF.Max(p.Y, 0.27f + 0.04f * MathF.Sin(7 * MathF.Atan2(p.Z, p.X))) }).At(0, 0.015f, 0)
            .Paint(0xFF86B0, 0.9f),
        Many(26, i =>
        {
            float across = MathF.Sin(i * 2.1f);
            return Sprinkle(i).At(0.38f + 0.12f * across, 0.465f - 0.035f * MathF.Abs(across), 0).Turn(i * 360f / 26);
        })));

    static Shape StackWithMilk() => Join(
        Join(
            Cone(0.25f, 0.27f, 0.12f).Paint(0x9FD4F0, 1.2f),
            Cone(0.27f, 0.34f, 0.6f, 0.02f).At(0, 0.12f, 0).Fade(0xEFE6DA, 0xFFFFFF, 0.6f),
            Lathe(0, (0.34f, 0.72f), (0.37f, 0.95f), (0.34f, 0.95f), (0.32f, 0.72f)).Fade(0x9FD4F0, 0xD8F0FC, 1.2f),
            Tube(0.045f, new(0, 0.7f, 0), new(0.14f, 1.25f, 0)).Paint(Rose, 0.6f)).At(0.3f, 0, 0.2f),
        Many(4, i => Biscuit(0.4f, 0.18f, i % 2 == 0 ? 0xD99A52u : 0x9A5A38u)
            .Add(Around(7, 0.37f, _ => Ball(0.05f).At(0, 0.05f, 0).Paint(i % 2 == 0 ? Chocolate : Cream, 0.7f), i * 20))
            .At(-0.26f + 0.03f * (i % 2), i * 0.16f, -0.16f)),
        Whip(0.2f, 0.22f).At(-0.25f, 0.66f, -0.16f), Cherry(0.1f, 1.5f).At(-0.25f, 0.8f, -0.16f));

    static Shape Jar() => Join(
        Lathe(0.16f, (0, 0), (0.42f, 0), (0.58f, 0.42f), (0.42f, 0.82f)).Fade(0x2C86C8, 0x7CD0F5, 1.1f),
        Biscuit(0.42f, 0.1f, 0xD99A52).Add(Around(8, 0.3f, _ => Ball(0.05f).At(0, 0.07f, 0).Paint(Chocolate))).At(0, 0.72f, 0),
        Torus(0.44f, 0.05f).At(0, 0.76f, 0).Paint(0xFFFFFF, 0.9f),
        Upright(Biscuit(0.3f, 0.12f, 0xD99A52).Add(Around(5, 0.18f, _ => Ball(0.05f).At(0, 0.09f, 0).Paint(Chocolate)))).Lean(-14).At(-0.1f, 0.48f, 0.12f),
        Upright(Biscuit(0.3f, 0.12f, 0x9A5A38).Add(Around(5, 0.18f, _ => Ball(0.05f).At(0, 0.09f, 0).Paint(Cream)))).Lean(14).At(0.1f, 0.48f, 0.14f),
        GingerbreadMan().Scale(0.5f).At(0, 0.62f, -0.1f), Plate(Outline.Heart(0.22f), 0.08f, 0.03f).At(0, 0.42f, -0.56f).Paint(0xFFFFFF, 0.8f));

    public static Shape GingerbreadMan()
    {
        return Join(
            Plate(Outline.Circle(0.3f), 0.21f, 0.09f).At(0, 0.98f, 0), Limb(0, 0.52f, 0.2f, 0.28f, 0),
            Both(side => Join(Limb(side * 0.26f, 0.62f, 0.11f, 0.27f, side * -55), Limb(side * 0.15f, 0.2f, 0.12f, 0.26f, side * -14))))
            .Fade(0xA5622C, 0xD08A48, 0.3f).Add(
                Dot(-0.1f, 1.03f, 0.04f, 0x4A2418), Dot(0.1f, 1.03f, 0.04f, 0x4A2418), Dot(0, 0.62f, 0.05f, Red), Dot(0, 0.46f, 0.05f, 0x3CB36A),
                Tube(0.02f, new(-0.1f, 0.92f, -0.11f), new(0, 0.86f, -0.115f), new(0.1f, 0.92f, -0.11f)).Paint(0xFFFFFF),
                Both(side => Join(Icing(side * 0.26f, 0.62f, side * -55), Icing(side * 0.15f, 0.2f, side * -14))).Paint(0xFFFFFF));

        Shape Limb(float x, float y, float w, float h, float lean) =>
            Plate(Outline.Of(0.14f, (-w, -h), (w, -h), (w, h), (-w, h)), 0.2f, 0.08f).Lean(lean).At(x, y, 0);

        // Across the end of a limb.
        Shape Icing(float x, float y, float lean) => Tube(0.022f, new(-0.07f, -0.14f, -0.1f), new(0.07f, -0.14f, -0.1f)).Lean(lean).At(x, y, 0);

        Shape Dot(float x, float y, float radius, uint colour) => Ball(radius, radius, radius * 0.6f).At(x, y - radius, -0.11f).Paint(colour, 1);
    }

    static Shape House(float size, bool rich = false, bool golden = false)
    {
        uint wall = golden ? Gold : 0xC9843Fu;
        var house = Join(
            Plate(Outline.Of(0.03f, (-0.42f, 0), (0.42f, 0), (0.42f, 0.46f), (0, 0.92f), (-0.42f, 0.46f)), 0.8f, 0.03f)
                .Fade(Palette.Mix(wall, 0x7A3A18, 0.4f), wall, golden ? 1.1f : 0.3f),
            Both(Roof), Plate(Outline.Card(0.22f, 0.34f, 0.1f), 0.06f).At(0, 0.02f, -0.41f).Paint(0x7A3A28),
            Ball(0.02f).At(0.06f, 0.16f, -0.45f).Paint(Gold, 1), Plate(Outline.Heart(0.1f), 0.06f).At(0, 0.6f, -0.42f).Paint(Red, 1),
            Both(side => Box(0.17f, 0.17f, 0.04f, 0.02f).At(side * 0.26f, 0.2f, -0.41f).Paint(Lemon, 0.5f, 0.4f)));
        if (rich) house.Add(Cylinder(0.09f, 0.36f).At(0.26f, 0.66f, 0.2f).Paint(Rose), Ball(0.12f, 0.08f, 0.12f).At(0.26f, 0.98f, 0.2f).Paint(Cream));
        return house.Scale(size);

        Shape Roof(int side) => Join(
            Box(0.74f, 0.09f, 0.98f, 0.04f).Paint(Cream, 0.5f),
            Many(9, i => Ball(0.07f, 0.05f, 0.07f).Paint(Rainbow[i % 6], 1).At(-0.24f + i % 3 * 0.24f, 0.06f, -0.32f + i / 3 * 0.32f)),
            Many(6, i => Ball(0.075f).At(-0.35f, -0.06f, -0.42f + i * 0.168f).Paint(Cream, 0.5f)))
            .Scale(side, 1, 1).Lean(side * 48).At(side * 0.26f, 0.66f, 0);
    }

    static Shape Castle(bool golden)
    {
        uint wall = golden ? Gold : 0xCB8844u, roof = golden ? 0x7C4FD8u : 0xE8506Eu;
        var castle = Join(
            Stand(0.84f, golden ? Gold : 0xF3E0FFu), House(0.72f, golden: golden).At(0, 0.4f, -0.16f),
            Both(side => Tower(0.16f, 0.62f).At(side * 0.52f, 0.4f, -0.12f)), Tower(0.2f, 1.0f).At(0, 0.4f, 0.34f),
            Around(14, 0.7f, i => Ball(0.055f).At(0, 0.39f, 0).Paint(golden ? Rainbow[i % 6] : i % 2 == 0 ? Red : 0xFFFFFFu, 1)));
        return golden
            ? castle.Add(Crown(0.2f).At(0, 1.72f, 0.34f), Sparkles((0.13f, -0.66f, 1.62f), (0.1f, 0.66f, 1.5f), (0.08f, 0.42f, 1.85f)))
            : castle;

        Shape Tower(float radius, float height) => Join(
            Cylinder(radius, height, 0.03f).Fade(Palette.Mix(wall, 0x7A3A18, 0.35f), wall, golden ? 1.1f : 0.3f),
            Around(8, radius * 0.98f, _ => Ball(radius * 0.2f).At(0, height - radius * 0.2f, 0).Paint(Cream, 0.5f)),
            Cone(radius * 1.35f, 0.01f, radius * 2.1f, 0.03f).At(0, height, 0).Fade(Palette.Mix(roof, 0x401060, 0.3f), roof, 0.8f),
            Ball(radius * 0.22f).At(0, height + radius * 2, 0).Paint(Gold, 1.2f),
            Box(radius * 0.5f, radius * 0.8f, 0.04f, 0.03f).At(0, height * 0.55f, -radius).Paint(Lemon, 0.5f, 0.5f));
    }

    // ---- parts -----------------------------------------------------------------------------

    static Shape Upright(Shape lying) => lying.Tip(62).At(0, 0.52f, 0);

    static Shape Biscuit(float radius, float height, uint colour) => Cylinder(radius, height, height * 0.45f).Warp(p =>
    {
        float angle = MathF.Atan2(p.Z, p.X), swell = 1 + 0.02f * MathF.Sin(5 * angle + 1) + 0.015f * MathF.Sin(9 * angle);
        return new(p.X * swell, p.Y, p.Z * swell);
    }).Fade(Palette.Mix(colour, 0x8A4A1E, 0.45f), Palette.Mix(colour, 0xFFE3A8, 0.25f), 0.2f);

    static Shape Macaron(uint colour) => Join(
        Lathe(0.08f, (0, 0), (0.26f, 0), (0.3f, 0.13f), (0, 0.13f)).Paint(Palette.Mix(colour, 0xA05060, 0.15f), 0.4f),
        Cylinder(0.26f, 0.08f, 0.02f).At(0, 0.12f, 0).Paint(Cream),
        Lathe(0.1f, (0, 0), (0.3f, 0), (0.25f, 0.17f), (0, 0.19f)).At(0, 0.19f, 0).Paint(colour, 0.5f));

    static Shape Fir(float height) =>
        Many(3, i => Cone(height * (0.42f - 0.1f * i), 0.01f, height * 0.5f, 0.02f).At(0, height * 0.26f * i, 0).Fade(0x2F9A5A, 0x7CD87A))
            .Add(Star(height * 0.14f).At(0, height * 0.98f, 0));
}
