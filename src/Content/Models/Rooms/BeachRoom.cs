using static Content.Models.Forms;
using static Content.Models.Rooms.Furniture.BeachFurniture;
using static Content.Models.Rooms.RoomDesign;
using static Content.Models.Rooms.RoomParts;

namespace Content.Models.Rooms;

/// <summary>The beach: sand, and instead of walls the sea and the sky.</summary>
public static class BeachRoom
{
    internal const uint Coral = 0xFF5A6A, Blue = 0x3FB8F0, Sand = 0xFBE0A8, Yellow = 0xFFC22E;

    public static readonly RoomDesign Design = new("beach", Shell,
    [
        new("parasol", new(-1.3f, 0, 8.4f), 0, () => Parasol().Scale(1.6f), () => Wreck.Of(Parasol().Scale(1.3f).Lean(50).At(-0.6f, 0.1f, 0.3f)),
            new(1.2f, 0, -0.8f))
        {
            Arrival = Arrival.Falls,
        },
        new("deck chair", new(-4.4f, 0, 8.3f), 15, () => DeckChair(5), () => Wreck.Of(DeckChair(2).Lean(9)), new(0, 0.7f, -1)),
        new("palm", new(-8.4f, 0, 8), 5, () => Palm(8), () => Wreck.Of(Palm(3).Turn(-70).At(0, 0, -1)), new(1.5f, 0, -1.2f)) { Arrival = Arrival.Falls },
        new("surfboards", new(7.9f, 0, 9.3f), 0, () => Boards(3), () => Wreck.Of(Boards(1).Lean(14)), new(-0.6f, 0, -1.4f)),
        new("sandcastle", new(0.7f, 0, -8.3f), 20, () => Sandcastle(4), () => Wreck.Of(Sandcastle(1)), new(1.5f, 0, 0)),
        new("fruit bar", new(3.5f, 0, 8.9f), 0, () => FruitBar(isOpen: true), () => Wreck.Of(FruitBar(isOpen: false).Lean(4)), new(0.8f, 0, -1.6f))
        {
            Arrival = Arrival.Falls, Followers = Fruit,
        },
        new("hammock", new(-8.8f, 0, 2.9f), -90, () => Hammock(isHung: true), () => Wreck.Of(Hammock(isHung: false)), new(1.4f, 0, 0)),
        new("lifeguard chair", new(-8.8f, 0, -1.8f), -90, () => LifeguardChair(isWhole: true), () => Wreck.Of(LifeguardChair(isWhole: false).Lean(8)),
            new(1.6f, 0, -0.8f))
        {
            Arrival = Arrival.Falls,
        },
        new("beach ball", new(8.5f, 0, -3.2f), 0, () => Toys(isFull: true), () => Wreck.Of(Toys(isFull: false)), new(-1.1f, 0, -0.6f))
        {
            Arrival = Arrival.Falls,
        },
        new("boat", new(-4.4f, 0, -8.3f), 0, () => Boat(isWhole: true), () => Wreck.Of(Boat(isWhole: false).Tip(24)), new(2.4f, 0, 0.2f))
        {
            Arrival = Arrival.Slides,
        },
        new("torches", new(6, 0, 9.5f), 0, () => Torch(isLit: true), () => Wreck.Of(Torch(isLit: false).Lean(18)), new(0.5f, 0, -1))
        {
            Flickers = true, Decor = [() => Torch(isLit: true).At(-5.9f, 0, 9.5f), () => Torch(isLit: true).At(-9.5f, 0, 6.7f)],
        },
        new("treasure chest", new(8.4f, 0, 5.2f), -40, TreasureChest,
            () => Wreck.Of(Icons.Riches.Chest(0x8A4A28, 0xC98048).Scale(1.9f).Lean(20)), new(-1.4f, 0, -0.7f))
        {
            Arrival = Arrival.Falls,
        },
        new("shell shower", new(-9, 0, -9.1f), -45, () => Shower(isOn: true), () => Wreck.Of(Shower(isOn: false).Lean(9)), new(1.5f, 0, 0.3f)),
        new("ice-cream cart", new(-8.8f, 0, -5), -90, () => IceCart(isOpen: true), () => Wreck.Of(IceCart(isOpen: false).Lean(7)), new(1.4f, 0, 0.9f))
        {
            Arrival = Arrival.Slides,
        },
        new("flamingo", new(8.4f, 0, -8.2f), 45, () => Flamingo(isFull: true), () => Wreck.Of(Flamingo(isFull: false)), new(-1.5f, 0, 0))
        {
            Decor = Gulls,
        },
    ])
    {
        Locks = [(8, new(8.4f, 0, 2)), (13, new(8.4f, 0, -0.7f)), (18, new(4.2f, 0, -8.4f))],
        PrizePlaces = [new(-7.6f, 0, -8.2f), new(5, 0, -8.4f), new(-8, 0, 5.6f), new(0.9f, 0, 8.2f)],
        SunTint = new(1.08f, 1.06f, 1), SkyTint = new(0.94f, 1.06f, 1.12f), Backdrop = (0xFFD8B8, 0x5FB4E8),
    };

    static Shape Shell() => Join(
        Box(2 * Reach + 0.6f, 0.6f, 2 * Reach + 0.6f).At(0, -0.6f, 0).Fade(0xD0A060, Sand, 0),
        Many(14, Dune),
        Horizon().At(0, 0, Reach + 0.15f),
        Horizon().Turn(-90).At(-Reach - 0.15f, 0, 0),
        OnWalls(Seascape),
        OnLeftWall(Sail(), 2.4f, 2.8f),
        OnRightWall(Sail().Scale(0.8f), -5.6f, 2.8f),
        OnRightWall(Sun(), 4.4f, 8),
        Cloth(0xFFFFFF, 0xB8404C, 0xD8606A, 14, i => Stripe(0.12f, 0.371f, i % 2 * 180, i % 2 * 180 + 180).Paint(0xFFE0D0, 0)),
        Veranda(0xC89850, 0xF5D698, 0xEFCB88));

    static Shape Dune(int i) => Stripe(1, 0.5f).Scale(1.8f + i % 3 * 0.6f, 1, 1).Turn(i * 40)
        .At(-8.4f + i * 41 % 15 * 1.14f, 0.02f, -8 + i * 29 % 14 * 1.18f).Paint(0xF5D698, 0);

    static Shape Horizon() => Join(
        Box(2 * Reach + 0.6f, WallHeight, 0.4f).Fade(0xD9F6FF, 0x6CC6F7, 0, 0.1f),
        Box(2 * Reach + 0.63f, 3, 0.5f, 0).Fade(0x4A9894, 0x1C7090, 0.2f, 1.1f),
        Many(10, i => Stripe(1, 0.5f, 180, 360).Scale(1.2f, 1, 0.5f + i % 2 * 0.2f).At(-9.4f + i * 2.08f, 0.04f, -0.24f)).Paint(0xFFFFFF, 0, 1));

    /// <summary>Clouds, and light on the waves.</summary>
    static Shape Seascape() => Join(
        Many(3, i => Cloud().Scale(1.1f).At(-9 + i * 7.6f, 5.6f - i % 2 * 0.6f, 0)),
        Many(16, i => Patch(0.9f, 0.1f).At(-9.6f + i * 1.28f, 1 + i * 5 % 7 * 0.26f, -0.04f)).Paint(0xD4FFF8, 0, 0.1f));

    static Shape Sail() => Join(
        Patch(1.5f, 0.3f).Paint(Coral),
        Plate(Outline.Of(0, (0.08f, 0.4f), (0.9f, 0.4f), (0.08f, 2)), 0.02f, 0).Paint(0xFFFFFF, 0, 0.1f),
        Plate(Outline.Of(0, (-0.08f, 0.4f), (-0.6f, 0.4f), (-0.08f, 1.6f)), 0.02f, 0).Paint(Yellow, 0));

    static Shape Sun() => Upright(Join(
        Plate(Outline.Star(12, 1.5f, 1.1f, 0), 0.04f, 0).Paint(0xFFD24A, 0, 0.6f),
        Plate(Outline.Circle(1), 0.04f, 0).At(0, 0, -0.04f).Paint(0xFFF0A0, 0, 0.8f)));
}
