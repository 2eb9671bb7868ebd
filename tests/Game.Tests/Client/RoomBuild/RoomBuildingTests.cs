using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room;
using Client.Gameplay.RoomBuild.Room.Profile;
using Engine;
using Gameplay.Currencies;
using Services.Profile;
using Services.Storage.Runtime;

namespace Game.Tests.Client.RoomBuild;

public sealed class RoomBuildingTests
{
    [Fact]
    public void AWholeRoomIsBoughtStepByStepFinishedAndNeverLost()
    {
        var folder = new MemoryFolder();
        using (var game = Start(folder))
        {
            var rooms = game.Get<IRoomService>();
            var prices = new List<(string?, long)>();
            for (int step = 2; step <= 15; step++)
            {
                prices.Add((rooms.GetCurrentRoomNextStepPrice()!.FirstCurrency, rooms.GetCurrentRoomNextStepPrice()!.FirstPriceValue));
                Assert.Equal("built", Buy(game));
                Assert.Equal(step, rooms.SelectedRoomBuildStep);
            }
            Assert.Equal([("gold", 57), ("gold", 100), ("gold", 72)], prices.Take(3));
            Assert.Equal(("key", 1), prices[12]);
            Assert.Equal((RoomStateEnum.GetRewards, true), (rooms.CurrentRoomState, rooms.IsAllBlocksUnblocked));
            Assert.Equal("failed", Buy(game));

            var (exp, dice) = (Balance(game, GameCurrencyConsts.EXP), Balance(game, GameCurrencyConsts.DICE));
            int answers = 0;
            for (int i = 0; i < 2; i++)
            {
                rooms.TryCompleteRoom(() => answers++);
                game.Host.Run(0.5f);
            }
            Assert.Equal((2, RoomStateEnum.Done, exp + 4, dice + 40),
                (answers, rooms.CurrentRoomState, Balance(game, GameCurrencyConsts.EXP), Balance(game, GameCurrencyConsts.DICE)));
            Assert.Empty(game.Errors);
            game.Host.Engine.Quit();
        }

        using (var game = Start(folder))
        {
            var saved = game.Get<IProfileService>().GetProfileComponent<RoomProfileComponent>();
            Assert.Equal((15, RoomStateEnum.Done), (saved.Rooms[RoomIdEnum.japan].BuildStep, saved.Rooms[RoomIdEnum.japan].RoomState));
            var older = new RoomProfileComponent(
                new() { [RoomIdEnum.japan] = new(RoomIdEnum.japan, 1) { BuildStep = 15, RoomState = RoomStateEnum.GetRewards } }, RoomIdEnum.japan);
            saved.Replace(older.Merge(new(older, saved, DataSourceEnum.Remote, DataSourceEnum.Local)));

            int exp = Balance(game, GameCurrencyConsts.EXP);
            var rooms = game.Get<IRoomService>();
            rooms.TryCompleteRoom(null);
            game.Host.Run(0.5f);
            Assert.Equal((15, RoomStateEnum.Done, exp), (rooms.SelectedRoomBuildStep, rooms.CurrentRoomState, Balance(game, GameCurrencyConsts.EXP)));
        }
    }

    [Fact]
    public void AStepThatIsPaidButCanNoLongerBeBuiltIsPaidBack()
    {
        using var game = Start();
        var rooms = game.Get<IRoomService>();
        int gold = Balance(game, GameCurrencyConsts.GOLD);
        PayingMode.Instance.IsSlow = true;
        string? answer = null;
        rooms.RequestPurchaseNextBuildStep(new(() => answer = "built", _ => answer = "failed"));
        game.Host.Run(0.5f);
        Assert.Equal(gold - 57, Balance(game, GameCurrencyConsts.GOLD));

        // Meanwhile the room is shown anew.
        rooms.StartAsync();
        game.Host.Run(0.1f);
        PayingMode.Instance.Paid!();
        game.Host.Run(0.5f);
        Assert.Equal(("failed", 1, gold), (answer, rooms.SelectedRoomBuildStep, Balance(game, GameCurrencyConsts.GOLD)));
    }

    [Fact]
    public void WhatCantBePaidIsNotBuilt()
    {
        using var game = Start(gold: 0);
        Assert.Equal("built", Buy(game));
        Assert.Equal("built", Buy(game));
        Assert.Equal("failed", Buy(game));
        Assert.Equal(3, game.Get<IRoomService>().SelectedRoomBuildStep);
    }

    static RunningGame Start(IDataFolder? folder = null, int gold = 5000)
    {
        var game = new RunningGame(folder, PayingMode.Setup);
        game.Host.Run(2);
        foreach (var (currency, amount) in ((string, int)[])[(GameCurrencyConsts.GOLD, gold), (GameCurrencyConsts.KEY, 1)])
            game.Get<IGameCurrencyService>().ChangeBalance(new(currency, amount, BalanceChangeTypeEnum.Deposit, "test"));
        return game;
    }

    static string Buy(RunningGame game)
    {
        string? answer = null;
        game.Get<IRoomService>().RequestPurchaseNextBuildStep(new(() => answer = "built", _ => answer = "failed"));
        game.Host.Until(() => answer != null, "nobody answers");
        game.Host.Frames(2);
        return answer!;
    }

    static int Balance(RunningGame game, string currency) => game.Get<IGameCurrencyService>().GetBalanceValue(currency);
}
