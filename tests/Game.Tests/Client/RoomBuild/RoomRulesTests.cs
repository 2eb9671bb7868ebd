using Client.Gameplay;
using Client.Gameplay.Ringroll.Profile;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.Profile;
using Content.Models.Rooms;
using Core.Events;
using Engine;
using Gameplay.Currencies;
using Services.Profile;
using Services.Storage.Runtime;

namespace Game.Tests.Client.RoomBuild;

public sealed class RoomRulesTests
{
    /// <summary>By the buttons of the screen, as a player does it.</summary>
    [Fact]
    public void AWholeRoomIsBoughtStepByStepFinishedAndNeverLost()
    {
        var folder = new MemoryFolder();
        int last;
        using (var game = Start(folder))
        {
            var rooms = game.Get<IRoomService>();
            last = rooms.CurrentRoomMaxBuildStep;
            List<string> begun = [], ended = [];
            game.Get<IEventBus>().Subscribe<CommonGameEvents.LevelStartedEvent>(level => begun.Add(level.LevelInfo));
            game.Get<IEventBus>().Subscribe<CommonGameEvents.LevelEndedEvent>(level => ended.Add(level.LevelInfo));
            game.Host.Tap("go_build");
            game.Host.Run(2);
            var prices = new List<(string?, long)>();
            for (int step = 2; step <= last; step++)
            {
                prices.Add((rooms.GetCurrentRoomNextStepPrice()!.FirstCurrency, rooms.GetCurrentRoomNextStepPrice()!.FirstPriceValue));
                game.Host.Tap("build");
                game.Host.Run(1);
                Assert.Equal(step, rooms.SelectedRoomBuildStep);
                // The screen counts the keys as long as there is a lock.
                Assert.Equal(step < rooms.CurrentRoomConfig!.LastUnblockStep, rooms.IsThereAnyActiveBlock);
            }
            Assert.Single(begun);
            // The prices rise evenly from 50 to 160. Only the second piece has a price of its own.
            Assert.Equal([("gold", 50 + 110 / last), ("gold", 100), ("gold", 50 + 330 / last)], prices.Take(3));
            Assert.Equal(("key", 1), prices[12]);
            Assert.Equal((RoomStateEnum.GetRewards, true), (rooms.CurrentRoomState, rooms.IsAllBlocksUnblocked));
            Assert.Equal(KeysOfTheRoom(game), KeysOnTheBoard(game));

            var (exp, dice) = (game.Balance(GameCurrencyConsts.EXP), game.Balance(GameCurrencyConsts.DICE));
            game.Host.Run(1);
            game.Host.Tap("complete");
            game.Host.Tap("complete");
            Assert.Equal(begun, ended);
            rooms.TryCompleteRoom(null);
            game.Host.Run(0.2f);
            Assert.Equal((RoomStateEnum.Done, exp + 4, dice + 40),
                (rooms.CurrentRoomState, game.Balance(GameCurrencyConsts.EXP), game.Balance(GameCurrencyConsts.DICE)));
            Assert.Empty(game.Errors);
            game.Host.Engine.Quit();
        }

        using (var game = Start(folder))
        {
            var saved = game.Get<IProfileService>().GetProfileComponent<RoomProfileComponent>();
            Assert.Equal((last, RoomStateEnum.Done), (saved.Rooms[RoomIdEnum.japan].BuildStep, saved.Rooms[RoomIdEnum.japan].RoomState));
            var older = new RoomProfileComponent(
                new() { [RoomIdEnum.japan] = new(RoomIdEnum.japan, 1) { BuildStep = last, RoomState = RoomStateEnum.GetRewards } }, RoomIdEnum.japan);
            saved.Replace(older.Merge(new(older, saved, DataSourceEnum.Remote, DataSourceEnum.Local)));

            Assert.Equal(KeysOfTheRoom(game), KeysOnTheBoard(game));
            int exp = game.Balance(GameCurrencyConsts.EXP);
            var rooms = game.Get<IRoomService>();
            rooms.TryCompleteRoom(null);
            game.Host.Run(0.5f);
            Assert.Equal((last, RoomStateEnum.Done, exp), (rooms.SelectedRoomBuildStep, rooms.CurrentRoomState, game.Balance(GameCurrencyConsts.EXP)));
        }

        static int KeysOfTheRoom(RunningGame game) =>
            game.Get<IRoomService>().CurrentRoomConfig!.Steps.Count(static step => step.Rewards is { Length: > 0 });
        static int KeysOnTheBoard(RunningGame game) => game.Get<IProfileService>().GetProfileComponent<RingrollProfileComponent>().InnerItems.Count;
    }

    /// <summary>The first step is the room as it is found.</summary>
    [Fact]
    public void EveryPieceAndEveryLockOfARoomHasItsStep()
    {
        using var game = new RunningGame();
        Assert.All(RoomDesigns.Playable, design => Assert.Equal(
            1 + design.Pieces.Count + design.Locks.Count, game.Get<IRoomService>().GetRoomConfig(Enum.Parse<RoomIdEnum>(design.Name))!.MaxBuildStep));
    }

    [Fact]
    public void ALockCostsWhatItsPlaceAmongAllLocksSays()
    {
        using var game = new RunningGame();
        var rooms = game.Get<IRoomService>();
        var keys = new List<int>();
        foreach (var room in (RoomIdEnum[])[RoomIdEnum.japan, RoomIdEnum.indian, RoomIdEnum.medieval, RoomIdEnum.vintage])
            foreach (var step in rooms.GetRoomConfig(room)!.UnblockSteps)
            {
                rooms.GetRoomDataById(room).BuildStep = step.Step - 1;
                keys.Add(rooms.GetRoomBuildStepPrice(room, step.Step)!.GetSumPrice(GameCurrencyConsts.KEY));
                rooms.GetRoomDataById(room).BuildStep = step.Step;
            }
        Assert.Equal("1 1 2 2 2 1", string.Join(' ', keys));
    }

    /// <param name="isElsewhere">Meanwhile the player has gone to the next room; or the same room is shown anew.</param>
    [Theory]
    [InlineData(false), InlineData(true)]
    public void AStepThatIsPaidButCanNoLongerBeBuiltIsPaidBack(bool isElsewhere)
    {
        using var game = Start(setup: SlowPaymentMode.Setup);
        var rooms = game.Get<IRoomService>();
        int gold = game.Balance(GameCurrencyConsts.GOLD), price = (int)rooms.GetCurrentRoomNextStepPrice()!.FirstPriceValue;
        string? answer = null;
        rooms.RequestPurchaseNextBuildStep(new(() => answer = "built", _ => answer = "failed"));
        game.Host.Run(0.5f);
        Assert.Equal(gold - price, game.Balance(GameCurrencyConsts.GOLD));

        if (isElsewhere) rooms.TryChangeRoomIndex(1, null);
        else rooms.StartAsync();
        game.Host.Run(isElsewhere ? 4 : 0.1f);
        SlowPaymentMode.Instance.Paid!();
        game.Host.Run(0.5f);
        Assert.Equal(("failed", 1, gold), (answer, rooms.SelectedRoomBuildStep, game.Balance(GameCurrencyConsts.GOLD)));
    }

    /// <summary>The window may close in the very frame of the tap, or in one of the next.</summary>
    [Theory]
    [InlineData("build", 1)]
    [InlineData("build", 13)]
    [InlineData("complete", null)]
    public void ClosingTheGameSavesAPurchaseWithItsPriceOrNotAtAll(string button, int? step)
    {
        var endings = new List<string>();
        for (int frames = 0; frames < 4; frames++)
        {
            var folder = new MemoryFolder();
            string before, left;
            using (var game = Start(folder))
            {
                var rooms = game.Get<IRoomService>();
                rooms.CurrentRoomData.BuildStep = step ?? rooms.CurrentRoomMaxBuildStep;
                rooms.CurrentRoomData.RoomState = step is null ? RoomStateEnum.GetRewards : RoomStateEnum.InProgress;
                game.Host.Tap("go_build");
                game.Host.Run(2);
                before = State(game);
                game.Host.Tap(button);
                game.Host.Frames(frames);
                game.Host.Engine.Quit();
                left = State(game);
            }
            using var next = new RunningGame(folder);
            next.Host.Run(1);
            Assert.Equal(left, State(next));
            endings.Add(left == before ? "nothing" : left);
        }
        Assert.InRange(endings.Distinct().Count(ending => ending != "nothing"), 1, 1);

        static string State(RunningGame game) => $"{game.Get<IRoomService>().CurrentRoomData.BuildStep} {game.Get<IRoomService>().CurrentRoomState} "
            + $"{game.Balance(GameCurrencyConsts.GOLD)} {game.Balance(GameCurrencyConsts.KEY)} "
            + $"{game.Balance(GameCurrencyConsts.EXP)} {game.Balance(GameCurrencyConsts.DICE)}";
    }

    static RunningGame Start(IDataFolder? folder = null, GameplaySetup? setup = null)
    {
        var game = new RunningGame(folder, setup);
        game.Host.Run(2);
        foreach (var (currency, amount) in ((string, int)[])[(GameCurrencyConsts.GOLD, 5000), (GameCurrencyConsts.KEY, 1)])
            game.Get<IGameCurrencyService>().ChangeBalance(new(currency, amount, BalanceChangeTypeEnum.Deposit, "test"));
        return game;
    }
}
