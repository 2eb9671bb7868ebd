using static Content.Models.Forms;

namespace Content.Models.Board;

/// <summary>Dice of edge length 1, standing on the ground: 1 on top, 6 below, 2 on +x, 5 on -x, 3 on -z, 4 on +z.</summary>
public static class Dice
{
    public static Shape Standard() => Die(0xFFFFFF, Palette.Ink);

    /// <summary>For the throws in jail.</summary>
    public static Shape Golden() => Die(0xFFC53A, 0x7A3A10);

    public static Shape Die(uint colour, uint pips)
    {
        var die = Box(1, 1, 1, 0.2f).Fade(Palette.Mix(colour, 0x9A6A9A, 0.18f), colour, 0.7f);
        (int Count, Func<Shape, Shape> Place)[] faces =
            [(1, s => s), (6, s => s.Tip(180)), (2, s => s.Lean(90)), (5, s => s.Lean(-90)), (3, s => s.Tip(90)), (4, s => s.Tip(-90))];
        foreach (var (count, place) in faces)
            die.Add(place(Join(Pips(count).Select(pip => Pip(count == 1 ? 0.15f : 0.105f).At(pip.X * 0.235f, 0.45f, pip.Y * 0.235f)))).At(0, 0.5f, 0)
                .Paint(pips, 0.5f));
        return die;
    }

    /// <summary>A die has 21 pips, and large pictures show many dice: there too, the detail of small pictures will do.</summary>
    static Shape Pip(float radius) => Detail.IsFine ? Detail.At(Detail.Picture, () => Ball(radius, 0.03f, radius)) : Cylinder(radius, 0.053f, 0);

    static (int X, int Y)[] Pips(int count) => count switch
    {
        1 => [(0, 0)],
        2 => [(-1, -1), (1, 1)],
        3 => [(-1, -1), (0, 0), (1, 1)],
        4 => [(-1, -1), (1, 1), (-1, 1), (1, -1)],
        5 => [(-1, -1), (1, 1), (-1, 1), (1, -1), (0, 0)],
        _ => [(-1, -1), (-1, 0), (-1, 1), (1, -1), (1, 0), (1, 1)],
    };
}
