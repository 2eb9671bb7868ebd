using static Content.Models.Forms;
using static Content.Models.Rooms.Furniture.MedievalFurniture;
using static Content.Models.Rooms.Furniture.MedievalWalls;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms;

/// <summary>A castle hall: blue-grey stone, banners, fire.</summary>
public static class MedievalRoom
{
    internal const uint Gold = 0xFFC53A, Stone = 0xA9AEC2, Red = 0xD8304A, Blue = 0x3F62C0;

    public static readonly RoomDesign Design = new("medieval", Shell,
    [
        new("hearth", new(1.2f, 0, 9.5f), 0, Hearth, BrokenHearth, new(-1.6f, 0, -1.5f))
        {
            Flickers = true, Arrival = Arrival.Falls, Followers = Fire, Wear = Wreck.RightWall(4.6f, 7.4f, 1.3f),
        },
        new("table", new(-2.4f, 0, -8.3f), 0, Table, BrokenTable, new(0.8f, 1, 0)) { Followers = Feast },
        new("benches", new(-2.4f, 0, -8.3f), 0, Benches, BrokenBenches, new(-3.4f, 0, 0)) { Wear = Wreck.Floor(-7.2f, -8.4f, 10) },
        new("throne", new(-8.8f, 0, 2.2f), -90, Throne, BrokenThrone, new(1.5f, 0, -0.8f))
        {
            Arrival = Arrival.Falls, Wear = Wreck.LeftWall(2.4f, 7.6f, 1.4f),
        },
        new("banners", new(-RoomDesign.Reach + 0.2f, 0, 2.2f), -90, Banners, BrokenBanners, new(1.1f, 0, -4.2f)),
        new("armour", new(-9, 0, -3.9f), -80, () => Armour(isWhole: true), () => Wreck.Of(Armour(isWhole: false).Lean(-6)), new(1.2f, 0, -0.6f))
        {
            Wear = Wreck.LeftWall(-4.6f, 7.8f, 1.3f),
        },
        new("shield", new(1.2f, 0, 9), 0, Shield, BrokenShield, new(-2.9f, 0, -1.9f)) { Arrival = Arrival.Falls },
        new("chandelier", new(-7.9f, 0, 7.9f), -45, Chandelier, BrokenChandelier, new(0.6f, 0, -0.9f))
        {
            Decor = [() => Candlestick().At(-8.5f, 0, 8.5f)],
        },
        new("chest", new(8.3f, 0, 2), -20, () => Icons.Riches.Chest(0x8A4A28, 0xC98048).Scale(2),
            () => Wreck.Of(Icons.Riches.Chest(0x8A4A28, 0xC98048).Scale(2).Lean(14)), new(-1.5f, 0, -0.7f))
        {
            Arrival = Arrival.Falls,
        },
        new("bed", new(-4.3f, 0, 8.4f), 0, Bed, BrokenBed, new(0.4f, 1, -0.4f)) { Arrival = Arrival.Falls, Wear = Wreck.RightWall(-8.4f, 8.4f, 1.3f) },
        new("scrolls", new(5.7f, 0, 9.5f), 0, () => Shelf().Add(Scrolls(12)), BrokenShelf, new(1, 0, -1.4f))
        {
            Arrival = Arrival.Slides, Followers = [Map],
        },
        new("barrels", new(8.6f, 0, 5.6f), 0, Barrels, BrokenBarrels, new(-1.4f, 0, -0.9f)) { Arrival = Arrival.Falls },
        new("torches", new(-RoomDesign.Reach + 0.2f, 0, -7), -90, () => Torches(isLit: true), () => Wreck.Dusty(Torches(isLit: false)), new(1.5f, 0, 0))
        {
            Flickers = true, Wear = Wreck.LeftWall(-8.2f, 7.8f, 1.2f),
        },
        new("window", new(-4.3f, 0, RoomDesign.Reach - 0.2f), 0, Window, BrokenWindow, new(2.6f, 0, -1)),
        new("carpet", new(8.4f, 0, -6), 90, Carpet, BrokenCarpet, new(0, 0.3f, 0)) { Wear = Wreck.Floor(8.6f, -2, 50) },
        new("weapons", new(-9.4f, 0, -7.4f), -90, () => WeaponRack(5), () => Wreck.Of(WeaponRack(2).Lean(5)), new(1.2f, 0, -0.9f))
        {
            Arrival = Arrival.Slides,
        },
        new("harp", new(8.9f, 0, 8.9f), -30, () => Harp(9), () => Wreck.Of(Harp(3).Lean(9)), new(-1.3f, 0, -1))
        {
            Wear = Wreck.RightWall(8, 6.8f, 1.3f),
        },
        new("dragon", new(8.2f, 0, -1.6f), -35, () => Dragon(isReady: true), () => Wreck.Of(Dragon(isReady: false).Lean(70).At(-0.6f, 0.5f, 0)),
            new(-0.8f, 0, -1.8f))
        {
            Arrival = Arrival.Falls, Decor = Pennants,
        },
    ])
    {
        Locks = [(7, new(2.9f, 0, -8.3f)), (15, new(5.7f, 0, -8.3f))],
        PrizePlaces = [new(-8.2f, 0, -1), new(8.3f, 0, -4), new(-6.6f, 0, -8.3f), new(3.4f, 0, 8.6f)],
        SunTint = new(1.02f, 0.92f, 0.8f), SkyTint = new(0.96f, 0.94f, 1.1f), Backdrop = (0xF0C8A0, 0x7A86C8),
    };

    static Shape Shell() => Join(
        Floor(9, 9, (x, z) => ((x * 7 + z * 3) % 4) switch { 0 => 0x9CA0B6, 1 => Stone, _ => 0x8F94AC }, 0.1f), Walls(0xB6BBD0, 0x767A96),
        Masonry(44, 1.7f, 0.86f, 0xC8CCDE, 0x9EA3BC),
        Cloth(Gold, 0x6A1830, 0x8E2440, 10, _ => Sheet(0.54f, 0.4f).At(0, 0, 0.41f).Paint(0xC0506A, 0)), // battlements
        Veranda(0x5A5E78, 0x9CA0B6, 0x8F94AC));
}
