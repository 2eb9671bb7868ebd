using System.Numerics;
using Client.Gameplay;
using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.CellCommands;
using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.Merge2.Merge2Field.Views;
using Client.Gameplay.Merge2.Selection;
using Core.Coroutines;
using Core.Probabilities;
using Core.Registry;
using Engine;
using Features.Tutorials;
using Game.Tests.Features;
using Services.Analytics;
using Services.Commands;
using Services.Commands.Server;
using Services.Profile.Inventory;
using static Client.Gameplay.Merge2.M2ContentEnum;
using static Client.Gameplay.Merge2.Merge2Field.M2CellBlockLevelEnum;
using static Game.Tests.Client.Merge2.OnMergeBoard;

namespace Game.Tests.Client.Merge2;

/// <summary>Plays on the merge board by the pointer, as the player does.</summary>
public sealed class MergePlayTests
{
    /// <summary>What lies in two cells, and what lies there after the first one's item was let go over the second.</summary>
    [Theory]
    [InlineData(Cherry1, None, Free, None, Cherry1)]
    [InlineData(Cherry1, Cherry1, Free, None, Cherry2)]
    [InlineData(Cherry1, Cherry2, Free, Cherry2, Cherry1)]
    [InlineData(Cherry1, Candy1, Free, Candy1, Cherry1)]
    [InlineData(Cherry12, Cherry12, Free, Cherry12, Cherry12)]
    [InlineData(Cherry5, Cherry5, WoodBox1, None, Cherry6)]
    [InlineData(Cherry5, Cherry4, WoodBox1, Cherry5, Cherry4)]
    [InlineData(Cherry5, Cherry5, WoodBox2, Cherry5, Cherry5)]
    [InlineData(Cherry5, None, Unreachable, Cherry5, None)]
    public void DroppingDecides(M2ContentEnum held, M2ContentEnum target, M2CellBlockLevelEnum block, M2ContentEnum left, M2ContentEnum made)
    {
        using var game = new RunningGame();
        Enter(game);
        var (from, to) = Prepare(held, target, block);
        Drag(game, from, to);
        AssertShown(game);
        Assert.Equal((left, made), (from.ContentId, to.ContentId));
        Assert.Equal(block == Free || left == None, to.IsUnblocked);
        Assert.Null(Board.Input.HoldingItem);
        Assert.False(Board.CommandsProcessor.HasActiveCommands);
        Assert.Empty(game.Errors);
    }

    /// <summary>When the machine stalls, the press and the release may be all that is seen of a drag, right after each other, or even after a tap.</summary>
    [Theory]
    [InlineData(1 / 60f, 0.3f, false), InlineData(0.3f, 1 / 60f, false), InlineData(0.3f, 1 / 60f, true)]
    public void ADragCountsThoughNoFrameCameInBetween(float toPress, float toRelease, bool isAfterTap)
    {
        using var game = new RunningGame();
        Enter(game);
        var (from, to) = Prepare(Cherry3, Cherry3, Free);
        game.Get<IInventoryService>().TryChangeItemCount("Cherry4", 1, out _, "test");
        game.Host.Run(1);
        Drag(Pixel(from));
        Assert.Equal((None, Cherry4), (from.ContentId, to.ContentId));
        Drag(game.Host.Element("drop")!.RectTransform!.ScreenRect.Center);
        Assert.Equal((None, Cherry5), (from.ContentId, to.ContentId));

        void Drag(Vector2 start)
        {
            var devices = game.Host.Platform.Devices;
            if (isAfterTap)
            {
                devices.Next.Pointer = Pixel(to);
                devices.Press();
                devices.Release();
            }
            devices.Next.Pointer = start;
            devices.Press();
            devices.Next.Pointer = Pixel(to);
            devices.Release();
            // The hand has gone on.
            devices.Next.Pointer = new(5, 5);
            game.Host.Frame(toPress);
            game.Host.Frame(toRelease);
            game.Host.Run(1);
            AssertShown(game);
            Assert.Null(Board.Input.HoldingItem);
        }
    }

    /// <summary>Whatever comes in between, the item in the hand lies in its cell again.</summary>
    [Theory]
    [InlineData("focus"), InlineData("leave"), InlineData("reset"), InlineData("busy"),
    InlineData("outside"), InlineData("at once"), InlineData("broken"), InlineData("taken")]
    public void NothingStaysInTheAir(string interruption)
    {
        using var game = new RunningGame();
        Enter(game);
        var (from, _) = Prepare(Cherry3, Cherry4, Free);
        PickUp(game, from);
        Assert.Contains("in the air cherry3", SeenItems(game));
        switch (interruption)
        {
            case "focus":
                game.Host.Platform.Window.IsFocused = false;
                break;
            case "leave":
                Switch(game, GameplayStateCommandEnum.SwitchToRingroll);
                game.Host.Run(2);
                game.Host.Release();
                Switch(game, GameplayStateCommandEnum.SwitchToMerge2);
                break;
            case "reset":
                Board.Input.ResetState();
                game.Host.Run(1);
                AssertShown(game);
                game.Host.Release();
                break;
            case "busy":
                // The button is released while the board is busy and doesn't look at the pointer.
                Board.CommandsProcessor.ScheduleCommand(new WaitForSecondsCommand(0.5f, game.Get<ICoroutineService>()));
                game.Host.Frames(2);
                game.Host.Release();
                break;
            case "outside":
                game.Host.MovePointer(new(2, 2));
                game.Host.Run(1);
                Assert.NotNull(game.Host.Element("carried"));
                game.Host.Release();
                game.Host.Frame();
                Assert.Null(game.Host.Element("carried"));
                break;
            case "at once":
                game.Host.Release();
                game.Host.TapAt(Pixel(from));
                break;
            case "taken":
                from.ContentId = None;
                game.Host.Run(1);
                AssertShown(game);
                game.Host.Release();
                break;
            case "broken":
                Board.CommandsProcessor.ScheduleCommand(new DoActionCommand(static () => throw new InvalidOperationException("broken")));
                game.Host.Frames(3);
                game.Host.Release();
                break;
        }
        game.Host.Run(2);
        AssertShown(game);
        Assert.Equal((interruption == "taken" ? None : Cherry3, null), (from.ContentId, Board.Input.HoldingItem));
        Assert.False(Board.CommandsProcessor.HasActiveCommands);
    }

    [Fact]
    public void TheDrawerGivesAndTakes()
    {
        using var game = new RunningGame();
        Enter(game);
        var (held, twin) = Prepare(Candy1, Cherry3, Free);
        var stock = game.Get<IInventoryService>();
        stock.TryChangeItemCount("Cherry3", 2, out _, "test");
        game.Host.Run(1);
        // A drag to the side only scrolls the drawer.
        Draw(static tile => tile + new Vector2(300, 0));
        Assert.Equal((2, Cherry3), (stock.GetCount("Cherry3"), twin.ContentId));
        Draw(_ => Pixel(twin));
        Assert.Equal((1, Cherry4), (stock.GetCount("Cherry3"), twin.ContentId));

        Drag(game, held, game.Host.Element("stock")!.RectTransform!.ScreenRect.Center);
        Assert.Equal((1, None), (stock.GetCount("Candy1"), held.ContentId));
        // An item that is put back into the drawer changes nothing.
        Draw(static tile => tile + new Vector2(0, 40), static tile => tile);
        // Nor does one that is pulled out while the board is busy.
        Board.CommandsProcessor.ScheduleCommand(new WaitForSecondsCommand(0.6f, game.Get<ICoroutineService>()));
        Draw(_ => Pixel(held));
        Assert.Equal(1, stock.GetCount("Cherry3"));
        AssertShown(game);
        Assert.Equal(Cherry4, Assert.Single(Cells, static cell => cell.HasContent).ContentId);
        Assert.Empty(game.Errors);

        void Draw(params Func<Vector2, Vector2>[] way)
        {
            var tile = game.Host.Element("drop")!.RectTransform!.ScreenRect.Center;
            game.Host.Press(tile);
            foreach (var to in way)
            {
                game.Host.MovePointer(to(tile));
                game.Host.Run(0.2f);
            }
            game.Host.Release();
            game.Host.Run(1);
        }
    }

    /// <summary>On a slow machine the pointer has left the cell before the item can fall into it.</summary>
    [Theory]
    [InlineData(1 / 60f, 12), InlineData(1 / 10f, 1)]
    public void ItemsCanBeDrawnOutOneRightAfterTheOther(float pace, int frames)
    {
        using var game = new RunningGame();
        Enter(game);
        game.Host.Pace = pace;
        var (first, second) = Prepare(None, None, Free);
        var stock = game.Get<IInventoryService>();
        stock.TryChangeItemCount("Cherry3", 2, out _, "test");
        game.Host.Run(1);
        foreach (var cell in new[] { first, second })
        {
            var tile = game.Host.Element("drop")!.RectTransform!.ScreenRect.Center;
            game.Host.Press(tile);
            for (int frame = 1; frame <= frames; frame++) game.Host.MovePointer(Vector2.Lerp(tile, Pixel(cell), (float)frame / frames));
            game.Host.Release();
            game.Host.Run(0.1f);
        }
        game.Host.Run(1);
        AssertShown(game);
        Assert.Equal((Cherry3, Cherry3), (first.ContentId, second.ContentId));
    }

    /// <summary>The hand begins to the side, and the machine stalls before it goes up.</summary>
    [Fact]
    public void AnItemIsDrawnOutThoughOnlyTheFirstPixelsWereSeen()
    {
        using var game = new RunningGame();
        Enter(game);
        var (_, to) = Prepare(None, None, Free);
        game.Get<IInventoryService>().TryChangeItemCount("Cherry3", 1, out _, "test");
        game.Host.Run(1);
        var tile = game.Host.Element("drop")!.RectTransform!.ScreenRect.Center;
        game.Host.Press(tile);
        game.Host.MovePointer(tile + new Vector2(15, 0));
        game.Host.Platform.Devices.Next.Pointer = Pixel(to);
        game.Host.Platform.Devices.Release();
        game.Host.Frame(0.3f);
        game.Host.Run(1);
        Assert.Equal(Cherry3, to.ContentId);
    }

    /// <summary>Whoever looks through the stock comes back to where he began, though not to the very pixel.</summary>
    [Fact]
    public void ScrollingToAndFroTakesNothingOutOfTheStock()
    {
        using var game = new RunningGame();
        Enter(game);
        game.Get<IInventoryService>().TryChangeItemCount("Cherry3", 2, out _, "test");
        game.Host.Run(1);
        var tile = game.Host.Element("drop")!.RectTransform!.ScreenRect.Center;
        game.Host.Press(tile);
        game.Host.MovePointer(tile + new Vector2(60, 0));
        // The hand slips out at the top.
        game.Host.MovePointer(tile + new Vector2(200, 40));
        game.Host.MovePointer(tile + new Vector2(0, 3));
        Assert.Null(Board.Input.HoldingItem);
        game.Host.MovePointer(tile + new Vector2(0, 30));
        Assert.NotNull(Board.Input.HoldingItem);
        // The next one lies where this one lay.
        Assert.Equal(tile, game.Host.Element("drop")!.RectTransform!.ScreenRect.Center);
    }

    /// <summary>On a slow machine the pointer has left the field before the first frame that sees the button down.</summary>
    [Theory]
    [InlineData(1 / 60f, false), InlineData(1 / 8f, false), InlineData(1 / 60f, true), InlineData(1 / 8f, true)]
    public void AQuickHandCarriesWhatItPressedOnUnlessTheBoardIsBusy(float pace, bool isBusy)
    {
        using var game = new RunningGame(pace: pace);
        Enter(game);
        var (tapped, pressed) = Prepare(Candy1, Cherry3, Free);
        game.Host.TapAt(Pixel(tapped));
        if (isBusy) Board.CommandsProcessor.ScheduleCommand(new WaitForSecondsCommand(0.3f, game.Get<ICoroutineService>()));
        game.Host.Press(Pixel(pressed));
        game.Host.MovePointer(game.Host.Element("stock")!.RectTransform!.ScreenRect.Center);
        game.Host.Run(0.6f);
        game.Host.Release();
        game.Host.Run(1);
        Assert.Equal((Candy1, isBusy ? Cherry3 : None), (tapped.ContentId, pressed.ContentId));
        Assert.Equal(isBusy ? 0 : 1, game.Get<IInventoryService>().GetCount("Cherry3"));
    }

    [Theory]
    [InlineData(1 / 60f), InlineData(1 / 8f)]
    public void QuickTapsEmptyTheDrawerWhateverSlidesUnderTheFinger(float pace)
    {
        using var game = new RunningGame(pace: pace);
        Enter(game);
        Prepare(None, None, Free);
        string[] kinds = ["Cherry3", "Candy1", "Cookie1"];
        var stock = game.Get<IInventoryService>();
        foreach (string kind in kinds) stock.TryChangeItemCount(kind, 1, out _, "test");
        game.Host.Run(1);
        var first = game.Host.Element("drop")!.RectTransform!.ScreenRect.Center;
        foreach (string _ in kinds)
        {
            game.Host.TapAt(first);
            game.Host.Run(0.25f);
        }
        Assert.All(kinds, kind => Assert.Equal(0, stock.GetCount(kind)));
    }

    /// <summary>The frame rate decides in which frames a flight ends, so several rates are tried.</summary>
    [Fact]
    public void WhatHasFlownOntoTheFieldIsGoneWhenItIsSold()
    {
        using var game = new RunningGame();
        Enter(game);
        Prepare(Candy1, Cookie1, Free);
        foreach (int frameRate in (ReadOnlySpan<int>)[20, 30, 47, 60, 75, 90, 144])
        {
            game.Get<IInventoryService>().TryChangeItemCount("Cherry3", 1, out _, "test");
            game.Host.Run(1);
            Assert.True(Board.TryDropItemToField("Cherry3"));
            for (int i = 0; i < frameRate; i++) game.Host.Frame(1f / frameRate);
            Board.SellCellContent(Cells.Single(static cell => cell.ContentId == Cherry3));
            game.Host.Run(2);
            AssertShown(game);
        }
    }

    /// <summary>The game may end in any frame. The next start finds everything as before the move, or everything as after it.</summary>
    [Fact]
    public void EveryMoveIsOneStep()
    {
        using var game = new RunningGame();
        Enter(game);
        GameTasksTests.DrawAll(game);
        var reports = new Reports();
        game.Get<IAnalyticsService>().Register(reports);
        var (from, to) = Prepare(Cherry3, Cherry3, WoodBox1);
        Step("merge", () => Drag(game, from, to), "Cherry4 |  | 200 gold, ReadyToGetRewards");
        Step("claim", () => Board.ClaimContentInfoItemReward(Cherry4, Vector3.Zero), "Cherry4 |  | 440 gold, Idle");
        Step("claim again", () => Board.ClaimContentInfoItemReward(Cherry4, Vector3.Zero), "Cherry4 |  | 440 gold, Idle");
        Step("to the stock", () => Board.RemoveCellContent(to), " | 1 Cherry4 | 440 gold, Idle");
        Step("from the stock", () => FromStock(), "Cherry4 |  | 440 gold, Idle");
        Step("from an empty stock", () => FromStock(), "Cherry4 |  | 440 gold, Idle");
        Step("sell", () =>
        {
            Board.SellCellContent(Cells.First(static cell => cell.HasContent));
            Board.SellCellContent(Cells.First(static cell => cell.HasContent));
        }, " |  | 490 gold, Idle");
        Assert.Equal("M2Merge 1, M2Sell 1", GameTasksTests.Progress(game, "M2"));
        Assert.Equal((1, 1), (Board.RegistryProfileComponent.GetInt("M2MergesDoneInt", 0), Board.RegistryProfileComponent.GetInt("Cherry4", 0)));
        Assert.Equal(
        [
            "m2_merge content=Cherry4 from=3:3 to=6:6 target=6:6,WoodBox1,Cherry4", "m2_remove coords=6:6 content=Cherry4 block=Free",
            "m2_add_to_field coords=0:0 content=Cherry4", "m2_remove coords=0:0 content=Cherry4 block=Free",
        ], reports.Lines);
        // The present is for the first one only.
        (from, to) = Prepare(Cherry3, Cherry3, Free);
        Drag(game, from, to);
        Assert.Equal((Cherry4, M2ContentDiscoverStateEnum.Idle), (to.ContentId, Board.GetContentDiscoverState(Cherry4)));
        Assert.Empty(game.Errors);

        void FromStock() => Board.CommandsProcessor.ScheduleCommand(new AddContentToFreeFieldCommand(Board, new(10, 10, 0), "Cherry4"));

        void Step(string what, Action act, string after)
        {
            var states = new List<string> { State() };
            act();
            game.Host.Until(() =>
            {
                states.Add(State());
                return !Board.CommandsProcessor.HasActiveCommands;
            }, what);
            game.Host.Run(1);
            states.Add(State());
            Assert.Equal(new[] { states[0], after }.Distinct(), states.Distinct());
            AssertShown(game);
        }

        string State() => string.Join(
            " | ", string.Join(' ', Cells.Where(static cell => cell.HasContent).Select(static cell => cell.ContentId)),
            string.Join(' ', Board.ProfileMerge2InventoryItems.Values.Where(static item => item.Count > 0).Select(static item => $"{item.Count} {item.Id}")),
            $"{game.Balance("gold")} gold, {Board.GetContentDiscoverState(Cherry4)}");
    }

    [Fact]
    public void TheOverviewStaysOpenUntilAllItsPresentsAreTaken()
    {
        using var game = new RunningGame();
        Enter(game);
        foreach (var found in new[] { Cherry2, Cherry3 }) Board.SetContentInfoItemState(found, M2ContentDiscoverStateEnum.ReadyToGetRewards);
        Board.Selector.Select(Prepare(Cherry3, None, Free).From, Merge2CellSelectionSourceEnum.Auto);
        game.Host.Run(1);
        game.Host.Tap("item_info");
        game.Host.Run(1);
        foreach (var found in new[] { Cherry2, Cherry3 })
        {
            var take = game.Host.Scene.Objects.First(static thing => thing is { Name: "take_discovery", ActiveInTree: true } && UiPointer.Reaches(thing));
            game.Host.TapAt(take.RectTransform!.ScreenRect.Center);
            game.Host.Run(3);
            Assert.Equal(M2ContentDiscoverStateEnum.Idle, Board.GetContentDiscoverState(found));
            Assert.NotNull(game.Host.Element("chain"));
        }
        game.Host.Tap("close_info");
        game.Host.Run(1);
        Assert.Null(game.Host.Element("chain"));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void ATapSelectsAndTheRobotFindsPairs()
    {
        using var game = new RunningGame();
        Enter(game);
        var (open, box) = Prepare(Cherry12, Cherry5, WoodBox1);
        foreach (var cell in new[] { box, open })
        {
            game.Host.TapAt(Pixel(cell));
            Assert.Equal((cell, cell == box), (Board.Selector.SelectedCell, Board.Selector.IsSelectedBlocked));
        }
        game.Host.Run(1);
        AssertShown(game);

        Board.FieldController.GetCellModel(1, 1).ContentId = Cherry12;
        Assert.False(Board.TryMergeRandomContent());
        Board.FieldController.GetCellModel(2, 2).ContentId = Cherry5;
        Assert.True(Board.TryMergeRandomContent());
        Assert.False(Board.TryMergeRandomContent());
        game.Host.Run(1);
        Assert.Equal((Cherry6, false), (box.ContentId, box.IsBlocked));
        Assert.Empty(game.Errors);
    }

    /// <summary>Windows that open by themselves have to wait while the player is busy here.</summary>
    [Fact]
    public void NothingComesInBetween()
    {
        using var game = new RunningGame();
        Enter(game);
        var commands = game.Get<IGameCommandsService>();
        var (from, to) = Prepare(Cherry3, Cherry3, Free);
        game.Host.Run(1);
        Assert.False(commands.IsPlayerBusy);
        PickUp(game, from);
        Assert.True(commands.IsPlayerBusy);
        game.Host.MovePointer(Pixel(to));
        game.Host.Release();
        // The player counts as busy while looking at the new item, or at the overview of its chain.
        for (int frame = 0; frame < 30; frame++, game.Host.Frame()) Assert.True(commands.IsPlayerBusy);
        game.Host.Run(1);
        Assert.False(commands.IsPlayerBusy);
        game.Host.Tap("item_info");
        game.Host.Run(2);
        Assert.True(commands.IsPlayerBusy);
        game.Host.Tap("close_info");
        game.Host.Run(1);
        Assert.False(commands.IsPlayerBusy);
    }

    /// <summary>Not behind a lesson either, which covers the very thing that it points at.</summary>
    [Fact]
    public void ItemsShowTheWayOnlyWhenTheFieldCanBeSeen()
    {
        const TutorialIdEnum lesson = TutorialIdEnum.Tutorial_Focus_Merge2_Mission;
        using var game = new RunningGame();
        Enter(game);
        Prepare(Cherry1, Cherry1, Free);
        game.Host.Run(1);
        game.Get<IServerService>().TryRequest(new DefaultServerCommandRequest(
            nameof(GameCommandEnum.ShowTutorial), new(CanComeNow: () => game.Get<ITutorialService>().IsToBeSeen($"{lesson}") ?? false), null,
            new Dictionary<string, object?>
            {
                [nameof(CommandParamEnum.TutorialIdString)] = $"{lesson}", [nameof(CommandParamEnum.TutorialTypeString)] = nameof(TutorialTypeEnum.OverlayFocus),
            }));
        game.Host.Until(() => game.Host.Element("focus area") is not null, "no lesson");
        // An item may have begun just before.
        game.Host.Run(2);
        Assert.False(DoesAnyMove());
        game.Host.TapAt(Screen.Size / 2);
        Assert.True(DoesAnyMove());

        // Beginners are shown the way after 2.5 seconds.
        bool DoesAnyMove()
        {
            bool hasMoved = false;
            for (int frame = 0; frame < 5 * 60; frame++, game.Host.Frame())
                hasMoved |= game.Host.Scene.Objects.Any(static thing => thing.Get<M2CellView>() is { ContentContainer.LocalPosition.Y: > 0.1f });
            return hasMoved;
        }
    }

    /// <summary>The next visit starts the board anew, and what happens there is still reported once.</summary>
    [Fact]
    public void AStartThatFailsLeavesNothingBehind()
    {
        using var game = new RunningGame();
        var reports = new Reports();
        game.Get<IAnalyticsService>().Register(reports);
        var probabilities = game.Get<IProbabilityService>();
        GlobalRegs.Regs.Unbind(probabilities);
        game.Host.Run(1);
        Switch(game, GameplayStateCommandEnum.SwitchToMerge2);
        game.Host.Run(2);
        Assert.False(Board.IsActive);
        Assert.NotEmpty(game.Errors);

        GlobalRegs.Regs.Bind(probabilities);
        Enter(game);
        var (from, to) = Prepare(Cherry3, Cherry3, Free);
        Drag(game, from, to);
        AssertShown(game);
        Assert.Single(reports.Lines);
    }

    static M2Activity Board => M2Activity.Instance;

    /// <summary>An empty field but for one item and its target.</summary>
    static (M2CellModel From, M2CellModel To) Prepare(M2ContentEnum held, M2ContentEnum target, M2CellBlockLevelEnum block)
    {
        var field = Board.FieldController;
        foreach (var cell in Cells) (cell.ContentId, cell.BlockGroup) = (None, (int)M2BlockGroupEnum.Unblocked);
        // Around the corner a second ring of boxes can stand.
        var (from, to) = (field.GetCellModel(3, 3), field.GetCellModel(6, 6));
        (from.ContentId, to.ContentId) = (held, target);
        if (block == Unreachable) to.BlockGroup = (int)M2BlockGroupEnum.Unreachable;
        else if (block != Free) to.BlockGroup = (int)M2BlockGroupEnum.Blocked;
        if (block == WoodBox2)
            foreach (var near in new[] { field.GetCellModel(5, 6), field.GetCellModel(6, 5) })
                (near.ContentId, near.BlockGroup) = (Cookie1, (int)M2BlockGroupEnum.Blocked);
        field.RecalculateBlocks();
        Assert.Equal(block, to.BlockLevel);
        return (from, to);
    }

    static Vector2 Pixel(M2CellModel cell)
    {
        var pixel = Camera.Active!.WorldToScreen(cell.CellCenterWorldCoords + M2Consts.OFFSET_M2_ROOT);
        return new(pixel.X, pixel.Y);
    }

    static void PickUp(RunningGame game, M2CellModel cell)
    {
        game.Host.Press(Pixel(cell));
        game.Host.Run(0.3f);
        Assert.Equal(cell, Board.Input.HoldingItem);
    }

    static void Drag(RunningGame game, M2CellModel from, M2CellModel to) => Drag(game, from, Pixel(to));

    static void Drag(RunningGame game, M2CellModel from, Vector2 to)
    {
        PickUp(game, from);
        game.Host.MovePointer(to);
        game.Host.Release();
        game.Host.Run(1);
    }

    sealed class Reports : IAnalyticsHandler
    {
        public List<string> Lines { get; } = [];
        public AnalyticsTypeEnum AnalyticsType => AnalyticsTypeEnum.AppMetrica;

        public void LogEvent(string eventName, Dictionary<string, object?> parameters)
        {
            var own = parameters.Where(static entry => entry.Key is "content" or "coords" or "from" or "to" or "target" or "block");
            if (eventName.StartsWith("m2_", StringComparison.Ordinal))
                Lines.Add($"{eventName} {string.Join(' ', own.Select(static entry => $"{entry.Key}={entry.Value}"))}");
        }
    }
}
