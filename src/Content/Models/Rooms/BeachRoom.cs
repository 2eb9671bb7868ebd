using static Content.Models.Forms;
using static Content.Models.Rooms.RoomDesign;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms;

/// <summary>The beach: sand, and instead of walls the sea and the sky.</summary>
public static class BeachRoom
{
    const uint Coral = 0xFF5A6A, Blue = 0x3FB8F0, Sand = 0xFBE0A8;

    public static readonly RoomDesign Design = new("beach", Shell,
    [
        new("parasol", new(1.8f, 0, 8.0f), 0, () => Parasol().Scale(1.4f)),
        new("deck chair", new(-1.4f, 0, 8.0f), 160, () => DeckChair().Scale(1.3f)),
        new("palm", new(-8.2f, 0, 8.0f), -35, () => Palm().Scale(1.6f)),
        new("surfboard", new(7.6f, 0, 9.2f), 0, () => Surfboard().Scale(1.4f).Lean(8)),
        new("sandcastle", new(0.6f, 0, -8.3f), 20, Sandcastle),
        new("ball", new(8.3f, 0, -2.0f), 0, () => Ball(0.75f).PaintSectors(6, 0.8f, Coral, 0xFFFFFF, Blue, 0xFFFFFF, 0xFFC22E, 0xFFFFFF).Lean(25)),
    ]) { SunTint = new(1.08f, 1.06f, 1), SkyTint = new(0.94f, 1.06f, 1.12f), Backdrop = (0xFFD8B8, 0x5FB4E8) };

    static Shape Shell() => Join(
        Box(2 * Reach + 0.6f, 0.6f, 2 * Reach + 0.6f).At(0, -0.6f, 0).Fade(0xD0A060, Sand, 0),
        Many(14, i => Ball(1.8f + i % 3 * 0.6f, 0.07f, 1.0f).Turn(i * 40).At(-8.4f + i * 41 % 15 * 1.14f, -0.04f, -8 + i * 29 % 14 * 1.18f)).Paint(0xF5D698, 0),
        Horizon().At(0, 0, Reach + 0.15f), Horizon().Turn(-90).At(-Reach - 0.15f, 0, 0),
        Plate(Outline.Circle(1.3f), 0.1f).At(3.6f, 8.4f, Reach - 0.1f).Paint(0xFFF0A0, 0, 0.7f), Cloth(0xFFFFFF, 0xB8404C, 0xD8606A),
        Veranda(0xC89850, 0xF5D698, 0xEFCB88));

    static Shape Horizon() => Join(
        Box(2 * Reach + 0.6f, WallHeight, 0.4f).Fade(0xD9F6FF, 0x6CC6F7, 0, 0.1f), Box(2 * Reach + 0.6f, 3, 0.5f, 0).Fade(0x8CF0E0, 0x2FB4D8, 0.6f),
        Many(10, i => Ball(1.2f, 0.22f, 0.5f).At(-9.4f + i * 2.1f, -0.05f, -0.3f)).Paint(0xFFFFFF, 0.2f));

    static Shape Palm() => Join(
        Horn(0.2f, 0.13f, new(0, 0, 0), new(0.15f, 1.2f, 0), new(0.55f, 2.4f, 0), new(1.0f, 3.3f, 0)).Fade(0x9A6440, 0xC99058, 0.1f),
        Many(8, i => Items.Sweets.LeafAt(1.7f, 0, i % 2 == 0 ? 14 : -8, 0x4CC06A).Turn(i * 45).At(1.0f, 3.3f, 0)),
        Many(3, i => Ball(0.17f).At(0.2f, 3.0f, 0).Turn(i * 120).At(0.95f, 0, 0)).Paint(0x8A5030, 0.4f));

    static Shape Parasol() => Join(
        Tube(0.06f, new(0, 0, 0), new(0, 2.7f, 0)).Paint(0xFFF6EA), Cone(1.5f, 0.03f, 0.7f, 0.03f).At(0, 2.1f, 0).PaintSectors(12, 0.2f, 0xFFFFFF, Coral),
        Ball(0.09f).At(0, 2.72f, 0).Paint(0xFFD34A)).Lean(10);

    static Shape DeckChair() => Join(
        Many(5, i => Join(Box(0.18f, 0.1f, 1.6f, 0).At(0, 0.4f, -0.2f), Box(0.18f, 0.1f, 1.2f, 0).Tip(-55).At(0, 0.75f, 0.95f)).At((i - 2) * 0.18f, 0, 0)
            .Paint(i % 2 == 0 ? 0xFFFFFF : Blue)), Legs(0.4f, 0.6f, 0.42f, 0.07f, 0xC98048));

    static Shape Surfboard() => Plate([.. Outline.Ellipse(0.45f, 1.6f).Select(p => p with { X = p.X * (1 - 0.11f * p.Y) })], 0.14f, 0.06f)
        .Fade(0xFF7A45, 0xFFE45A, 0.9f)
        .Add(Box(0.1f, 2.7f, 0.17f, 0).At(0, -1.35f, 0).Paint(0xFFFFFF, 0.6f)).At(0, 1.55f, 0);

    static Shape Sandcastle() => Join(
        Box(1.3f, 0.4f, 1.3f, 0.08f), Corners(0.5f, 0.5f, () => Join(Cone(0.26f, 0.2f, 0.8f, 0.04f), Cone(0.24f, 0.02f, 0.3f).At(0, 0.78f, 0)))).Fade(0xD9A860,
        0xFFE0A0, 0)
        .Add(Icons.Signs.Flag().Scale(0.6f).At(0, 0.4f, 0)).Scale(1.2f);
}
