using System.Text.RegularExpressions;
using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.Events;
using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.Merge2.Missions;
using Client.Gameplay.Merge2.Orders;
using Core.Events;
using Engine;
using Game.Tests.Features;
using Game.Tests.Services.Profile;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Services.Profile;
using Services.Profile.Inventory;
using static Client.Gameplay.Merge2.M2ContentEnum;
using static Game.Tests.Client.Merge2.OnMergeBoard;

namespace Game.Tests.Client.Merge2;

public sealed class OrdersTests
{
    static M2Activity Board => M2Activity.Instance;
    static IMerge2OrdersController Orders => Board.OrdersController;
    static IM2MissionsController Missions => Board.Merge2MissionsController;
    static Dictionary<int, OrderData> Active => Board.Merge2ProfileComponent.Orders.ActiveOrders;

    [Fact]
    public void TheNextOrderTakesThePlaceOfAFilledOne()
    {
        using var game = new RunningGame();
        Enter(game);
        Assert.Equal(("1 2 3 4 5", 6, 0), (Waiting, Orders.CurrentOrderIndex, Orders.OrdersDoneCount));
        // The more orders wait, the simpler is the next one. Each asks for an item of a chain from which the player has something.
        Assert.All(Active, static order => Assert.Contains(Assert.Single(order.Value.Todo!.Todos), order.Key switch
        {
            1 => M2Utils.GetContentGroupTypes(Cherry1)!,
            2 => [Cherry5, Cherry6, Cherry7],
            _ => [Cherry2, Cherry3, Cherry4],
        }));

        GameTasksTests.DrawAll(game);
        Ask(3, Candy7, Candy8);
        Put(Candy7, Candy7);
        Assert.Equal((true, false, false), (Orders.IsTodoReady(3, 0), Orders.IsTodoReady(3, 1), Orders.IsReadyToTakeReward(3)));
        Board.TryCompleteOrder(3);
        Assert.False(Board.CommandsProcessor.HasActiveCommands);

        Put(Candy7, Candy7, Candy8);
        Assert.Equal((true, 3), (Orders.IsReadyToTakeReward(3), Orders.ReadyOrderIndex));
        Board.TryCompleteOrder(3);
        game.Host.Run(2);
        Assert.Equal(("1 2 4 5 6", 1, "M2Order 1"), (Waiting, Orders.OrdersDoneCount, GameTasksTests.Progress(game, "M2")));
        Assert.Equal([None, Candy7, None], Free.Take(3).Select(static cell => cell.ContentId));

        // A level has only so many customers.
        Board.Merge2ProfileComponent.Orders.CurrentOrderIndex = 17;
        foreach (int order in new[] { 1, 2 })
        {
            Ask(order, Candy7);
            Put(Candy7);
            Board.TryCompleteOrder(order);
            game.Host.Run(2);
        }
        Assert.Equal("4 5 6 17", Waiting);
        Assert.False(game.Shows("All served!"));
        foreach (int order in new[] { 4, 5, 6, 17 })
        {
            Ask(order, Candy7);
            Put(Candy7);
            Board.TryCompleteOrder(order);
            game.Host.Run(2);
        }
        Assert.True(game.Shows("All served!"));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void CustomersWhoseOrderIsReadyStandFirstAlsoAfterADelivery()
    {
        using var game = new RunningGame();
        Enter(game);
        Ask(1, Candy7);
        Ask(2, Candy7);
        Ask(3, Candy8);
        Put(Candy8);
        Orders.ActualizeOrders();
        Put(Candy8, Candy7);
        Orders.ActualizeOrders();
        Assert.Equal("2 1 3 4 5", Row());
        Board.TryCompleteOrder(2);
        game.Host.Run(5);
        Assert.Equal("3 1 4 5 6", Row());
        Assert.Empty(game.Errors);

        static string Row() => string.Join(' ', Board.ActivityScreenController.View!.OrdersPanelView.OrderViewPool.ActiveInstances
            .OrderBy(static card => card.Value.Transform.SiblingIndex).Select(static card => card.Key));
    }

    [Fact]
    public void ATapThatWasMeantForOneCustomerServesNobodyWhoHasJustCome()
    {
        using var game = new RunningGame();
        Enter(game);
        for (int order = 1; order <= 5; order++) Ask(order, order < 3 ? Candy7 : Candy9);
        Put(Candy7, Candy7);
        Orders.ActualizeOrders();
        game.Host.Run(1);
        // The first two customers had been waiting, so they are served as fast as the finger taps.
        game.Host.Tap("take_order");
        var finger = game.Host.Element("take_order")!.RectTransform!.ScreenRect.Center;
        game.Host.TapAt(finger);
        // What no new customer asks for by chance.
        Ask(6, Candy8);
        Put(Candy8);
        for (int i = 0; i < 14; i++)
        {
            game.Host.Run(0.25f);
            game.Host.TapAt(finger);
        }
        Assert.Equal("3 4 5 6 7", Waiting);
        game.Host.Run(0.5f);
        game.Host.TapAt(finger);
        Assert.Equal("3 4 5 7 8", Waiting);
        Assert.Empty(game.Errors);
    }

    /// <summary>In whichever frame the game ends after two quick taps, the save holds the item or its price, and never two prices.</summary>
    [Fact]
    public void OneItemFillsOneOrder()
    {
        var disk = new MemoryFolder();
        var saves = new Dictionary<string, byte[]>();
        string before, after;
        using (var game = new RunningGame(disk))
        {
            Enter(game);
            Ask(1, Cherry9);
            Ask(2, Cherry9);
            Put(Cherry9);
            before = State(game);
            Board.TryCompleteOrder(1);
            Board.TryCompleteOrder(2);
            for (int frame = 0; frame < 120; frame++)
            {
                game.Get<IProfileService>().Save(nameof(SaveProfileLocationEnum.AppPaused), "test");
                saves.TryAdd(Regex.Replace(game.Get<IProfileService>().GetProfileJson(), "\"rev\":\\d+", ""), disk.Read(SavedGame.FileName)!);
                Board.TryCompleteOrder(2);
                game.Host.Run(0.02f);
            }
            after = State(game);
            Assert.Equal("2 3 4 5 6", Waiting);
            Assert.Empty(game.Errors);
        }
        Assert.NotEqual(before, after);
        Assert.Equal([before, after], saves.Values.Select(Restart).Distinct());
    }

    /// <summary>A sale holds the board for nearly a second, and the way to the next level for longer.</summary>
    [Theory]
    [InlineData(1 / 60f), InlineData(1 / 8f)]
    public void WhatIsTappedOnABusyBoardIsHandedInOnceAndNothingElse(float pace)
    {
        using var game = new RunningGame(pace: pace);
        Enter(game);
        for (int order = 1; order <= 5; order++) Ask(order, Cherry9);
        Put(Candy7, Cherry9, Cherry9);
        Orders.ActualizeOrders();
        game.Host.Run(1);

        Board.SellCellContent(Free.First());
        TapTwice();
        Assert.Equal((1, 1), (Done(), Free.Count(static cell => cell.ContentId == Cherry9)));

        // In the next level all customers want the same again, and it is there.
        game.Get<IEventBus>().Subscribe<M2GameEvents.M2LevelChangedEvent>(static _ =>
        {
            foreach (int order in Active.Keys) Ask(order, Cherry9);
            Put(Cherry9);
        });
        Board.ScheduleSwitchToNextLevel();
        TapTwice();
        Assert.Equal((2, 1), (Board.CurrentLevelIndex, Done()));
        Assert.Empty(game.Errors);

        void TapTwice()
        {
            for (int i = 0; i < 2; i++) game.Host.Tap("take_order");
            game.Host.Run(4);
        }

        static int Done() => Board.RegistryProfileComponent.GetInt(nameof(M2RegistryKeyEnum.M2OrdersDoneInt), 0);
    }

    /// <summary>Nobody new comes either, though a customer was served a moment ago.</summary>
    [Fact]
    public void AllCustomersHaveLeftBeforeTheNextLevelBegins()
    {
        using var game = new RunningGame();
        Enter(game);
        Ask(2, Cherry9);
        Put(Cherry9);
        Board.TryCompleteOrder(2);
        game.Host.Run(1.5f);
        Board.ScheduleSwitchToNextLevel();
        game.Host.Run(0.9f);
        Assert.Equal(1, Board.CurrentLevelIndex);
        Assert.All(
            Board.ActivityScreenController.View!.OrdersPanelView.OrderViewPool.ActiveInstances.Values,
            static card => Assert.Equal(0, card.Body.LocalScale.X, 0.01f));
    }

    [Fact]
    public void ACardTellsWhatIsPaid()
    {
        using var game = new RunningGame();
        Enter(game);
        string told = "";
        Board.ActivityScreenController.View!.OrdersPanelView.GetOrderView(1)!.InfoChanged.AddListener(card => told = card.Rewards);
        Ask(1, Cherry9);
        Assert.Contains("120", told, StringComparison.Ordinal);
        Active[1].Replace(new(1, CustomerIconTypeEnum.girl_tray, new(CustomerIconTypeEnum.girl_tray, new() { Todos = [Cherry9] }, RewardGroupEnum.Rare6)));
        Assert.Contains("1840", told.Replace(",", ""), StringComparison.Ordinal);
    }

    /// <summary>Even if chance sends the same customer five times, and one of them is served and comes again.</summary>
    [Fact]
    public void NoTwoCustomersInARowLookAlike()
    {
        using var game = new RunningGame();
        Enter(game);
        SendTheSame();
        Assert.Equal(5, Faces().Distinct().Count());
        Ask(2, Cherry9);
        Put(Cherry9);
        Board.TryCompleteOrder(2);
        game.Host.Run(4);
        SendTheSame();
        Assert.Equal(("1 3 4 5 6", 5), (Waiting, Faces().Distinct().Count()));
        Assert.Empty(game.Errors);

        static void SendTheSame()
        {
            foreach (var (index, order) in Active)
                order.Replace(new(index, CustomerIconTypeEnum.girl_redhair, new(CustomerIconTypeEnum.girl_redhair, order.Todo!, RewardGroupEnum.Basic1)));
        }

        IEnumerable<string?> Faces() => game.Host.Scene.Objects.Where(static thing => thing is { Name: "customer", ActiveInTree: true })
            .Select(static customer => customer.Get<Image>()!.Sprite?.Name);
    }

    [Fact]
    public void AGoalSurvivesARestart()
    {
        var disk = new MemoryFolder();
        Play(game =>
        {
            Assert.Equal((M2MissionIdEnum.Orders5, "0 / 5"), Goal);
            Count(3);
        });
        Play(game =>
        {
            Assert.Equal((M2MissionIdEnum.Orders5, "3 / 5"), Goal);
            // Not yet.
            Missions.ReceiveCurrentMissionRewards(Board.Transform, new());
            Assert.Equal("3 / 5", Goal.Progress);
            Count(2);
        });
        int gold = 0;
        Play(game =>
        {
            Assert.Equal((true, "5 / 5"), (Missions.HasAnyMissionReady, Goal.Progress));
            gold = game.Balance(GameCurrencyConsts.GOLD);
            Missions.ReceiveCurrentMissionRewards(Board.Transform, new());
            Missions.ReceiveCurrentMissionRewards(Board.Transform, new());
            // The game ends while the gold still flies.
            game.Host.Run(0.1f);
        });
        Play(game =>
        {
            Assert.Equal((M2MissionIdEnum.Orders10, "0 / 10"), Goal);
            Assert.Equal(gold + 2200, game.Balance(GameCurrencyConsts.GOLD));
        });

        void Play(Action<RunningGame> play)
        {
            using var game = new RunningGame(disk);
            Enter(game);
            play(game);
            game.Get<IProfileService>().Save(nameof(SaveProfileLocationEnum.AppPaused), "test");
            Assert.Empty(game.Errors);
        }

        static void Count(int orders) => Board.RegistryProfileComponent.ChangeInt(nameof(M2RegistryKeyEnum.M2OrdersDoneInt), orders);
    }

    /// <summary>A player who never lacks anything sees all levels, and some goals on the way.</summary>
    [Fact]
    public void EveryLevelCanBeFinished()
    {
        using var game = new RunningGame();
        Enter(game);
        var field = Board.FieldController;
        for (int level = 1; level <= 15; level++)
        {
            // Each level has its own customers.
            Assert.Equal((level, 1), (Board.CurrentLevelIndex, Active.Keys.Min()));
            while (!Board.IsCurrentLevelCompleted)
            {
                var box = field.CellsModels.Cast<M2CellModel>().First(static cell => M2Utils.IsBlockLevelBrakeable(cell.BlockLevel));
                Do(() => Board.ScheduleBrokeBlockAndMergeContent(Get(box.ContentId), box));
            }
            int order = Active.Keys.Min();
            Get(Assert.Single(Orders.GetOrderTodos(order)!));
            Do(() => Board.TryCompleteOrder(order));
            Assert.DoesNotContain(order, Active.Keys);
            if (Missions.HasAnyMissionReady)
            {
                game.Host.Frames(3);
                Board.ActivityScreenController.Merge2MissionPanelViewModel.TryGetMissionRewards();
                game.Host.Until(static () => !Missions.HasAnyMissionReady && Missions.CurrentState == Merge2MissionStateEnum.InProgress, "no next goal");
            }
            Do(Board.ScheduleSwitchToNextLevel);
        }
        Assert.Equal((15, 15), (Counter("M2LevelsDoneInt"), Counter("M2OrdersDoneInt")));
        Assert.Equal((M2MissionIdEnum.Orders20, "0 / 20"), Goal);
        Assert.Empty(game.Errors);

        M2CellModel Get(M2ContentEnum item)
        {
            Do(() => game.Get<IInventoryService>().TryChangeItemCount(item.ToString(), 1, out _, "test"));
            Do(() => Assert.True(Board.TryDropItemToField(item.ToString())));
            return Free.First(cell => cell.ContentId == item);
        }

        void Do(Action act)
        {
            act();
            game.Host.Until(static () => !Board.CommandsProcessor.HasActiveCommands, "the board is busy");
        }

        static int Counter(string name) => Board.RegistryProfileComponent.GetInt(name, 0);
    }

    static (M2MissionIdEnum Mission, string? Progress) Goal => (Board.Merge2ProfileComponent.MissionData.CurrentMissionId, Missions.ProgressText);
    static string Waiting => string.Join(' ', Active.Keys.Order());
    static IEnumerable<M2CellModel> Free => Board.FieldController.CellsModels.Cast<M2CellModel>().Where(static cell => cell.IsUnblocked);

    static void Put(params M2ContentEnum[] items)
    {
        foreach (var (cell, item) in Free.Zip(items)) cell.ContentId = item;
    }

    static void Ask(int order, params M2ContentEnum[] items) => Active[order].Replace(
        new(order, CustomerIconTypeEnum.girl_tray, new(CustomerIconTypeEnum.girl_tray, new() { Todos = items }, RewardGroupEnum.Basic1)));

    static string Restart(byte[] save)
    {
        var disk = new MemoryFolder();
        disk.Write(SavedGame.FileName, save);
        using var game = new RunningGame(disk);
        Enter(game);
        return State(game);
    }

    /// <summary>Everything that filling an order changes. What new customers want is random, but saved too.</summary>
    static string State(RunningGame game) =>
        $"{string.Join(' ', Board.Merge2ProfileComponent.Cells!.Contents)}, {game.Balance(GameCurrencyConsts.GOLD)} gold, "
        + $"{Board.RegistryProfileComponent.GetInt("M2OrdersDoneInt", 0)} done, {Board.Merge2ProfileComponent.Orders}, {Missions.ProgressText}";
}
