using static Content.Models.Forms;

namespace Content.Models.Merge;

/// <summary>The field of the merge board: open cells, crates that can break or can't yet, and the cloth around them. The surface of a cell lies at 0.</summary>
public static class MergeField
{
    /// <summary>The distance between the middles of two neighbours.</summary>
    public const float Pitch = 1.0286f;

    /// <summary>In each row.</summary>
    public const int Cells = 7;

    /// <summary>The part of the tray below one cell. It appears and disappears with the cell.</summary>
    /// <param name="x">−1 or 1 at an edge of the field, where the part includes the rim.</param>
    /// <param name="z">The same in the other direction.</param>
    public static Shape Ground(int x, int z)
    {
        var ground = Box(Pitch, 0.1f, Pitch, 0).At(0, -0.33f, 0).Paint(0x7C6AB4, 0);
        const float rim = 0.2f, middle = (Pitch + rim) / 2;
        if (x != 0) ground.Add(Edge(rim, Pitch).At(x * middle, 0, 0));
        if (z != 0) ground.Add(Edge(Pitch, rim).At(0, 0, z * middle));
        if (x != 0 && z != 0) ground.Add(Edge(rim, rim).At(x * middle, 0, z * middle));
        return ground;

        static Shape Edge(float width, float depth) => Box(width, 0.5f, depth, 0).At(0, -0.5f, 0).Fade(0x9A5A9E, 0xF3D3E4, 0.4f);
    }

    /// <summary>Open cell: a shallow dish, alternately a little lighter and darker.</summary>
    public static Shape Cell(bool isLight) => isLight ? Dish(0xFBE8CF, 0xE9CDA8) : Dish(0xF3DABB, 0xE0C09A);

    /// <summary>Lies over the selected cell.</summary>
    public static Shape Selection() => Dish(0xFFE58A, 0xFFC23A).Scale(1.02f, 1, 1.02f).At(0, 0.012f, 0);

    /// <summary>A frame for what covers its cell: a crate or a wall.</summary>
    public static Shape BlockSelection() =>
        Many(4, side => Box(1.06f, 0.06f, 0.1f, 0.02f).At(0, 0, 0.48f).Turn(side * 90).Fade(0xE8452A, 0xFF7A2E, 0.3f));

    /// <summary>A wall is nothing but a piece of checked cloth, a little lower than the cells. Next to each other, walls look like one cloth.</summary>
    public static Shape Unreachable()
    {
        const int checks = 4;
        const float size = 1f / checks, first = (size - 1) / 2;
        uint[] tones = [0xA797D4, 0x9C8ACB, 0x917EC2];
        return Many(checks, x => Many(checks, z =>
            Sheet(size, size).At(first + x * size, -0.14f, first + z * size).Paint(tones[x % 2 + z % 2], 0.1f)));
    }

    /// <summary>A crate beside an open cell: it can be broken.</summary>
    public static Shape NearCrate() => Dish(0xC98F56, 0xB87B45).Add(Crate(0xE0A05C, 0xFFCB8C, 0xE8B274, 0x8A5030));

    /// <summary>A crate further in, which can't be broken yet.</summary>
    public static Shape FarCrate() => Dish(0x7E5A58, 0x6E4C50).Add(Crate(0x8E6A68, 0xA98682, 0x8A6664, 0x5E4048));

    /// <summary>A crate with iron corners, for later levels.</summary>
    public static Shape IronCrate() => Dish(0x5A6788, 0x4A5578).Add(Crate(0x7C88A8, 0xB4BED6, 0x8A96B4, 0xFFC53A));

    static Shape Dish(uint middle, uint rim) =>
        Join(Box(0.985f, 0.2f, 0.985f, 0.09f).At(0, -0.2f, 0).Paint(rim, 0.2f), Box(0.85f, 0.03f, 0.85f, 0.014f).At(0, -0.015f, 0).Paint(middle, 0.1f));

    /// <summary>Open, so that the item in it stays visible.</summary>
    static Shape Crate(uint wood, uint light, uint floor, uint nails) => Join(
        Many(3, i => Box(0.24f, 0.05f, 0.8f, 0).At((i - 1) * 0.265f, -0.01f, 0).Paint(floor, 0.1f)),
        Many(4, side =>
            Box(side % 2 == 0 ? 1.0f : 0.78f, 0.3f, 0.12f, 0.035f).At(0, 0, 0.43f).Turn(side * 90).Fade(Palette.Mix(wood, 0x502030, 0.3f), light, 0.2f)),
        Corners(0.42f, 0.42f, () => Join(
            Box(0.17f, 0.37f, 0.17f, 0.04f).Fade(wood, Palette.Mix(light, 0xFFFFFF, 0.25f), 0.2f),
            Ball(0.035f, 0.02f, 0.035f).At(0, 0.355f, 0).Paint(nails, 0.6f))));
}
