using static Content.Models.Forms;
using static Content.Models.Items.Sweets;

namespace Content.Models.Rooms;

/// <summary>What every room has besides its furniture: locks, the pointer to the next step, the hidden prize.</summary>
public static class RoomMarks
{
    /// <summary>The body of the lock. The bow is a model of its own, because it moves when the lock opens.</summary>
    public static Shape LockBody(bool isFrozen) => Join(
        Box(1.7f, 1.3f, 0.8f, 0.22f).Fade(isFrozen ? 0x6A7AA8u : 0xE58A12u, isFrozen ? 0xBFD2F0u : 0xFFC231u, 1),
        Plate(Outline.Circle(0.3f), 0.2f, 0.05f).At(0, 0.72f, -0.38f).Paint(isFrozen ? 0x8E9BC0u : 0xFFE27Au, 1),
        Ball(0.14f).At(0, 0.64f, -0.42f).Paint(0x5A3050), Box(0.13f, 0.3f, 0.1f, 0.04f).At(0, 0.4f, -0.46f).Paint(0x5A3050));

    public static Shape LockBow(bool isFrozen) =>
        Icons.Signs.LockBow(0.17f, 1, 1.05f).Paint(isFrozen ? 0xDCE8FAu : 0xC9D3E6u, 1).At(0, 1.1f, 0);

    /// <summary>
    /// Hovers over the next step, its tip on the ground. Flat, so that it reads as an arrow from above too. A thick one would show a wider rim at
    /// its top than at its tip.
    /// </summary>
    public static Shape Pointer() => Join(
        Arrow(0, 0.26f, 0.12f, 0.02f).Paint(0xFFFFFF, 0.5f), Arrow(0.1f, 0.12f, 0.22f, 0.04f).Fade(0xFA6A2B, 0xFFC23A, 0.8f, 0.25f));

    /// <param name="inset">The distance from the rim, the same all around.</param>
    static Shape Arrow(float inset, float round, float thickness, float bevel)
    {
        float side = 0.86f - 2.4f * inset, shaft = 0.36f - inset, shoulder = 0.86f - inset, top = 1.6f - inset;
        return Plate(
            Outline.Of(round, (0, 1.4f * inset), (side, shoulder), (shaft, shoulder), (shaft, top), (-shaft, top), (-shaft, shoulder), (-side, shoulder)),
            thickness, bevel);
    }

    /// <summary>Stands in front of a lock and shows its price.</summary>
    public static Shape PriceTag() => Plate(Outline.Card(2.1f, 0.84f, 0.3f), 0.2f, 0.06f).Paint(0x5A2E50, 0.2f);

    public static Shape HiddenPrize() => Icons.Riches.Gift(0xF2638C, Gold).Scale(1.6f);
}
