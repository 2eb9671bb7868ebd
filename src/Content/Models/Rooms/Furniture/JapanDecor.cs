using static Content.Models.Forms;
using static Content.Models.Rooms.JapanRoom;
using static Content.Models.Rooms.RoomDesign;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms.Furniture;

/// <summary>The decoration on the walls of the tea house, which appears once the pieces below it are built.</summary>
public static class JapanDecor
{
    static readonly (float X, float Y, float Size)[] Flowers =
    [
        (3.5f, 0.9f, 0.36f), (3.1f, 1.45f, 0.3f), (3.9f, 1.5f, 0.42f), (1.5f, 1.2f, 0.42f), (0.9f, 1.75f, 0.36f), (1.7f, 1.9f, 0.3f), (0.1f, -0.4f, 0.3f),
        (-0.9f, -1.5f, 0.42f), (-1.6f, -1.2f, 0.34f), (-1.5f, 0.1f, 0.3f), (-2.7f, 0.9f, 0.42f), (-3.4f, 0.5f, 0.36f), (-3.5f, 1.25f, 0.34f),
            (-4.3f, 0.95f, 0.28f),
    ];

    /// <summary>On a string from post to post along the left wall.</summary>
    public static readonly IReadOnlyList<Func<Shape>> Lanterns = [() => LanternSpan(3), () => LanternSpan(2), () => LanternSpan(1)];

    /// <summary>They come with the kimono.</summary>
    public static readonly IReadOnlyList<Func<Shape>> Fans =
    [
        () => OnLeftWall(Fan(Lacquer, 0xFFC53A).Lean(-16), -7.1f, 8.1f), () => OnLeftWall(Fan(Indigo, 0xA9C4F7).Lean(20).At(0, 0, -0.12f), -8.3f, 6.5f),
    ];

    /// <summary>Painted on the plaster: a branch in blossom before the rising sun.</summary>
    public static readonly IReadOnlyList<Func<Shape>> Mural =
    [
        () => OnRightWall(Join(
            Arc(1.7f, 0.85f).Paint(0xF2584A, 0),
            Many(3, i => Patch(2.2f - i * 0.4f, 0.16f).At(i * 0.5f - 0.9f, i * 0.42f - 1.2f, -0.03f)).Paint(Plaster, 0)), 2.6f, 8.4f),
        () => OnRightWall(Join(
            Horn(0.34f, 0.09f, new(5.9f, -2.4f, 0.6f), new(3, -0.5f, 0), new(0.4f, -0.6f, 0), new(-1.6f, 0.3f, 0), new(-3.3f, 0.7f, 0)),
            Horn(0.16f, 0.08f, new(3.2f, -0.6f, 0), new(3.3f, 0.3f, 0), new(3.6f, 1, 0)),
            Horn(0.16f, 0.08f, new(1.4f, -0.6f, 0), new(1.2f, 0.4f, 0), new(1.4f, 1.2f, 0)),
            Horn(0.14f, 0.07f, new(0.2f, -0.5f, 0), new(-0.5f, -1, 0), new(-1.2f, -1.3f, 0))).Scale(1, 1, 0.3f).At(0, 0, -0.12f).Paint(0x74505E, 0), 4.2f,
                8.2f),
        () => OnRightWall(Join(Flowers.Select((flower, i) => Blossom(flower.Size * 1.2f, i % 3 == 0 ? 0xFFC9DAu : i % 3 == 1 ? 0xF06A9Au : 0xFF9CBEu)
            .At(flower.X, flower.Y, -0.2f))), 4.2f, 8.2f),
    ];

    static Shape LanternSpan(int i)
    {
        const float width = Reach / 2, post = Reach - 0.25f, away = Reach - 0.7f, top = 10, sag = 0.7f;
        // The last one ends at the post in the corner.
        float left = -Reach + i * width, right = MathF.Min(left + width, Reach - 0.4f);
        return Join(
            Tube(0.05f, new(left, top, post), new(left + width / 2, top - sag, away), new(right, top, post)).Paint(DarkWood, 0),
            PaperLantern(i % 2 == 0 ? 0xF2685Au : 0xFFE3A0u).At(left + width / 2, top - sag - 1.5f, away)).Turn(-90);
    }

    static Shape PaperLantern(uint colour) => Join(
        Lathe(0, (0.34f, 0), (0.68f, 0.34f), (0.68f, 0.92f), (0.34f, 1.26f)).Fade(Palette.Mix(colour, 0xFF8A3A, 0.35f), colour, 0, 0.4f),
        Box(0.56f, 0.16f, 0.56f, 0).At(0, 1.22f, 0).Paint(DarkWood, 0.2f), Box(0.5f, 0.12f, 0.5f, 0).At(0, -0.06f, 0).Paint(DarkWood, 0.2f));

    /// <summary>Pleats in two colours around a pearl.</summary>
    static Shape Fan(uint colour, uint second)
    {
        const int pleats = 9;
        const float from = 12, each = 156f / pleats;
        return Many(pleats, i => Plate(
                [Outline.Polar(0.35f, from + i * each), Outline.Polar(1.8f, from + i * each), Outline.Polar(1.8f, from + (i + 1) * each),
                    Outline.Polar(0.35f, from + (i + 1) * each)],
                0.07f, 0).Paint(i % 2 == 0 ? colour : second, 0.15f))
            .Add(Ball(0.2f, 0.2f, 0.1f).At(0, 0, 0).Paint(0xFFE08A, 0.8f));
    }

    /// <summary>Five petals around a golden heart.</summary>
    static Shape Blossom(float radius, uint colour) => Join(
        Plate(Outline.Star(5, radius, radius * 0.6f, 0), 0.06f, 0).Paint(colour, 0.1f),
        Patch(radius * 0.4f, radius * 0.4f).At(0, radius * -0.2f, -0.05f).Paint(0xFFD86A, 0));
}
