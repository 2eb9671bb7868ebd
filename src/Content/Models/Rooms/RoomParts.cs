using static Content.Models.Forms;
using static Content.Models.Rooms.RoomDesign;

namespace Content.Models.Rooms;

/// <summary>What several rooms have in common: floors, walls, and the plainest furniture in any colour.</summary>
public static class RoomParts
{
    // ---- the shell ---------------------------------------------------------------------------

    /// <summary>Tiles or planks: <paramref name="across"/> from left to right, <paramref name="along"/> from front to back.</summary>
    public static Shape Floor(int across, int along, Func<int, int, uint> colour, float gloss = 0.15f)
    {
        const float gap = 0.06f;
        float width = 2 * Reach / across, depth = 2 * Reach / along;
        uint joint = Palette.Mix(colour(0, 0), 0x4A2038, 0.3f);
        return Box(2 * Reach + 0.6f, 0.6f, 2 * Reach + 0.6f).At(0, -0.62f, 0).Paint(joint, 0).Add(Many(across, x => Many(along, z =>
            Sheet(width - gap, depth - gap).At(-Reach + (x + 0.5f) * width, 0, -Reach + (z + 0.5f) * depth).Paint(colour(x, z), gloss))));
    }

    public static uint Check(int x, int z, uint light, uint dark) => (x + z) % 2 == 0 ? light : dark;

    /// <summary>Both back walls with skirting and cornice; the low part may have a colour of its own.</summary>
    public static Shape Walls(uint wall, uint trim, uint? panel = null, float panelHeight = 3)
    {
        return Join(Wall().At(0, 0, Reach + 0.15f), Wall().Turn(-90).At(-Reach - 0.15f, 0, 0));

        Shape Wall()
        {
            const float length = 2 * Reach + 0.5f;
            var side = Join(
                Box(length, WallHeight, 0.4f).Fade(Palette.Mix(wall, 0xC06A70, 0.14f), wall, 0), Box(length + 0.06f, 0.6f, 0.6f, 0.08f).Paint(trim),
                Box(length, 0.45f, 0.75f, 0.1f).At(0, WallHeight - 0.1f, 0).Paint(trim));
            return panel is not { } low ? side : side.Add(
                Box(length + 0.03f, panelHeight, 0.48f, 0).Paint(low), Box(length + 0.06f, 0.24f, 0.62f, 0.06f).At(0, panelHeight, 0).Paint(trim));
        }
    }

    /// <summary>Holds what hangs in the corner. It runs back to the cornice: the viewer, who always looks from the same side, sees it upright.</summary>
    public static Shape CornerCable(float thick, float foot) => Tube(thick, new(0, foot, 0), new(0, 10.9f, 3.4f));

    /// <summary>Hangs something flat on the left wall.</summary>
    public static Shape OnLeftWall(Shape flat, float along, float height) => flat.Turn(-90).At(-Reach + 0.13f, height, along);

    public static Shape OnRightWall(Shape flat, float along, float height) => flat.At(along, height, Reach - 0.13f);

    /// <summary>Slanted for the right wall, so that it is upright for the viewer, who always looks from the same side.</summary>
    public static Shape Upright(Shape flat) => flat.Warp(p => new(1.41f * p.X, 1.41f * p.Y + p.X, p.Z));

    /// <summary>Puts the same pattern in the middle of both back walls.</summary>
    public static Shape OnWalls(Func<Shape> pattern) => Join(OnLeftWall(pattern(), 0, 0), OnRightWall(pattern(), 0, 0));

    /// <summary>A flat rectangle that stands upright and is seen from the front only: patterns on walls.</summary>
    public static Shape Patch(float width, float height) => Sheet(width, height).Tip(90).At(0, height / 2, 0);

    /// <summary>A flat arc that stands upright. Degrees as for <see cref="Stripe"/>.</summary>
    public static Shape Arc(float width, float ring, float from = 0, float to = 360) => Stripe(width, ring, from, to).Tip(90);

    /// <summary>A flat cloud for a painted sky.</summary>
    public static Shape Cloud() => Join(
        Arc(1, 0.5f).Scale(0.9f, 0.56f, 1),
        Arc(1, 0.5f).Scale(0.7f, 0.7f, 1).At(0.8f, 0.14f, 0),
        Arc(1, 0.5f).Scale(0.7f, 0.44f, 1).At(1.6f, 0, 0)).Paint(0xFFFFFF, 0, 0.15f);

    /// <summary>Bricks or blocks for both walls, only here and there: the eye adds the others.</summary>
    /// <param name="count">On each wall.</param>
    public static Shape Masonry(int count, float width, float height, uint light, uint dark) => OnWalls(() =>
    {
        int columns = (int)(2 * Reach / width) - 1, rows = (int)(10 / height);
        return Many(count, i =>
        {
            int place = i * 29 % (columns * rows), row = place / columns;
            return Patch(width - 0.1f, height - 0.1f).At((place % columns - (columns - 1) / 2f + row % 2 * 0.5f - 0.25f) * width, 0.7f + row * height, 0)
                .Paint(i % 3 == 0 ? light : dark, 0);
        });
    });

    /// <summary>Dark cloth under the board: it frames the bright ring in every light.</summary>
    /// <param name="count">How often the pattern is repeated on each side.</param>
    /// <param name="pattern">Lies between the board and the hem. Large bright forms would look like a second ring of slots.</param>
    public static Shape Cloth(uint hem, uint border, uint middle, int count, Func<int, Shape> pattern) => Join(
        Box(12.6f, 0.1f, 12.6f).Paint(hem, 0), Box(12.1f, 0.12f, 12.1f).Paint(border, 0), Box(11.3f, 0.13f, 11.3f).Paint(middle, 0),
        // Its many small arcs may be coarser than other forms: their outlines are thin.
        Detail.At(0.03f, () => Many(4, side => Many(count, i => pattern(i).At((i - (count - 1) / 2f) * 10.4f / count, 0.14f, 5.44f)).Turn(side * 90))));

    /// <summary>Planks or steps along both open sides; on the dice board they fill the lower corners of the picture.</summary>
    public static Shape Veranda(uint foot, uint light, uint dark) => Many(5, i =>
    {
        const float width = 0.52f, end = Reach + 0.3f;
        float outwards = end + (i + 0.5f) * width, length = end + outwards;
        return Join(
            Box(length + width / 2, 0.5f, width - 0.04f).At((outwards - end + width / 2) / 2, -0.66f, -outwards),
            Box(width - 0.04f, 0.5f, length - width / 2).At(outwards, -0.66f, (end - outwards + width / 2) / 2)).Fade(foot, i % 2 == 0 ? light : dark, 0.25f);
    });

    // ---- furniture -----------------------------------------------------------------------------

    public static Shape Legs(float x, float z, float height, float thick, uint colour) =>
        Corners(x, z, () => Cone(thick * 0.7f, thick, height, 0.02f)).Paint(colour, 0.4f);

    /// <summary>Seat with back and arms: sofa, throne, armchair, bench.</summary>
    public static Shape Sofa(float width, uint colour, uint legs, float back = 1.5f)
    {
        int cushions = width > 2 ? 2 : 1;
        float pitch = width / cushions - 0.14f;
        return Join(
            Legs(width / 2 - 0.2f, 0.45f, 0.3f, 0.09f, legs), Box(width, 0.4f, 1.3f, 0.14f).At(0, 0.25f, 0).Weigh(colour, 0.3f, 0.35f),
            Many(cushions, i => Box(width / cushions - 0.4f, 0.3f, 1.05f, 0.13f).At((i - (cushions - 1) / 2f) * pitch, 0.58f, -0.1f))
                .Paint(Palette.Mix(colour, 0xFFFFFF, 0.16f), 0.25f),
            Box(width, back, 0.36f, 0.17f).At(0, 0.3f, 0.52f).Weigh(colour, 0.3f, 0.2f),
            Both(side => Box(0.32f, 0.78f, 1.3f, 0.15f).At(side * (width / 2 - 0.08f), 0.25f, 0)).Weigh(colour, 0.3f, 0.25f));
    }

    public static Shape FloorLamp(uint shade, uint pole) => Join(
        Cylinder(0.34f, 0.1f, 0.04f).Paint(pole, 0.8f), Tube(0.05f, new(0, 0, 0), new(0, 2.5f, 0)).Paint(pole, 0.8f),
        Cone(0.55f, 0.32f, 0.62f, 0.03f).At(0, 2.3f, 0).Fade(Palette.Mix(shade, 0xFF9A4A, 0.3f), shade, 0, 0.45f));

    public static Shape Window(float width, float height, uint sky, uint ground, uint frame) => Join(
        Box(width, height, 0.1f, 0).Fade(ground, sky, 0, 0.35f),
        Many(3, i => Box(0.14f, height + 0.12f, 0.2f, 0.04f).At((i - 1) * width / 2, 0, 0)).Paint(frame),
        Many(3, i => Box(width + 0.12f, 0.14f, 0.2f, 0.04f).At(0, i * height / 2 - 0.07f, 0)).Paint(frame));

    public static Shape Plant(uint pot, uint leaf, int leaves = 9, float length = 1.3f) => Join(
        Lathe(0.05f, (0, 0), (0.3f, 0), (0.42f, 0.6f), (0.34f, 0.6f), (0, 0.5f)).Weigh(pot, 0.5f),
        Many(leaves, i => Items.Sweets.LeafAt(length * (i % 2 == 0 ? 1 : 0.8f), 0, i % 2 == 0 ? 48 : 72, leaf).Turn(i * 360f / leaves).At(0, 0.5f, 0)));

    /// <summary>Round below, and drawn out into a tip.</summary>
    public static Shape Flame(float radius, float height) =>
        Lathe(0, (0, 0), (radius, 0.24f * height), (0.6f * radius, 0.6f * height), (0, height)).Fade(0xFF5A1E, 0xFFE25A, 0, 0.9f);

    public static Shape Pillow(uint colour) => Box(1.1f, 0.8f, 0.4f, 0.19f).Tip(14).Weigh(colour, 0.2f);

    /// <summary>At both ends of a carpet, at this distance from its middle.</summary>
    public static Shape Fringes(float end, float width, uint colour) =>
        Both(side => Many(7, i => Box(0.34f, 0.06f, 0.18f, 0).At(side * end, 0, (i - 3) * width / 7))).Paint(colour, 0);

    // ---- what comes part by part -----------------------------------------------------------------

    /// <summary>Several parts of a kind, which appear one after the other.</summary>
    public static IReadOnlyList<Func<Shape>> InTurn(int count, Func<int, Shape> make) =>
        [.. Enumerable.Range(0, count).Select(i => (Func<Shape>)(() => make(i)))];

    /// <summary>Four spans, each 5 wide, below the cornice of either wall: garlands, little flags, bulbs.</summary>
    public static IReadOnlyList<Func<Shape>> Spans(float height, Func<int, Shape> make) => InTurn(8, i =>
        i % 2 == 0 ? OnLeftWall(make(i / 2), 7.5f - i / 2 * 5, height) : OnRightWall(make(i / 2), -7.5f + i / 2 * 5, height));
}
