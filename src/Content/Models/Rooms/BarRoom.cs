using static Content.Models.Forms;
using static Content.Models.Rooms.Furniture.BarFurniture;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms;

/// <summary>A lemonade bar: lemon, teal, red stools, neon.</summary>
public static class BarRoom
{
    internal const uint Cream = 0xFFF6E4, Chrome = 0xDCE4F4, Lime = 0x7CFFB0, Lemon = 0xFFD83A, Red = 0xF2564E, Teal = 0x2FA39A;

    public static readonly RoomDesign Design = new("bar", Shell,
    [
        new("counter", new(-1, 0, 8.4f), 0, () => Counter().Scale(1.2f), () => Wreck.Of(Counter().Scale(1.2f).Lean(-4)), new(-2.2f, 1.9f, 0))
        {
            Arrival = Arrival.Falls, Followers = Drinks, Wear = Wreck.RightWall(3.4f, 7.8f, 1.4f),
        },
        new("stools", new(-1, 0, 7), 0, () => Stools(3), () => Wreck.Of(Stools(1).Add(Stool(Lemon).Tip(95).Turn(20).At(1.2f, 0.4f, -0.2f))), new(2.5f, 0, 0)),
        new("bottles", new(-1, 0, RoomDesign.Reach - 0.5f), 0, () => Shelf(14).Scale(1.4f), () => Wreck.Dusty(Shelf(3).Scale(1.4f).Lean(6)),
            new(-3.8f, 0, -0.9f))
        {
            Wear = Wreck.RightWall(-7.4f, 7.8f, 1.3f),
        },
        new("neon lemon", new(-RoomDesign.Reach + 0.3f, 0, 3), -90, () => Sign(1), () => Wreck.Dusty(Sign(0).At(0, -5, 0).Lean(15).At(0, 5, 0)),
            new(1.4f, 0, 1.6f)) { Flickers = true },
        new("lemonade tap", new(4.8f, 0, 8.8f), -40, () => Tap(isFull: true), () => Wreck.Of(Tap(isFull: false).Lean(7)), new(-0.4f, 0, -1.7f))
        {
            Arrival = Arrival.Falls,
        },
        new("jukebox", new(-8.9f, 0, 0.4f), -60, () => Jukebox(isOn: true), () => Wreck.Of(Jukebox(isOn: false).Lean(5)), new(1.4f, 0, -0.9f))
        {
            Flickers = true, Arrival = Arrival.Falls, Wear = Wreck.LeftWall(-1.6f, 7.8f, 1.4f),
        },
        new("tables", new(-1.6f, 0, -8.3f), 0, () => Both(side => TableForTwo().At(side * 2.2f, 0, 0)),
            () => Wreck.Of(Join(Table().Lean(12).At(-2.2f, 0, 0), Table().Tip(80).At(2.2f, 0.8f, 0.4f))), new(0, 0, 0))
        {
            Followers = Sundaes,
        },
        new("fan", new(-7.8f, 0, 7.8f), -45, () => Fan(4), () => Wreck.Of(Fan(2).Add(Blade().Turn(30).At(0.6f, 0.1f, -0.9f))), new(0.7f, 0, -0.7f))
        {
            Decor = [() => LemonTree().At(-8.8f, 0, 8.8f)],
        },
        new("menu board", new(-RoomDesign.Reach + 0.2f, 0, -4.2f), -90, () => Menu(5), () => Wreck.Dusty(Menu(1).At(0, -4, 0).Lean(-11).At(0, 4, 0)),
            new(1.2f, 0, 0.6f))
        {
            Arrival = Arrival.Falls,
        },
        new("ice freezer", new(8.4f, 0, 5), -70, () => Freezer(isWhole: true), () => Wreck.Of(Freezer(isWhole: false).Lean(5)), new(-1.5f, 0, 0.7f))
        {
            Arrival = Arrival.Slides, Wear = Wreck.Floor(8.4f, -8.4f, 20),
        },
        new("dart board", new(-RoomDesign.Reach + 0.2f, 0, -7.8f), -90, () => Darts(3), () => Wreck.Dusty(Darts(0).Lean(6)), new(1.4f, 0, 1.3f)),
        new("palms", new(-9.3f, 0, -8.9f), 0, () => Palm(8), () => Wreck.Of(Palm(3).Lean(7)), new(1.2f, 0, 0.2f))
        {
            Decor = [() => Palm(8).Turn(180).At(9.3f, 0, 9)],
        },
        new("stage", new(8.6f, 0, -4.6f), -80, () => Stage(isReady: true), () => Wreck.Of(Stage(isReady: false).Lean(3)), new(1, 0.5f, -0.8f))
        {
            Arrival = Arrival.Falls, Wear = Wreck.LeftWall(8.2f, 8.2f, 1.2f), Decor = Lampions,
        },
    ])
    {
        Locks = [(6, new(8.4f, 0, 1.9f)), (10, new(8.4f, 0, -0.8f)), (16, new(4.2f, 0, -8.4f))],
        PrizePlaces = [new(-8.2f, 0, -2.4f), new(6.6f, 0, -8.4f), new(-6.6f, 0, -8.3f), new(2.6f, 0, 8.6f)],
        Backdrop = (0xFFD0B0, 0x58A8C0),
    };

    static Shape Shell() => Join(
        Floor(12, 12, (x, z) => Check(x, z, Cream, 0x4FB9B0), 0.6f),
        Walls(0xFFE69A, 0xF28A3C, Teal),
        OnWalls(Stripes),
        Cloth(Cream, 0x12605E, 0x1F807C, 7, _ => LemonSlice()),
        Veranda(0xB05A28, 0xF2A05A, 0xE58E48));

    static Shape LemonSlice() => Join(
        Stripe(0.1f, 0.5f, 0, 180).Paint(0xF0D860, 0), Many(3, i => Stripe(0.32f, 0.23f, 60 * i + 6, 60 * i + 54)).Paint(0xF6EAA0, 0)).At(0, 0, -0.2f);

    static Shape Stripes() => Many(9, i => Patch(1.15f, 7.6f).At((i - 4) * 2.3f, 3.3f, 0)).Fade(0xFFE2A0, 0xFFF4C4, 0);
}
