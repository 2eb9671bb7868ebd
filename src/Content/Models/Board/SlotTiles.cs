using static Content.Models.Forms;

namespace Content.Models.Board;

/// <summary>
/// The bodies of the slots. Their upper side lies at <see cref="Surface"/>. All are one unit wide: views narrow those of the sides to 0.8.
/// What stands on them is made separately, for it turns to the viewer.
/// </summary>
public static class SlotTiles
{
    public const float Surface = 0.1f;

    const uint White = 0xFFF8EA;

    public static Shape Go() => Tile(0xFF7A45, isCorner: true).Add(Inlay(0xFF9E78, isCorner: true));
    public static Shape Market() => Tile(0xFFD24A, isCorner: true).Add(Inlay(0xFFE087, isCorner: true));
    public static Shape Jail() => Tile(0x7D89A8, isCorner: true).Add(Inlay(0xA6AFC4, isCorner: true));
    public static Shape Catapult() => Tile(0x8ED07A, isCorner: true).Add(Inlay(0xB2DFA4, isCorner: true));

    public static Shape Chance() => Tile(White).Add(Inlay(0x8B5BE0));
    public static Shape Challenge() => Tile(White).Add(Inlay(0xD8326E));
    public static Shape Percent() => Tile(White).Add(Inlay(0x4A3358));
    public static Shape Charger() => Tile(White).Add(Inlay(0x2F8FD0));

    /// <summary>All in the colour of its group; the light field in front carries the price, the houses stand behind it.</summary>
    public static Shape Rent(uint group)
    {
        uint colour = Palette.Vivid(group);
        return Tile(colour).Add(Box(0.76f, 0.04f, 0.46f, 0.018f).At(0, Surface - 0.018f, -0.2f).Paint(Palette.Mix(colour, 0xFFFFFF, 0.32f), 0.4f));
    }

    static Shape Tile(uint colour, bool isCorner = false) =>
        Box(isCorner ? 0.98f : 0.95f, 0.42f, 0.97f, 0.09f).At(0, Surface - 0.42f, 0).Fade(Palette.Mix(colour, 0x6A2A50, 0.35f), colour, 0.45f);

    static Shape Inlay(uint colour, bool isCorner = false) => Box(isCorner ? 0.83f : 0.76f, 0.04f, 0.8f, 0.018f).At(0, Surface - 0.018f, 0).Paint(colour, 0.4f);
}
