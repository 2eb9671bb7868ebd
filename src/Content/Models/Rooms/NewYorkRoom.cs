using static Content.Models.Forms;
using static Content.Models.Rooms.Furniture.NewYorkFurniture;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms;

/// <summary>A loft: brick and steel, taxi yellow, denim, neon.</summary>
public static class NewYorkRoom
{
    internal const uint Steel = 0x4A4F6A, DarkSteel = 0x3A3F58, Yellow = 0xFFCB2E, Denim = 0x3E6FB0, Pink = 0xFF5A9A;

    public static readonly RoomDesign Design = new("newyork", Shell,
    [
        new("sofa", new(-0.6f, 0, 8.7f), 0, Couch, () => Wreck.Of(Couch().Lean(-5)), new(0, 1, -0.4f))
        {
            Arrival = Arrival.Falls, Followers = Pillows, Wear = Wreck.RightWall(2.4f, 8, 1.4f),
        },
        new("window", new(-RoomDesign.Reach + 0.2f, 0, -2.8f), -90, () => Skyline(isLit: true), () => Wreck.Dusty(Skyline(isLit: false)), new(1.4f, 0, -3.4f))
        {
            Wear = Wreck.LeftWall(6, 7.8f, 1.5f),
        },
        new("lamp", new(3.6f, 0, 9.3f), 0, () => FloorLamp(0xFFE9B8, DarkSteel).Scale(1.5f),
            () => Wreck.Of(FloorLamp(0xFFE9B8, DarkSteel).Scale(1.5f).Lean(-13)), new(0.7f, 0, -1)) { Flickers = true },
        new("coffee table", new(-4.6f, 0, -8.3f), 0, CoffeeTable, () => Wreck.Of(CoffeeTable().Lean(10)), new(1.9f, 0, 0))
        {
            Followers = Breakfast,
        },
        new("kitchen bar", new(-8.7f, 0, 3.2f), -90, KitchenBar, BrokenBar, new(1.4f, 0, -1.6f)) { Arrival = Arrival.Slides, Followers = Stools },
        new("fridge", new(-9.2f, 0, 6.9f), -90, () => Fridge(isWhole: true), () => Wreck.Of(Fridge(isWhole: false).Lean(5)), new(1.2f, 0, -0.8f))
        {
            Arrival = Arrival.Falls, Wear = Wreck.LeftWall(9, 7, 1),
        },
        new("bicycle", new(-6.4f, 0, RoomDesign.Reach - 0.5f), 0, () => Bicycle().At(0, 5, 0), () => Wreck.Of(Bicycle().Lean(24).At(0, 0.5f, -0.6f)),
            new(1.6f, 0, -1.4f)),
        new("neon heart", new(-0.6f, 0, RoomDesign.Reach - 0.3f), 0, () => Heart(1.2f), () => Wreck.Unlit(Heart(0).At(0, -6.4f, 0).Lean(18).At(0, 6.4f, 0)),
            new(2.9f, 0, -1.2f)) { Flickers = true },
        new("book shelf", new(6.6f, 0, 9.5f), 0, () => Shelf().Add(Books(21)), () => Wreck.Of(Shelf().Add(Books(5)).Lean(-5)), new(-0.9f, 0, -1.4f))
        {
            Arrival = Arrival.Slides, Wear = Wreck.RightWall(7, 7.6f, 1.3f),
        },
        new("snack cart", new(8.8f, 0, 4.1f), -60, () => SnackCart(isOpen: true), () => Wreck.Of(SnackCart(isOpen: false).Lean(9)), new(-2.1f, 0, 1.2f))
        {
            Arrival = Arrival.Slides,
        },
        new("taxi", new(0.6f, 0, -8.3f), 165, () => Taxi(4), () => Wreck.Of(Taxi(3).Lean(-7)), new(1.7f, 0, 0.2f)) { Arrival = Arrival.Slides },
        new("hydrant", new(8.6f, 0, -7.2f), -45, Hydrant, () => Wreck.Of(Hydrant().Lean(20)), new(-1.1f, 0, -0.4f)) { Arrival = Arrival.Falls },
        new("basketball hoop", new(-9, 0, -8.8f), -60, () => Hoop(isWhole: true), () => Wreck.Of(Hoop(isWhole: false).Lean(8)), new(1.3f, 0, 0.2f))
        {
            Arrival = Arrival.Falls,
        },
        new("plants", new(9.4f, 0, 8.9f), 20, Palm, () => Wreck.Of(Plant(Steel, 0xA0A068, 5, 1).Scale(1.5f).Lean(6)), new(-1.5f, 0, -0.4f))
        {
            Decor = [() => Palm().At(-8.2f, 0, 9.2f)],
        },
        new("telescope", new(-8, 0, -3.8f), -115, () => Telescope(tilt: 40), () => Wreck.Of(Telescope(tilt: -30).Lean(8)), new(1.1f, 0, -0.5f))
        {
            Wear = Wreck.RightWall(-9, 7.9f, 0.9f),
        },
        new("rug", new(8.3f, 0, -3.6f), 90, Crossing, BrokenCrossing, new(0, 0, -1.8f)) { Decor = Bulbs },
    ])
    {
        Locks = [(8, new(8.4f, 0, -0.6f)), (11, new(8.4f, 0, 1.9f)), (18, new(4.6f, 0, -8.4f))],
        PrizePlaces = [new(-8, 0, -0.6f), new(6.4f, 0, -8.2f), new(-1.9f, 0, -8.3f), new(3, 0, 8.3f)],
        SunTint = new(1.06f, 0.9f, 0.76f), SkyTint = new(0.95f, 0.95f, 1.16f), Backdrop = (0xF7B070, 0x5A6CB8),
    };

    static Shape Shell() => Join(
        Floor(16, 1, (x, _) => (x % 3) switch { 0 => 0xA87E6A, 1 => 0xB98D76, _ => 0xB08470 }, 0.3f), Walls(0xC9644C, Steel),
        Masonry(52, 1.4f, 0.64f, 0xD8795F, 0xB85642),
        Cloth(0xF2C14E, 0x232844, 0x323A5E, 8, _ => Sheet(0.84f, 0.15f).Paint(0xF2C14E, 0)), // a road
        Veranda(DarkSteel, 0x6A7090, 0x5E6484));
}
