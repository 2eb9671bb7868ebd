using System.Numerics;
using static Content.Models.Forms;
using static Content.Models.Items.Sweets;

namespace Content.Models.Items;

/// <summary>The second merge chain: from a drop of sugar to the candy palace.</summary>
public static class Candies
{
    public static Shape Make(int level) => level switch
    {
        1 => Ball(0.5f, 0.3f, 0.5f).PaintSectors(6, 0.9f, 0xFFFFFF, Sky).Warp(p => Twist(p, 2.4f)).Tip(52),
        2 => Wrapped(),

        3 => Join(
            Lolly(0.46f, Rose, 0xFFF3F8).At(0, 0.55f, 0), Tube(0.045f, new(0, 0, 0), new(0, 0.6f, 0)).Paint(0xE8B070), Bow(0.3f, Sky).At(0, 0.34f, -0.1f)),

        4 => Join(
            Cane(Red).Lean(18).At(-0.14f, 0, 0), Cane(0x35B36A).Scale(-1, 1, 1).Lean(-18).At(0.14f, 0, 0.12f), Bow(0.5f, Gold).At(0, 0.3f, -0.16f)),

        5 => GummyBear(),
        6 => Jar(),
        7 => CottonCandy(),
        8 => HeartBox(),
        9 => GumballMachine(),
        10 => Carousel(),
        11 => Palace(golden: false),
        _ => Palace(golden: true),
    };

    static Shape Wrapped() => Join(
        Ball(0.34f, 0.38f, 0.34f).PaintSectors(12, 0.9f, 0xFFF3F8, Rose).Warp(p => Twist(p with { Y = p.Y - 0.38f }, 1.6f) with { Y = p.Y })
            .Lean(90).At(-0.38f, 0.42f, 0),
        Fan().Lean(90).At(0.32f, 0.42f, 0), Fan().Lean(-90).At(-0.32f, 0.42f, 0)).Lean(-20);

    static Shape GummyBear() => Join(
        Ball(0.34f, 0.36f, 0.28f), Ball(0.27f, 0.25f, 0.25f).At(0, 0.58f, 0), Both(side => Join(
            Ball(0.1f).At(side * 0.2f, 0.92f, 0), Ball(0.12f, 0.16f, 0.12f).Lean(side * -35).At(side * 0.34f, 0.3f, -0.12f),
            Ball(0.14f, 0.13f, 0.18f).At(side * 0.2f, 0, -0.2f)))).Fade(0x1FA35A, 0x8AF08A, 1.3f)
        .Add(Both(side => Ball(0.035f).At(side * 0.1f, 0.84f, -0.23f).Paint(0x1D5A34, 1)), Ball(0.1f, 0.075f, 0.06f).At(0, 0.7f, -0.24f).Paint(0xB8FFB0, 1));

    static Shape Jar() => Join(
        Lathe(0.14f, (0, 0), (0.46f, 0), (0.52f, 0.5f), (0.34f, 0.8f), (0, 0.8f)).Fade(0xBFE9FA, 0xE9FAFF, 1.3f),
        Many(34, i => Ball(0.115f).Paint(Rainbow[i % 6], 1).At(i / 10 == 3 ? 0.37f : 0.435f, 0.04f + i / 10 * 0.17f, 0).Turn(i * 36 + i / 10 * 18)),
        Cylinder(0.37f, 0.13f, 0.05f).At(0, 0.8f, 0).Fade(0xD64670, Rose, 0.7f), Ball(0.11f).At(0, 0.9f, 0).Paint(Gold, 1.2f),
        Bow(0.34f, Lemon).At(0, 0.62f, -0.44f));

    static Shape CottonCandy() => Join(
        Cone(0.05f, 0.2f, 0.7f).PaintBy(p => MathF.Sin(p.Y * 40 + MathF.Atan2(p.Z, p.X)) > 0 ? 0xFFFFFFu : Sky),
        Join(
            Ball(0.46f, 0.48f, 0.46f).At(0, 0.46f, 0),
            Many(18, i => Ball(0.22f).At(0.34f * MathF.Sin((i + 1) / 19f * MathF.PI), 0.42f + i * 0.042f, 0).Turn(i * 137.5f))).Fade(0xFF8FBC, 0xFFD3E6, 0),
        Star(0.12f).At(0.3f, 1.0f, -0.42f), Star(0.09f).At(-0.34f, 0.72f, -0.4f));

    static Shape HeartBox()
    {
        (float X, float Y, uint Colour)[] pralines =
        [
            (-0.28f, 0.16f, Chocolate), (0.02f, 0.08f, Cream), (0.3f, 0.17f, 0xA65A38), (-0.17f, -0.12f, Pink), (0.14f, -0.16f, Chocolate),
            (-0.02f, -0.38f, Gold),
        ];
        return Join(
            Plate(Outline.Heart(0.66f), 0.34f, 0.05f).Paint(0xD42C58, 0.7f), Plate(Outline.Heart(0.57f), 0.3f, 0.01f).At(0, 0, -0.04f).Paint(0x8A1838),
            Join(pralines.Select(p => Ball(0.14f, 0.14f, 0.1f).Paint(p.Colour, 0.9f).At(p.X, p.Y - 0.12f, -0.2f)))).Tip(-24).At(0, 0.62f, 0)
            .Add(Bow(0.44f, Gold).Tip(-24).At(0.42f, 0.72f, -0.28f));
    }

    static Shape GumballMachine() => Join(
        Lathe(0.05f, (0, 0), (0.46f, 0), (0.4f, 0.16f), (0.34f, 0.48f), (0.42f, 0.56f), (0, 0.56f)).Fade(0xB01C3E, 0xF2405A, 1),
        Ball(0.47f).At(0, 0.5f, 0).Fade(0xBFE9FA, 0xF2FCFF, 1.4f),
        Many(42, i =>
        {
            float height = i / 42f * 1.25f - 0.72f;
            return Ball(0.1f).Paint(Rainbow[i % 6], 1).At(0.405f * MathF.Sqrt(1 - height * height), 0.87f + height * 0.41f, 0).Turn(i * 137.5f);
        }),
        Lathe(0.03f, (0, 1.36f), (0.24f, 1.36f), (0.2f, 1.46f), (0, 1.5f)).Paint(0xF2405A, 1), Ball(0.08f).At(0, 1.48f, 0).Paint(Gold, 1.2f),
        Torus(0.42f, 0.04f).At(0, 0.52f, 0).Paint(Gold, 1.2f), Plate(Outline.Circle(0.11f), 0.08f, 0.03f).At(0, 0.3f, -0.38f).Paint(Gold, 1.2f));

    static Shape Carousel() => Join(
        Cylinder(0.7f, 0.14f, 0.05f).Fade(0xC93E70, Rose, 0.6f), Torus(0.69f, 0.035f).At(0, 0.1f, 0).Paint(Gold, 1.2f),
        Cylinder(0.12f, 0.8f).At(0, 0.1f, 0).Paint(Cream),
        Around(6, 0.5f, i => Join(
            Tube(0.025f, new(0, 0.1f, 0), new(0, 0.9f, 0)).Paint(Gold, 1.2f), Lolly(0.17f, Rainbow[i], 0xFFFFFF).At(0, 0.34f, 0).Turn(90))),
        Cone(0.8f, 0.03f, 0.5f, 0.03f).At(0, 0.88f, 0).PaintSectors(12, 0.6f, 0xFFFFFF, Sky),
        Around(12, 0.77f, i => Ball(0.06f).At(0, 0.84f, 0).Paint(i % 2 == 0 ? Gold : Rose, 1)), Star(0.14f).At(0, 1.34f, 0));

    static Shape Palace(bool golden)
    {
        uint wall = golden ? 0xFFD65Au : 0xFFC8DCu, roof = golden ? 0xE8406Au : 0x64BDF0u, trim = golden ? 0xFFF3C0u : 0xFFFFFFu;
        uint foot = Palette.Mix(wall, Rose, 0.4f), eaves = Palette.Mix(roof, 0x602080, 0.35f);
        float gloss = golden ? 1.1f : 0.4f;
        var palace = Join(
            Stand(0.78f, golden ? Gold : Rose),
            Cylinder(0.36f, 0.8f, 0.04f).At(0, 0.4f, 0).Fade(foot, wall, gloss), Cone(0.47f, 0.02f, 0.55f).At(0, 1.2f, 0).Fade(eaves, roof, 0.7f),
            Around(4, 0.5f, _ => Join(
                Cylinder(0.16f, 0.55f).Fade(foot, wall, gloss), Cone(0.23f, 0.01f, 0.36f).At(0, 0.55f, 0).Fade(eaves, roof, 0.7f),
                Ball(0.05f).At(0, 0.88f, 0).Paint(Gold, 1.2f)).At(0, 0.4f, 0), 45),
            Around(10, 0.37f, i => Ball(0.05f).At(0, 1.12f, 0).Paint(Rainbow[i % 6], 1)),
            Around(14, 0.66f, i => Ball(0.055f).At(0, 0.39f, 0).Paint(Rainbow[i % 6], 1)),
            Plate(Outline.Card(0.24f, 0.36f, 0.12f), 0.06f).At(0, 0.42f, -0.37f).Paint(Chocolate),
            Plate(Outline.Heart(0.1f), 0.06f).At(0, 0.98f, -0.38f).Paint(trim, 0.8f));
        return golden
            ? palace.Add(Crown(0.22f).At(0, 1.62f, 0), Sparkles((0.13f, -0.7f, 1.5f), (0.1f, 0.72f, 1.35f), (0.08f, 0.5f, 1.75f)))
            : palace.Add(Star(0.12f).At(0, 1.72f, 0));
    }

    // ---- parts -----------------------------------------------------------------------------

    /// <summary>Turns the outer parts further than the inner ones.</summary>
    static Vector3 Twist(Vector3 p, float amount) => Vector3.Transform(p, Matrix4x4.CreateRotationY(amount * MathF.Sqrt(p.X * p.X + p.Z * p.Z)));

    static Shape Fan() => Cone(0.07f, 0.3f, 0.32f, 0.02f).Warp(p =>
    {
        float swell = 1 + 0.22f * p.Y / 0.32f * MathF.Cos(8 * MathF.Atan2(p.Z, p.X));
        return new(p.X * swell, p.Y, p.Z * swell * 0.7f);
    }).Fade(Rose, 0xFFC2D6, 0.8f);

    /// <summary>Disc with a spiral rope of a second colour on both faces.</summary>
    static Shape Lolly(float radius, uint colour, uint other)
    {
        var rope = Enumerable.Range(0, 26).Select(i => i / 25f).Select(t => new Vector3(Outline.Polar(radius * 0.86f * t, t * 756), 0));
        return Plate(Outline.Circle(radius), radius * 0.42f, radius * 0.17f).Paint(colour, 0.9f)
            .Add(Tube(radius * 0.1f, [.. rope]).Scale(1, 1, 2.4f).Paint(other, 0.9f)).At(0, radius, 0);
    }

    static Shape Cane(uint colour)
    {
        Vector3[] path =
        [
            .. Enumerable.Range(0, 9).Select(i => new Vector3(0, i * 0.1f, 0)),
            .. Enumerable.Range(1, 8).Select(i => i * 0.42f).Select(a => new Vector3(0.2f - 0.2f * MathF.Cos(a), 0.82f + 0.2f * MathF.Sin(a), 0)),
        ];
        // A little apart, or their round ends would shine through each other.
        return Many(path.Length - 1, i => Tube(0.085f, Vector3.Lerp(path[i], path[i + 1], 0.2f), Vector3.Lerp(path[i], path[i + 1], 0.8f))
            .Paint(i % 2 == 0 ? colour : 0xFFFFFFu, 0.8f));
    }
}
