using System.Text.RegularExpressions;
using Client.Gameplay;
using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.Merge2Field;
using Client.Gameplay.Ringroll.Chargers;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room.Profile;
using Core.Events;
using Engine;
using Game.Tests.Services.Profile;
using Services.Profile;
using static Game.Tests.Client.Merge2.OnMergeBoard;

namespace Game.Tests.Client.Merge2;

public sealed class MergeBoardTests
{
    [Fact]
    public void ItOpensWithItsLevelAndClosesAgain()
    {
        using var game = new RunningGame();
        game.Host.Run(2);
        Enter(game);
        Assert.Equal((1, "0 / 12", 0f), (Board.CurrentLevelIndex, Board.BlocksProgressInfoText, Board.BlocksProgressNormalized));
        AssertShown(game);

        Switch(game, GameplayStateCommandEnum.SwitchToRingroll);
        game.Host.Run(2);
        Assert.Empty(SeenItems(game));
        // However short the visit was, nothing is left half open.
        Switch(game, GameplayStateCommandEnum.SwitchToMerge2);
        game.Host.Run(0.3f);
        Switch(game, GameplayStateCommandEnum.SwitchToRingroll);
        game.Host.Run(2);
        Assert.Empty(SeenItems(game));
        Enter(game);
        AssertShown(game);
        Assert.Empty(game.Errors);
    }

    /// <summary>Also when the window changes its shape while the player is there.</summary>
    [Theory]
    [InlineData(400, 1200), InlineData(540, 960), InlineData(1920, 1080)]
    public void TheWholeFieldIsSeenInEveryWindow(int width, int height)
    {
        using var game = new RunningGame();
        Enter(game);
        game.Host.Platform.Window.Size = new(width, height);
        game.Host.Run(0.5f);
        var wall = game.Host.Element("wall")!.RectTransform!.ScreenRect;
        var shelf = game.Host.Element("shelf")!.RectTransform!.ScreenRect;
        var field = new Rect(0, shelf.MaxY, Screen.Width, wall.Y - shelf.MaxY);
        Assert.All(Cells, cell =>
        {
            var pixel = Camera.Active!.WorldToScreen(cell.CellCenterWorldCoords + M2Consts.OFFSET_M2_ROOT);
            Assert.True(field.Contains(new(pixel.X, pixel.Y)), cell.ToString());
        });
    }

    /// <summary>From the second room on, by its button, and back again.</summary>
    [Fact]
    public void TheDiceBoardLeadsThereAndBack()
    {
        using var game = new RunningGame();
        game.Host.Run(3);
        game.Host.Tap("go_merge2");
        game.Host.Run(1);
        Assert.True(game.Shows("Merging starts in room 2.") && !Board.IsInitStarted);

        game.Get<IProfileService>().GetProfileComponent<RoomProfileComponent>().Rooms[RoomIdEnum.indian] = new(RoomIdEnum.indian, 2);
        EventBus.Instance.Fire(new ProfileGameEvents.GlobalProgressLevelChangedEvent());
        game.Host.Run(2);
        game.Host.Tap("go_merge2");
        game.Host.Run(3);
        Assert.True(Board.IsActive);
        game.Host.Tap("go_ringroll");
        game.Host.Run(2);
        Assert.False(Board.IsActive);
        game.Host.Tap("roll_dice");
        Assert.Empty(game.Errors);
    }

    /// <summary>In whichever frame of the change the game ends, the save holds the old level or the new one, with every item once.</summary>
    [Fact]
    public void TheNextLevelFollowsInOneStep()
    {
        var disk = new MemoryFolder();
        var saves = new Dictionary<string, byte[]>();
        string before, after;
        using (var game = new RunningGame(disk))
        {
            game.Host.Run(2);
            Enter(game);
            foreach (var cell in Cells) cell.Unblock();
            Board.FieldController.RecalculateBlocks();
            Assert.True(Board.IsCurrentLevelCompleted);
            before = State(game);

            Board.ScheduleSwitchToNextLevel();
            Board.ScheduleSwitchToNextLevel();
            game.Host.Until(() =>
            {
                game.Get<IProfileService>().Save(nameof(SaveProfileLocationEnum.AppPaused), "test");
                saves.TryAdd(Regex.Replace(game.Get<IProfileService>().GetProfileJson(), "\"rev\":\\d+", ""), disk.Read(SavedGame.FileName)!);
                return !Board.CommandsProcessor.HasActiveCommands;
            }, "the new level does not come");
            game.Host.Run(2);
            after = State(game);
            AssertShown(game);
            Assert.Equal((2, "0 / 18", 1),
                (Board.CurrentLevelIndex, Board.BlocksProgressInfoText, Board.RegistryProfileComponent.GetInt("M2LevelsDoneInt", 0)));
            Assert.Equal("1 Cherry3, 1 Cherry4, 4 Cherry2, 7 Cherry1", Stock());
            Assert.Empty(game.Errors);
        }

        Assert.Equal([before, after], saves.Values.Select(save =>
        {
            var folder = new MemoryFolder();
            folder.Write(SavedGame.FileName, save);
            using var game = new RunningGame(folder);
            game.Host.Run(1);
            return State(game);
        }).Distinct());
    }

    [Theory]
    [InlineData(15, 0, 39, "16"), InlineData(0, 1, 12, "1")]
    public void BehindTheLastLevelTheyBeginAnew(int from, int to, int boxes, string number)
    {
        using var game = new RunningGame();
        game.Host.Run(1);
        Board.Merge2ProfileComponent.CurrentLevelIndex = from;
        Enter(game);
        Board.ScheduleSwitchToNextLevel();
        // A player who leaves meanwhile finds the new level on coming back, and sees nothing of it on the dice board.
        Switch(game, GameplayStateCommandEnum.SwitchToRingroll);
        game.Host.Run(3);
        Assert.Empty(SeenItems(game));
        Enter(game);
        AssertShown(game);
        Assert.Equal((to, boxes, number), (Board.CurrentLevelIndex, Board.BlocksTotalCount, game.Text("index")));
        Assert.Empty(game.Errors);
    }

    /// <summary>The configuration may have changed the grid since the save.</summary>
    [Fact]
    public void AFieldOfAnotherSizeBeginsAnewAndItsOpenItemsAreKept()
    {
        using var game = new RunningGame();
        game.Host.Run(1);
        Board.Merge2ProfileComponent.Cells = new([(int)M2ContentEnum.Cookie5, (int)M2ContentEnum.Candy2, 7], [0, 1, 0]);
        Enter(game);
        AssertShown(game);
        Assert.Equal(("1 Cookie5", "0 / 12"), (Stock(), Board.BlocksProgressInfoText));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void BoxesOpenRingByRing()
    {
        using var game = new RunningGame();
        game.Host.Run(1);
        Enter(game);
        var field = Board.FieldController;
        Assert.Equal("......./..212../..1.1../..1..../..211../..222../.......", Levels());
        field.GetCellModel(4, 3).Unblock();
        field.RecalculateBlocks();
        Assert.Equal(M2CellBlockLevelEnum.WoodBox1, field.GetCellModel(5, 3).BlockLevel);
        // A box opens by itself when it holds an item of the highest level, or nothing.
        field.GetCellModel(1, 2).ContentId = M2ContentEnum.Cherry12;
        field.GetCellModel(1, 4).ContentId = M2ContentEnum.None;
        field.RecalculateBlocks();
        Assert.Equal((true, true, 9), (field.GetCellModel(1, 2).IsUnblocked, field.GetCellModel(1, 4).IsUnblocked, field.ElapsedBlocks));
        game.Host.Run(1);
        AssertShown(game);

        static string Levels() =>
            string.Join('/', Cells.GroupBy(static cell => cell.X).Select(static row => string.Concat(row.Select(static cell => cell.BlockLevel switch
            {
                M2CellBlockLevelEnum.WoodBox1 => '1',
                M2CellBlockLevelEnum.WoodBox2 => '2',
                _ => '.',
            }))));
    }

    /// <summary>Most boxes hold candies, but these stand in the last row, behind cookies.</summary>
    [Fact]
    public void AFullChargerGivesOnlyWhatCanOpenABox()
    {
        using var game = new RunningGame();
        Enter(game);
        foreach (var cell in Cells)
        {
            cell.ContentId = cell.X switch { 6 => M2ContentEnum.Candy3, 5 => M2ContentEnum.Cookie1 + cell.Z, _ => M2ContentEnum.None };
            cell.BlockGroup = (int)(cell.HasContent ? M2BlockGroupEnum.Blocked : M2BlockGroupEnum.Unblocked);
        }
        Assert.Equal("inslotitem Cookie1 x1", Given());
        Board.FieldController.GetCellModel(5, 0).Unblock();
        Assert.Equal("inslotitem Candy1 x1", Given());

        string Given()
        {
            Board.FieldController.RecalculateBlocks();
            return game.Get<ChargerService>().GetChargerRewards()[0].ShortInfo;
        }
    }

    /// <summary>The dice board asks this all the time, so the answer must not load the merge board while the game starts.</summary>
    [Fact]
    public void ItTellsWhetherAVisitIsWorthIt()
    {
        using var game = new RunningGame();
        Assert.Equal((false, false), (Board.HasAnythingToDo, Board.IsInitStarted));
        Board.RegistryProfileComponent.SetBool(nameof(M2RegistryKeyEnum.M2EnabledBool), true);
        Assert.Equal((false, false), (Board.HasAnythingToDo, Board.IsInitStarted));
        int changes = 0;
        Board.AnythingChanged += () => changes++;
        game.Host.Run(5);
        // One open cherry, and others in boxes that can break.
        Assert.True(Board.HasAnythingToDo && changes > 0);

        var field = Board.FieldController;
        var open = field.GetCellModel(3, 4);
        open.ContentId = M2ContentEnum.Candy1;
        Assert.False(Board.HasAnythingToDo);
        field.GetCellModel(3, 3).ContentId = M2ContentEnum.Candy1;
        Assert.True(Board.HasAnythingToDo);
        // Two items of the highest level can't be merged.
        field.GetCellModel(3, 3).ContentId = open.ContentId = M2ContentEnum.Candy12;
        Assert.False(Board.HasAnythingToDo);
        open.ContentId = M2ContentEnum.None;
        Assert.False(Board.HasAnythingToDo);
        foreach (var cell in Cells) cell.Unblock();
        field.GetCellModel(3, 3).ContentId = M2ContentEnum.None;
        Assert.True(Board.HasAnythingToDo);
        // The confetti for a finished level waits until the player is there, and doesn't follow to the dice board.
        field.RecalculateBlocks();
        game.Host.Run(1);
        Assert.Null(game.Host.Element("confetti"));
        Enter(game);
        var confetti = game.Host.Element("confetti")!.Get<CanvasGroup>()!;
        Assert.Equal(1, confetti.Alpha);
        game.Host.Tap("go_ringroll");
        game.Host.Run(0.5f);
        Assert.Equal(0, confetti.Alpha);
        Assert.Empty(game.Errors);
    }

    static M2Activity Board => M2Activity.Instance;

    /// <summary>Everything that has to change together in a save.</summary>
    static string State(RunningGame game)
    {
        var profile = game.Get<IProfileService>().GetProfileComponent<global::Client.Gameplay.Merge2.Profiles.Merge2ProfileComponent>();
        return $"{profile.CurrentLevelIndex}: {string.Join(' ', profile.Cells!.Contents)}, {string.Concat(profile.Cells.Blocks)}, {Stock()}";
    }

    static string Stock() => string.Join(
        ", ", Board.ProfileMerge2InventoryItems.Values.Where(static item => item.Count > 0).Select(static item => $"{item.Count} {item.Id}").Order());
}
