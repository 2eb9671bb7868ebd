using static Content.Models.Forms;

namespace Content.Models.Challenges;

/// <summary>
/// Slices of bread can have any size: they are put together from parts that are one unit long and wide and <see cref="Height"/> high, and stretched
/// to the size of the slice.
/// </summary>
public static class Tower
{
    public const float Height = 0.4f, Border = 0.12f;

    /// <summary>From the tiles to where the tower begins.</summary>
    public const float BoardHeight = 0.29f;

    const uint Foot = 0xB8702E, Crust = 0xE0984A;

    /// <summary>A whole slice, for pictures.</summary>
    public static Shape Slice() => Join(
        Box(2, Height, 2, 0.12f).Fade(Foot, Crust, 0.2f), Box(1.74f, 0.04f, 1.74f, 0.02f).At(0, Height - 0.02f, 0).Paint(0xFFE9BE, 0.1f),
        Jam(0.7f).At(0, Height + 0.03f, 0));

    /// <summary>One of any size. The crust of narrow ones is thinner.</summary>
    public static Shape Slice(float width, float depth)
    {
        float border = MathF.Min(Border, MathF.Min(width, depth) / 3), thin = border / Border, x = width - 2 * border, z = depth - 2 * border;
        return Join(
            Centre().Scale(x + 0.03f, 1, z + 0.03f).At(0, 0.02f, 0),
            // On a narrow piece it would only be a red speck.
            MathF.Min(x, z) < 0.4f ? new() : Detail.At(Detail.Near, () => Jam(0.4f * MathF.Min(x, z))).At(0, Height + 0.02f, 0),
            Many(4, side => Side().Scale(side % 2 == 0 ? x : z, 1, thin).At(0, 0, -(side % 2 == 0 ? depth : width) / 2 + border / 2).Turn(side * 90)),
            Join(new[] { (-1, -1, 0), (-1, 1, 90), (1, 1, 180), (1, -1, 270) }.Select(c => Corner().Scale(thin, 1, thin).Turn(c.Item3)
                .At(c.Item1 * (width - border) / 2, 0, c.Item2 * (depth - border) / 2))));
    }

    /// <summary>What the tower stands on.</summary>
    public static Shape Board() => Join(
        Box(2.3f, BoardHeight, 2.3f, 0.1f).Fade(0x9A5A2C, 0xD08A4A, 0.3f), Box(2.1f, 0.03f, 2.1f, 0.01f).At(0, BoardHeight - 0.02f, 0).Paint(0xE3A561, 0.25f))
        .At(0, -BoardHeight, 0);

    public static Shape Crumb() => Ball(0.5f).Paint(0xFFE3AE, 0.1f);

    /// <summary>The crumb, upper and lower side in one.</summary>
    public static Shape Centre() => Box(1, Height - 0.02f, 1, 0).At(0, 0.01f, 0).Paint(0xFFE9BE, 0.1f);

    /// <summary>A heart of jam, upright for the viewer: a square and two half circles.</summary>
    public static Shape Jam(float side) => Join(
        Sheet(side, side), Stripe(side / 2, side / 4, 90, 270).At(-side / 2, 0, 0), Stripe(side / 2, side / 4, 0, 180).At(0, 0, side / 2))
        .At(0.05f * side, 0, -0.05f * side).Paint(0xE8304E, 0.9f);

    /// <summary>A piece of one side, along x, its outside towards -z; as deep as the border.</summary>
    public static Shape Side() => Profile(1);

    /// <summary>Rounded towards -x and -z.</summary>
    public static Shape Corner() =>
        Detail.At(Detail.Near, static () => Lathe(0.05f, (0, 0), (Border, 0), (Border, Height), (0, Height)))
            .At(Border / 2, 0, Border / 2).Fade(Foot, Crust, 0.2f);

    /// <summary>A loaf's profile without ends, so that neighbours join without a seam.</summary>
    static Shape Profile(float length)
    {
        const float half = Border / 2, round = 0.05f;
        return Plate(Outline.Of(0, (half, 0), (half, Height), (-half + round, Height), (-half, Height - round), (-half, round), (-half + round, 0)), length, 0)
            .Turn(90).Scale(1, 1, -1).Fade(Foot, Crust, 0.2f);
    }
}
