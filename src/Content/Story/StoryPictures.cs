using Content.Models;
using Content.Models.Board;
using Content.Models.Challenges;
using Content.Models.Icons;
using Content.Models.Items;
using Content.Models.Merge;
using Content.Models.People;
using Content.Models.Rooms;
using Content.Models.Rooms.Furniture;
using Content.Models.Story;

namespace Content.Story;

/// <summary>
/// Pictures for stories, lessons and a few windows. They are photographed when one of these opens, not while the game starts: most players have
/// already seen most of the stories. Besides the names below, every sprite of the catalogue can be shown.
/// </summary>
static class StoryPictures
{
    /// <summary>Degrees by which things are turned to the side, so that they look more solid, and the king looks where he goes.</summary>
    const float Aside = 26;

    static readonly List<SpriteModel> Waiting = [];

    /// <summary>
    /// "room indian" finished and "room indian old" as it is found; "piece japan lamp" and "piece japan lamp old"; "king", "dice board", "note", "cup",
    /// "held cup", "steam", "crate", "slice", "cut slice", "cut off", "loudspeaker", "fainted elephant", "quilt", "sleeper", "startled halvena",
    /// "taxi", "guitar", "pick", "letter", "bottle", "counter", "ball 0" to "ball 5".
    /// </summary>
    /// <param name="size">As large as it is shown, in units of the canvas.</param>
    public static Sprite Of(string name, float size)
    {
        var sprites = EngineHost.Current.Sprites;
        if (sprites.ByName.TryGetValue(name, out var known)) return known;
        int pixels = size switch { <= 256 => 256, <= 512 => 512, <= 768 => 768, _ => 1024 };
        var (make, detail) = Model(name);
        var order = new SpriteModel(new(name, new(pixels)), () => Detail.At(detail, make).ToModel(), pixels);
        sprites.Add(order);
        Waiting.Add(order);
        return order.Sprite;
    }

    /// <summary>Photographs all pictures that were asked for. Their models are made in parallel.</summary>
    public static void Take()
    {
        EngineHost.Current.Platform.Renderer.TakePictures(Waiting);
        Waiting.Clear();
    }

    static (Func<Shape> Make, float Detail) Model(string name) => name.Split(' ') switch
    {
        ["room", var room] => (() => RoomStage.Make(Room(room), int.MaxValue), Detail.World),
        ["room", var room, "old"] => (() => RoomStage.Make(Room(room)), Detail.World),
        ["piece", var room, .. var piece, "old"] => (() => Piece(room, piece).Broken().Turn(Aside), Detail.Picture),
        ["piece", var room, .. var piece] => (() => Piece(room, piece).Whole().Turn(Aside), Detail.Picture),
        ["king"] => (static () => Tokens.King().Turn(-Aside), Detail.Picture),
        ["dice", "board"] => (static () => RoomStage.Board().Turn(45).Tip(24), Detail.Near),
        ["note"] => (static () => Signs.Music().Fade(0xD8307E, 0xFF9AD0, 0.8f), Detail.Picture),
        ["cup"] => (static () => TeaCup.Make().Add(TeaCup.Steam().At(0, 1, 0)), Detail.Picture),
        ["held", "cup"] => (TeaCup.Held, Detail.Picture),
        ["steam"] => (TeaCup.Steam, Detail.Picture),
        ["crate"] => (static () => MergeField.NearCrate().Tip(42), Detail.Picture),
        ["slice"] => (static () => Tower.Slice().Turn(Aside), Detail.Picture),
        ["cut", "slice"] => (static () => Tower.Slice(2, 1.45f).Turn(Aside), Detail.Picture),
        ["cut", "off"] => (static () => Tower.Slice(2, 0.55f).Turn(Aside), Detail.Picture),
        ["loudspeaker"] => (static () => RecordFurniture.Speaker(0.6f).Turn(Aside), Detail.Picture),
        ["fainted", "elephant"] => (static () => IndianFurniture.Elephant(isReady: true).Turn(-60).Lean(180), Detail.Picture),
        ["sleeper"] => (static () => Person.Make(Cast.Speakers["halvena"], isAsleep: true), Detail.Picture),
        ["startled", var who] => (() => Person.Make(Cast.Speakers[who], isStartled: true), Detail.Picture),
        ["taxi"] => (static () => StoryProps.Taxi().Turn(Aside), Detail.Picture),
        ["guitar"] => (static () => RecordFurniture.Guitar(0xFF5A4A).Turn(Aside), Detail.Picture),
        ["quilt"] => (StoryProps.Quilt, Detail.Picture),
        ["pick"] => (StoryProps.GuitarPick, Detail.Picture),
        ["letter"] => (StoryProps.Letter, Detail.Picture),
        ["counter"] => (static () => BarFurniture.Counter().Turn(Aside), Detail.Picture),
        ["bottle"] => (StoryProps.Bottle, Detail.Picture),
        ["ball", var colour] => (() => Forms.Ball(0.5f).Paint(Sweets.Rainbow[int.Parse(colour)], 0.7f), Detail.Picture),
        _ => throw new ArgumentException($"No story has a picture \"{name}\"."),
    };

    static RoomDesign Room(string name) => RoomDesigns.All.First(room => room.Name == name);

    static RoomPiece Piece(string room, string[] words)
    {
        string name = string.Join(' ', words);
        return Room(room).Pieces.First(piece => piece.Name == name);
    }
}
