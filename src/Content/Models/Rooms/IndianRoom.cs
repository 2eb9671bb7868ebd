using static Content.Models.Forms;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms;

/// <summary>A palace hall: saffron over teal, magenta silk, gold.</summary>
public static class IndianRoom
{
    const uint Magenta = 0xD8326E, Gold = 0xFFC53A, Teal = 0x2FA3A0;

    public static readonly RoomDesign Design = new("indian", Shell,
    [
        RoomPiece.Left("arch", -5.6f, 0.3f, Arch),
        RoomPiece.Left("arches", 2.6f, 0.3f, () => Both(side => Arch().At(side * 1.4f, 0, 0))),
        RoomPiece.Right("divan", 0.8f, 1.6f, () => Sofa(4.2f, Magenta, Gold,
            1.5f).Add(Tube(0.26f, new(-1.9f, 1.1f, 0), new(-0.9f, 1.1f, 0)).Paint(Gold, 0.2f))),
        RoomPiece.Right("picture", 6.2f, 0.2f, () => Picture(2.2f, 2.8f, Gold, 0xB8386A, 0xF2953C, 0xFFD86A).At(0, 3.8f, 0)),
        new("elephant", new(8.2f, 0, -3.4f), -60, () => Elephant().Scale(1.3f)),
        new("palm", new(-9.0f, 0, 9.0f), 0, () => Plant(0xFFB52E, 0x4CB05A, 11, 1.7f).Scale(1.5f)),
    ]) { SunTint = new(1.08f, 0.95f, 0.78f), SkyTint = new(1, 0.95f, 1), Backdrop = (0xF7B9D0, 0x4FA8B8) };

    static Shape Shell() => Join(
        Floor(10, 10, (x, z) => Check(x, z, 0xF2C27E, 0xD9704E)), Walls(0xFFC98A, 0xB8386A, Teal), Cloth(Gold, 0x5A2470, 0x7A3A94),
        Veranda(0x8A3A40, 0xD9704E, 0xC45F42));

    /// <summary>Pointed window with the evening sky in it.</summary>
    static Shape Arch()
    {
        return Join(Cut(0, 0.14f).Paint(0xFFE7B8, 0.2f), Cut(0.25f, 0.2f).Paint(0x57B8D8, 0.2f, 0.2f)).Scale(1.4f).At(0, 0.6f, 0);

        static Shape Cut(float inset, float thickness)
        {
            float half = 0.95f - inset;
            return Plate(Outline.Of(
                0.16f, (-half, inset), (half, inset), (half, 2.1f), (0.5f, 2.75f - inset), (0, 3.4f - 1.6f * inset), (-0.5f, 2.75f - inset), (-half, 2.1f)),
                thickness);
        }
    }

    static Shape Elephant() => Join(
        Ball(0.62f, 0.52f, 0.78f).At(0, 0.45f, 0.1f), Ball(0.42f, 0.4f, 0.4f).At(0, 0.85f, -0.75f),
        Horn(0.17f, 0.08f, new(0, 1.15f, -1.08f), new(0, 0.75f, -1.3f), new(0, 0.35f, -1.3f), new(0, 0.28f, -1.55f)),
        Both(side => Ball(0.34f, 0.36f, 0.08f).Turn(side * -25).At(side * 0.48f, 0.9f, -0.6f)), Legs(0.34f, 0.42f, 0.7f, 0.2f, 0xFFFFFF)).Fade(0x7E8FC8,
        0xB9C8F2, 0.5f)
        .Add(
            Both(side => Ball(0.05f).At(side * 0.2f, 1.22f, -1.08f)).Paint(0x3A2040, 1), Box(0.98f, 0.1f, 0.9f, 0.04f).At(0, 1.42f, 0.1f).Paint(0xE0306A, 0.3f),
            Box(1.28f, 0.66f, 0.7f, 0.14f).At(0, 0.82f, 0.1f).Fade(Gold, 0xE0306A, 0.3f));
}
