using static Content.Models.Forms;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms;

/// <summary>A castle hall: blue-grey stone, banners, fire.</summary>
public static class MedievalRoom
{
    const uint Gold = 0xFFC53A;

    public static readonly RoomDesign Design = new("medieval", Shell,
    [
        RoomPiece.Right("hearth", 0.4f, 0.8f, () => Hearth().Scale(1.4f)),
        RoomPiece.Left("throne", 0.6f, 1.6f, () => Sofa(1.8f, 0xC8283E, Gold, 3.2f).Add(Items.Sweets.Crown(0.36f).At(0, 3.4f, 0.5f)).Scale(1.2f)),
        RoomPiece.Left("red banner", -4.6f, 0.2f, () => Banner(0xD8304A)),
        RoomPiece.Left("blue banner", 5.6f, 0.2f, () => Banner(0x3F62C0)),
        new("armour", new(7.4f, 0, 8.4f), -30, () => Armour().Scale(1.4f)),
        new("treasure", new(0.5f, 0, -8.2f), -30, () => Icons.Riches.Chest(0x8A4A28, 0xC98048).Scale(1.8f)),
    ]) { SunTint = new(1.02f, 0.92f, 0.8f), SkyTint = new(0.96f, 0.94f, 1.1f), Backdrop = (0xF0C8A0, 0x7A86C8) };

    static Shape Shell() => Join(
        Floor(9, 9, (x, z) => ((x * 7 + z * 3) % 4) switch { 0 => 0x9CA0B6, 1 => 0xA9AEC2, _ => 0x8F94AC }, 0.1f), Walls(0xB6BBD0, 0x767A96),
        Cloth(Gold, 0x6A1830, 0x8E2440), Veranda(0x5A5E78, 0x9CA0B6, 0x8F94AC));

    static Shape Banner(uint colour) => Join(
        Plate(Outline.Of(0.04f, (-0.55f, 0.5f), (0, 0), (0.55f, 0.5f), (0.55f, 2.5f), (-0.55f, 2.5f)), 0.08f)
            .Fade(Palette.Mix(colour, 0x300020, 0.3f), colour, 0.1f),
        Plate(Outline.Star(4, 0.36f, 0.16f, 0.04f), 0.1f).At(0, 1.5f, -0.04f).Paint(0xFFD04A, 0.8f),
        Tube(0.06f, new(-0.7f, 2.5f, 0), new(0.7f, 2.5f, 0)).Paint(Gold, 1)).Scale(1.7f).At(0, 3.2f, 0);

    static Shape Hearth() => Join(
        Box(2.6f, 2.2f, 0.9f, 0.1f).Fade(0x7C8098, 0xA9AEC2, 0.1f), Box(2.9f, 0.3f, 1.1f, 0.08f).At(0, 2.1f, 0).Paint(0xC4C8D8, 0.1f),
        Plate(Outline.Card(1.6f, 1.5f, 0.5f), 0.1f).At(0, 0, -0.43f).Fade(0xFF8A2A, 0x4A2030, 0, 0.3f),
        Cone(0.42f, 0.02f, 1.1f).Scale(1, 1, 0.4f).At(0, 0.2f, -0.5f).Fade(0xFF5A1E, 0xFFE25A, 0, 0.9f),
        Cone(0.24f, 0.02f, 0.7f).Scale(1, 1, 0.4f).At(-0.34f, 0.2f, -0.52f).Fade(0xFF5A1E, 0xFFE25A, 0, 0.9f),
        Tube(0.13f, new(-0.6f, 0.15f, -0.6f), new(0.6f, 0.2f, -0.55f)).Paint(0x8A4A30));

    static Shape Armour() => Join(
        Cylinder(0.45f, 0.14f), Both(side => Cone(0.1f, 0.14f, 0.9f).At(side * 0.18f, 0, 0)),
        Lathe(0.1f, (0, 0.8f), (0.36f, 0.8f), (0.46f, 1.6f), (0.2f, 1.85f), (0, 1.85f)), Ball(0.27f, 0.3f, 0.27f).At(0, 1.8f, 0),
        Both(side => Ball(0.22f).At(side * 0.5f, 1.35f, 0))).Fade(0x7F8CAB, 0xDCE4F4, 1.1f)
        .Add(
            Box(0.4f, 0.07f, 0.1f, 0.03f).At(0, 2.08f, -0.25f).Paint(0x2A2238),
            Horn(0.05f, 0.14f, new(0, 2.38f, 0), new(0, 2.7f, 0.15f), new(0, 2.6f, 0.5f)).Paint(0xE8384E, 0.1f),
            Tube(0.04f, new(-0.62f, 0.1f, -0.3f), new(-0.62f, 2.6f, -0.3f)).Paint(0xA55C30),
            Cone(0.12f, 0.01f, 0.4f).At(-0.62f, 2.6f, -0.3f).Paint(0xDCE4F4, 1));
}
