using System.Numerics;
using static Content.Models.Forms;

namespace Content.Models.Items;

/// <summary>Colours and parts from which the merge items, and much else, are built.</summary>
public static class Sweets
{
    public const uint Cream = 0xFFF3E2, Pink = 0xFF9EBB, Rose = 0xF2638C, Dough = 0xF0B56A, Crust = 0xC97B36, Chocolate = 0x6E3B2A, Gold = 0xFFC53A,
        Mint = 0x8FE0C4, Sky = 0x74C8F2, Lemon = 0xFFE16B, Lilac = 0xC79BF0, Red = 0xE8273F, Leaf = 0x58B947, Stem = 0x7C9A3A;

    public static readonly uint[] Rainbow = [Rose, Lemon, Sky, Mint, Lilac, 0xFF9A4D];

    public static Shape Cherry(float radius, float stem = 2.2f, float lean = 0.5f, uint colour = Red)
    {
        var body = Ball(radius * 1.04f, radius * 0.95f, radius).Warp(p =>
        {
            float dip = MathF.Exp(-(p.X * p.X + p.Z * p.Z) / (radius * radius * 0.12f)) * radius * 0.28f;
            return p.Y > radius ? p with { Y = p.Y - dip } : p;
        }).Fade(Palette.Mix(colour, 0x5A0830, 0.55f), Palette.Mix(colour, 0xFF6A5A, 0.15f), 1.1f);
        if (stem <= 0) return body;
        float top = radius * 1.6f;
        Vector3 middle = new(lean * radius * 0.3f, top + stem * radius * 0.5f, 0), end = new(lean * radius * 1.2f, top + stem * radius, 0);
        return body.Add(Horn(radius * 0.075f, radius * 0.11f, new(0, top, 0), middle, end).Paint(Stem));
    }

    public static Shape LeafAt(float length, float turn, float lift, uint colour = Leaf)
    {
        int steps = Detail.IsFine ? 24 : 8;
        var outline = Enumerable.Range(0, steps).Select(i => MathF.SinCos(i * MathF.Tau / steps))
            .Select(a => new Vector2(length / 2 * (1 + a.Cos), length * 0.24f * a.Sin * (1.1f - 0.5f * a.Cos)));
        return Plate([.. outline], length * 0.08f, length * 0.03f).Warp(p => p with { Z = p.Z + 0.5f * p.X * p.X / length })
            .Fade(Palette.Mix(colour, 0x1E6A3A, 0.4f), colour, 0.5f).Lean(-lift).Turn(turn);
    }

    /// <summary>Whipped cream: a turned drop with a spiral of folds.</summary>
    public static Shape Whip(float radius, float height, uint colour = Cream, int folds = 7)
    {
        int rows = Detail.IsFine ? 24 : 8;
        var profile = Enumerable.Range(1, rows).Select(i => i / (float)rows)
            .Select(t => (radius * MathF.Pow(MathF.Max(MathF.Cos(t * MathF.PI / 2), 0), 0.75f) * (0.86f + 0.14f * MathF.Cos(t * 14)), height * t));
        return Lathe(0, [(0, 0), (radius * 0.9f, 0), (radius, 0), .. profile]).Warp(p =>
        {
            float swell = 1 + 0.11f * MathF.Cos(folds * MathF.Atan2(p.Z, p.X) + 5 * p.Y / height);
            return new(p.X * swell, p.Y, p.Z * swell);
        }).Fade(Palette.Mix(colour, 0xC98A8A, 0.28f), colour, 0.35f);
    }

    /// <summary>Folds around a turned form: paper cups, crusts.</summary>
    public static Shape Pleat(this Shape shape, int folds, float depth) => shape.Warp(p =>
    {
        float swell = 1 + depth * MathF.Cos(folds * MathF.Atan2(p.Z, p.X));
        return new(p.X * swell, p.Y, p.Z * swell);
    });

    /// <summary>Glaze that lies on top of a round thing and runs down its side in drops.</summary>
    public static Shape Glaze(float radius, float height, uint colour, float depth = 0.16f, int drops = 11)
    {
        var glaze = Lathe(0.05f, (0, height - 0.02f), (radius + 0.025f, height - 0.05f), (radius + 0.025f, height + 0.035f), (0, height + 0.04f));
        for (int i = 0; i < drops; i++)
        {
            float length = depth * (0.55f + 0.45f * MathF.Sin(i * 2.4f));
            glaze.Add(Horn(0.055f, 0.065f, new(radius, height, 0), new(radius + 0.012f, height - length, 0)).Scale(1, 1, 1.25f).Turn(i * 360f / drops));
        }
        return glaze.Paint(colour, 0.8f);
    }

    public static Shape Tier(float radius, float height, uint cake, uint glaze, float depth = 0.14f) =>
        Cylinder(radius, height, 0.05f).Fade(Palette.Mix(cake, 0x8A3A4A, 0.25f), cake, 0.25f).Add(Glaze(radius, height, glaze, depth));

    public static Shape Sprinkle(int i) => Tube(0.022f, new(-0.04f, 0, 0), new(0.04f, 0, 0)).Paint(Rainbow[i % Rainbow.Length], 0.6f).Turn(i * 77);

    public static Shape Dish(float radius, uint colour = 0xFFFFFF, uint rim = Gold) =>
        Lathe(0.02f, (0, 0), (radius * 0.55f, 0), (radius, 0.07f), (radius, 0.1f), (0, 0.06f)).Paint(colour, 0.7f)
            .Add(Torus(radius, 0.02f).At(0, 0.07f, 0).Paint(rim, 1));

    /// <summary>High stand for the best items of a chain.</summary>
    public static Shape Stand(float radius, uint colour = Gold) =>
        Lathe(
            0.03f, (0, 0), (radius * 0.6f, 0), (radius * 0.58f, 0.06f), (radius * 0.16f, 0.12f), (radius * 0.14f, 0.24f), (radius * 0.6f, 0.3f),
            (radius, 0.34f), (radius, 0.4f), (0, 0.4f)).Fade(Palette.Mix(colour, 0x9A4A10, 0.45f), colour, 1.2f)
            .Add(Around(12, radius, _ => Ball(0.035f).At(0, 0.33f, 0).Paint(0xFFF3C0, 1)));

    public static Shape Star(float size, uint colour = Gold) =>
        Plate(Outline.Star(5, size, size * 0.52f, size * 0.2f), size * 0.42f, size * 0.16f).At(0, size, 0)
            .Fade(Palette.Mix(colour, 0xE07A10, 0.5f), Palette.Mix(colour, 0xFFFFFF, 0.2f), 1.1f, 0.12f);

    public static Shape Crown(float radius, uint colour = Gold) => Join(
        Lathe(0.02f, (radius * 0.94f, 0), (radius, 0), (radius, radius * 0.42f), (radius * 0.94f, radius * 0.42f), (radius * 0.94f, 0))
            .Fade(0xE08A18, colour, 1.2f),
        Around(6, radius * 0.97f, _ =>
            Cone(radius * 0.24f, 0.01f, radius * 0.62f, 0.02f).Scale(0.35f, 1, 1.35f).At(0, radius * 0.36f, 0).Fade(0xF0A020, 0xFFE27A, 1.2f)),
        Around(6, radius * 0.97f, i => Ball(radius * 0.13f).At(0, radius * 0.9f, 0).Paint(i % 2 == 0 ? Red : Sky, 1.2f)),
        Around(6, radius, i => Ball(radius * 0.08f).At(0, radius * 0.14f, 0).Paint(i % 2 == 0 ? Sky : Red, 1.2f), 30));

    /// <summary>Boards with jars of sweets, seen straight from the front: for the wall of the shop.</summary>
    public static Shape Shelves() => Detail.At(Detail.Near, static () => Join(
        Many(2, row => Box(3.9f, 0.2f, 0.9f, 0.08f).Fade(0xB8703E, 0xE8B47A, 0.3f).At(0, row * 1.9f, 0)),
        Many(6, i => FullJar(Rainbow[(i + i / 3) % 6]).At(1.25f * (i % 3 - 1), 0.2f + i / 3 * 1.9f, 0))).Turn(-14));

    /// <summary>Only its front has sweets.</summary>
    static Shape FullJar(uint colour) => Join(
        Lathe(0.12f, (0, 0), (0.5f, 0), (0.5f, 0.95f), (0.36f, 1.08f), (0, 1.08f)).Fade(0xB4DCF2, 0xE9FAFF, 1.3f),
        Many(12, i => Ball(0.19f).At(0, 0.02f + i / 4 * 0.24f, -0.38f).Turn(i % 4 * 34 - 60 + i / 4 % 2 * 17)).Weigh(colour, 1),
        Cylinder(0.42f, 0.2f, 0.06f).At(0, 1.06f, 0).Weigh(colour, 0.7f), Ball(0.12f).At(0, 1.22f, 0).Paint(Gold, 1.2f));

    /// <summary>Ribbon bow, seen from the front.</summary>
    public static Shape Bow(float size, uint colour)
    {
        var wing = Outline.Of(size * 0.2f, (0, -size * 0.08f), (size * 0.6f, -size * 0.34f), (size * 0.62f, size * 0.34f), (0, size * 0.08f));
        return Join(
            Plate(wing, size * 0.24f, size * 0.11f), Plate(wing, size * 0.24f, size * 0.11f).Turn(180),
            Ball(size * 0.17f).At(0, -size * 0.17f, -size * 0.05f)).At(0, size * 0.34f, 0).Fade(Palette.Mix(colour, 0x701040, 0.3f), colour, 0.6f);
    }

    /// <summary>Sparkling stars beside the highest item of a chain.</summary>
    public static Shape Sparkles(params (float Size, float X, float Y)[] stars) =>
        Join(stars.Select(s => Star(s.Size, 0xFFF0A0).At(s.X, s.Y, -0.2f)));
}
