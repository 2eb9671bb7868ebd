using static Content.Models.Forms;

namespace Content.Models.Challenges;

/// <summary>The lucky box: eggs in a nest of twigs.</summary>
public static class LuckyNest
{
    public static readonly uint[] Colours = [0xFF9EBB, 0x8FE0C4, 0xFFD86A, 0x8CC8FF, 0xD0A8FF, 0xFFB27A, 0xA6E38A, 0xFF9EBB, 0x8CC8FF];

    /// <summary>Nine eggs have room in it, 1.55 apart.</summary>
    public static Shape Nest() => Join(
        Lathe(0.1f, (0, 0), (2.6f, 0), (3.0f, 0.7f), (2.7f, 0.75f), (2.4f, 0.22f), (0, 0.2f)).Fade(0xA8642E, 0xE8B068, 0.1f),
        Many(48, i => Tube(0.05f, new(-0.5f, 0, 0), new(0, 0.12f, 0.03f), new(0.5f, 0, 0)).Turn(i * 17 % 40 - 20 + 90).At(2.78f, 0.5f + i % 4 * 0.1f, 0)
            .Turn(i * 7.5f).Paint(i % 3 == 0 ? 0xF6CC86u : 0xCF8E4Au, 0)));

    public static Shape Egg(uint colour) => Ball(0.5f, 0.66f, 0.5f).Warp(Taper).Fade(Palette.Mix(colour, 0x8040A0, 0.25f), colour, 0.9f).Add(Many(9, i =>
        Ball(0.1f, 0.1f, 0.025f).At(0, 0.3f + i % 3 * 0.3f, -0.5f + i % 3 * (i % 3 - 1) * 0.035f).Turn(i * 40 + i % 3 * 20).Paint(0xFFFFFF, 0.8f)));

    /// <summary>A piece of the shell, for the burst.</summary>
    public static Shape Shard(uint colour) => Plate(Outline.Of(0, (-0.12f, -0.08f), (0.1f, -0.1f), (0.02f, 0.13f)), 0.04f, 0).Paint(colour, 0.9f);

    static System.Numerics.Vector3 Taper(System.Numerics.Vector3 p)
    {
        float swell = 1 - 0.16f * (p.Y - 0.66f);
        return new(p.X * swell, p.Y, p.Z * swell);
    }
}
