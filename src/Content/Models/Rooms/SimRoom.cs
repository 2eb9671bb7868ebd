using static Content.Models.Forms;
using static Content.Models.Rooms.Furniture.SimFurniture;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms;

/// <summary>An office like a toy box: lawn, sky, primary colours.</summary>
public static class SimRoom
{
    internal const uint Orange = 0xFF7A45, Blue = 0x3FB8F0, Yellow = 0xFFC22E, Violet = 0xB06AF5, Green = 0x54E0B0, Red = 0xFF5A6A;

    public static readonly RoomDesign Design = new("sim", Shell,
    [
        new("desk", new(-0.6f, 0, 9), 0, Desk, () => Wreck.Of(Desk().Lean(-5)), new(-1.9f, 1.7f, -0.4f))
        {
            Arrival = Arrival.Falls, Wear = Wreck.RightWall(-6, 7.8f, 1.4f),
        },
        new("chair", new(0.8f, 0, 7.2f), 130, () => Chair(arms: 2), () => Wreck.Of(Chair(arms: 1).Lean(14)), new(1.2f, 0, 0)),
        new("computer", new(-0.6f, 0, 9), 0, () => Computer(isOn: true), () => Wreck.Dusty(Computer(isOn: false).Lean(4)), new(0.2f, 3.4f, 0))
        {
            Wear = Wreck.RightWall(2.6f, 7.6f, 1.4f),
        },
        new("arcade machine", new(-8.9f, 0, 3.6f), -65, () => Arcade(isOn: true), () => Wreck.Of(Arcade(isOn: false).Lean(6)), new(1.5f, 0, -0.8f))
        {
            Flickers = true, Arrival = Arrival.Falls, Wear = Wreck.LeftWall(4.4f, 8, 1.4f),
        },
        new("giant pencil", new(-8.8f, 0, 8.8f), 0, () => Pencil().Scale(1.7f).Lean(8),
            () => Wreck.Of(Pencil().Scale(1.4f).Lean(90).Turn(25).At(-1.1f, 0.34f, 0)), new(0.4f, 0, -2.3f))
        {
            Arrival = Arrival.Falls,
        },
        new("block shelf", new(5.4f, 0, 9.4f), 0, () => Shelf().Add(Blocks(9)), () => Wreck.Of(Shelf().Lean(-5).Add(Blocks(1))), new(0.6f, 0, -1.4f))
        {
            Arrival = Arrival.Slides, Followers = [() => Pile().At(-0.6f, 0, -1.5f)], Decor = Rainbow,
        },
        new("slide", new(-8.6f, 0, -2.4f), -90, Slide, BrokenSlide, new(1.7f, 0, 0.6f))
        {
            Arrival = Arrival.Falls, Wear = Wreck.LeftWall(-2, 8, 1.4f),
        },
        new("robot", new(1.4f, 0, -8.3f), -30, () => Robot(isOn: true), () => Wreck.Of(Robot(isOn: false).Lean(-9)), new(2.2f, 0, 0.1f))
        {
            Arrival = Arrival.Falls,
        },
        new("whiteboard", new(-6.2f, 0, 9.7f), 0, () => Whiteboard(5), () => Wreck.Of(Whiteboard(0).Lean(7)), new(0.6f, 0, -1.2f))
        {
            Arrival = Arrival.Slides,
        },
        new("ball pit", new(-4.2f, 0, -8.2f), 0, () => BallPit(22), () => Wreck.Of(BallPit(4)), new(1.8f, 0, 1.5f))
        {
            Wear = Wreck.Floor(-7.6f, -8.4f, 40),
        },
        new("water cooler", new(-9.2f, 0, -8.2f), -60, () => Cooler(isFull: true), () => Wreck.Of(Cooler(isFull: false).Lean(9)), new(0.9f, 0, 0.3f)),
        new("rocket lamp", new(9, 0, 8.9f), 0, () => Rocket(glow: 0.7f), () => Wreck.Of(Rocket(glow: 0).Lean(24)), new(-1.3f, 0, -0.7f))
        {
            Flickers = true, Arrival = Arrival.Falls, Wear = Wreck.RightWall(8.8f, 7.8f, 1.3f),
        },
        new("trophies", new(8.6f, 0, -1.9f), -45, () => Trophies(3), () => Wreck.Of(Trophies(1).Lean(5)), new(-0.9f, 0, -1.8f))
        {
            Decor = [.. Balloons, () => Pile().Scale(1.35f).Turn(-45).At(7.5f, 0, -7.5f)],
        },
    ])
    {
        Locks = [(5, new(8.4f, 0, 1.9f)), (9, new(8.4f, 0, 4.8f)), (14, new(8.4f, 0, -6.2f))],
        PrizePlaces = [new(8.5f, 0, -4.9f), new(4.6f, 0, -8.3f), new(-8, 0, 0.8f), new(3.2f, 0, 8.2f)],
        Backdrop = (0xFFE0A0, 0x9A8AE8),
    };

    static Shape Shell() => Join(
        Floor(8, 8, (x, z) => Check(x, z, 0x9BE08A, 0x86D47A)),
        Walls(0x8FDCF7, 0xFFFFFF),
        OnWalls(Meadow),
        Cloth(0xFFFFFF, 0x4A2E90, 0x6444B4, 13, _ => Both(side => Stripe(0.22f, 0.11f).At(0, 0, side * 0.28f)).Paint(0x8C6CE6, 0)), // a toy brick
        Veranda(0xA87A30, 0xFFE45A, Yellow));

    /// <summary>Hills on the horizon, and clouds above them.</summary>
    static Shape Meadow() => Join(
        Many(4, i => Arc(1, 0.5f, 0, 180).Scale(3.2f, 1.9f + i % 2 * 0.9f, 1).At(-7.2f + i * 4.8f, 0.5f, 0)).Fade(0x7CCB74, 0xA4E394, 0),
        Many(4, i => Cloud().Scale(1.1f).At(-8.8f + i * 4.8f, 6.2f + i % 2 * 1.6f, -0.02f)));
}
