using System.Numerics;
using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.Ringroll.ChanceCards;
using Client.Gameplay.Ringroll.ChanceCards.Popup;
using Client.Gameplay.Ringroll.Roll;
using Client.Gameplay.RoomBuild.Room;
using Core.Audio;
using Core.UI.Popups;
using Core.Utilities;
using Engine;
using Gameplay.Currencies;
using Services.Profile;
using Services.Profile.Inventory;
using Services.Store.Products;

namespace Playthrough;

/// <summary>An evening with the game: rolling, building, looking into every window, and coming back the next day.</summary>
sealed class Evening : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("quorin").FullName;
    (int Gold, int Dice, int Step) _left;

    static (int Gold, int Dice, int Step) State => (
        Player.Get<IGameCurrencyService>().GetBalanceValue(GameCurrencyConsts.GOLD), Player.Get<IGameCurrencyService>().GetBalanceValue(GameCurrencyConsts.DICE),
        Player.Get<IRoomService>().SelectedRoomBuildStep);

    public void RollAndBuild()
    {
        using var player = new Player(_folder);
        player.Wait(1.5);
        player.Picture("board");
        for (int roll = 0; roll < 3; roll++)
        {
            player.Press("roll_dice");
            player.Until(() => Player.Get<IDiceRollService>().IsRolling, "No roll begins", 5);
            player.Wait(3);
            player.Picture($"roll {roll + 1}");
            player.ReturnToBoard();
        }

        player.Press("go_build");
        player.Wait(2);
        player.Picture("room");
        int step = State.Step;
        player.Press("build");
        player.Until(() => State.Step == step + 1, "Nothing is built", 10);
        player.Wait(3);
        player.Picture("room built");
        player.Press("close");
        player.Until(() => player.IsReachable("roll_dice"), "There is no way back to the board", 10);
        _left = State;
    }

    public void MergeAndServe()
    {
        using var player = new Player(_folder);
        Player.Get<IProfileService>().GetProfileComponent<RegistryProfileComponent>().SetBool(nameof(M2RegistryKeyEnum.M2EnabledBool), true);
        Player.Get<IInventoryService>().TryChangeItemCount(nameof(M2ContentEnum.Cherry1), 1, out _, "test");
        player.Press("go_merge2");
        player.Until(() => player.IsReachable("go_ringroll"), "The merge board does not open", 10);
        player.Wait(2);
        player.Picture("merge board");

        var board = M2Activity.Instance;
        Merge(Pixel(board.FieldController.AllUnblockedCellsWithContent[0]));
        Merge(player.PlaceOf("drop"));
        player.Picture("merged");

        int order = board.Merge2ProfileComponent.Orders.ActiveOrders.Keys.First();
        Player.Get<IInventoryService>().TryChangeItemCount(board.OrdersController.GetOrderTodos(order)![0].ToString(), 1, out _, "test");
        player.Press("drop");
        player.Press("take_order");
        player.Until(() => board.OrdersController.OrdersDoneCount == 1, "The order is not filled", 10);
        player.Wait(3);
        player.Picture("order filled");
        player.Press("go_ringroll");
        player.Until(() => player.IsReachable("roll_dice"), "There is no way back to the board", 10);
        _left = State;

        void Merge(Vector2 cherry)
        {
            int merges = Merges;
            player.Carry(cherry, Pixel(board.FieldController.AllMergableBlockedContentCells[M2ContentEnum.Cherry1][0]));
            player.Until(() => Merges == merges + 1, "Nothing is merged", 5);
        }

        static Vector2 Pixel(M2CellModel cell) => Camera.Active!.WorldToScreen(cell.CellCenterWorldCoords + M2Consts.OFFSET_M2_ROOT).ToVector2XY();
    }

    static int Merges => Player.Get<IProfileService>().GetProfileComponent<RegistryProfileComponent>().GetInt(nameof(M2RegistryKeyEnum.M2MergesDoneInt), 0);

    public void LookIntoEveryWindow()
    {
        using var player = new Player(_folder);
        Open("settings", () => player.Press("open_settings"), "close", "music", "sound", "save", "copy_id");
        if (Player.Get<IAudioService>().IsMusicOn) throw new InvalidOperationException("The settings don't stop the music.");
        Open("levels", () => player.Press("exp"), "close");
        int dice = State.Dice;
        Open("shop", () => player.Press("gold"), IAPConsts.DicePacks[0]);
        player.Until(() => State.Dice > dice, "What is paid does not come", 10);
        Open("bought", () => { }, "collect");
        player.Press("close");
        player.Until(() => player.IsReachable("roll_dice"), "The shop does not close", 5);

        // These come by themselves, but not every evening.
        var popups = Player.Get<IPopupsService>();
        Open("no internet", () => popups.ShowPopup(new NoInternetPopupId(), null), "ok");
        Open("info", () => popups.ShowPopup(new InfoPopupId(), new InfoPopupOpenParams("The shop is closed for today.", "OK")), "ok");
        Open("card", () => popups.ShowPopup(new OpenCardPopupId(), new OpenCardOpenParams(new(ChanceCardTypeEnum.x2, new(new())), 0)), "opencard");
        player.Until(() => player.IsReachable("roll_dice"), "A window stays", 5);
        _left = State;

        void Open(string window, Action open, string last, params ReadOnlySpan<string> buttons)
        {
            open();
            player.Until(() => player.IsReachable(last), $"The window \"{window}\" does not open", 5);
            player.Wait(1);
            player.Picture(window);
            foreach (string button in buttons) player.Press(button);
            player.Press(last);
        }
    }

    public void ComeBack()
    {
        using var player = new Player(_folder);
        if (State != _left) throw new InvalidOperationException($"Left with {_left}, found {State}.");
        player.Press("open_settings");
        player.Until(() => player.IsReachable("close"), "The settings don't open", 5);
        if (Player.Get<IAudioService>().IsMusicOn) throw new InvalidOperationException("The music is on again.");
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
