using System.Numerics;
using Client.Gameplay;
using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.Merge2Field;
using Content.Models.Merge;
using Core.Registry;
using Core.Utilities;
using Engine;
using Services.Commands.Server;
using Services.Profile.Inventory;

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

    /// <summary>A cherry is picked up, carried over a crate and let go there: in the hand from 2.6 to 4 seconds.</summary>
    public static void Drag()
    {
        Game();
        Draw(static () => Pixel(3, 4), static () => Pixel(4, 4));
    }

    /// <summary>Out of the drawer, onto the field: in the hand from 2.6 to 4 seconds.</summary>
    public static void FromStock()
    {
        Game();
        Draw(static () => EngineHost.Current.Scene.Objects.First(static thing => thing is { Name: "drop", ActiveInTree: true }).RectTransform!.ScreenRect.Center
            + Screen.InWindow.Min, static () => Pixel(4, 4));
    }

    static void Draw(Func<Vector2> from, Func<Vector2> to)
    {
        var hand = Photographer.Hand.Next;
        Tweens.After(2.5f, () =>
        {
            hand.Pointer = from();
            hand.Buttons[0] = true;
            var (start, end) = (from(), to());
            Tweens.After(0.3f, () => Tweens.Value(0, 1, 0.6f, share => hand.Pointer = Vector2.Lerp(start, end, share)));
        });
        Tweens.After(4, () => hand.Buttons[0] = false);
    }

    static Vector2 Pixel(int x, int z) =>
        Camera.Active!.WorldToScreen(M2Activity.Instance.FieldController.GetCellModel(x, z).CellCenterWorldCoords).ToVector2XY() + Screen.InWindow.Min;

    /// <summary>The running game, with some things in the stock.</summary>
    public static void Game() => GameScene.Run(static regs =>
    {
        foreach (var (item, count) in new[] { ("Cherry1", 12), ("Candy1", 8), ("Cookie1", 5), ("Candy4", 2), ("Cherry4", 1), ("Cookie6", 1) })
            regs.Need<IInventoryService>().TryChangeItemCount(item, count, out _, "shot");
        regs.Need<IServerService>().TryRequest(new DefaultServerCommandRequest(
            nameof(GameCommandEnum.SwitchGameplayState), new(), new(), new Dictionary<string, object?>
            {
                [nameof(CommandParamEnum.CommandIdString)] = nameof(GameplayStateCommandEnum.SwitchToMerge2),
            }));
    }, 0.6f);

    /// <summary>Two orders can be filled; a second later one of them is, and then the goal is reached.</summary>
    public static void Orders()
    {
        Game();
        Tweens.After(2.5f, static () =>
        {
            var board = M2Activity.Instance;
            var open = board.FieldController.CellsModels.Cast<M2CellModel>().Where(static cell => cell.IsUnblocked).ToArray();
            int[] orders = [.. board.Merge2ProfileComponent.Orders.ActiveOrders.Keys];
            for (int i = 0; i < 2; i++) open[i].ContentId = board.OrdersController.GetOrderTodos(orders[i + 1])![0];
            board.RegistryProfileComponent.ChangeInt(nameof(M2RegistryKeyEnum.M2OrdersDoneInt), 4);
            board.OrdersController.ActualizeOrders();
            Tweens.After(1, () => board.TryCompleteOrder(orders[1]));
        });
    }

    /// <summary>Not a box is left after 2.5 seconds, and after 5 the next level begins.</summary>
    public static void Done()
    {
        Game();
        Tweens.After(2.5f, static () =>
        {
            var board = M2Activity.Instance;
            foreach (var cell in board.FieldController.CellsModels) cell.Unblock();
            board.FieldController.RecalculateBlocks();
            board.ActivityScreenController.Actualize();
        });
        Tweens.After(5, static () => M2Activity.Instance.ScheduleSwitchToNextLevel());
    }

    /// <summary>A later level, half of its boxes gone. Best seen after eight seconds.</summary>
    public static void Later()
    {
        Game();
        Tweens.After(2.5f, static () =>
        {
            M2Activity.Instance.Merge2ProfileComponent.CurrentLevelIndex = 9;
            M2Activity.Instance.ScheduleSwitchToNextLevel();
        });
        Tweens.After(5, static () =>
        {
            var board = M2Activity.Instance;
            foreach (var (x, z) in ((int, int)[])[(2, 2), (3, 2), (4, 2), (2, 4), (4, 4), (3, 1), (3, 5), (2, 3), (4, 3), (1, 3)])
                board.FieldController.GetCellModel(x, z).Unblock();
            board.FieldController.RecalculateBlocks();
            board.ActivityScreenController.Actualize();
        });
    }

    /// <summary>The overview of a chain, with a present in it.</summary>
    public static void Chain()
    {
        Game();
        Tweens.After(1.8f, static () =>
        {
            foreach (var item in new[] { M2ContentEnum.Cherry2, M2ContentEnum.Cherry3, M2ContentEnum.Cherry4 })
                M2Activity.Instance.SetContentInfoItemState(
                    item, item == M2ContentEnum.Cherry3 ? M2ContentDiscoverStateEnum.Idle : M2ContentDiscoverStateEnum.ReadyToGetRewards);
            M2Activity.Instance.ActivityScreenController.ShowContentInfoPanel(M2ContentEnum.Cherry3);
        });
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
