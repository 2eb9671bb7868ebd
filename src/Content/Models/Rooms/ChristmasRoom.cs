using static Content.Models.Forms;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms;

/// <summary>Christmas eve: red over fir green, snow-white trim, candle gold.</summary>
public static class ChristmasRoom
{
    const uint Snow = 0xFFF6EA, Red = 0xE0304A, Green = 0x2F9A5A, Gold = 0xFFD34A;

    public static readonly RoomDesign Design = new("christmas", Shell,
    [
        new("tree", new(-8.0f, 0, 8.0f), 0, () => Tree().Scale(1.5f)),
        RoomPiece.Right("fireplace", 1.4f, 0.8f, () => Fireplace().Scale(1.4f)),
        RoomPiece.Left("armchair", 0.6f, 1.7f, () => Sofa(1.8f, Green, Gold, 1.9f).Scale(1.2f)),
        new("presents", new(0.4f, 0, -8.2f), 0, () => Join(
            Icons.Riches.Gift(Red, Gold), Icons.Riches.Gift(Green, 0xFFFFFF).Scale(0.8f).At(1.3f, 0, -0.2f),
            Icons.Riches.Gift(0x3F8FE0, 0xFFE27A).Scale(0.65f).At(-1.1f, 0, -0.4f))),
        RoomPiece.Left("window", -4.6f, 0.2f, () => Window(3.2f, 3.4f, 0x5A7CE0, 0xE8F4FF,
            Snow).Add(Ball(1.7f, 0.22f, 0.3f).At(0, -0.1f, -0.1f).Paint(0xFFFFFF, 0, 0.1f)).At(0, 3.8f, 0)),
        new("gingerbread house", new(8.4f, 0, -1.6f), -45, () => Items.Cookies.Make(10).Scale(1.5f)),
    ]) { SunTint = new(1.04f, 0.88f, 0.74f), SkyTint = new(0.98f, 0.92f, 1.08f), Backdrop = (0xC8D8F4, 0x3E5C9A) };

    static Shape Shell() => Join(
        Floor(16, 1, (x, _) => x % 2 == 0 ? 0xB87050u : 0xC47C5Au, 0.3f), Walls(0xC8384A, Snow, 0x2F7A58), Cloth(Snow, 0x1E2A5E, 0x2C3C80),
        Veranda(0x8A5040, Snow, 0xEADFD6));

    static Shape Tree() => Join(
        Cylinder(0.22f, 0.6f).Paint(0x8A5030),
        Many(4, i => Cone(1.4f - i * 0.3f, 0.15f, 1.15f, 0.08f).At(0, 0.45f + i * 0.72f, 0).Fade(0x1F7A4A, 0x4FB86A, 0.1f)),
        Items.Sweets.Star(0.34f).At(0, 3.65f, 0),
        Many(26, i => Ball(0.11f).At(1.32f * (1 - i / 31f), 0.62f + i * 0.1f,
            0).Turn(i * 137.5f).Paint((i % 3) switch { 0 => 0xFF4A5Au, 1 => Gold, _ => 0x6AC8FFu }, 1.1f, 0.2f)));

    static Shape Fireplace() => Join(
        Box(2.4f, 2.0f, 0.8f, 0.08f).Fade(0xA83A3A, 0xC9584C, 0.1f), Box(2.8f, 0.28f, 1.1f, 0.08f).At(0, 1.95f, 0).Paint(Snow, 0.3f),
        Plate(Outline.Card(1.4f, 1.2f, 0.3f), 0.1f).At(0, 0, -0.38f).Fade(0xFF8A2A, 0x4A2030, 0, 0.3f),
        Cone(0.36f, 0.02f, 0.9f).Scale(1, 1, 0.4f).At(0, 0.12f, -0.44f).Fade(0xFF5A1E, 0xFFE25A, 0, 0.9f),
        Many(3, i => Join(Box(0.26f, 0.5f, 0.16f, 0.07f), Box(0.4f, 0.22f, 0.16f, 0.07f).At(0.08f, -0.08f, 0)).Paint(i == 1 ? Green : Red, 0.1f)
            .Add(Box(0.32f, 0.14f, 0.2f, 0.06f).At(0, 0.44f, 0).Paint(0xFFFFFF)).At(-0.8f + i * 0.8f, 1.4f, -0.56f)));
}
