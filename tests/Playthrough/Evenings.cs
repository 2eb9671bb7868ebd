using System.Numerics;
using Client.Gameplay;
using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.Ringroll.ChanceCards;
using Client.Gameplay.Ringroll.ChanceCards.Popup;
using Client.Gameplay.RoomBuild.Room;
using Core.Audio;
using Core.UI.Popups;
using Core.Utilities;
using Engine;
using Features.DailyBonus;
using Features.Feedback;
using Features.GameTasks;
using Features.Offers;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Profile;
using Services.Profile.Inventory;
using Services.Store.Products;

namespace Playthrough;

/// <summary>The first evenings with the game: each begins with what the one before has left.</summary>
sealed class Evenings : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("quorin").FullName;
    (int Gold, int Dice, int Step) _left;

    static RegistryProfileComponent Registry => Player.Get<IProfileService>().GetProfileComponent<RegistryProfileComponent>();
    static int Merges => Registry.GetInt(nameof(M2RegistryKeyEnum.M2MergesDoneInt), 0);
    static int Rolls => Registry.GetInt(nameof(RegistryKeyEnum.RRRollsDoneInt), 0);

    static (int Gold, int Dice, int Step) State => (
        Player.Get<IGameCurrencyService>().GetBalanceValue(GameCurrencyConsts.GOLD),
        Player.Get<IGameCurrencyService>().GetBalanceValue(GameCurrencyConsts.DICE),
        Player.Get<IRoomService>().SelectedRoomBuildStep);

    public void MeetTheGame()
    {
        using var player = new Player(_folder);
        // Without a network the game asks at a later start.
        if (EngineHost.Current.Platform.Network.IsReachable)
        {
            player.Until(() => player.IsReachable("continue"), "Nobody asks the new player");
            player.Look("consent");
            player.Press("continue");
        }
        // The story begins in the first room.
        player.Follow(() => player.IsReachable("build"), "to the first room");
        player.Look("room");
        int step = State.Step;
        player.Press("build");
        player.Until(() => State.Step == step + 1, "Nothing is built");
        player.Follow(() => player.IsReachable("close"), "on in the room");
        player.Look("room built");
        // Now and then something is explained first.
        while (Rolls < 3)
        {
            player.ReturnToBoard();
            player.Press("roll_dice");
        }
        player.ReturnToBoard();
        player.Look("board");
        _left = State;
    }

    public void LookIntoEveryWindow()
    {
        using var player = new Player(_folder, isToldStory: false);
        player.ReturnToBoard();
        if (State != _left) throw new InvalidOperationException($"Left with {_left}, found {State}.");
        var popups = Player.Get<IPopupsService>();

        Open("settings", () => player.Press("open_settings"), "music", "sound", "save", "copy_id", "close");
        var audio = Player.Get<IAudioService>();
        if (audio.IsMusicOn) throw new InvalidOperationException("The settings don't stop the music.");
        PressInEveryWay(player);
        Open("levels", () => player.Press("exp"), "close");
        Open("piggy bank", () => player.Press("piggy bank"), "close");
        int gold = State.Gold;
        Open("shop", () =>
        {
            player.Press("gold");
            // Nothing is sold before the prices have been seen.
            player.Wait(2);
        }, IAPConsts.GoldPacks[0]);
        player.Until(() => State.Gold > gold, "What is paid does not come");
        Open("bought", () => { }, "collect");
        player.Press("close");

        // These come later in the game, or by themselves.
        Registry.SetBool(nameof(TasksRegistryKeyEnum.GameTasksEnabledBool), true);
        Open("tasks", () => player.Press("OpenGameTasks"), "close");
        Open("daily bonus", () => popups.ShowPopup(new DailyBonusPopupId(), new DailyBonusPopupArgs()), "close");
        Open("starter pack", () => Player.Get<IOffersService>().StartNewOffer(nameof(OfferIdEnum.StarterPack)), "close");
        Open("feedback", Player.Get<IFeedbackService>().ShowFeedbackPopup, "star2", "rate");
        Open("feedback in words", () => { }, "send");
        Open("thanks", () => { }, "collect");
        Open("no internet", () => popups.ShowPopup(new NoInternetPopupId(), null), "ok");
        Open("info", () => popups.ShowPopup(new InfoPopupId(), new InfoPopupOpenParams("The shop is closed for today.", "OK")), "ok");
        Open("card", () => popups.ShowPopup(new OpenCardPopupId(), new OpenCardOpenParams(new(ChanceCardTypeEnum.x2, new(new())), 0)), "opencard");
        player.ReturnToBoard();

        void Open(string window, Action open, params ReadOnlySpan<string> buttons)
        {
            open();
            string first = buttons[0];
            player.Until(() => player.IsReachable(first), $"The window \"{window}\" does not open");
            player.Look(window);
            foreach (string button in buttons) player.Press(button);
        }
    }

    /// <summary>The ways of some hands and some desktops. The switch of the sound tells whether a press counts.</summary>
    static void PressInEveryWay(Player player)
    {
        const string soundSwitch = "sound";
        player.Press("open_settings");
        player.Until(() => player.IsReachable(soundSwitch), "The settings do not open");
        var (hand, place) = (player.Hand, player.PlaceOf(soundSwitch));
        Expect(true, "A press that the window gets late", hand.HoldBack, hand.Press, hand.PassOn, hand.Release);
        Expect(false, "A press that moves the window", hand.HoldBack, hand.Press, hand.KeepBack, hand.Release);
        Expect(true, "A click with changed buttons", hand.ChangeHands, hand.Click, hand.ChangeHands);
        Expect(false, "Two clicks between two frames", () =>
        {
            hand.Click();
            // On the same spot the second click would not count if the machine stalled right now.
            hand.MoveTo(place with { X = place.X + 30 });
            hand.Click();
        });
        Expect(false, "A press beside the window", () =>
        {
            hand.MoveTo(place with { X = -20 });
            hand.Press();
            hand.MoveTo(place);
        }, hand.Release);
        player.Press("close");

        void Expect(bool isSwitched, string what, params ReadOnlySpan<Action> steps)
        {
            var audio = Player.Get<IAudioService>();
            bool wasOn = audio.IsSoundOn;
            player.Touch(soundSwitch, steps);
            if (audio.IsSoundOn != wasOn != isSwitched) throw new InvalidOperationException($"{what} doesn't count as it should.");
        }
    }

    public void MergeAndServe()
    {
        using var player = new Player(_folder, isToldStory: false);
        RefuseOffer(player);
        if (Player.Get<IAudioService>().IsMusicOn) throw new InvalidOperationException("The music is on again.");
        Registry.SetBool(nameof(M2RegistryKeyEnum.M2EnabledBool), true);
        // The evenings before may have left something else in the drawer.
        var inventory = Player.Get<IInventoryService>();
        foreach (var item in inventory.GetItemsByGroup(InventoryItemGroupEnum.Merge2).ToArray())
            inventory.TryChangeItemCount(item.Id, -item.Count, out _, "test");
        inventory.TryChangeItemCount(nameof(M2ContentEnum.Cherry1), 1, out _, "test");
        player.Press("go_merge2");
        player.Until(() => player.IsReachable("go_ringroll"), "The merge board does not open");
        player.Look("merge board");

        var board = M2Activity.Instance;
        Merge(Pixel(board.FieldController.AllUnblockedCellsWithContent[0]));
        Merge(player.PlaceOf("drop"));

        int order = board.Merge2ProfileComponent.Orders.ActiveOrders.Keys.First();
        inventory.TryChangeItemCount(board.OrdersController.GetOrderTodos(order)![0].ToString(), 1, out _, "test");
        player.PressUntil("drop", () => board.OrdersController.HasAnyOrderReady);
        player.PressUntil("take_order", () => board.OrdersController.OrdersDoneCount > 0);
        player.Look("order filled");
        player.ReturnToBoard();

        void Merge(Vector2 cherry)
        {
            int merges = Merges;
            player.Carry(cherry, Pixel(board.FieldController.AllMergableBlockedContentCells[M2ContentEnum.Cherry1][0]));
            player.Until(() => Merges == merges + 1, "Nothing is merged");
        }

        static Vector2 Pixel(M2CellModel cell) => Camera.Active!.WorldToScreen(cell.CellCenterWorldCoords + M2Consts.OFFSET_M2_ROOT).ToVector2XY();
    }

    public void PlayEveryChallenge()
    {
        using var player = new Player(_folder, isToldStory: false);
        RefuseOffer(player);
        foreach (var (action, mode) in new[]
        {
            (RewardActionTypeEnum.StartTower, GameplayStateEnum.Tower), (RewardActionTypeEnum.StartLuckyBox, GameplayStateEnum.LuckyBox),
        })
        {
            player.ReturnToBoard();
            Player.Get<IRewardsService>().Receive(new([new CustomActionRewardData(action, 1)], "test"));
            player.Until(() => GameplayActivity.Instance.GameplayStateMachine!.CurrentState == mode, $"{mode} does not begin");
            player.Look($"{mode}");
        }
        player.ReturnToBoard();
    }

    /// <summary>An offer that was made shows itself again each evening.</summary>
    static void RefuseOffer(Player player)
    {
        player.Until(() => player.IsReachable("buy"), "The starter pack does not show itself");
        player.ReturnToBoard();
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
