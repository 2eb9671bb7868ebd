using static Content.Models.Forms;
using static Content.Models.Rooms.Furniture.ChristmasFurniture;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms;

/// <summary>Christmas eve: red over fir green, snow-white trim, candle gold.</summary>
public static class ChristmasRoom
{
    internal const uint Snow = 0xFFF6EA, Red = 0xE0304A, Green = 0x2F9A5A, Gold = 0xFFD34A;

    public static readonly RoomDesign Design = new("christmas", Shell,
    [
        new("tree", new(-8, 0, 8), 0, () => Tree(26), () => Wreck.Of(Tree(3).Lean(8)), new(1.5f, 0, -2.2f))
        {
            Arrival = Arrival.Falls, Followers = [Star], Wear = Wreck.RightWall(-5.6f, 8.2f, 1.4f),
        },
        new("fireplace", new(1.6f, 0, 9.5f), 0, () => Fireplace(isLit: true), () => Wreck.Of(Fireplace(isLit: false).Lean(-3)), new(-1.9f, 0, -1.5f))
        {
            Flickers = true, Arrival = Arrival.Falls, Wear = Wreck.RightWall(4.4f, 7.6f, 1.4f),
        },
        new("stockings", new(-4, 0, RoomDesign.Reach - 0.3f), 0, () => Stockings(4), () => Wreck.Dusty(Stockings(2).Lean(5)), new(0.4f, 0, -0.9f)),
        new("presents", new(-4, 0, 8.3f), 0, Presents, BrokenPresents, new(2, 0, -0.6f)) { Followers = [Teddy] },
        new("armchair", new(-8.6f, 0, 2.8f), -90, () => Sofa(1.9f, Red, Gold, 1.9f).Scale(1.35f),
            () => Wreck.Of(Sofa(1.9f, Red, Gold, 1.9f).Scale(1.35f).Lean(-7)), new(1.5f, 0, -0.7f))
        {
            Arrival = Arrival.Falls, Wear = Wreck.LeftWall(3, 7.8f, 1.4f),
        },
        new("rug", new(-4.6f, 0, -8.3f), 0, StarRug,
            () => Wreck.Of(StarRug().Scale(1, 1, 0.6f).Add(Cylinder(0.3f, 3, 0).Lean(90).At(-1.5f, 0.3f, 0.9f).Paint(Red, 0))), new(0, 0.3f, 0)),
        new("window", new(-RoomDesign.Reach + 0.2f, 0, -3.4f), -90, SnowyWindow, BrokenWindow, new(1.3f, 0, 1.4f))
        {
            Wear = Wreck.LeftWall(-7.6f, 7.8f, 1.3f),
        },
        new("light chain", new(-RoomDesign.Reach + 0.3f, 0, 0), -90, () => Lights(0.7f), () => Wreck.Dusty(Lights(0).At(0, -1.4f, 0).Lean(3)),
            new(1.2f, 0, 0.4f))
        {
            Flickers = true, Decor = [() => Lights(0.7f).At(0, 0, RoomDesign.Reach - 0.3f)],
        },
        new("nutcracker", new(5.6f, 0, 9), 0, () => Nutcracker(isWhole: true), () => Wreck.Of(Nutcracker(isWhole: false).Lean(12)), new(0.9f, 0, -1))
        {
            Arrival = Arrival.Falls,
        },
        new("toy train", new(8.1f, 0, -5.6f), 0, () => Train(3), () => Wreck.Of(Train(0).Add(Wagon(Red).Lean(80).At(0, 0.5f, 0))), new(0, 0, 0))
        {
            Wear = Wreck.Floor(7.4f, -8.6f, 60),
        },
        new("gingerbread house", new(8.6f, 0, 5.2f), -45, () => Items.Cookies.Make(10).Scale(1.9f),
            () => Wreck.Of(Items.Cookies.Make(10).Scale(1.9f).Lean(11)), new(-1.6f, 0, -0.8f))
        {
            Arrival = Arrival.Falls,
        },
        new("sleigh", new(0.9f, 0, -8.3f), 0, Sleigh, () => Wreck.Of(Sleigh().Lean(13)), new(-2.4f, 0, -0.4f))
        {
            Arrival = Arrival.Slides, Followers = [Sack],
        },
        new("snow globe", new(-8.9f, 0, -0.8f), -60, () => SnowGlobe(isWhole: true), () => Wreck.Of(SnowGlobe(isWhole: false).Lean(8)), new(1.2f, 0, -0.3f)),
        new("wreath", new(1.6f, 0, 9.15f), 0, () => Wreath(10), () => Wreck.Dusty(Wreath(2).Lean(5)), new(2.7f, 0, -1.4f)),
        new("cocoa table", new(-8.7f, 0, -5.4f), -90, CocoaTable, () => Wreck.Of(CocoaTable().Lean(16)), new(1.2f, 0, 0.9f)) { Followers = Cocoa },
        new("snowman", new(9, 0, 8.9f), -45, () => Snowman(3), () => Wreck.Of(Snowman(1)), new(-1.3f, 0, -1.2f)) { Arrival = Arrival.Falls },
        new("reindeer", new(9.2f, 0, -2.1f), -20, () => Reindeer(isWhole: true), () => Wreck.Of(Reindeer(isWhole: false).Lean(-70).At(0.6f, 0.6f, 0)),
            new(-2.6f, 0, -0.4f))
        {
            Arrival = Arrival.Falls, Decor = Flakes,
        },
    ])
    {
        Locks = [(7, new(8.4f, 0, 1.9f)), (12, new(9.1f, 0, -9.1f)), (18, new(4.4f, 0, -8.4f))],
        PrizePlaces = [new(-8.2f, 0, -3), new(8.4f, 0, 1.6f), new(-7, 0, -8.4f), new(3.8f, 0, 8.2f)],
        SunTint = new(1.04f, 0.88f, 0.74f), SkyTint = new(0.98f, 0.92f, 1.08f), Backdrop = (0xC8D8F4, 0x3E5C9A),
    };

    static Shape Shell() => Join(
        Floor(16, 1, (x, _) => x % 2 == 0 ? 0xB87050u : 0xC47C5Au, 0.3f),
        Walls(0xC8384A, Snow, 0x2F7A58),
        OnWalls(Diamonds),
        Cloth(Snow, 0x1E2A5E, 0x2C3C80, 9, i => Many(3, arm => Sheet(0.7f, 0.1f).Turn(60 * arm)).Scale(i % 2 == 0 ? 1 : 0.6f).Paint(Snow, 0)),
        Veranda(0x8A5040, Snow, 0xEADFD6));

    static Shape Diamonds() => Many(40, i => Sheet(0.7f, 0.7f).Turn(45).Scale(1, 1, 1.5f).Tip(90)
        .At(-9.4f + i % 10 * 2 + i / 10 % 2, 4.4f + i / 10 * 1.7f, 0)).Paint(0xD4505E, 0);
}
