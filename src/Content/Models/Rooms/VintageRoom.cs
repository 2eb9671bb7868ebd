using static Content.Models.Forms;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms;

/// <summary>Grandmother's parlour: mint, rose and cream, with brass.</summary>
public static class VintageRoom
{
    const uint Cream = 0xFFF3E2, Rose = 0xE8707C, Gold = 0xFFC53A;

    public static readonly RoomDesign Design = new("vintage", Shell,
    [
        RoomPiece.Left("armchair", 0.8f, 1.7f, () => Sofa(1.9f, Rose, 0x8A4A30, 1.9f).Scale(1.3f)),
        new("gramophone", new(0.6f, 0, 8.6f), -20, () => Gramophone().Scale(1.4f)),
        new("lamp", new(-9.0f, 0, 4.6f), 0, () => FloorLamp(0xFFE9B8, 0xC98A3E).Scale(1.4f)),
        new("tea table", new(0.4f, 0, -8.3f), 0, () => Join(Cylinder(0.75f, 0.1f, 0.04f).At(0, 0.9f, 0), Cone(0.4f, 0.08f, 0.9f)).Paint(0xFFF6E8, 0.7f)
            .Add(Items.Cherries.Make(9).Scale(0.7f).At(0, 1, 0)).Scale(1.2f)),
        RoomPiece.Left("window", -4.4f, 0.2f, () => Window(3.4f, 3.8f, 0xBDE8FF, 0xFFF0C8, 0xFFFFFF).At(0, 3.8f, 0)),
        RoomPiece.Right("pictures", 5.0f, 0.2f, () => Join(
            Picture(1.7f, 2.2f, Gold, 0xE79AA0, Cream).At(-1.1f, 4.2f, 0), Picture(1.4f, 1.4f, Gold, 0x7FBFB0, 0xFFE27A).At(1.2f, 4.9f, 0))),
        new("fern", new(9.0f, 0, 9.0f), 0, () => Plant(0xFFFFFF, 0x5FB36A).Scale(1.5f)),
    ]) { Backdrop = (0xF8D8C0, 0x78B0B8) };

    static Shape Shell() => Join(
        Floor(12, 12, (x, z) => Check(x, z, Cream, 0xE79AA0), 0.5f), Walls(0xBFE3D4, 0xFFF6E8, 0x7FBFB0),
        Many(12, i => Box(0.3f, 7.4f, 0.05f, 0).At(-9.4f + i * 1.72f, 3.2f, RoomDesign.Reach - 0.06f)).Paint(0xDDF2E8),
        Cloth(Cream, 0x24605E, 0x357C78), Veranda(0x8A5A50, 0xE8C9A8, 0xDDB892));

    static Shape Gramophone() => Join(
        Legs(0.5f, 0.5f, 0.7f, 0.08f, 0x7A4030), Box(1.3f, 0.5f, 1.3f, 0.08f).At(0, 0.65f, 0).Fade(0x8A4A30, 0xC07A4C, 0.6f),
        Cylinder(0.5f, 0.07f).At(0, 1.15f, 0).Paint(0x3A2838, 0.9f), Cylinder(0.16f, 0.08f).At(0, 1.16f, 0).Paint(0xE8607A),
        Horn(0.06f, 0.1f, new(0.45f, 1.15f, 0.4f), new(0.45f, 1.7f, 0.45f), new(0.2f, 1.95f, 0.2f)).Paint(Gold, 1.2f),
        Lathe(0.02f, (0.08f, 0), (0.16f, 0.3f), (0.34f, 0.62f), (0.74f, 0.86f), (0.66f, 0.86f), (0.28f, 0.62f), (0.05f, 0.1f)).Tip(38).At(0.2f, 1.85f, 0.2f)
            .Fade(0xE58A12, 0xFFE27A, 1.2f));
}
