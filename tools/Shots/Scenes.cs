using System.Numerics;
using Content.Models;
using Content.Models.Board;
using Content.Models.Items;
using Content.Models.People;
using Content.Models.Rooms;

namespace Shots;

/// <summary>
/// All scenes by name. Each puts its objects into the running engine, which has all sprites: the world with a camera, a canvas, or both.
/// </summary>
static class Scenes
{
    public static readonly IReadOnlyDictionary<string, Action> All = new SortedDictionary<string, Action>
    {
        ["board"] = BoardScene.Build,
        ["room"] = () => RoomFromAfar(_ => true),
        ["room-broken"] = () => RoomFromAfar(_ => false),
        ["items"] = () => SpriteSheet.OfSprites(IsItem),
        ["merge"] = MergeScene.Build,
        ["people"] = () => SpriteSheet.OfSprites(IsPerson),
        ["icons"] = () => SpriteSheet.OfSprites(name => !IsItem(name) && !IsPerson(name)),
        ["furniture"] = () => SpriteSheet.OfModels(
            JapanRoom.Design.Pieces.SelectMany(piece => new[] { (piece.Name, piece.Finished), (piece.Name + " broken", piece.Broken) })),
        ["tokens"] = () => SpriteSheet.OfModels([("actor_gold", Tokens.King), ("helmet", Tokens.Helmet), ("jumper_gold", Tokens.Springs),
            ("standard", Dice.Standard), ("gold", Dice.Golden)], Detail.Near),
    };

    static bool IsItem(string name) => MergeItems.Chains.Any(chain => name.StartsWith(chain.Name, StringComparison.Ordinal));
    static bool IsPerson(string name) => Cast.Customers.ContainsKey(name) || name.StartsWith("dialog_", StringComparison.Ordinal);

    static void RoomFromAfar(Func<int, bool> isFinished)
    {
        World.Camera(new Vector3(0, 4, 0), 129, 26);
        BoardScene.Room(isFinished);
    }
}
