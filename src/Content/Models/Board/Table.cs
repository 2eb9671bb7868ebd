using static Content.Models.Forms;

namespace Content.Models.Board;

/// <summary>What lies under the ring: the wooden tray, and the 7 × 7 tiles that cover the merge board.</summary>
public static class Table
{
    public static Shape Tray()
    {
        const uint wood = 0x9C5A3C, light = 0xD08A58;
        return Box(9.75f, 0.6f, 9.75f, 0.22f).At(0, -1.05f, 0).Fade(0x7A4030, wood, 0.5f)
            .Add(Many(4, side => Box(9.75f, 0.75f, 0.24f, 0.11f).At(0, -0.78f, 4.76f).Turn(side * 90).Fade(wood, light, 0.6f)));
    }

    /// <summary>
    /// One tile of the cover, standing on its lower side; column and row count from -3 to 3. Rings of two tones show the order in which they open;
    /// a golden sun lies in the middle.
    /// </summary>
    public static Shape CoverTile(int column, int row)
    {
        uint[] rings = [0xF6C14E, 0x5FB5A2, 0x4CA696, 0x5FB5A2];
        int ring = Math.Max(Math.Abs(column), Math.Abs(row));
        uint tone = ring > 0 && (column + row) % 2 == 0 ? Palette.Mix(rings[ring], 0xFFFFFF, 0.2f) : rings[ring];
        var tile = Box(0.985f, 0.16f, 0.985f, 0.07f).Fade(Palette.Mix(tone, 0x1E4A78, 0.4f), tone, 0.25f);
        return ring > 0 ? tile : tile.Add(Plate(Outline.Star(8, 0.36f, 0.24f, 0.06f), 0.1f, 0.04f).Tip(-90).At(0, 0.17f, 0).Paint(0xFFB52E, 0.9f));
    }
}
