using static Content.Models.Forms;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms;

/// <summary>A recording studio: violet and black, neon lines, gold records.</summary>
public static class RecordRoom
{
    const uint Pink = 0xFF5AB0, Cyan = 0x4AE0FF, Lime = 0x7CF08A, Gold = 0xFFC53A, Black = 0x2A2440;

    public static readonly RoomDesign Design = new("record", Shell,
    [
        RoomPiece.Left("mixing desk", 0.6f, 1.5f, () => MixingDesk().Scale(1.5f)),
        RoomPiece.Right("speakers", 0.4f, 0.9f, () => Both(side => Speaker().Scale(1.4f).At(side * 4.2f, 0, 0))),
        new("microphone", new(0.4f, 0, -8.2f), 0, () => Microphone().Scale(1.3f)),
        new("drums", new(0.4f, 0, 8.5f), 0, () => Drums().Scale(1.25f)),
        RoomPiece.Left("gold records", 0.2f, 0.2f,
            () => Many(3, i => GoldRecord(i switch { 0 => Pink, 1 => Cyan, _ => Lime }).Scale(1.5f).At(-2.8f + i * 2.8f, 6.6f, 0))),
    ]) { SunTint = new(0.88f, 0.78f, 1.04f), SkyTint = new(1.04f, 0.88f, 1.24f), Backdrop = (0xF08AC8, 0x3A2E78) };

    static Shape Shell() => Join(
        Floor(10, 10, (x, z) => Check(x, z, 0x5A4C8C, 0x4F437E), 0.6f), Walls(0x6A4FB0, Black), Neon(), Neon().Turn(-90), Cloth(Pink, 0x1A1630, 0x2A2448),
        Veranda(0x1E1A30, 0x463C68, 0x3A3158));

    static Shape Neon()
    {
        return Join(Line(9.6f, Pink), Line(1.0f, Cyan));

        static Shape Line(float height, uint colour) => Box(2 * RoomDesign.Reach, 0.16f, 0.14f, 0).At(0, height, RoomDesign.Reach - 0.12f)
            .Paint(colour, 0, 1.1f);
    }

    static Shape Speaker()
    {
        return Box(1.1f, 2.3f, 0.9f, 0.1f).Fade(Black, 0x463C68, 0.5f).Add(Cone(0.4f).At(0, 0.7f, -0.45f), Cone(0.28f).At(0, 1.6f, -0.45f));

        static Shape Cone(float radius) => Join(
            Plate(Outline.Circle(radius), 0.1f).Paint(0x8A7CC0, 0.6f), Plate(Outline.Circle(radius * 0.75f), 0.14f).Paint(0x1E1A30, 0.4f),
            Ball(radius * 0.3f).At(0, -radius * 0.3f, -0.05f).Paint(Pink, 0.8f, 0.5f));
    }

    static Shape Drums() => Join(
        Cylinder(0.8f, 0.75f).Tip(90).At(0, 0.82f, 0.35f).Fade(0xB01C4A, 0xFF4A7A, 0.9f),
        Plate(Outline.Circle(0.72f), 0.05f).At(0, 0.82f, -0.42f).Paint(0xFFF6EA),
        Items.Sweets.Star(0.36f).At(0, 0.46f, -0.45f),
        Both(side => Join(
            Cylinder(0.42f, 0.36f).Tip(14).At(side * 0.55f, 1.55f, 0).Fade(0xB01C4A, 0xFF4A7A, 0.9f),
            Cylinder(0.39f, 0.03f).Tip(14).At(side * 0.55f, 1.92f, -0.09f).Paint(0xFFF6EA),
            Tube(0.035f, new(side * 1.25f, 0, 0.2f), new(side * 1.25f, 2.0f, 0.2f)).Paint(0xDCE4F4, 1),
            Cone(0.52f, 0.06f, 0.1f, 0.02f).Tip(12).At(side * 1.25f, 2.0f, 0.2f).Paint(Gold, 1.2f))));

    static Shape Microphone() => Join(
        Cylinder(0.36f, 0.08f).Paint(0x3A3254, 0.8f), Tube(0.04f, new(0, 0, 0), new(0, 1.9f, 0)).Paint(0xDCE4F4, 1),
        Ball(0.18f, 0.24f, 0.18f).At(0, 1.85f, 0).Paint(0xC9D3E6, 1.1f), Torus(0.18f, 0.03f).At(0, 2.02f, 0).Paint(Gold, 1));

    static Shape GoldRecord(uint label) => Join(
        Plate(Outline.Circle(0.62f), 0.08f, 0.02f).Paint(Gold, 1.3f), Plate(Outline.Circle(0.44f), 0.1f, 0.01f).Paint(0xF0A51E, 1),
        Plate(Outline.Circle(0.22f), 0.12f).Paint(label), Plate(Outline.Circle(0.05f), 0.14f).Paint(Black));

    static Shape MixingDesk()
    {
        uint[] lights = [Pink, Cyan, Lime, 0xFFD34A];
        return Join(
            Box(2.3f, 0.5f, 1.2f, 0.1f).At(0, 0.9f, 0).Fade(Black, 0x5A4C8C, 0.5f), Legs(0.95f, 0.4f, 0.9f, 0.08f, Black),
            Many(24, i => Box(0.11f, 0.07f, 0.2f, 0).At(-0.95f + i % 8 * 0.27f, 1.38f, -0.36f + i / 8 * 0.34f).Paint(lights[i * 7 % 4], 0.3f, 0.6f)));
    }
}
