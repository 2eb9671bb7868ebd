using System.Numerics;
using static Content.Models.Forms;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms;

/// <summary>A lemonade bar: lemon, teal, red stools, neon.</summary>
public static class BarRoom
{
    const uint Cream = 0xFFF6E4, Chrome = 0xDCE4F4, Lime = 0x7CFFB0;

    public static readonly RoomDesign Design = new("bar", Shell,
    [
        RoomPiece.Right("counter", 0, 2.6f, () => Counter().Scale(1.2f)),
        new("stools", new(0, 0, 6.7f), 0, () => Join(Stool(0xF2564E).At(-1.8f, 0, 0), Stool(0xFFB52E), Stool(0xF2564E).At(1.8f, 0, 0))),
        RoomPiece.Right("bottles", 0, 0.6f, () => Shelf().Scale(1.4f)),
        RoomPiece.Left("neon lemon", 1.2f, 0.3f, Lemon),
        new("table", new(0.4f, 0, -8.3f), 0, () => Join(Cylinder(0.8f, 0.1f, 0.04f).At(0, 1.1f, 0), Tube(0.07f, new(0, 0, 0), new(0, 1.1f, 0)),
            Cylinder(0.4f, 0.08f))
            .Paint(Cream, 0.7f).Add(Items.Cherries.Make(8).Scale(0.6f).At(0, 1.2f, 0))),
        new("palm", new(-9.0f, 0, -6.6f), 0, () => Plant(0xF28A3C, 0x4CB05A, 11, 1.5f).Scale(1.5f)),
    ]) { Backdrop = (0xFFD0B0, 0x58A8C0) };

    static Shape Shell() => Join(
        Floor(12, 12, (x, z) => Check(x, z, Cream, 0x4FB9B0), 0.6f), Walls(0xFFE69A, 0xF28A3C, 0x2FA39A), Cloth(Cream, 0x12605E, 0x1F807C),
        Veranda(0xB05A28, 0xF2A05A, 0xE58E48));

    static Shape Stool(uint colour) => Join(
        Cylinder(0.34f, 0.08f).Paint(Chrome, 1), Tube(0.06f, new(0, 0, 0), new(0, 1.1f, 0)).Paint(Chrome, 1),
        Cylinder(0.42f, 0.24f, 0.1f).At(0, 1.08f, 0).Weigh(colour, 0.5f));

    static Shape Counter() => Join(
        Box(4.4f, 1.5f, 1.0f, 0.1f).Fade(0x1F8F8A, 0x3CC0B4, 0.4f), Box(4.7f, 0.2f, 1.3f, 0.09f).At(0, 1.48f, 0).Paint(Cream, 0.7f),
        Many(5, i => Plate(Outline.Circle(0.28f), 0.08f).At(-1.7f + i * 0.85f, 0.75f, -0.5f)).Paint(0xFFD83A, 0.4f),
        Many(3, i => Items.Cherries.Make(5).Scale(0.62f).At(-1.6f + i * 0.62f, 1.68f, -0.2f)),
        Lathe(0.05f, (0, 0), (0.36f, 0), (0.44f, 0.9f), (0.4f, 0.9f)).At(1.2f, 1.68f, 0).Fade(0xFFC91E, 0xFFF08A, 1.2f),
        Tube(0.05f, new(0.75f, 2.0f, -0.05f), new(0.62f, 1.95f, -0.1f)).Paint(Chrome, 1));

    static Shape Shelf() => Many(2, row => Join(
        Box(3.6f, 0.12f, 0.5f, 0.04f).Paint(0xC98048),
        Many(7, i => Lathe(0, (0.15f, 0), (0.15f, 0.42f), (0.06f, 0.56f), (0.06f, 0.74f), (0, 0.74f)).At(-1.5f + i * 0.5f, 0.12f, 0)
            .Weigh(Items.Sweets.Rainbow[(i + row * 2) % 6], 1.1f, 0.2f))).At(0, 2.6f + row * 1.2f, 0));

    static Shape Lemon() => Join(
        Ball(0.75f, 0.52f, 0.16f).Paint(0xFFE23A, 0, 0.7f),
        Tube(0.06f, [.. Enumerable.Range(0, 25).Select(i => Outline.Polar(1, i * 15)).Select(p => new Vector3(0.95f * p.X, 0.52f + 0.7f * p.Y, 0))])
            .Paint(Lime, 0, 1.1f),
        Items.Sweets.LeafAt(0.6f, 0, 35, Lime).At(0.4f, 1.0f, -0.05f)).Scale(2).At(0, 4.4f, 0);
}
