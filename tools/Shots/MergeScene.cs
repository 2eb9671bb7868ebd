using System.Numerics;
using Client.Gameplay;
using Client.Gameplay.Merge2;
using Client.Gameplay.Ringroll;
using Content.Merge2.Screens;
using Content.Models.Items;
using Content.Models.Merge;
using Core.Utilities;
using Engine;
using Services.Commands.Server;

namespace Shots;

/// <summary>The merge board in the middle of a level, from above.</summary>
static class MergeScene
{
    // '.' open, '1' crate that can break, '2' crate further in, '#' wall, then chain and level; the rows read like the screen.
    static readonly string[] Plan =
    [
        "#    #    2k6  2d7  2c6  #    #   ", "#    1c2  1d2  .c1  1k2  2k7  #   ", "1k1  .c2  .d3  .    .k5  1d3  2c8 ", "1d1  .c1  .k4  .c7  .    .d6  1c3 ",
        "#    1k4  .d9  .    .c10 .k9  1d4 ", "#    2d8  1c4  .    .d2  1k3  2k8 ", "#    #    2d10 1c5  1d5  2c9  #   ",
    ];

    /// <summary>The board alone, as large as the game shows it.</summary>
    public static void Build() => Field(3.6f * Screen.Height / Screen.Width);

    /// <summary>The running game, just entered.</summary>
    public static void Game() => GameScene.Run(static regs => regs.Resolve<IServerService>()!.TryRequest(new DefaultServerCommandRequest(
        nameof(GameCommandEnum.SwitchGameplayState), new(), new(), new Dictionary<string, object?>
        {
            [nameof(CommandParamEnum.CommandIdString)] = nameof(GameplayStateCommandEnum.SwitchToMerge2),
        })), 0.6f);

    /// <summary>A cherry is picked up, carried over a crate and let go there: in the hand from 2.6 to 4 seconds.</summary>
    public static void Drag()
    {
        Game();
        var hand = Photographer.Hand.Next;
        Tweens.After(2.5f, () =>
        {
            hand.Pointer = Pixel(3, 4);
            hand.Buttons[0] = true;
        });
        Tweens.After(2.8f, () => Tweens.Value(0, 1, 0.6f, share => hand.Pointer = Vector2.Lerp(Pixel(3, 4), Pixel(4, 4), share)));
        Tweens.After(4, () => hand.Buttons[0] = false);

        static Vector2 Pixel(int x, int z) =>
            Camera.Active!.WorldToScreen(M2Activity.Instance.FieldController!.GetCellModel(x, z).CellCenterWorldCoords).ToVector2XY() + Screen.InWindow.Min;
    }

    /// <summary>With everything around it.</summary>
    /// <param name="isIdle">No item is selected, the goal is reached and the level done.</param>
    public static void Whole(bool isIdle) => GameScene.Run(regs =>
    {
        var board = regs.Resolve<IRingrollActivity>()!;
        board.SetVisible(false);
        board.ActivityScreenController.SetVisible(new(false));
        var screen = new MergeScreen();
        Canvas.Make("merge", 50).Holding(screen.Element);
        var room = screen.Area.RectTransform!.Size;
        Field(3.6f * MathF.Max(1, room.X / room.Y) * Screen.Height / Screen.Width);

        screen.ShowLevel(6, 7 / 33f, "7 / 33");
        screen.Goal.Show("order", "prize1");
        screen.Goal.ShowProgress(0.6f, "3 / 5");
        screen.Goal.ShowWords(Words.Of("M2_MISSION_ORDERS5"), "+500<sprite name=gold>");
        Order("girl_redhair", 12, "+120<sprite name=gold>", ("cherry7", true)).ShowReady(true);
        Order("men_afro_suit", 13, "+340<sprite name=gold>", ("candy6", true), ("cookie5", false));
        Order("girl_jeans", 14, "+900<sprite name=gold>", ("cherry10", true), ("candy9", false));
        Order("girl_free_blackhair", 15, "+8<sprite name=dice>", ("cookie11", false));
        if (isIdle) Order("men_bread_case", 16, "+1.2K<sprite name=gold>", ("cherry5", true), ("candy8", false), ("cookie9", false));
        if (!isIdle) screen.Item.Show("cherry7", Words.Of("M2_ITEM_CHERRY7"), "7 / 12");
        screen.Item.Info.Holding(Content.Ui.Kit.Badge.Make());
        foreach (var (item, count) in new[] { ("cherry1", 12), ("candy1", 8), ("cookie1", 5), ("candy4", 2), ("cherry4", 1), ("cookie6", 1),
            ("cherry2", 3), ("cookie2", 2) })
            if (!isIdle) screen.Stock.Add(item, count);
        screen.Goal.ShowReached(isIdle);
        screen.ShowLevelDone(isIdle);
        screen.Goal.Bubble.SetActive(isIdle);

        OrderCard Order(string customer, int number, string pay, params ReadOnlySpan<(string, bool)> wishes)
        {
            var card = screen.AddOrder();
            card.Show(customer, number, pay, wishes);
            return card;
        }
    }, 1.5f);

    /// <summary>The overview of one kind of item, half of it discovered.</summary>
    public static void Chain()
    {
        Whole(isIdle: false);
        Tweens.After(1.7f, static () =>
        {
            var window = new ChainWindow([.. Enumerable.Range(1, MergeItems.Levels).Select(Tile)]);
            Canvas.Make("chain", 60).Holding(window.Element);
            window.Visibility.SetVisible(new(new(true)));
        });

        static SceneObject Tile(int level)
        {
            var made = ChainTile.Make();
            var tile = made.Get<ChainTile>()!;
            tile.Picture.Sprite = EngineHost.Current.Sprites.Find($"cherry{level}");
            tile.Marker.Alpha = level == 7 ? 1 : 0;
            tile.Arrow.Alpha = level < MergeItems.Levels ? 1 : 0;
            (level switch { 8 => tile.Takes, > 8 => tile.Question, _ => tile.Sells }).Alpha = 1;
            tile.Item.Alpha = level > 8 ? 0 : 1;
            tile.SellReward.SetText($"{level * level * 2}<sprite name=gold>");
            tile.DiscoveryReward.SetText("+3<sprite name=dice>");
            return made;
        }
    }

    static void Field(float halfHeight)
    {
        var camera = new SceneObject("camera").With(new Camera { IsOrthographic = true, OrthographicSize = halfHeight });
        camera.Transform.LocalEuler = new(75, 0, 0);
        camera.Transform.Position = -camera.Transform.Forward * 30;
        World.Show(MergeField.Tray());
        for (int row = 0; row < 7; row++)
            for (int column = 0; column < 7; column++)
            {
                string cell = Plan[row].Substring(column * 5, Math.Min(5, Plan[row].Length - column * 5)).Trim();
                var place = new Vector3(column - 3, 0, 3 - row) * MergeField.Pitch;
                World.Show(cell[0] switch
                {
                    '#' => MergeField.Unreachable(),
                    '1' => MergeField.NearCrate(),
                    '2' => MergeField.FarCrate(),
                    _ => (row, column) == (3, 3) ? MergeField.Selection() : MergeField.Cell((row + column) % 2 == 0),
                }, place);
                if (cell.Length < 2) continue;
                string item = cell[1] switch { 'c' => "cherry", 'd' => "candy", _ => "cookie" } + cell[2..];
                float size = cell[0] == '.' ? 0.95f : 0.72f;
                World.Picture(item, place + new Vector3(0, 0.5f, -size / 2), size, cell[0] == '2' ? 0.5f : 1);
            }
    }
}
