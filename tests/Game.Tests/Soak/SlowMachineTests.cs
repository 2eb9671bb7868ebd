using System.Numerics;
using Client.Gameplay.LuckyBox;
using Client.Gameplay.RoomBuild;
using Client.Gameplay.RoomBuild.Room;
using Core.UI.Buttons;
using Engine;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;

namespace Game.Tests.Soak;

/// <summary>With few frames a second, what is there for a moment only can be pressed, and a click begins and ends between two looks.</summary>
public sealed class SlowMachineTests
{
    [Fact]
    public void AnImpatientFingerPassesOverNoRoom()
    {
        const float frame = 0.1f;
        using var game = new RunningGame(isQuiet: false);
        var (rooms, money) = (game.Get<IRoomService>(), game.Get<IGameCurrencyService>());
        money.ChangeBalance(new(GameCurrencyConsts.GOLD, 1_000_000, BalanceChangeTypeEnum.Deposit, "test"));
        game.Host.Run(1);
        game.Host.Tap("continue");
        var (room, state) = (rooms.CurrentRoomIndex, rooms.CurrentRoomState);
        for (int tap = 0, last = room + 3; room < last; tap++)
        {
            Assert.True(tap < 500, $"Still in room {room}");
            // A lock takes all there are.
            if (game.Balance("key") < 5) money.ChangeBalance(new("key", 5, BalanceChangeTypeEnum.Deposit, "test"));
            // He is asked how he likes it, and closes that at its corner.
            game.Host.Element("feedback")?.Find("close")!.Get<ButtonEx>()!.ExternalClick();
            // Where a room has its one button.
            Click(game, new(Screen.Width / 2f, 0.1f * Screen.Height), frame);
            for (int i = 0; i < 3; i++)
            {
                game.Host.Frame(frame);
                if (rooms.CurrentRoomIndex != room) Assert.Equal(RoomStateEnum.Done, state);
                (room, state) = (rooms.CurrentRoomIndex, rooms.CurrentRoomState);
            }
        }
    }

    [Fact]
    public void AClickOpensAnEgg()
    {
        using var game = new RunningGame();
        game.Get<IRewardsService>().Receive(new([new CustomActionRewardData(RewardActionTypeEnum.StartLuckyBox, 1)], "test"));
        game.Host.Run(3);
        var egg = game.Host.Scene.Objects.First(static thing => thing.Get<LuckyBoxView>() != null && Pressable.Find(thing) != null);
        Click(game, Pressable.Find(egg)!.Value, frame: 1 / 6f);
        game.Host.Run(2);
        Assert.Equal("1/3", game.Text("opened"));
    }

    static void Click(RunningGame game, Vector2 pixel, float frame)
    {
        var hand = game.Host.Platform.Devices.Next;
        hand.Pointer = pixel + Screen.InWindow.Min;
        hand.Buttons[0] = true;
        game.Host.Frame(frame);
        hand.Buttons[0] = false;
        game.Host.Frame(frame);
    }
}
