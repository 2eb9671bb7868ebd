using static Content.Models.Forms;

namespace Content.Models.Challenges;

/// <summary>
/// Slices of bread can have any size: they are put together from parts that are one unit long and wide and <see cref="Height"/> high,
/// and stretched by whoever cuts the slice.
/// </summary>
public static class Tower
{
    public const float Height = 0.4f, Border = 0.12f;

    const uint Foot = 0xB8702E, Crust = 0xE0984A;

    /// <summary>A whole slice, for pictures.</summary>
    public static Shape Slice() => Join(
        Box(2, Height, 2, 0.12f).Fade(Foot, Crust, 0.2f), Box(1.74f, 0.04f, 1.74f, 0.02f).At(0, Height - 0.02f, 0).Paint(0xFFE9BE, 0.1f));

    /// <summary>The crumb, upper and lower side in one.</summary>
    public static Shape Centre() => Box(1, Height - 0.02f, 1, 0).At(0, 0.01f, 0).Paint(0xFFE9BE, 0.1f);

    /// <summary>A piece of one side, along x, its outside towards -z; as deep as the border.</summary>
    public static Shape Side() => Profile(1);

    /// <summary>Rounded towards -x and -z.</summary>
    public static Shape Corner() => Lathe(0.05f, (0, 0), (Border, 0), (Border, Height), (0, Height)).At(Border / 2, 0, Border / 2).Fade(Foot, Crust, 0.2f);

    /// <summary>A loaf's profile without ends, so that neighbours join without a seam.</summary>
    static Shape Profile(float length)
    {
        const float half = Border / 2, round = 0.05f;
        return Plate(Outline.Of(0, (half, 0), (half, Height), (-half + round, Height), (-half, Height - round), (-half, round), (-half + round, 0)), length, 0)
            .Turn(90).Scale(1, 1, -1).Fade(Foot, Crust, 0.2f);
    }
}
