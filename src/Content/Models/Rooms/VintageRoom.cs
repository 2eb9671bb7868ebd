using static Content.Models.Forms;
using static Content.Models.Rooms.Furniture.VintageFurniture;
using static Content.Models.Rooms.Furniture.VintageWalls;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms;

/// <summary>Grandmother's parlour: mint, rose and cream, with brass.</summary>
public static class VintageRoom
{
    internal const uint Cream = 0xFFF3E2, Rose = 0xE8707C, Mint = 0x7FBFB0, Gold = 0xFFC53A;

    public static readonly RoomDesign Design = new("vintage", Shell,
    [
        new("armchair", new(-8.6f, 0, -1.6f), -90, Armchair, BrokenArmchair, new(1.4f, 0, -0.7f))
        {
            Arrival = Arrival.Falls, Followers = [Pillow], Wear = Wreck.LeftWall(-0.4f, 7.9f, 1.4f),
        },
        new("gramophone", new(2.8f, 0, 8.9f), 48, () => Gramophone(isWhole: true), () => Wreck.Of(Gramophone(isWhole: false).Lean(5)), new(0.9f, 0, -1.2f))
        {
            Wear = Wreck.RightWall(3.4f, 7.4f, 1.4f),
        },
        new("lamp", new(-9.2f, 0, 1), 0, () => FloorLamp(0xFFE9B8, 0xC98A3E).Scale(1.5f), () => Wreck.Of(FloorLamp(0xFFE9B8, 0xC98A3E).Scale(1.5f).Lean(16)),
            new(1, 0, -0.4f)) { Flickers = true },
        new("tea table", new(-3.6f, 0, -8.3f), 0, TeaTable, () => Wreck.Of(TeaTable().Lean(18)), new(-1.3f, 0, 0)) { Followers = Tea },
        new("sofa", new(-1.8f, 0, 8.7f), 0, Sofa, BrokenSofa, new(0, 1, -0.4f))
        {
            Arrival = Arrival.Falls, Wear = Wreck.RightWall(-6.8f, 8.2f, 1.3f),
        },
        new("curtains", new(-RoomDesign.Reach + 0.2f, 0, -5.4f), -90, Curtains, BrokenCurtains, new(1.8f, 0, 1.8f))
        {
            Wear = Wreck.LeftWall(-9, 5, 0.9f),
        },
        new("pictures", new(-1.8f, 0, RoomDesign.Reach - 0.2f), 0, Pictures, BrokenPictures, new(3, 0, -1.5f)),
        new("telephone", new(8.6f, 0, 5.2f), -45, () => Telephone(isWhole: true), () => Wreck.Of(Telephone(isWhole: false).Lean(6)), new(-1.2f, 0, -0.6f)),
        new("sewing machine", new(-8.7f, 0, -5.4f), -60, () => SewingMachine(isWhole: true), () => Wreck.Of(SewingMachine(isWhole: false).Lean(-5)),
            new(1.6f, 0, -0.2f)),
        new("television", new(6.2f, 0, 9), 0, () => Television(isOn: true), () => Wreck.Of(Television(isOn: false).Lean(6)), new(0.9f, 0, -1.4f))
        {
            Flickers = true, Arrival = Arrival.Slides,
        },
        new("cabinet", new(-6.2f, 0, 9.3f), 0, () => Cabinet(9), () => Wreck.Of(Cabinet(2).Lean(5)), new(0.6f, 0, -1.5f))
        {
            Arrival = Arrival.Slides,
        },
        new("piano", new(-9, 0, 5.2f), -90, () => Piano(14), () => Wreck.Of(Piano(6).Lean(-4)), new(1.5f, 0, -1.4f))
        {
            Arrival = Arrival.Falls, Followers = [Stool], Wear = Wreck.LeftWall(6.2f, 8, 1.4f),
        },
        new("bird cage", new(-9, 0, -8.9f), 0, () => BirdCage(isWhole: true), () => Wreck.Of(BirdCage(isWhole: false).Lean(12)), new(1.5f, 0, 0.4f)),
        new("hearth rug", new(0.9f, 0, -8.4f), 0, HearthRug, BrokenRug, new(0, 0.3f, 0))
        {
            Followers = [Cat], Wear = Wreck.Floor(3.9f, -8.2f, 15), Decor = [() => Wool().Scale(0.75f).Turn(-45).At(7.9f, 0, -1.8f)],
        },
        new("fern", new(9, 0, 9), 0, () => Plant(0xFFFFFF, 0x5FB36A).Scale(1.6f), () => Wreck.Of(Plant(0xFFFFFF, 0xA8A068, 5, 1).Scale(1.5f).Lean(8)),
            new(-1.2f, 0, -0.6f))
        {
            Wear = Wreck.RightWall(8.2f, 6.6f, 1.3f),
        },
        new("clock", new(-9, 0, 8.9f), -45, () => Clock(isWhole: true), () => Wreck.Of(Clock(isWhole: false).Lean(7)), new(1, 0, -1))
        {
            Arrival = Arrival.Falls, Decor = Plates,
        },
    ])
    {
        Locks = [(5, new(8.4f, 0, 1.6f)), (15, new(8.4f, 0, -1.7f))],
        PrizePlaces = [new(8.3f, 0, -5.4f), new(3.8f, 0, -8.3f), new(-7.6f, 0, -8.2f), new(1.4f, 0, 8.4f)],
        Backdrop = (0xF8D8C0, 0x78B0B8),
    };

    static Shape Shell() => Join(
        Floor(12, 12, (x, z) => Check(x, z, Cream, 0xE79AA0), 0.5f), Walls(0xBFE3D4, 0xFFF6E8, Mint),
        Paper(), Cloth(Cream, 0x24605E, 0x357C78, 13, _ => Stripe(0.1f, 0.35f, 180, 360).At(0, 0, 0.55f).Paint(0xC8E8DC, 0)), // lace
        Veranda(0x8A5A50, 0xE8C9A8, 0xDDB892));
}
