using static Content.Models.Forms;
using static Content.Models.Rooms.Furniture.IndianFurniture;
using static Content.Models.Rooms.Furniture.IndianWalls;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms;

/// <summary>A palace hall: saffron over teal, magenta silk, gold.</summary>
public static class IndianRoom
{
    internal const uint Magenta = 0xD8326E, Gold = 0xFFC53A, Teal = 0x2FA3A0, Purple = 0x7A3A94, Marble = 0xFFF0E0;

    public static readonly RoomDesign Design = new("indian", Shell,
    [
        new("carpet", new(8.4f, 0, -3.8f), 90, Carpet, BrokenCarpet, new(1.6f, 0.4f, 0)) { Wear = Wreck.Floor(-5.6f, -8.2f, 30) },
        new("arches", new(-RoomDesign.Reach + 0.3f, 0, -1.6f), -90, Arches, BrokenArches, new(1.4f, 0, 2.8f))
        {
            Wear = Wreck.LeftWall(-7.2f, 8.4f, 1.4f),
        },
        new("divan", new(0.6f, 0, 8.7f), 0, Divan, BrokenDivan, new(0, 0.9f, -0.4f)) { Arrival = Arrival.Falls, Followers = Pillows },
        new("table", new(-8, 0, -1.2f), 0, Table, BrokenTable, new(0.6f, 0, -1.6f)) { Followers = Treats },
        new("elephant", new(1.3f, 0, -8.5f), -82, () => Elephant(isReady: true), BrokenElephant, new(-1.3f, 0, -0.9f))
        {
            Arrival = Arrival.Falls,
        },
        new("swing", new(-8.7f, 0, 3.6f), -90, Swing, BrokenSwing, new(1.3f, 0, -0.4f)) { Wear = Wreck.LeftWall(4.6f, 8.4f, 1.3f) },
        new("lamps", new(-4.6f, 0, 9.7f), 0, Lamps, BrokenLamps, new(0, 0, -1.4f)) { Flickers = true, Wear = Wreck.RightWall(-5.2f, 8, 1.3f) },
        new("peacock", new(0.6f, 0, RoomDesign.Reach - 0.2f), 0, Peacock, BrokenPeacock, new(-3.3f, 0, -1.6f)) { Arrival = Arrival.Falls },
        new("spices", new(5.6f, 0, 9.4f), 0, () => Shelf().Add(Bowls(9)), BrokenShelf, new(1.1f, 0, -1.8f))
        {
            Arrival = Arrival.Slides, Followers = Sacks, Wear = Wreck.RightWall(5.8f, 7.8f, 1.5f),
        },
        new("sitar", new(-9.3f, 0, -6.1f), -80, Sitar, BrokenSitar, new(1.2f, 0, 0.4f)),
        new("fountain", new(8.3f, 0, 5.4f), 0, Fountain, BrokenFountain, new(-1.7f, 0, -0.9f)) { Arrival = Arrival.Falls, Followers = Water },
        new("palms", new(-9.1f, 0, -9), 0, Palm, () => Wreck.Of(Plant(Gold, 0xA8A060, 5, 1.1f).Scale(1.4f).Lean(6)), new(1.2f, 0, 0))
        {
            Decor = [() => Palm().At(9.3f, 0, 9.2f)],
        },
        new("canopy", new(-8, 0, 8), -45, Canopy, BrokenCanopy, new(1.3f, 0.5f, -1.4f)) { Wear = Wreck.RightWall(-8.6f, 4.9f, 1.1f), Decor = Garlands },
    ])
    {
        Locks = [(8, new(8.4f, 0, 1.4f))],
        PrizePlaces = [new(-8.2f, 0, -3.6f), new(8.4f, 0, 1.4f), new(-4, 0, -8.3f), new(3.4f, 0, 8.4f)],
        SunTint = new(1.08f, 0.95f, 0.78f), SkyTint = new(1, 0.95f, 1), Backdrop = (0xF7B9D0, 0x4FA8B8),
    };

    static Shape Shell() => Join(
        Floor(10, 10, (x, z) => Check(x, z, 0xF2C27E, 0xD9704E)), Walls(0xFFC98A, 0xB8386A, Teal), Ornaments(),
        Cloth(Gold, 0x5A2470, Purple, 15, i => Sheet(1, 1).Turn(45).Scale(i % 2 == 0 ? 0.24f : 0.44f).Paint(0xD890D8, 0)),
        Veranda(0x8A3A40, 0xD9704E, 0xC45F42));
}
