using System.Numerics;
using Content;
using Content.Models;
using Content.Models.Board;
using Content.Models.Rooms;

namespace Shots;

/// <summary>The dice board in the middle of a game, in the first room, half of which is furnished.</summary>
static class BoardScene
{
    // C catapult, ? chance, ! challenge, % percent, + charger, M market, J jail, G go, digits = rent group
    const string Plan = "C00?0!%1+1M22+2!3?33J44+4!%5?5G66+6!7?77";
    const float ToViewer = -45;

    static readonly uint[] Groups = [0xDFDB79, 0x69A4CD, 0x52BB70, 0xDA9E51, 0x70DEDF, 0xAE795C, 0xF35C5C, 0xA769B2];
    static readonly int[] Broken = [6, 10];

    public static void Build()
    {
        World.Camera(Vector3.Zero);
        World.Room(JapanRoom.Design, piece => !Broken.Contains(piece));
        World.Show(Table.Tray());
        for (int column = -3; column <= 3; column++)
            for (int row = -3; row <= 3; row++)
                World.Show(Table.CoverTile(column, row), new(column * Table.CoverPitch, Table.CoverHeight, row * Table.CoverPitch));
        for (int i = 0; i < Plan.Length; i++) Slot(i);
        Lying("cherry1", 34, 38);
        Lying("candy1", 14, 29);
        Lying("cookie1", 2, 18);

        Lying("key", 24);

        var token = Place(27) + Vector3.UnitY * SlotTiles.Surface;
        Vector3 dice = new(token.X * 0.64f, -0.29f, token.Z * 0.64f), apart = new(-0.05f, 0, 0.62f);
        World.Show(Tokens.Spot(), token);
        World.Show(Detail.At(Detail.Near, Tokens.King), token, ToViewer, isStill: false);
        World.Show(Detail.At(Detail.Near, Dice.Standard), dice - apart, 20, 0.64f, isStill: false);
        World.Show(Detail.At(Detail.Near, Dice.Standard).At(0, -0.5f, 0).Lean(90).At(0, 0.5f, 0), dice + apart, -25, 0.64f, isStill: false);
    }

    static void Slot(int index)
    {
        char sign = Plan[index];
        var place = Place(index);
        float faces = (index / 10) switch { 0 => 90, 1 => 180, 2 => -90, _ => 0 }, upright = index is > 0 and <= 20 ? faces + 180 : faces;
        bool isCorner = index % 10 == 0;
        var (tile, emblem, turn) = sign switch
        {
            'C' => (SlotTiles.Catapult(), CornerPieces.Catapult().Turn(-90), ToViewer),
            'M' => (SlotTiles.Market(), CornerPieces.FullStall().At(0, 0, 0.12f), ToViewer),
            'J' => (SlotTiles.Jail(), CornerPieces.Cage(), upright),
            'G' => (SlotTiles.Go(), Emblems.GoArrow().At(0, 0.05f, 0.2f), upright),
            '?' => (SlotTiles.Chance(), Emblems.Question().Scale(0.68f).Tip(-10), ToViewer),
            '!' => (SlotTiles.Challenge(), Emblems.Cup().Scale(0.64f).Tip(-10), ToViewer),
            '%' => (SlotTiles.Percent(), Emblems.Percent().Scale(0.72f).Tip(-10), ToViewer),
            '+' => (SlotTiles.Charger(), Emblems.Battery(index / 10 % 4).Scale(0.64f).Tip(-10), ToViewer),
            _ => (SlotTiles.Rent(Groups[sign - '0']), HousesOn(index), upright),
        };
        World.Show(isCorner ? tile : tile.Scale(0.8f, 1, 1), place, upright);
        World.Show(emblem, place + Vector3.UnitY * SlotTiles.Surface, turn);
        if (sign is not 'G' and (< '0' or > '9')) return;

        var down = Vector3.Transform(-Vector3.UnitZ, Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(upright)));
        var writing = place + Vector3.UnitY * (SlotTiles.Surface + 0.035f) + down * (sign == 'G' ? 0.26f : 0.2f);
        if (sign == 'G') World.Write("GO", writing, upright, 0.46f, 0xA8380E);
        else World.Write($"{35 + index * 5}", writing, upright, 0.4f, Palette.Mix(Palette.Vivid(Groups[sign - '0']), 0x40103A, 0.6f));
    }

    static Vector3 Place(int index)
    {
        float along = index % 10 == 0 ? -4.1f : -3.2f + (index % 10 - 1) * 0.8f;
        return (index / 10) switch { 0 => new(-4.1f, 0, along), 1 => new(along, 0, 4.1f), 2 => new(4.1f, 0, -along), _ => new(-along, 0, -4.1f) };
    }

    static Shape HousesOn(int index)
    {
        int level = index switch { 1 or 2 or 4 => 4, 7 or 12 or 21 or 31 or 32 => 3, 9 or 16 or 22 or 36 => 2, 11 or 19 or 27 or 39 => 1, _ => 0 };
        return level == 4 ? Houses.Big().At(0, 0, 0.26f) : Forms.Many(level, i => Houses.Small().At((i - 1) * Houses.Pitch, 0, 0.3f));
    }

    static void Lying(string item, params int[] slots)
    {
        foreach (int slot in slots) World.Picture(item, Place(slot) + new Vector3(0, SlotTiles.Surface + 0.05f, 0), 0.62f);
    }
}
