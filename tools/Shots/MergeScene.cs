using System.Numerics;
using Client.Gameplay;
using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.Merge2Field;
using Core.Registry;
using Core.Utilities;
using Engine;
using Services.Commands.Server;
using Services.Profile.Inventory;

namespace Shots;

/// <summary>The merge board in the middle of a level, from above.</summary>
static class MergeScene
{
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
        var hand = Photographer.Hand;
        Tweens.After(2.5f, () =>
        {
            hand.Next.Pointer = from();
            hand.Press();
            var (start, end) = (from(), to());
            Tweens.After(0.3f, () => Tweens.Value(0, 1, 0.6f, share => hand.Next.Pointer = Vector2.Lerp(start, end, share)));
        });
        Tweens.After(4, hand.Release);
    }

    static Vector2 Pixel(int x, int z) =>
        Camera.Active!.WorldToScreen(M2Activity.Instance.FieldController.GetCellModel(x, z).CellCenterWorldCoords).ToVector2XY() + Screen.InWindow.Min;

    /// <summary>The running game, with some things in the stock.</summary>
    public static void Game() => GameScene.Run(static regs =>
    {
        foreach (var (item, count) in new[] { ("Cherry1", 12), ("Candy1", 8), ("Cookie1", 5), ("Candy4", 2), ("Cherry4", 1), ("Cookie6", 1) })
            regs.Need<IInventoryService>().TryChangeItemCount(item, count, out _, "shot");
        regs.Need<IServerService>().SwitchMode(GameplayStateCommandEnum.SwitchToMerge2);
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

    /// <summary>The overview of a chain, with presents in it.</summary>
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
}
