using System.Numerics;
using static Content.Models.Forms;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms;

/// <summary>A loft: brick and steel, taxi yellow, denim, neon.</summary>
public static class NewYorkRoom
{
    const uint Steel = 0x4A4F6A, DarkSteel = 0x3A3F58, Yellow = 0xFFCB2E;

    public static readonly RoomDesign Design = new("newyork", Shell,
    [
        RoomPiece.Right("sofa", 0.2f, 1.7f, () => Sofa(4.2f, 0x3E6FB0, DarkSteel, 1.8f)),
        RoomPiece.Left("window", 0, 0.2f, () => Skyline().Scale(1.8f).At(0, 1.2f, 0)),
        new("lamp", new(4.4f, 0, 9.0f), 0, () => FloorLamp(0xFFE9B8, DarkSteel).Scale(1.4f)),
        RoomPiece.Right("neon heart", 0.2f, 0.3f, Heart),
        new("taxi", new(0.6f, 0, -8.3f), 20, () => Taxi().Scale(1.3f)),
        new("plant", new(-9.0f, 0, 8.8f), 0, () => Plant(Steel, 0x4CA65A).Scale(1.5f)),
    ]) { SunTint = new(1.06f, 0.9f, 0.76f), SkyTint = new(0.95f, 0.95f, 1.16f), Backdrop = (0xF7B070, 0x5A6CB8) };

    static Shape Shell() => Join(
        Floor(16, 1, (x, _) => (x % 3) switch { 0 => 0xA87E6A, 1 => 0xB98D76, _ => 0xB08470 }, 0.3f), Walls(0xC9644C, Steel), Bricks(),
        Cloth(0xF2C14E, 0x232844, 0x323A5E), Veranda(DarkSteel, 0x6A7090, 0x5E6484));

    /// <summary>Only here and there: the eye adds the others.</summary>
    static Shape Bricks() => Many(46, i => Box(1.3f, 0.5f, 0.08f, 0).At(-9.2f + i * 41 % 60 * 0.32f, 0.9f + i * 17 % 15 * 0.64f, RoomDesign.Reach - 0.06f)
        .Paint(i % 3 == 0 ? 0xD8795Fu : 0xB85642u, 0));

    static Shape Skyline() => Join(
        Box(4.4f, 3.0f, 0.1f, 0).Fade(0xFFC29A, 0x7C9CF0, 0, 0.35f),
        Many(7, i => Box(0.52f, 0.9f + i * 37 % 5 * 0.32f, 0.1f, 0).At(-1.8f + i * 0.6f, 0, -0.03f - i % 2 * 0.02f).Fade(0x5A62A8, 0x4A4F94, 0, 0.15f)),
        Many(16, i => Box(0.1f, 0.12f, 0.05f, 0).At(-1.85f + i * 0.245f, 0.2f + i * 7 % 4 * 0.24f, -0.11f).Paint(0xFFE48A, 0, 0.8f)),
        Many(5, i => Box(0.09f, 3.0f, 0.2f, 0).At(-2.2f + i * 1.1f, 0, -0.05f)).Paint(DarkSteel),
        Many(4, i => Box(4.5f, 0.09f, 0.2f, 0).At(0, i * 0.98f, -0.05f)).Paint(DarkSteel));

    static Shape Heart()
    {
        var outline = Outline.Heart(1.3f);
        return Tube(0.1f, [.. outline.Append(outline[0]).Select(p => new Vector3(p, 0))]).Paint(0xFF5A9A, 0, 1.2f).At(0, 6.4f, 0);
    }

    static Shape Taxi() => Join(
        Box(1.9f, 0.5f, 0.9f, 0.16f).At(0, 0.18f, 0).Fade(0xF09A10, Yellow, 0.9f), Box(1.0f, 0.46f, 0.8f, 0.16f).At(0.05f, 0.62f, 0).Paint(0x9AD4F5, 1),
        Box(0.9f, 0.1f, 0.74f, 0.04f).At(0.05f, 1.04f, 0).Paint(Yellow, 0.9f), Box(0.36f, 0.14f, 0.2f, 0.04f).At(0.05f, 1.12f, 0).Paint(0xFFFFFF, 0, 0.4f),
        Many(10, i => Box(0.17f, 0.1f, 0.92f, 0).At(-0.8f + i * 0.178f, 0.4f, 0).Paint(i % 2 == 0 ? 0x2A2A3Au : 0xFFFFFFu)),
        Both(side => Cylinder(0.22f, 0.96f, 0.06f).Tip(90).At(side * 0.58f, 0.22f, 0.48f)).Paint(0x2A2A3A));
}
