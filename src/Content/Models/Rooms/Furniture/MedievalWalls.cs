using System.Numerics;
using static Content.Models.Forms;
using static Content.Models.Rooms.Furniture.MedievalFurniture;
using static Content.Models.Rooms.MedievalRoom;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms.Furniture;

/// <summary>What hangs on the walls of the castle hall.</summary>
public static class MedievalWalls
{
    const uint Lead = 0x4A4E70;

    static readonly uint[] Glass = [Red, Gold, Blue, 0x3FB68A];

    // ---- banners -------------------------------------------------------------------------------------

    public static Shape Banners() => Join(Banner(Red).At(-4, 0, 0), Banner(Blue).At(4, 0, 0));

    /// <summary>One hangs by a corner, the other has come down.</summary>
    public static Shape BrokenBanners() =>
        Wreck.Dusty(Join(Banner(Blue).Lean(9).At(3.2f, 0, 0), Banner(Red).At(0, -4.5f, 0).Scale(1, 0.55f, 1).Tip(82).At(-4, 0.1f, -0.4f)));

    static Shape Banner(uint colour) => Join(
        Plate(Outline.Of(0.04f, (-0.62f, 0.5f), (0, 0), (0.62f, 0.5f), (0.62f, 2.5f), (-0.62f, 2.5f)), 0.08f)
            .Fade(Palette.Mix(colour, 0x300020, 0.3f), colour, 0.1f),
        Plate(Outline.Star(5, 0.52f, 0.22f, 0), 0.08f, 0).At(0, 1.5f, -0.08f).Paint(0xFFD04A, 0.8f),
        Tube(0.06f, new(-0.76f, 2.5f, 0), new(0.76f, 2.5f, 0)).Paint(Gold, 1)).Scale(1.9f).At(0, 3.6f, 0);

    // ---- shield on the chimney, with two swords behind it --------------------------------------------

    /// <summary>On dark cloth: against the stone the blades could hardly be seen.</summary>
    public static Shape Shield() => Join(
        Box(2.7f, 4, 0.1f, 0).At(0, -2, 0.2f).Fade(0x4A1834, 0x7A2440, 0),
        Upright(Join(
            Both(side => Sword().Lean(side * 40).At(side * -1.15f, -1.5f, 0)),
            Arms().Scale(0.66f).At(0, 0, -0.2f)).Scale(0.78f))).At(0, 8.1f, 0);

    public static Shape BrokenShield() => Wreck.Dusty(Join(Sword().Lean(62).At(-1.4f, 7.6f, 0), Arms().Lean(-24).At(0.3f, 8, -0.2f)));

    // ---- torches -------------------------------------------------------------------------------------

    public static Shape Torches(bool isLit) => Both(side => Torch(isLit).Scale(1.25f).At(side * 1.6f, 4.8f, -0.1f));

    static Shape Torch(bool isLit)
    {
        var torch = Join(
            Box(0.4f, 0.7f, 0.1f, 0.04f).At(0, 0.2f, 0.1f).Paint(Lead, 0.6f),
            Cone(0.1f, 0.2f, 1.1f, 0).Tip(20).Paint(0x8A4E34, 0.3f),
            Cylinder(0.28f, 0.2f, 0).At(0, 1, -0.36f).Paint(Lead, 0.9f));
        return isLit ? torch.Add(Flame(0.32f, 1.1f).At(0, 1.12f, -0.4f)) : torch;
    }

    // ---- stained glass -------------------------------------------------------------------------------

    public static Shape Window() => Join(Arch(), Rose(8), Both(side => Lancet(side, 4))).At(0, 4.9f, 0);

    /// <summary>Most of its glass has gone, and it is boarded up.</summary>
    public static Shape BrokenWindow() => Wreck.Dusty(Join(
        Arch(),
        Rose(5),
        Lancet(-1, 2),
        Wreck.Boards(4.2f).At(0, 1.9f, -0.35f)).At(0, 4.9f, 0));

    /// <summary>Stone, with the lead that holds the panes.</summary>
    static Shape Arch() => Join(Pointed(1.9f, 2.3f).Paint(0xD8DCEA, 0.2f), Pointed(1.62f, 2.1f).At(0, 0.24f, -0.06f).Paint(Lead, 0.2f));

    static Shape Pointed(float half, float straight) => Plate(
        [new(-half, 0), new(half, 0), .. Enumerable.Range(0, 9).Select(i => Outline.Polar(1, i * 22.5f) is var p
            ? new Vector2(p.X * half, straight + half * (p.Y + 0.35f * MathF.Pow(p.Y, 6))) : default)], 0.16f, 0);

    /// <summary>Eight wedges of coloured glass around a golden one.</summary>
    static Shape Rose(int panes) => Join(
        Many(panes, i => Arc(0.72f, 0.8f, i * 45 + 3, i * 45 + 42).Paint(Glass[i % 4], 0.4f, 0.4f)),
        Arc(0.36f, 0.18f).Paint(Gold, 0.4f, 0.5f)).At(0, 2.95f, -0.2f);

    /// <summary>A tall light below the rose, its panes counted from below.</summary>
    static Shape Lancet(int side, int panes) =>
        Many(panes, i => Patch(1.3f, 0.36f).At(side * 0.75f, 0.36f + i * 0.42f, -0.18f).Paint(Glass[(i + side + 1) % 4], 0.4f, 0.4f));

    /// <summary>Little flags below the cornice of both walls.</summary>
    public static readonly IReadOnlyList<Func<Shape>> Pennants = Spans(10.5f, _ => PennantRow());

    static Shape PennantRow() => Join(
        Patch(5, 0.12f).At(0, -0.06f, -0.08f).Paint(0x6A3A30, 0),
        Many(4, i => Plate(Outline.Of(0, (-0.5f, 0), (0.5f, 0), (0, -1.2f)), 0.08f, 0).At(-1.9f + i * 1.25f, 0, 0).Paint(i % 2 == 0 ? Red : Gold, 0.1f)));
}
