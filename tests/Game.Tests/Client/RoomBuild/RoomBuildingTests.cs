using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room;
using Engine;
using Gameplay.Currencies;
using Gameplay.Rewards.Kinds;

namespace Game.Tests.Client.RoomBuild;

public sealed class RoomBuildingTests
{
    [Fact]
    public void AStepIsPaidBuiltAndShown()
    {
        using var game = Enter(step: 1);
        Assert.Equal(("1/15", "1", "Tea house"), (game.Text("steps"), game.Text("room index"), game.Text("room name")));
        Assert.Equal("japan_doors_broken", Shown(game, 2));
        Assert.True(HasFlag(game, 2));
        int gold = Balance(game, "gold"), price = (int)game.Get<IRoomService>().GetCurrentRoomNextStepPrice()!.FirstPriceValue;

        game.Host.Tap("build");
        game.Host.Run(3);
        Assert.Equal((2, gold - price), (game.Get<IRoomService>().SelectedRoomBuildStep, Balance(game, "gold")));
        Assert.Equal(("japan_doors_ready", "2/15"), (Shown(game, 2), game.Text("steps")));
        Assert.False(HasFlag(game, 2));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void WhoLacksTheGoldBuildsNothing()
    {
        using var game = Enter(step: 1, gold: 1);
        game.Host.Tap("build");
        game.Host.Run(2);
        Assert.Equal((1, "japan_doors_broken"), (game.Get<IRoomService>().SelectedRoomBuildStep, Shown(game, 2)));
    }

    /// <summary>From before the lock to the room's rewards.</summary>
    [Fact]
    public void TheRoomIsUnlockedFinishedAndPaidFor()
    {
        using var game = Enter(step: 13, keys: 5);
        var rooms = game.Get<IRoomService>();

        game.Host.Tap("build");
        game.Host.Run(4);
        // What the lock does not need is lost.
        Assert.Equal((14, 0), (rooms.SelectedRoomBuildStep, Balance(game, "key")));

        game.Host.Tap("build");
        game.Host.Run(3);
        Assert.Equal((15, RoomStateEnum.GetRewards), (rooms.SelectedRoomBuildStep, rooms.CurrentRoomState));

        var reward = Assert.IsType<BalanceRewardData>(rooms.GetRoomRewards(RoomIdEnum.japan)[^1]);
        int before = Balance(game, reward.BalanceType);
        game.Host.Tap("complete");
        game.Host.Run(0.2f);
        // All of it at once: the player may leave while it still flies.
        Assert.Equal(RoomStateEnum.Done, rooms.CurrentRoomState);
        Assert.Equal(before + reward.Count, Balance(game, reward.BalanceType));
        game.Host.Run(6);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void ATapOnTheLockTellsHowToOpenIt()
    {
        using var game = Enter(step: 5);
        var room = game.Get<IRoomService>().GetRoomViewModel(RoomIdEnum.japan)!;
        game.Host.TapWorld(room.GetItemViewModel(14)!.AttentionPointCoords + System.Numerics.Vector3.UnitY);
        game.Host.Run(0.3f);
        Assert.Contains(game.Host.Scene.Objects, thing => thing.Get<Label>()?.Text.Contains("Collect keys") == true);
    }

    static RunningGame Enter(int step, int gold = 100000, int keys = 0)
    {
        var game = new RunningGame();
        game.Host.Run(2.5f);
        var currencies = game.Get<IGameCurrencyService>();
        foreach (var (currency, amount) in ((string, int)[])[("gold", gold), ("key", keys)])
        {
            currencies.ChangeBalance(new(currency, 0, BalanceChangeTypeEnum.SetZero, "test"));
            currencies.ChangeBalance(new(currency, amount, BalanceChangeTypeEnum.Deposit, "test"));
        }
        if (step > 1) game.Get<IRoomService>().TryChangeRoomStep(step - 1);
        RoomBuildActivity.Instance.SetActiveAsync(true).Forget();
        game.Host.Run(1.5f);
        return game;
    }

    static int Balance(RunningGame game, string currency) => game.Get<IGameCurrencyService>().GetBalanceValue(currency);

    /// <summary>The template of the look that stands at the step's place.</summary>
    static string Shown(RunningGame game, int step) =>
        Assert.Single(Place(game, step).Find("item")!.Transform.Children, item => item.Position.Y < 100).SceneObject.Name;

    static bool HasFlag(RunningGame game, int step) => Place(game, step).Find("room_item_flag")!.ActiveInTree;
    static SceneObject Place(RunningGame game, int step) => game.Host.Scene.Objects.First(thing => thing.Name == $"step_{step}");
}
