using static Content.Models.Forms;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms;

/// <summary>An office like a toy box: lawn, sky, primary colours.</summary>
public static class SimRoom
{
    const uint Orange = 0xFF7A45, Blue = 0x3FB8F0, Yellow = 0xFFC22E, Violet = 0xB06AF5, Green = 0x54E0B0;

    public static readonly RoomDesign Design = new("sim", Shell,
    [
        RoomPiece.Right("desk", 0.6f, 1.6f, () => Desk().Scale(1.4f)),
        new("chair", new(0.6f, 0, 7.2f), 160, () => Sofa(1.4f, Yellow, 0xFFFFFF, 1.9f)),
        RoomPiece.Left("arcade", 2.4f, 1.4f, () => Arcade().Scale(1.4f)),
        new("pencil", new(7.4f, 0, 8.6f), 0, () => Pencil().Scale(1.4f).Lean(8)),
        new("blocks", new(0.4f, 0, -8.4f), 10, Blocks),
        RoomPiece.Left("picture", -4.2f, 0.2f, () => Picture(3.2f, 2.6f, Orange, 0xFFE45A, Green, Blue).At(0, 4.2f, 0)),
    ]) { Backdrop = (0xFFE0A0, 0x9A8AE8) };

    static Shape Shell() => Join(
        Floor(8, 8, (x, z) => Check(x, z, 0x9BE08A, 0x86D47A)), Walls(0x8FDCF7, 0xFFFFFF),
        Many(4, i => Cloud().At(-8 + i * 4.6f, 6.2f + i % 2 * 1.6f, RoomDesign.Reach - 0.1f)),
        Cloth(0xFFFFFF, 0x4A2E90, 0x6444B4), Veranda(0xA87A30, 0xFFE45A, Yellow));

    static Shape Cloud() => Join(Ball(0.45f, 0.28f, 0.08f), Ball(0.35f, 0.34f, 0.08f).At(0.4f, 0.05f, 0), Ball(0.35f, 0.22f, 0.08f).At(0.8f, 0, 0))
        .Scale(2, 2, 1).Paint(0xFFFFFF, 0, 0.15f);

    static Shape Desk() => Join(
        Box(2.7f, 0.18f, 1.3f, 0.08f).At(0, 1.15f, 0).Paint(0xFFFFFF, 0.6f), Box(0.7f, 1.15f, 1.1f, 0.1f).At(-0.9f, 0, 0).Paint(Orange, 0.5f),
        Box(0.7f, 1.15f, 1.1f, 0.1f).At(0.9f, 0, 0).Paint(Blue, 0.5f), Box(1.2f, 0.8f, 0.12f, 0.06f).At(0, 1.55f, 0.2f).Paint(0x3A3F6A, 0.6f),
        Box(1.04f, 0.64f, 0.14f).At(0, 1.63f, 0.19f).Fade(Green, 0x7CF0FF, 0.2f, 0.5f), Cone(0.3f, 0.08f, 0.25f).At(0, 1.32f, 0.2f).Paint(0x3A3F6A),
        Cylinder(0.14f, 0.26f).At(0.9f, 1.33f, -0.2f).Paint(0xFFD34A, 0.7f));

    static Shape Arcade() => Join(
        Plate(Outline.Of(0.1f, (-0.5f, 0), (0.6f, 0), (0.6f, 2.9f), (-0.2f, 2.9f), (-0.35f, 2.2f), (-0.1f, 1.4f), (-0.6f, 1.15f)), 1.2f, 0.08f).Turn(-90)
            .Fade(0x7A3FD8, Violet, 0.5f),
        Box(0.95f, 0.75f, 0.1f).Tip(-16).At(0, 1.45f, -0.2f).Fade(0x2AD0C0, 0xFFE45A, 0.2f, 0.6f), Ball(0.1f).At(-0.25f, 1.35f, -0.5f).Paint(0xFF4A5A, 1),
        Ball(0.07f).At(0.1f, 1.28f, -0.48f).Paint(0xFFE45A, 1), Ball(0.07f).At(0.3f, 1.28f, -0.48f).Paint(Green, 1),
        Box(1.1f, 0.4f, 0.2f).At(0, 2.42f, -0.3f).Paint(0xFFE45A, 0.2f, 0.5f));

    static Shape Pencil() => Join(
        Plate(Outline.Polygon(6, 0.24f, 0), 2.3f, 0).Tip(90).At(0, 1.7f, 0).Paint(Yellow, 0.5f), Cone(0.01f, 0.24f, 0.55f, 0.01f).Paint(0xFFE3B8),
        Cone(0.005f, 0.08f, 0.18f, 0.005f).Paint(0x3A2838), Cylinder(0.24f, 0.2f).At(0, 2.85f, 0).Paint(0xC9D3E6, 1),
        Cylinder(0.24f, 0.3f, 0.1f).At(0, 3.05f, 0).Paint(0xFF8AA8));

    static Shape Blocks()
    {
        uint[] colours = [0xFF5A6A, Blue, Yellow, Violet];
        return Many(4, i => Box(0.95f, 0.95f, 0.95f, 0.12f).Turn(i * 23).At(i == 3 ? 0.2f : i * 1.2f - 1, i == 3 ? 0.96f : 0,
            -(i % 2) * 0.25f).Paint(colours[i], 0.5f));
    }
}
