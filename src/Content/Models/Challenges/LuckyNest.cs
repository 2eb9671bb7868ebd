using System.Numerics;
using static Content.Models.Forms;

namespace Content.Models.Challenges;

/// <summary>The lucky box: eggs in a nest of twigs.</summary>
public static class LuckyNest
{
    public static readonly uint[] Colours = [0xFF9EBB, 0x8FE0C4, 0xFFD86A, 0x8CC8FF, 0xD0A8FF, 0xFFB27A, 0xA6E38A, 0xFF9EBB, 0x8CC8FF];

    /// <summary>Nine eggs have room in it, 1.55 apart.</summary>
    public static Shape Nest() => Join(
        Lathe(0.1f, (0, 0), (2.6f, 0), (3.0f, 0.7f), (2.7f, 0.75f), (2.4f, 0.22f), (0, 0.2f)).Fade(0xA8642E, 0xE8B068, 0.1f),
        Stripe(2.4f, 1.2f).At(0, 0.23f, 0).Paint(0, 0).PaintBy(p => p.LengthSquared() < 1 ? 0xF0B870u : 0x86502Eu),
        Many(70, i => Sheet(0.7f + i % 3 * 0.2f, 0.07f).Turn(i * 67).At(2.1f * MathF.Sqrt((i + 0.5f) / 70), 0.24f + i * 0.0005f, 0).Turn(i * 137.5f)
            .Paint(i % 3 == 0 ? 0xFFD894u : i % 3 == 1 ? 0xD89A54u : 0xB87840u, 0)),
        Many(48, i => Tube(0.045f, new(-0.5f, 0, 0), new(0, 0.12f, 0.03f), new(0.5f, 0, 0)).Turn(i * 17 % 40 - 20 + 90).At(2.78f, 0.5f + i % 4 * 0.1f, 0)
            .Turn(i * 7.5f).Paint(i % 3 == 0 ? 0xF6CC86u : 0xCF8E4Au, 0)));

    public static Shape Egg(uint colour) => Join(
        Detail.At(MathF.Min(Detail.Near, Detail.Tolerance), static () => Ball(0.5f, 0.66f, 0.5f)).Fade(Palette.Mix(colour, 0x8040A0, 0.25f), colour, 0.9f),
        Many(9, i => Dot().Tip(52 + i % 3 * 38).Turn(i * 40 + i % 3 * 20)).Scale(0.5f, 0.66f, 0.5f).At(0, 0.66f, 0).Paint(0xFFFFFF, 0.8f)).Warp(Taper);

    /// <summary>Painted on a ball of radius 1, at its top.</summary>
    static Shape Dot() => Stripe(0.22f, 0.11f).At(0, 1, 0).Warp(p => Vector3.Normalize(p) * 1.015f);

    /// <summary>A piece of the shell, for the burst.</summary>
    public static Shape Shard(uint colour) => Plate(Outline.Of(0, (-0.12f, -0.08f), (0.1f, -0.1f), (0.02f, 0.13f)), 0.04f, 0).Paint(colour, 0.9f);

    static Vector3 Taper(Vector3 p)
    {
        float swell = 1 - 0.16f * (p.Y - 0.66f);
        return new(p.X * swell, p.Y, p.Z * swell);
    }
}
