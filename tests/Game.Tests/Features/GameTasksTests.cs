using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.Events;
using Client.Gameplay.Merge2.Orders;
using Client.Gameplay.Merge2.Profiles;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.Roll;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.Profile;
using Client.Gameplay.Tower;
using Core.Events;
using Core.Registry;
using Engine;
using Features.GameTasks;
using Gameplay.Currencies;
using Services.Attention;
using Services.JsonSerialization;
using Services.Profile;
using Services.PushNotifications;
using Services.Storage.Runtime;

namespace Game.Tests.Features;

public sealed class GameTasksTests
{
    /// <summary>For every task: first what doesn't count for it, and then what does, one time more than is needed.</summary>
    [Fact]
    public void EachTaskCountsWhatItAsksForAndNothingElse()
    {
        using var game = new RunningGame();
        game.Host.Run(2);
        var day = Day(game);
        DrawAll(game);
        Assert.NotEmpty(day.AllTaskItemModels);

        Give(game, 7);
        game.Get<IGameCurrencyService>().ChangeBalance(new(GameCurrencyConsts.GOLD, 5, BalanceChangeTypeEnum.Withdraw, "test"));
        game.Get<IGameCurrencyService>().ChangeBalance(new(GameCurrencyConsts.DICE, 50, BalanceChangeTypeEnum.Deposit, "test"));
        AssertCounted("CollectGoldTier1 7, CollectGoldTier2 7, CollectGoldTier3 7, ArriveAtSlotGo 0, BuildRoomSteps 0, ReachTowerLevel1 0, M2Merge 0");

        Land(SlotTypeEnum.Catapult);
        Land(SlotTypeEnum.Jail);
        Land(SlotTypeEnum.Rent);
        Fire(new TowerGameEvents.TowerLevelChangedEvent(4));
        for (int level = 5; level < 8; level++) Fire(new TowerGameEvents.TowerLevelChangedEvent(level));
        Fire(new M2GameEvents.M2MergeContentEvent(null!, null!));
        Fire(new M2GameEvents.M2SellContentEvent(null));
        Fire(new M2OrderEvents.M2OrderCompletedEvent(0, "", ""));
        game.Get<IRoomService>().TryChangeRoomStep(2);
        game.Get<IRoomService>().TryChangeRoomStep(-1);
        AssertCounted("CollectGoldTier1 7, CollectGoldTier2 7, CollectGoldTier3 7, ArriveAtSlotCatapult 1, ArriveAtSlotRent 1, ArriveAtSlotGo 0, "
            + "ArriveAtSlotMarket 0, ArriveAtSlotChallenge 0, ArriveAtSlotChance 0, ArriveAtSlotCharger 0, BuildRoomSteps 2, ReachTowerLevel1 1, "
            + "ReachTowerLevel2 0, M2Merge 1, M2Order 1, M2Sell 1");

        Give(game, 5000);
        foreach (var slot in Enum.GetValues<SlotTypeEnum>())
            for (int i = 0; i < 11; i++) Land(slot);
        Fire(new TowerGameEvents.TowerLevelChangedEvent(10));
        for (int i = 0; i < 20; i++)
        {
            Fire(new M2GameEvents.M2MergeContentEvent(null!, null!));
            Fire(new M2GameEvents.M2SellContentEvent(null));
        }
        game.Get<IRoomService>().TryChangeRoomStep(3);
        Assert.All(day.AllTaskItemModels, static task => Assert.Equal(task.Config.TargetValue, task.ReceivedRewardPointsCount));
        game.Host.Frames(5);
        Assert.All(day.AllTaskItemModels, static task => Assert.True(task.HasRewardToTake));
        Assert.Empty(game.Errors);

        // Tasks that have been added since may count whatever they like.
        void AssertCounted(string counts) => Assert.Equal(counts, string.Join(", ", counts.Split(", ").Select(count => count.Split(' ')[0]).Select(
            id => $"{id} {day.AllTaskItemModels.First(task => task.Id == id).ReceivedRewardPointsCount}")));

        static void Fire<T>(T happened) where T : GameEvent => EventBus.Instance.Fire(happened);
        static void Land(SlotTypeEnum slot) => Fire(new DiceRollGameEvents.DiceRollEndEvent(new([1], [0, 1], default!, null, "", SlotTypeEnum.Go, slot)));
    }

    /// <summary>The whole day as it is played: three tasks, points, the prize, the wait, and the next day.</summary>
    [Fact]
    public void ThreeTasksADayFillTheBarAndItsPrizeIsPaidOnce()
    {
        var folder = new MemoryFolder();
        string drawn;
        using (var game = Enter(folder))
        {
            var day = Day(game);
            drawn = Drawn(day);
            Assert.Equal(3, drawn.Split(' ').Length);
            Assert.False(IsMarked(game));
            Finish(day);
            game.Host.Run(1);
            Assert.True(IsMarked(game));

            game.Host.Tap("OpenGameTasks");
            game.Host.Run(1.5f);
            var push = game.Get<IPushNotificationsService>().AllPlannedNotifications[14001];
            Assert.Equal(("Three new jobs", day.SecondsToNextCycle / 60), (push.Title, push.IntervalMinutes));
            game.Host.Tap("take");
            game.Host.Run(0.3f);
            // Killed while the points fly.
            game.Get<IProfileService>().Save("AppPaused", "");
            Assert.Equal(1, day.AllTaskItemModels.Count(static task => task.IsTaken));
            Assert.Empty(game.Errors);
        }

        using (var game = Enter(folder))
        {
            var day = Day(game);
            Assert.Equal(drawn, Drawn(day));
            game.Host.Tap("OpenGameTasks");
            game.Host.Run(1.5f);
            for (int i = 0; i < 2; i++)
            {
                game.Host.Tap("take");
                game.Host.Run(2);
            }
            Assert.Equal(1, day.GroupProgressNormalized);
            string before = Purse(game);
            game.Host.Tap("checkpoint");
            string after = Purse(game);
            Assert.NotEqual(before, after);
            // Killed with the prize on the screen.
            game.Host.Run(0.3f);
            game.Get<IProfileService>().Save("AppPaused", "");
        }

        using (var game = Enter(folder))
        {
            Assert.Equal(drawn, Drawn(Day(game)));
            Assert.False(game.Get<IGameTasksService>().HasAnythingToReceive);
            Assert.True(game.Get<IGameTasksService>().IsCompleted);
            Assert.Equal(GameTaskCheckpointStateEnum.taken, Day(game).GetCheckpointState(0));
            game.Host.Run(3);
            game.Host.Tap("OpenGameTasks");
            game.Host.Run(1.5f);
            Assert.True(game.Shows("New jobs in"));

            game.Host.Clock.UtcNow += TimeSpan.FromSeconds(Day(game).SecondsToNextCycle);
            game.Host.Run(4);
            Assert.False(game.Get<IGameTasksService>().IsCompleted);
            Assert.Equal((0, GameTaskCheckpointStateEnum.locked), (Day(game).CurrentGroupProgressPoints, Day(game).GetCheckpointState(0)));
            Assert.Equal(3, Drawn(Day(game)).Split(' ').Length);
            Assert.Empty(game.Errors);
        }
    }

    /// <summary>The player has begun the day with an earlier version, which had other tasks.</summary>
    [Fact]
    public void ADayWhoseTasksAreGoneCanBeLookedAt()
    {
        using var game = Enter(new MemoryFolder());
        Day(game).Data.Tasks = new() { ["Dance"] = new() { TaskId = "Dance", State = GameTaskStateEnum.InProgress } };
        game.Host.Tap("OpenGameTasks");
        game.Host.Run(1.5f);
        Assert.True(game.Shows("Today's jobs"));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void WhoeverHasBuiltEverythingIsNotAskedToBuild()
    {
        using var game = new RunningGame();
        game.Host.Run(2);
        var rooms = game.Get<IProfileService>().GetProfileComponent<RoomProfileComponent>().Rooms;
        var build = Day(game).AllTaskItemModels.Single(static task => task.Id == nameof(GameTaskIdEnum.BuildRoomSteps));
        foreach (var room in Enum.GetValues<RoomIdEnum>().Where(static room => room != RoomIdEnum.none))
        {
            Assert.True(build.CanBeDone);
            rooms[room] = new(room, rooms.Count + 1) { BuildStep = game.Get<IRoomService>().GetRoomConfig(room)?.MaxBuildStep ?? 1 };
        }
        for (int day = 0; day < 40; day++)
        {
            game.Get<IGameTasksService>().RestartAllGroups();
            Assert.DoesNotContain(build.Id, Drawn(Day(game)));
        }
        rooms[RoomIdEnum.japan].BuildStep -= 3;
        Assert.True(build.CanBeDone);
    }

    /// <summary>The customer who is left wants what can take weeks to make.</summary>
    [Fact]
    public void WhoeverHasServedAllCustomersIsNotAskedToServeMore()
    {
        using var game = new RunningGame();
        game.Host.Run(2);
        var serve = Day(game).AllTaskItemModels.Single(static task => task.Id == nameof(GameTaskIdEnum.M2Order));
        Assert.True(serve.CanBeDone);
        var orders = game.Get<IProfileService>().GetProfileComponent<Merge2ProfileComponent>().Orders;
        orders.CurrentOrderIndex = 18;
        Assert.False(serve.CanBeDone);
        Ask(1, M2ContentEnum.Cherry12);
        Assert.False(serve.CanBeDone);
        Ask(2, M2ContentEnum.Cherry2);
        Assert.True(serve.CanBeDone);

        void Ask(int order, M2ContentEnum item) => orders.ActiveOrders[order] = new(
            order, CustomerIconTypeEnum.boy_free, new(CustomerIconTypeEnum.boy_free, new() { Todos = [item] }, default));
    }

    /// <summary>Midnight in universal time, whatever the player's own clock shows.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(86_400, true)]
    [InlineData(86_402, false)]
    [InlineData(-2, false)]
    public void ADaysTasksStayUntilMidnight(int secondsFromStart, bool areKept)
    {
        using var game = new RunningGame();
        game.Host.Run(2);
        var day = Day(game);
        Assert.Equal(new DateTimeOffset(game.Host.Clock.UtcNow.Date, default).ToUnixTimeSeconds(), day.Data.StartTimestamp);
        var drawn = day.Data;
        game.Host.Clock.UtcNow = game.Host.Clock.UtcNow.Date.AddSeconds(secondsFromStart);
        for (int i = 0; i < 2; i++) day.Tick();
        Assert.Equal(areKept, drawn == day.Data);
    }

    [Fact]
    public void ANewerCopyIsTakenOverAndWhatWasTakenStaysTaken()
    {
        GameTasksProfileComponent here = new(), there = new();
        here.SetGroupData(GameTaskGroupEnum.Day, Cycle(("a", 5, GameTaskStateEnum.Taken), ("b", 1, GameTaskStateEnum.InProgress)));
        there.SetGroupData(GameTaskGroupEnum.Day, Cycle(("a", 2, GameTaskStateEnum.InProgress), ("c", 3, GameTaskStateEnum.ReadyToTake)));
        there.SetProgress(GameTaskGroupEnum.Day, 7);
        Assert.Same(there, here.Merge(new(here, there, DataSourceEnum.Remote, DataSourceEnum.Current)));
        Assert.Same(there, there.Merge(new(there, here, DataSourceEnum.Remote, DataSourceEnum.Current)));

        var empty = new GameTasksProfileComponent();
        empty.Replace(there);
        here.Replace(there);
        Assert.Equal("c 3 ReadyToTake, a 2 InProgress", Describe(empty));
        Assert.Equal("a 5 Taken, c 3 ReadyToTake, b 1 InProgress", Describe(here));
        Assert.Equal(7, here.TaskGroups[GameTaskGroupEnum.Day].ProgressData.CurrentTaskPointsProgress);

        static TasksGroupData Cycle(params (string Id, int Done, GameTaskStateEnum State)[] tasks) => new()
        {
            Tasks = tasks.ToDictionary(static task => task.Id, static task => new GameTaskItemData
            {
                TaskId = task.Id, ReceivedRewardPointsCount = task.Done, State = task.State, IsTaken = task.State == GameTaskStateEnum.Taken,
            }),
        };

        static string Describe(GameTasksProfileComponent component) =>
            string.Join(", ", component.TaskGroups[GameTaskGroupEnum.Day].Tasks.Values
                .OrderByDescending(static task => task.State).ThenBy(static task => task.TaskId));
    }

    [Fact]
    public void BeforeTheThirdRoomTheButtonOnlySaysWhen()
    {
        using var game = new RunningGame();
        game.Host.Run(2);
        game.Host.Tap("OpenGameTasks");
        game.Host.Run(0.5f);
        Assert.True(game.Shows("room 3"));
        Assert.False(game.Shows("Today's jobs"));

        game.Get<IProfileService>().GetProfileComponent<RegistryProfileComponent>().SetBool("GameTasksEnabledBool", true);
        game.Host.Run(1);
        game.Host.Tap("OpenGameTasks");
        game.Host.Run(1);
        Assert.True(game.Shows("Today's jobs"));
        Assert.Empty(game.Errors);
    }

    [Theory]
    [InlineData("""{"type":"arriveatslot","slotType":"Jail","id":"a","targetValue":2}""", true)]
    [InlineData("""{"type":"ReachTowerHeight","id":"a","targetValue":1}""", true)]
    [InlineData("""{"type":"Dinner","id":"a"}""", false)]
    [InlineData("""{"id":"a"}""", false)]
    public void TasksAreReadByTheirType(string text, bool isRead)
    {
        using var game = new RunningGame();
        Assert.Equal(isRead, game.Get<IJsonParserService>().TryDeserialize<GameTaskConfig>(text, out var task));
        if (isRead) Assert.NotNull(new GameTaskWatcherFactory(GlobalRegs.Regs).GetWatcher(task!));
    }

    /// <summary>In the third room, where the tasks are to be seen.</summary>
    static RunningGame Enter(IDataFolder folder)
    {
        var game = new RunningGame(folder);
        game.Get<IProfileService>().GetProfileComponent<RegistryProfileComponent>().SetBool("GameTasksEnabledBool", true);
        game.Host.Run(3);
        return game;
    }

    static TasksGroupModel Day(RunningGame game) => game.Get<IGameTasksService>().GetGroupModel(GameTaskGroupEnum.Day)!;

    /// <summary>All at once, in place of the day's three.</summary>
    internal static void DrawAll(RunningGame game)
    {
        var day = Day(game);
        day.Data.Tasks = day.AllTaskItemModels.ToDictionary(
            task => task.Id, task => new GameTaskItemData { TaskId = task.Id, State = GameTaskStateEnum.InProgress });
    }

    static void Finish(TasksGroupModel day)
    {
        foreach (var task in day.AllTaskItemModels) task.ChangeProgress(task.Config.TargetValue);
        day.ScheduleUpdate();
    }

    static void Give(RunningGame game, int gold) =>
        game.Get<IGameCurrencyService>().ChangeBalance(new(GameCurrencyConsts.GOLD, gold, BalanceChangeTypeEnum.Deposit, "test"));

    static string Drawn(TasksGroupModel day) => string.Join(' ', day.Data.Tasks.Keys);

    /// <summary>What was done for the tasks whose names begin so.</summary>
    internal static string Progress(RunningGame game, string task) =>
        string.Join(", ", Progress(Day(game)).Split(", ").Where(done => done.StartsWith(task, StringComparison.Ordinal)));

    static string Progress(TasksGroupModel day) => string.Join(", ", day.AllTaskItemModels
        .Where(static task => task.ReceivedRewardPointsCount > 0).Select(static task => $"{task.Id} {task.ReceivedRewardPointsCount}"));

    static string Purse(RunningGame game) => string.Join(' ', ((string[])[GameCurrencyConsts.GOLD, GameCurrencyConsts.DICE])
        .Select(currency => game.Balance(currency)));

    static bool IsMarked(RunningGame game) =>
        game.Host.Element("OpenGameTasks")!.GetInChildren<AttentionMarkViewComponent>()!.AttentionContainerCanvasGroup.Alpha > 0;
}
