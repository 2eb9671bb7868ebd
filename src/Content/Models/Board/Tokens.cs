using static Content.Models.Forms;
using static Content.Models.Items.Sweets;

namespace Content.Models.Board;

/// <summary>The player's figures, about 1.2 high. They lean back, so that their faces show from above.</summary>
public static class Tokens
{
    /// <summary>A little golden king in a red robe.</summary>
    public static Shape King() => Join(
        Cone(0.33f, 0.15f, 0.5f, 0.06f).Fade(0xB0183A, 0xF0405A, 0.5f), Torus(0.3f, 0.06f).Paint(0xFFF6EA, 0.1f),
        Torus(0.16f, 0.055f).At(0, 0.4f, 0).Paint(0xFFF6EA, 0.1f),
        Many(3, i => Ball(0.03f).At(0, 0.12f + i * 0.1f, -0.29f + i * 0.045f).Paint(0xFFD34A, 1)),
        Head().At(0, 0.44f, 0), Crown(0.2f, 0xFFE27A).At(0, 0.88f, 0.03f)).Tip(-16).Scale(1.3f);

    /// <summary>A little knight: steel helmet with an open visor and a red plume, blue tabard.</summary>
    public static Shape Helmet() => Join(
        Cone(0.33f, 0.16f, 0.5f, 0.06f).Fade(0x23408E, 0x4C82E0, 0.5f), Torus(0.3f, 0.06f).Paint(0xC9D3E6, 1),
        Star(0.1f).Tip(18).At(0, 0.14f, -0.27f),
        Torus(0.17f, 0.06f).At(0, 0.4f, 0).Paint(0xC9D3E6, 1), Head().At(0, 0.44f, 0),
        Ball(0.33f, 0.31f, 0.32f).At(0, 0.44f, 0.04f).Warp(p => p is { Z: < -0.1f, Y: > 0.5f and < 0.84f } ? p with { Z = -0.1f } : p)
            .Fade(0x8E9BB8, 0xE6ECF8, 1.1f),
        Box(0.5f, 0.09f, 0.12f, 0.04f).At(0, 0.84f, -0.24f).Fade(0x9AA7C4, 0xF4F7FD, 1.1f),
        Horn(0.05f, 0.12f, new(0, 1.0f, 0.02f), new(0, 1.24f, 0.1f), new(0, 1.16f, 0.4f)).Fade(0xC8283E, 0xFF6A6A, 0.2f)).Tip(-16).Scale(1.3f);

    /// <summary>The sign of the game.</summary>
    public static Shape KingsHead() =>
        Join(Head(), Crown(0.21f, 0xFFE27A).At(0, 0.42f, 0.03f)).Tip(-10);

    static Shape Head() => Ball(0.28f, 0.26f, 0.27f).Fade(0xF5A623, 0xFFD75E, 1).Add(
        Both(side => Join(
            Ball(0.04f, 0.056f, 0.024f).At(side * 0.095f, 0.24f, -0.248f).Paint(0x4A2018, 1),
            Ball(0.05f, 0.03f, 0.02f).At(side * 0.175f, 0.17f, -0.21f).Paint(0xFF8A5A, 0))),
        Tube(0.017f, new(-0.06f, 0.19f, -0.258f), new(-0.026f, 0.164f, -0.265f), new(0.026f, 0.164f, -0.265f), new(0.06f, 0.19f, -0.258f)).Paint(0x4A2018));

    /// <summary>Golden springs that carry the figure while it is in a hurry; it stands at <see cref="SpringsHeight"/>.</summary>
    public static Shape Springs() => Join(
        Both(side => Join(
            Spring().At(side * 0.17f, 0, 0), Cylinder(0.14f, 0.05f, 0.02f).At(side * 0.17f, 0, 0).Fade(0xB93A1E, 0xFF8A4A, 0.6f))),
        Box(0.66f, 0.08f, 0.42f, 0.04f).At(0, SpringsHeight - 0.08f, 0).Fade(0xB93A1E, 0xFF8A4A, 0.7f));

    public const float SpringsHeight = 0.36f;

    static Shape Spring()
    {
        const int steps = 36;
        return Tube(0.028f, [.. Enumerable.Range(0, steps + 1).Select(i => i / (float)steps).Select(t =>
        {
            var around = Outline.Polar(0.1f, t * 1080);
            return new System.Numerics.Vector3(around.X, t * (SpringsHeight - 0.08f), around.Y);
        })]).Fade(0xE58A12, 0xFFE27A, 1.1f);
    }

    /// <summary>Ring of light on the slot under the figure.</summary>
    public static Shape Spot() => Join(Torus(0.4f, 0.04f).Scale(1, 0.5f, 1), Cylinder(0.38f, 0.01f, 0.004f)).Paint(0xFFF6C8, 0, 0.7f);
}
