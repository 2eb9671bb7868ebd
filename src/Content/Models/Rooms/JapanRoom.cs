using Content.Models.Rooms.Furniture;
using static Content.Models.Forms;
using static Content.Models.Rooms.Furniture.JapanDecor;
using static Content.Models.Rooms.RoomDesign;

namespace Content.Models.Rooms;

/// <summary>The first room: a tea house with straw mats, dark beams and blossom.</summary>
public static class JapanRoom
{
    internal const uint DarkWood = 0x8E5240, Wood = 0xC07E4C, LightWood = 0xE8B47A, Plaster = 0xFFEBD4, Paper = 0xFFF4DC, Lacquer = 0xC8403C,
        Indigo = 0x4460AE, Moss = 0x6FA650;

    public static readonly RoomDesign Design = new("japan", Shell,
    [
        new("doors", new(-Reach + 0.3f, 0, 0.6f), -90, JapanWalls.Doors, JapanWalls.BrokenDoors, new(1.7f, 0, -2.6f))
        {
            Arrival = Arrival.Slides, Wear = Wreck.LeftWall(-2.6f, 8.1f, 1.5f),
        },
        new("lamp", new(-9.2f, 0, 4.6f), 0, JapanFurniture.Lamp, JapanFurniture.BrokenLamp, new(0.9f, 0, -1.2f))
        {
            Flickers = true, Wear = Wreck.LeftWall(7.2f, 8, 1.2f), Decor = Lanterns,
        },
        new("teatable", new(-7.4f, 0, 1.2f), -90, JapanFurniture.TeaTable, JapanFurniture.BrokenTeaTable, new(0, 0.9f, 0))
        {
            Arrival = Arrival.Falls, Followers = JapanFurniture.TeaSet,
        },
        new("cushions", new(8.2f, 0, -3.4f), 100, JapanFurniture.Cushions, JapanFurniture.BrokenCushions, new(0, 0.3f, 0))
        {
            Followers = [JapanFurniture.SecondCushion], Wear = Wreck.Floor(8.7f, -6.6f, 70),
        },
        new("window", new(-5.2f, 0, Reach - 0.25f), 0, JapanWalls.Window, JapanWalls.BrokenWindow, new(0.5f, 0, -1.4f))
        {
            Wear = Wreck.RightWall(-7.6f, 8.3f, 1.3f),
        },
        new("bonsai", new(-8.3f, 0, 7.4f), -45, JapanFurniture.Bonsai, JapanFurniture.BrokenBonsai, new(0.9f, 1.3f, -0.2f))
        {
            Followers = JapanFurniture.Blossoms,
        },
        new("chest", new(-1.4f, 0, 8.7f), 0, JapanFurniture.Chest, JapanFurniture.BrokenChest, new(-1.1f, 2.6f, -0.2f)) { Arrival = Arrival.Falls },
        new("scroll", new(1.0f, 0, Reach - 0.3f), 0, JapanWalls.Scroll, JapanWalls.BrokenScroll, new(-0.7f, 0, -2.2f))
        {
            Arrival = Arrival.Falls, Wear = Wreck.RightWall(3, 8.2f, 1.6f), Decor = Mural,
        },
        new("screen", new(2.6f, 0, 8.6f), 0, JapanFurniture.FoldingScreen, JapanFurniture.BrokenFoldingScreen, new(0.9f, 0, -1.7f))
        {
            Arrival = Arrival.Slides, Wear = Wreck.Floor(4.4f, 8.2f, -30),
        },
        new("kimono", new(-8.9f, 0, -5.5f), -62, JapanFurniture.Kimono, JapanFurniture.BrokenKimono, new(1, 0, -0.6f))
        {
            Wear = Wreck.LeftWall(-7.8f, 8, 1.2f), Decor = Fans,
        },
        new("lantern", new(6.8f, 0, 7.6f), 0, JapanFurniture.StoneLantern, JapanFurniture.BrokenStoneLantern, new(-1.1f, 0, -0.7f))
        {
            Flickers = true, Arrival = Arrival.Falls, Wear = Wreck.RightWall(8, 3.2f, 1.2f),
        },
        new("bamboo", new(-9.2f, 0, -9.0f), 0, JapanFurniture.Bamboo, JapanFurniture.BrokenBamboo, new(1.1f, 0, 0)),
        new("cat", new(1.2f, 0, -8.2f), -50, JapanFurniture.LuckyCat, JapanFurniture.BrokenLuckyCat, new(2.2f, 0, 0))
        {
            Arrival = Arrival.Falls, Wear = Wreck.Floor(-3.6f, -8.4f, 20),
        },
    ])
    {
        Locks = [(14, new(9.1f, 0, 3.3f))],
        PrizePlaces = [new(-7.2f, 0, -3.5f), new(8.8f, 0, 2.2f), new(-4.2f, 0, -8.4f), new(4.2f, 0, 7.4f)],
    };

    static Shape Shell() => Join(
        Mats(), RoomParts.Veranda(DarkWood, 0xC98A58, 0xBE7E4E),
        RoomParts.Cloth(0xF3DDB8, 0x3A4F8E, 0x4C66AC, 7, _ => Join(Wave(0.28f), Wave(0.54f))), Walls());

    /// <summary>Straw mats with green hems, laid as in a basket.</summary>
    static Shape Mats()
    {
        const float width = Reach / 4;
        var floor = Join(
            Box(2 * Reach + 0.6f, 0.6f, 2 * Reach + 0.6f, 0).At(0, -0.68f, 0).Paint(DarkWood),
            Box(2 * Reach, 0.04f, 2 * Reach, 0).At(0, -0.07f, 0).Paint(0xA9A874, 0));
        for (int x = 0; x < 4; x++)
            for (int z = 0; z < 4; z++)
                for (int half = 0; half < 2; half++)
                {
                    bool isAlong = (x + z & 1) == 0;
                    float across = width * (0.5f + half), left = -Reach + 2 * width * x, front = -Reach + 2 * width * z;
                    uint straw = (x * 3 + z * 5 + half + 9) % 3 == 0 ? 0xDDDDA6u : 0xD3D69Bu;
                    floor.Add(Join(
                        Box(2 * width - 0.05f, 0.1f, width - 0.05f, 0).At(0, -0.1f, 0).Paint(straw, 0.05f),
                        // A little wider than the straw: faces in one plane would flicker.
                        Both(side => Box(2 * width - 0.04f, 0.1f, 0.2f, 0).At(0, -0.08f, side * (width / 2 - 0.12f)).Paint(0x7FAE8C, 0.1f)))
                        .Turn(isAlong ? 0 : 90).At(left + (isAlong ? width : across), 0, front + (isAlong ? across : width)));
                }
        return floor;
    }

    static Shape Wave(float size) => Stripe(0.1f, size, 0, 180).At(0, 0, -0.2f).Paint(0xB9CDF2, 0);

    static Shape Walls()
    {
        return Join(
            Wall().At(0, 0, Reach + 0.1f), Wall().Turn(-90).At(-Reach - 0.1f, 0, 0),
            Box(0.7f, WallHeight + 0.2f, 0.7f, 0.08f).At(-Reach, 0, Reach).Paint(DarkWood));

        static Shape Wall() => Join(
            Box(2 * Reach + 0.4f, WallHeight, 0.4f).Fade(0xFAD6B8, Plaster, 0),
            Box(2 * Reach, 0.5f, 0.55f, 0.06f).Paint(DarkWood), Box(2 * Reach, 0.32f, 0.6f, 0.06f).At(0, 5.6f, 0).Paint(DarkWood),
            Box(2 * Reach + 0.4f, 0.4f, 0.7f, 0.1f).At(0, WallHeight - 0.1f, 0).Paint(Wood),
            Many(5, i => Box(0.34f, WallHeight, 0.6f, 0.06f).At(-Reach + i * Reach / 2, 0, 0).Paint(DarkWood)));
    }
}
