using System.Text;
using System.Text.RegularExpressions;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.Profile;
using Client.Gameplay.Ringroll.Roll;
using Core.Audio;
using Engine;
using Game.Tests.Client.Ringroll;
using Gameplay.Currencies;
using Services.Profile;
using Services.Storage.Runtime;

namespace Game.Tests.Services.Profile;

public class RestartTests
{
    [Fact]
    public void ARestartFindsEverythingAsItWasLeft()
    {
        var folder = new MemoryFolder();
        string left;
        using (var game = new RunningGame(folder))
        {
            RandomSource.Seed(3);
            game.Host.Run(3);
            var (player, dice) = (new RandomPlayer(game), game.Get<IDiceRollService>());
            // A roll may have ended in a challenge, which waits for the player.
            do
            {
                player.Play(60);
                // The dice may be rolling by themselves.
                dice.SetRollLocked(false, null);
                game.Host.Run(40);
            }
            while (dice.IsRolling);
            var board = game.Get<IProfileService>().GetProfileComponent<RingrollProfileComponent>();
            board.AddCharge(2);
            board.ReplaceInSlotItem(1, "Key", 1);
            game.Get<IProfileService>().Save(nameof(SaveProfileLocationEnum.ForceSave), "test");
            game.Host.Run(1);
            // The copy in the cloud still knows of them.
            board.ResetCharges();
            board.ClearInnerItem(1);
            game.Host.Engine.Quit();
            left = Content(game);
        }
        using var next = new RunningGame(folder);
        Assert.Equal(left, Content(next));
    }

    /// <summary>The dice that have come back meanwhile are given in one of the first frames.</summary>
    [Fact]
    public void WhoClosesTheGameWhileItStartsKeepsTheRefilledDice()
    {
        var folder = new MemoryFolder();
        DateTime tomorrow;
        using (var game = new RunningGame(folder))
        {
            game.Get<IGameCurrencyService>().ChangeBalance(new("dice", game.Balance("dice"), BalanceChangeTypeEnum.Withdraw, "test"));
            game.Host.Run(1);
            tomorrow = game.Host.Clock.UtcNow.AddDays(1);
            game.Host.Engine.Quit();
        }
        for (int frames = 1; frames <= 5; frames++)
        {
            using var game = new RunningGame(folder, time: tomorrow, pace: 0.5f / frames);
            game.Host.Engine.Quit();
        }
        using var next = new RunningGame(folder, time: tomorrow);
        Assert.Equal(40, next.Balance("dice"));
    }

    [Theory]
    [InlineData("RingrollActor", """{"type":"RingrollActor","variant":77,"slotIndex":999}""")]
    [InlineData("Ringroll",
        """{"type":"Ringroll","rents":{"999":50,"1":99,"2":-4},"charges":[-1,null],"inneritems":{"5":{"contentId":"nothing","count":-3},"6":null}}""")]
    [InlineData("Wallet",
        """{"type":"Wallet","balances":[{"balanceType":"gold","value":-500},{"balanceType":"dice","value":99999999999},{"balanceType":null},null,""]}""")]
    [InlineData("Inventory", """{"type":"Inventory","items":{"x2":{"id":"x2","count":-7},"x4":null,"speedup":"","shield":{"count":3}}}""")]
    [InlineData("Rooms", """{"type":"Rooms","rooms":{"japan":"","indian":{"buildStep":-5,"roomState":77}},"currentRoomId":99}""")]
    public void ASaveFullOfNonsenseCanBePlayed(string component, string content)
    {
        var folder = new MemoryFolder();
        folder.Write(SavedGame.FileName, Encoding.UTF8.GetBytes($$$"""{"components":{"{{{component}}}":{{{content}}}}}"""));
        using var game = new RunningGame(folder);
        game.Host.Run(3);
        Assert.DoesNotMatch("\"(variant|roomState|currentRoomId)\":\\d", game.Get<IProfileService>().GetProfileJson());
        game.Host.Tap("roll_dice");
        game.Host.Run(1);
        Assert.Equal(1, game.Get<IProfileService>().GetProfileComponent<RegistryProfileComponent>().GetInt(nameof(RegistryKeyEnum.RRRollsDoneInt), 0));
    }

    /// <summary>Killed while the dice fall, and when all has been given.</summary>
    [Theory]
    [InlineData(0.5f, 0)]
    [InlineData(20, 1)]
    public void ARollCostsItsDiceOnlyIfItsSlotHasPaid(float secondsPlayed, int price)
    {
        var folder = new MemoryFolder();
        // Some slots pay dice themselves.
        RollWeights.Save(folder, (SlotTypeEnum.Rent, 1));
        int dice;
        using (var game = new RunningGame(folder))
        {
            game.Host.Run(3);
            dice = Dice(game);
            game.Host.Tap("roll_dice");
            game.Host.Run(secondsPlayed);
        }
        for (int start = 0; start < 2; start++)
        {
            using var next = new RunningGame(folder);
            next.Host.Run(3);
            Assert.Equal(dice - price, Dice(next));
        }
    }

    [Fact]
    public void DiceRefilledWhileTheGameWasClosedOutliveAGameThatIsKilledAtOnce()
    {
        var folder = new MemoryFolder();
        using (var game = new RunningGame(folder))
        {
            game.Host.Clock.UtcNow = game.Host.Clock.UtcNow.AddHours(-3);
            game.Get<IGameCurrencyService>().ChangeBalance(new(GameCurrencyConsts.DICE, Dice(game) - 10, BalanceChangeTypeEnum.Withdraw, "test"));
            game.Host.Run(1);
            game.Host.Engine.Quit();
        }
        for (int start = 0; start < 3; start++)
        {
            using var next = new RunningGame(folder);
            next.Host.Run(0.5f);
            Assert.Equal(32, Dice(next));
        }
    }

    /// <summary>By a virus scanner or a backup, for longer than a start takes.</summary>
    [Fact]
    public void ASaveThatSomebodyHoldsIsWaitedFor()
    {
        string path = Directory.CreateTempSubdirectory("quorin").FullName;
        int gold;
        using (var game = new RunningGame(new DiskFolder(path)))
        {
            game.Host.Run(2);
            game.Get<IGameCurrencyService>().ChangeBalance(new(GameCurrencyConsts.GOLD, 3000, BalanceChangeTypeEnum.Deposit, "test"));
            gold = game.Balance(GameCurrencyConsts.GOLD);
            game.Host.Engine.Quit();
        }
        for (int start = 0; start < 2; start++)
        {
            var holder = new FileStream(Path.Combine(path, SavedGame.FileName), FileMode.Open, FileAccess.ReadWrite, FileShare.None);
            using var next = new RunningGame(new DiskFolder(path));
            next.Host.Run(0.5f);
            holder.Dispose();
            next.Host.Run(2);
            Assert.Equal(gold, next.Balance(GameCurrencyConsts.GOLD));
            next.Host.Engine.Quit();
            next.Get<IFileIOService>().Flush();
        }
        Assert.Empty(Directory.GetFiles(path, "*.damaged*"));
        Directory.Delete(path, recursive: true);
    }

    [Fact]
    public void AFolderRemovedWhileThePlayerPlaysIsThereAgainAtTheEnd()
    {
        string path = Directory.CreateTempSubdirectory("quorin").FullName, left, device;
        using (var game = new RunningGame(new DiskFolder(path)))
        {
            game.Host.Run(2);
            game.Get<IAudioService>().SetMusicMutedBy(true, AudioStateSetByEnum.BySettings);
            game.Host.Run(2);
            // Nobody can remove a folder in which something is being written.
            game.Get<IFileIOService>().Flush();
            Directory.Delete(path, recursive: true);
            game.Host.Engine.Quit();
            (left, device) = (Content(game), Device.Id);
        }
        using (var next = new RunningGame(new DiskFolder(path)))
        {
            Assert.Equal((left, device, false), (Content(next), Device.Id, next.Get<IAudioService>().IsMusicOn));
            next.Get<IFileIOService>().Flush();
        }
        Directory.Delete(path, recursive: true);
    }

    static int Dice(RunningGame game) => game.Balance(GameCurrencyConsts.DICE);

    /// <summary>The profile without what changes at every start.</summary>
    static string Content(RunningGame game) =>
        Regex.Replace(game.Get<IProfileService>().GetProfileJson(), """
            "(rev|sessionNumber|roomState)":[^,}]+
            """, "");
}
