using static Content.Models.Forms;
using static Content.Models.Rooms.Furniture.RecordFurniture;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms;

/// <summary>A recording studio: violet and black, neon lines, gold records.</summary>
public static class RecordRoom
{
    internal const uint Pink = 0xFF5AB0, Cyan = 0x4AE0FF, Lime = 0x7CF08A, Gold = 0xFFC53A, Black = 0x2A2440;

    public static readonly RoomDesign Design = new("record", Shell,
    [
        new("mixing desk", new(-8.8f, 0, 0.6f), -90, () => MixingDesk(24), () => Wreck.Of(MixingDesk(6).Lean(-6)), new(1.5f, 0, 0))
        {
            Arrival = Arrival.Falls, Wear = Wreck.LeftWall(-3.4f, 7, 1.4f),
        },
        new("loudspeakers", new(-9.2f, 0, 0.6f), -90, () => Both(side => Speaker(0.5f).At(side * 3.5f, 0, 0)),
            () => Wreck.Of(Join(Speaker(0).At(-3.5f, 0, 0), Speaker(0).Lean(12).At(3.5f, 0, 0))), new(1.2f, 0, 3.5f))
        {
            Wear = Wreck.LeftWall(5.2f, 7.2f, 1.4f),
        },
        new("microphone", new(0.7f, 0, -8.3f), 0, () => Microphone().Scale(1.5f), () => Wreck.Of(Microphone().Scale(1.5f).Lean(72).At(-1.2f, 0.2f, 0)),
            new(0.3f, 0, 0.3f)),
        new("drums", new(0.2f, 0, 8.6f), 0, () => Drums(2), () => Wreck.Of(Drums(1).Lean(-6)), new(0.8f, 0, -1.7f))
        {
            Arrival = Arrival.Falls, Wear = Wreck.RightWall(2.2f, 7.4f, 1.5f),
        },
        new("guitars", new(-4.6f, 0, 9.3f), 0, () => Guitars(3), () => Wreck.Of(Guitars(1).Add(Guitar(Pink).Tip(86).Turn(90).At(1.8f, 0.2f, -1.2f))),
            new(0.4f, 0, -1.2f)),
        new("keyboard", new(-4.4f, 0, -8.3f), 0, () => Keyboard(14), () => Wreck.Of(Keyboard(5).Lean(9)), new(1.8f, 0, 0)),
        new("gold records", new(-RoomDesign.Reach + 0.2f, 0, 0.6f), -90, () => Records(3), () => Wreck.Dusty(Records(1).At(0, -6, 0).Lean(8).At(0, 5.6f, 0)),
            new(2.2f, 0, -2.6f))
        {
            Arrival = Arrival.Falls,
        },
        new("foam panels", new(1.2f, 0, RoomDesign.Reach - 0.2f), 0, () => Foam(12), () => Wreck.Dusty(Foam(5)), new(-2.7f, 0, -1.9f)),
        new("sofa", new(4.9f, 0, 8.9f), 0, () => Sofa(3.4f, 0xC83A88, Black, 1.7f).Scale(1.15f),
            () => Wreck.Of(Sofa(3.4f, 0xC83A88, Black, 1.7f).Scale(1.15f).Lean(-6)), new(0, 1, -0.4f))
        {
            Arrival = Arrival.Falls, Followers = [Pillow],
        },
        new("neon sign", new(6.2f, 0, RoomDesign.Reach - 0.3f), 0, () => Note(1.2f), () => Wreck.Unlit(Note(0).At(0, -6, 0).Lean(18).At(0, 6, 0)),
            new(2.7f, 0, -2))
        {
            Flickers = true, Wear = Wreck.RightWall(8.8f, 4.6f, 1),
        },
        new("tape machine", new(9, 0, 9), -12, () => TapeMachine(2), () => Wreck.Of(TapeMachine(1).Lean(7)), new(-1.5f, 0, -1.2f))
        {
            Arrival = Arrival.Slides,
        },
        new("headphones", new(-5, 0, RoomDesign.Reach - 0.3f), 0, () => Headphones(3), () => Wreck.Dusty(Headphones(1).Lean(4)), new(-1.8f, 0, -1.3f)),
        new("amplifiers", new(8.3f, 0, 4.2f), -65, () => Amplifiers(3), () => Wreck.Of(Amplifiers(1).Lean(6)), new(-1.4f, 0, 0.6f))
        {
            Arrival = Arrival.Falls,
        },
        new("disco ball", new(-7.9f, 0, 7.9f), -45, DiscoBall, BrokenDiscoBall, new(0.8f, 0, -0.8f)) { Decor = Sparkles },
        new("spotlights", new(-8.9f, 0, -9), -85, () => Spotlights(3, 0.9f), () => Wreck.Of(Spotlights(1, 0).Lean(9)), new(1.4f, 0, 0.2f)),
        new("vinyl shelf", new(-9.3f, 0, -5.8f), -90, () => Join(Shelf(), Vinyl(24), RecordPlayer()),
            () => Wreck.Of(Join(Shelf(), Vinyl(5)).Lean(5)), new(1.3f, 0, 0.9f))
        {
            Arrival = Arrival.Slides,
        },
        new("lava lamp", new(-9.5f, 0, 9.5f), 0, () => LavaLamp(0.7f).Scale(0.72f), () => Wreck.Of(LavaLamp(0).Scale(0.72f).Lean(14)),
            new(1.5f, 0, 0)) { Flickers = true },
        new("star rug", new(8.4f, 0, -4.6f), 90, StarRug, RolledStarRug, new(0, 0.3f, 0)) { Decor = Notes },
    ])
    {
        Locks = [(9, new(8.4f, 0, 1.9f)), (15, new(8.4f, 0, -0.9f)), (21, new(4.4f, 0, -8.4f))],
        PrizePlaces = [new(7.6f, 0, -8.2f), new(-1.4f, 0, -8.3f), new(-7.4f, 0, -8.2f), new(-6.4f, 0, 8.4f)],
        SunTint = new(0.88f, 0.78f, 1.04f), SkyTint = new(1.04f, 0.88f, 1.24f), Backdrop = (0xF08AC8, 0x3A2E78),
    };

    static Shape Shell() => Join(
        Floor(10, 10, (x, z) => Check(x, z, 0x5A4C8C, 0x4F437E), 0.6f),
        Walls(0x6A4FB0, Black),
        OnWalls(Levels),
        Neon(),
        Neon().Turn(-90),
        Cloth(Pink, 0x1A1630, 0x2A2448, 24, i => Sheet(0.26f, 0.16f + i * 7 % 5 * 0.13f).Paint(0x7A58C8, 0)), // a sound
        Veranda(0x1E1A30, 0x463C68, 0x3A3158));

    /// <summary>Columns on the walls, like the level meter of an amplifier.</summary>
    static Shape Levels() => Many(26, i => Patch(0.56f, 2 + 1.6f * MathF.Sin(i * 0.7f) + i * 7 % 5 * 0.5f).At(-10 + i * 0.8f, 1.2f, 0))
        .Fade(0x8E6AE0, 0x7254BC, 0);

    static Shape Neon()
    {
        return Join(Line(9.6f, Pink), Line(1.0f, Cyan));

        static Shape Line(float height, uint colour) => Box(2 * RoomDesign.Reach, 0.16f, 0.14f, 0).At(0, height, RoomDesign.Reach - 0.12f)
            .Paint(colour, 0, 1.1f);
    }
}
