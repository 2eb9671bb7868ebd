using Client.Gameplay.LuckyBox;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room;
using Core.UI.Buttons;
using Engine;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;

namespace Soak.Tests;

/// <summary>With few frames a second a tap may hit what is only there for a moment, and a click may begin and end between two frames.</summary>
public sealed class SlowMachineTests
{
    [Fact]
    public void AnImpatientFingerPassesOverNoRoom()
    {
        using var game = new RunningGame(isQuiet: false, pace: 1 / 10f);
        var (rooms, money) = (game.Get<IRoomService>(), game.Get<IGameCurrencyService>());
        money.ChangeBalance(new(GameCurrencyConsts.GOLD, 1_000_000, BalanceChangeTypeEnum.Deposit, "test"));
        game.Host.Run(1);
        game.Host.Tap("continue");
        var (room, state) = (rooms.CurrentRoomIndex, rooms.CurrentRoomState);
        for (int tap = 0, last = room + 3; room < last; tap++)
        {
            Assert.True(tap < 500, $"Still in room {room}");
            // A lock takes all keys there are.
            if (game.Balance("key") < 5) money.ChangeBalance(new("key", 5, BalanceChangeTypeEnum.Deposit, "test"));
            // The game asks for an opinion, and the player closes that window.
            game.Host.Element("feedback")?.Find("close")!.Get<ButtonEx>()!.ExternalClick();
            // A room has its one button here.
            game.Host.TapAt(new(Screen.Width / 2f, 0.1f * Screen.Height));
            for (int i = 0; i < 2; i++)
            {
                game.Host.Frame();
                if (rooms.CurrentRoomIndex != room) Assert.Equal(RoomStateEnum.Done, state);
                (room, state) = (rooms.CurrentRoomIndex, rooms.CurrentRoomState);
            }
        }
    }

    [Fact]
    public void AClickOpensAnEgg()
    {
        using var game = new RunningGame(pace: 1 / 6f);
        game.Host.Run(3);
        game.Get<IRewardsService>().Receive(new([new CustomActionRewardData(RewardActionTypeEnum.StartLuckyBox, 1)], "test"));
        game.Host.Run(3);
        var egg = game.Host.Scene.Objects.First(static thing => thing.Get<LuckyBoxView>() is not null && Pressable.Find(thing) is not null);
        game.Host.TapAt(Pressable.Find(egg)!.Value);
        game.Host.Run(2);
        Assert.Equal("1/3", game.Text("opened"));
    }
}
