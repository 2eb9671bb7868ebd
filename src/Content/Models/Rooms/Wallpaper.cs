using static Content.Models.Forms;
using static Content.Models.Rooms.RoomDesign;

namespace Content.Models.Rooms;

/// <summary>Patterns for the large walls. They are flat and seen from the front only, so they cost next to nothing.</summary>
public static class Wallpaper
{
    /// <summary>The same on both walls: made for one that faces the viewer, with its middle at x = 0.</summary>
    public static Shape OnBothWalls(Func<Shape> pattern) => Join(pattern().At(0, 0, Reach - 0.09f), pattern().Turn(-90).At(-Reach + 0.09f, 0, 0));

    /// <summary>Broad stripes from one height to another.</summary>
    public static Shape Stripes(int count, float from, float to, uint foot, uint top)
    {
        float pitch = 2 * Reach / count;
        return Many(count, i => Patch(pitch / 2, to - from).At(-Reach + (i + 0.5f) * pitch, from, 0)).Fade(foot, top, 0);
    }

    /// <summary>Soft heaps of cloud.</summary>
    public static Shape Cloud() => Join(Disc(0.9f, 0.56f), Disc(0.7f, 0.7f).At(0.8f, 0.14f, 0), Disc(0.7f, 0.44f).At(1.6f, 0, 0)).Paint(0xFFFFFF, 0, 0.15f);

    /// <summary>A round or oval spot with its middle at y = 0, or its upper half.</summary>
    public static Shape Disc(float x, float y, bool isHalf = false) => Stripe(1, 0.5f, 0, isHalf ? 180 : 360).Tip(90).Scale(x, y, 1);

    /// <summary>An upright rectangle that stands on y = 0.</summary>
    public static Shape Patch(float width, float height) => Sheet(width, height).Tip(90).At(0, height / 2, 0);
}
