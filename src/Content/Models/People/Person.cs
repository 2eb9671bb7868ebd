using System.Numerics;
using static Content.Models.Forms;
using static Content.Models.Items.Sweets;

namespace Content.Models.People;

/// <summary>Busts of customers and clients: big round head, small features, one strong hair form, one strong piece of clothing.</summary>
public static class Person
{
    public static Shape Make(Look look, bool isHappy = false, bool isAsleep = false, bool isTalking = false, bool isStartled = false)
    {
        uint shade = Palette.Mix(look.Skin, 0xB0403A, 0.25f);
        return Join(
            Lathe(0.12f, (0, 0), (0.5f, 0), (0.46f, 0.26f), (0.18f, 0.42f), (0, 0.44f)).Scale(1, 1, 0.72f)
                .Fade(Palette.Mix(look.Clothes, 0x301050, 0.25f), look.Clothes, 0.2f),
            Cylinder(0.13f, 0.2f).At(0, 0.36f, 0).Paint(shade, 0.2f),
            Ball(0.46f, 0.43f, 0.43f).At(0, 0.46f, 0).Fade(Palette.Mix(look.Skin, shade, 0.5f), look.Skin, 0.25f),
            Both(side => Ball(0.09f).At(side * 0.45f, 0.78f, 0).Paint(shade)), Face(look, shade, isHappy, isAsleep, isStartled),
            // A beard must not hide an open mouth.
            isHappy || isTalking || isStartled
                ? (isStartled ? Gasp() : Mouth(isHappy ? 0.15f : 0.11f)).At(0, 0, look.Accent == Accent.Crown ? -0.11f : 0) : Smile(),
            isHappy ? Stars() : new(), Hair(look.Style, look.Hair), Extra(look));
    }

    static Shape Face(Look look, uint shade, bool isHappy, bool isAsleep, bool isStartled)
    {
        var face = Both(side => Join(
            isHappy ? HappyEye(side) : isAsleep ? Lid(side) : Eye(side),
            Ball(0.085f, 0.055f, 0.02f).Lean(side * 16).At(side * 0.26f, 0.7f, 0).Warp(OnHead).Paint(0xFFA8A0, 0),
            Tube(0.017f, new(side * 0.1f, 1.03f, -0.385f), new(side * 0.17f, 1.05f, -0.37f), new(side * 0.25f, 1.025f, -0.34f))
                .At(0, isStartled ? 0.08f : isHappy ? 0.03f : 0, 0).Paint(Palette.Mix(look.Hair, 0x401A20, 0.4f))));
        return face.Add(Ball(0.045f, 0.04f, 0.05f).At(0, 0.8f, -0.43f).Paint(shade, 0.3f));
    }

    static Shape Smile() =>
        Tube(0.015f, new(-0.1f, 0.725f, -0.405f), new(-0.05f, 0.69f, -0.418f), new(0.05f, 0.69f, -0.418f), new(0.1f, 0.725f, -0.405f)).Paint(0x8A2438);

    static Shape Stars() => Both(side => Star(side < 0 ? 0.13f : 0.1f, 0xFFF0A0).At(side * 0.66f, 1.1f, -0.2f));

    /// <summary>Wide open, with the tongue. Its corners go up, and it follows the round head.</summary>
    static Shape Mouth(float width) => Join(
            Ball(width, 0.16f, 0.01f).Warp(static p => p with { Y = MathF.Min(p.Y, 0.16f) }).Paint(0x6E1430, 0),
            Ball(width * 0.62f, 0.045f, 0.01f).At(0, 0.015f, -0.01f).Paint(0xFF7C88, 0))
        .At(0, 0.57f, 0).Warp(static p => OnHead(p) with { Y = p.Y + p.X * p.X });

    /// <summary>Lays something flat on the round head.</summary>
    static Vector3 OnHead(Vector3 p) =>
        p with { Z = p.Z - 0.435f * MathF.Sqrt(1 - MathF.Pow(p.X / 0.46f, 2) - MathF.Pow((p.Y - 0.89f) / 0.43f, 2)) };

    /// <summary>A small round mouth.</summary>
    static Shape Gasp() => Ball(0.075f, 0.1f, 0.01f).At(0, 0.56f, 0).Warp(OnHead).Paint(0x6E1430, 0);

    static Shape Eye(int side) => Join(
        Ball(0.062f, 0.085f, 0.04f).At(side * 0.17f, 0.82f, -0.395f).Paint(0x3A1F2E, 1),
        Ball(0.022f).At(side * 0.17f - 0.02f, 0.915f, -0.435f).Paint(0xFFFFFF, 0, 0.6f));

    static Shape HappyEye(int side) =>
        Tube(0.02f, new(side * 0.1f, 0.87f, -0.42f), new(side * 0.17f, 0.94f, -0.41f), new(side * 0.25f, 0.87f, -0.38f)).Paint(0x3A1F2E, 1);

    static Shape Lid(int side) => Tube(0.02f, new(side * 0.08f, 0.89f, -0.42f), new(side * 0.12f, 0.855f, -0.43f), new(side * 0.17f, 0.843f, -0.43f),
        new(side * 0.22f, 0.855f, -0.415f), new(side * 0.26f, 0.89f, -0.385f)).Paint(0x3A1F2E, 1);

    // ---- hair ------------------------------------------------------------------------------

    static Shape Hair(HairStyle style, uint colour)
    {
        uint dark = Palette.Mix(colour, 0x301020, 0.3f);
        return style switch
        {
            HairStyle.Afro => Many(26, i => Ball(0.2f).At(0.44f * MathF.Sqrt(1 - MathF.Pow(i / 25f, 2)), 0.9f + 0.38f * i / 25f, 0).Turn(i * 137.5f)
                .At(0, -0.02f, 0.14f).Fade(dark, colour, 0.2f)).Add(Cap()),
            HairStyle.Tails => Join(
                Cap(), Fringe(), Both(side => Join(
                    Ball(0.2f, 0.3f, 0.2f).Lean(side * 24).At(side * 0.56f, 0.5f, 0.1f).Fade(dark, colour, 0.5f),
                    Ball(0.08f).At(side * 0.47f, 0.96f, 0.06f).Paint(Rose)))),
            HairStyle.Bun => Join(
                Cap(), Fringe(), Ball(0.23f).At(0, 1.3f, 0.14f).Fade(dark, colour, 0.5f), Torus(0.14f, 0.04f).At(0, 1.34f, 0.14f).Paint(Gold, 0.8f)),
            HairStyle.Long => Join(
                Cap(1.03f), Fringe(), Both(side => Ball(0.2f, 0.46f, 0.24f).At(side * 0.42f, 0.16f, 0.08f).Fade(dark, colour, 0.5f)),
                Ball(0.44f, 0.44f, 0.2f).At(0, 0.2f, 0.24f).Paint(dark)),
            HairStyle.Plait => Join(
                Cap(), Fringe(), Join(
                    // From the temple over the ear, and on as a plait.
                    Horn(0.1f, 0.12f, new(0.36f, 1.12f, -0.14f), new(0.46f, 0.94f, -0.06f), new(0.48f, 0.7f, -0.06f)),
                    Many(9, i => Ball(0.15f - 0.006f * i, 0.1f, 0.12f).Lean(i % 2 == 0 ? -36 : 36)
                        .At(0.48f - 0.0015f * i * i + (i % 2 == 0 ? 0.05f : -0.05f), 0.56f - 0.06f * i, -0.08f - 0.03f * i))).Fade(dark, colour, 0.5f),
                Ball(0.095f).At(0.36f, -0.03f, -0.36f).Paint(Gold, 0.8f)),
            HairStyle.Spikes => Join(
                Cap(), Join(Enumerable.Range(-3, 7).Select(i =>
                    Cone(0.15f, 0.02f, 0.36f, 0.03f).Lean(i * 17).At(i * 0.12f, 1.18f - MathF.Abs(i) * 0.05f, -0.14f).Fade(dark, colour, 0.5f)))),
            _ => Join(Cap(), Fringe()),
        };

        // A ball around the back of the head, open at the face.
        Shape Cap(float swell = 1) => Ball(0.49f * swell, 0.46f * swell, 0.47f * swell).At(0, 0.5f, 0.07f)
            .Warp(p => p is { Z: < -0.12f, Y: < 1.16f } ? p with { Z = -0.12f } : p).Fade(dark, colour, 0.5f);

        Shape Fringe() => Join(Enumerable.Range(-2, 5).Select(i =>
            Ball(0.15f, 0.1f, 0.11f).Lean(i * 14).At(i * 0.15f, 1.1f - MathF.Abs(i) * 0.045f, -0.29f + MathF.Abs(i) * 0.045f))).Fade(dark, colour, 0.5f);
    }

    // ---- clothes and other accents -----------------------------------------------------------

    static Shape Extra(Look look) => look.Accent switch
    {
        Accent.Tie => Join(
            Plate(Outline.Of(0.02f, (-0.16f, 0.42f), (0.16f, 0.42f), (0, 0.14f)), 0.06f).At(0, 0, -0.27f).Paint(0xFFFFFF),
            Plate(Outline.Of(0.02f, (-0.05f, 0.38f), (0.05f, 0.38f), (0.07f, 0.12f), (0, 0.04f), (-0.07f, 0.12f)), 0.08f).At(0, 0, -0.31f)
                .Paint(0xEE4E55, 0.6f)),
        Accent.Straps => Both(s => Tube(0.04f, new(s * 0.22f, 0.09f, -0.32f), new(s * 0.2f, 0.24f, -0.33f), new(s * 0.17f, 0.4f, -0.16f)).Paint(0x2F5AA0)),
        Accent.Apron => Join(
            Plate(Outline.Of(0.08f, (-0.24f, 0), (0.24f, 0), (0.2f, 0.28f), (-0.2f, 0.28f)), 0.08f).At(0, 0, -0.34f).Paint(0xFFFFFF),
            Plate(Outline.Heart(0.07f), 0.05f).At(0, 0.15f, -0.4f).Paint(Rose)),
        Accent.Moustache => Join(
            Moustache(look.Hair), Lathe(0.06f, (0, 0), (0.4f, 0), (0.44f, 0.2f), (0.3f, 0.36f), (0, 0.36f)).At(0, 1.16f, 0.04f).Paint(0xFFFFFF)),
        Accent.Kimono => Join(
            Both(s => Tube(0.05f, new(s * 0.2f, 0.4f, -0.16f), new(s * 0.1f, 0.24f, -0.32f), new(-s * 0.02f, 0.06f, -0.37f)).Paint(0xFFF6EA)),
            Star(0.1f, 0xFFD3E0).At(0.4f, 1.08f, -0.16f)),
        Accent.Jewels => Join(
            Ball(0.035f).At(0, 1.06f, -0.41f).Paint(0xFF4A6A, 1.2f), Torus(0.24f, 0.03f).Tip(-14).At(0, 0.32f, -0.04f).Paint(Gold, 1.2f),
            Both(s => Ball(0.06f).At(s * 0.46f, 0.62f, -0.05f).Paint(Gold, 1.2f))),
        Accent.Crown => Join(
            Crown(0.34f).At(0, 1.24f, 0.04f), Moustache(look.Hair), Ball(0.2f, 0.16f, 0.12f).At(0, 0.42f, -0.32f).Paint(look.Hair),
            Torus(0.26f, 0.07f).At(0, 0.3f, -0.02f).Paint(0xFFF6EA)),
        Accent.Flower => Many(5, i => Ball(0.075f, 0.075f, 0.03f).At(0.09f, 0, 0).Lean(i * 72).At(0.38f, 1.1f, -0.3f).Paint(0xFF6A9A))
            .Add(Ball(0.05f).At(0.38f, 1.06f, -0.34f).Paint(0xFFD34A)),
        Accent.Shades => Both(s => Ball(0.13f, 0.1f, 0.04f).At(s * 0.17f, 0.81f, -0.43f))
            .Add(Tube(0.02f, new(-0.42f, 0.95f, -0.2f), new(-0.25f, 0.94f, -0.42f), new(0.25f, 0.94f, -0.42f), new(0.42f, 0.95f, -0.2f))).Paint(0x2A2440, 1.3f),
        Accent.Freckles => Many(6, i =>
            Ball(0.014f).At((i < 3 ? -1 : 1) * (0.2f + i % 3 * 0.055f), 0.77f + i % 2 * 0.03f, -0.015f).Warp(OnHead).Paint(0xC8643A)),
        Accent.Glasses => Both(s => Torus(0.115f, 0.018f).Tip(90).At(s * 0.17f, 0.905f, -0.42f))
            .Add(Tube(0.016f, new(-0.06f, 0.91f, -0.45f), new(0.06f, 0.91f, -0.45f))).Paint(Palette.Ink, 0.8f),
        Accent.Cap => Join(
            Ball(0.5f, 0.36f, 0.5f).At(0, 0.8f, 0.05f).Warp(p => p.Y < 1.1f ? p with { Y = 1.1f } : p)
                .Fade(Palette.Mix(look.Clothes, 0x301050, 0.2f), look.Clothes, 0.3f),
            Ball(0.36f, 0.04f, 0.28f).At(0, 1.08f, -0.42f).Paint(Palette.Mix(look.Clothes, 0xFFFFFF, 0.25f), 0.3f),
            Ball(0.06f).At(0, 1.46f, 0.05f).Paint(0xFFFFFF)),
        Accent.Pencil => Repairman(look),
        _ => new(),
    };

    /// <summary>Dungarees over a shirt, a cap that has slipped, and a pencil for the next job.</summary>
    static Shape Repairman(Look look)
    {
        const uint orange = 0xFA6A2B, deep = 0xC8401E, cream = 0xFFF3E2;
        return Join(
            Both(s => Plate(Outline.Of(0.03f, (0, 0), (0.2f, 0.1f), (0.16f, 0.24f), (0, 0.16f)), 0.07f, 0.02f).Scale(s, 1, 1).Tip(-24)
                .At(s * 0.01f, 0.2f, -0.3f).Paint(cream, 0.2f)),
            Plate(Outline.Of(0.05f, (-0.24f, 0), (0.24f, 0), (0.2f, 0.27f), (-0.2f, 0.27f)), 0.08f, 0.03f).Tip(-4).At(0, 0, -0.36f).Paint(orange, 0.4f),
            Both(s => Join(
                Tube(0.05f, new(s * 0.17f, 0.22f, -0.34f), new(s * 0.21f, 0.32f, -0.24f), new(s * 0.22f, 0.38f, -0.08f)).Paint(orange, 0.4f),
                Ball(0.04f, 0.04f, 0.02f).At(s * 0.14f, 0.17f, -0.4f).Paint(Gold, 1))),
            Join(
                Ball(0.52f, 0.37f, 0.52f).At(0, 0.8f, 0.05f).Warp(p => p.Y < 1.1f ? p with { Y = 1.1f } : p).Fade(deep, orange, 0.3f),
                Torus(0.48f, 0.05f).At(0, 1.08f, 0.04f).Paint(cream, 0.2f),
                Ball(0.36f, 0.045f, 0.3f).Tip(10).At(0, 1.1f, -0.44f).Fade(deep, orange, 0.4f),
                Plate(Outline.Of(0.02f, (-0.1f, 0), (0.1f, 0), (0.1f, 0.12f), (0.16f, 0.12f), (0, 0.28f), (-0.16f, 0.12f), (-0.1f, 0.12f)), 0.08f, 0.02f)
                    .Tip(-24).At(0, 1.19f, -0.46f).Paint(cream, 0.5f)).Lean(-7).At(-0.08f, 0.06f, 0),
            Pencil().Lean(62).Turn(-28).At(0.36f, 0.92f, -0.02f));
    }

    static Shape Pencil() => Join(
        Cylinder(0.055f, 0.6f, 0.01f).Paint(0xFFC62E, 0.8f), Cone(0.055f, 0.012f, 0.12f, 0.005f).At(0, 0.6f, 0).Paint(0xF2D2A4, 0.3f),
        Ball(0.022f).At(0, 0.69f, 0).Paint(0x3A2440), Cylinder(0.058f, 0.05f, 0.01f).At(0, -0.04f, 0).Paint(0xC9D3E6, 1),
        Cylinder(0.056f, 0.08f, 0.025f).At(0, -0.11f, 0).Paint(0xF06A80, 0.4f));

    static Shape Moustache(uint colour) => Both(s => Ball(0.11f, 0.05f, 0.05f).Lean(s * 14).At(s * 0.09f, 0.715f, -0.42f).Paint(colour));
}
