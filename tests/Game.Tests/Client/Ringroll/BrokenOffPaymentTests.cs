using System.Text.RegularExpressions;
using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.Profile;
using Client.Gameplay.Ringroll.Rent;
using Client.Gameplay.Ringroll.Roll;
using Engine;
using Features.GameTasks;
using Game.Tests.Services.Profile;
using Gameplay.Currencies;
using Services.Profile;
using Services.Profile.Inventory;

namespace Game.Tests.Client.Ringroll;

public class BrokenOffPaymentTests
{
    /// <summary>In whichever frame of a roll the game ends, the next start finds that its slot has paid completely or not at all.</summary>
    /// <param name="isClosed">True when the game is closed and saves; false when it is killed.</param>
    /// <param name="item">What lies on the slot. The player needs no more keys, so a key turns into gold or dice.</param>
    [Theory]
    [InlineData(SlotTypeEnum.Rent, 35, true), InlineData(SlotTypeEnum.Rent, 35, false)]
    [InlineData(SlotTypeEnum.Go, 25, true), InlineData(SlotTypeEnum.Market, 5, true), InlineData(SlotTypeEnum.Chance, 14, true)]
    [InlineData(SlotTypeEnum.Chance, 14, true, "Key")]
    public void ASlotPaysOnceWheneverTheGameEnds(SlotTypeEnum destination, int start, bool isClosed, string item = "Candy1")
    {
        var disk = new MemoryFolder();
        RollWeights.Save(disk, (destination, 1));
        var saves = new Dictionary<string, byte[]>();
        string unpaid, paid;
        using (var game = new RunningGame(disk))
        {
            game.Host.Run(3);
            Prepare(game, start, item);
            unpaid = Possessions(game);
            game.Get<IRingrollActivity>().RequestRollDice("test", new());
            game.Host.Until(() => game.Get<IDiceRollService>().IsRolling, "no roll");
            game.Host.Until(() =>
            {
                var profile = game.Get<IProfileService>();
                if (isClosed) profile.Save(nameof(SaveProfileLocationEnum.AppPaused), "test");
                byte[] save = disk.Read(SavedGame.FileName)!;
                // Saves that differ only in their revision count as one.
                saves.TryAdd(isClosed ? Regex.Replace(profile.GetProfileJson(), "\"rev\":\\d+", "") : Convert.ToHexString(save), save);
                return !game.Get<IDiceRollService>().IsRolling;
            }, "the roll goes on and on");
            paid = Possessions(game);
            Assert.Empty(game.Errors);
        }

        Assert.NotEqual(unpaid, paid);
        string[] found = [.. saves.Values.Select(Restart)];
        Assert.Equal([unpaid, paid], found.Distinct());
    }

    [Fact]
    public void ALandingCountsForTheTasksAlsoWhenTheGameIsClosedAtOnce()
    {
        const string task = "ArriveAtSlotRent";
        var disk = new MemoryFolder();
        RollWeights.Save(disk, (SlotTypeEnum.Rent, 1));
        using (var game = new RunningGame(disk))
        {
            game.Host.Run(3);
            Day(game).Data.Tasks = new() { [task] = new() { TaskId = task, State = GameTaskStateEnum.InProgress } };
            int gold = game.Balance(GameCurrencyConsts.GOLD);
            game.Host.Tap("roll_dice");
            game.Host.Until(() => game.Balance(GameCurrencyConsts.GOLD) > gold, "nothing is paid");
            game.Host.Engine.Quit();
        }

        using var next = new RunningGame(disk);
        next.Host.Run(1);
        Assert.Equal(1, Day(next).GetReceivedRewardPointsCount(task));

        static TasksGroupModel Day(RunningGame game) => game.Get<IGameTasksService>().GetGroupModel(GameTaskGroupEnum.Day)!;
    }

    static void Prepare(RunningGame game, int start, string item)
    {
        var profile = game.Get<IProfileService>();
        profile.GetProfileComponent<RingrollActorProfileComponent>().SlotIndex = start;
        game.Get<IInventoryService>().TryChangeItemCount("x2", 1, out _, "test");
        game.Get<IGameCurrencyService>().ChangeBalance(new(GameCurrencyConsts.KEY, 50, BalanceChangeTypeEnum.Deposit, "test"));
        var board = profile.GetProfileComponent<RingrollProfileComponent>();
        foreach (var slot in game.Get<IRingrollActivity>().FieldController.SlotContainerViewModels.Select(container => container.SlotViewModel))
        {
            if (slot.SlotType is SlotTypeEnum.Rent) board.SetRentValue(slot.SlotIndex, game.Get<IRentService>().MaxRentLevel);
            if (slot.SlotType is SlotTypeEnum.Rent or SlotTypeEnum.Go or SlotTypeEnum.Chance) board.ReplaceInSlotItem(slot.SlotIndex, item, 1);
        }
        game.Host.Run(1);
    }

    static string Restart(byte[] save)
    {
        var disk = new MemoryFolder();
        disk.Write(SavedGame.FileName, save);
        using var game = new RunningGame(disk);
        game.Host.Run(1);
        return Possessions(game);
    }

    static string Possessions(RunningGame game)
    {
        var currencies = game.Get<IGameCurrencyService>();
        var board = game.Get<IProfileService>().GetProfileComponent<RingrollProfileComponent>();
        string[] balances = [GameCurrencyConsts.GOLD, GameCurrencyConsts.DICE, GameCurrencyConsts.EXP, GameCurrencyConsts.KEY];
        return string.Join(", ", [
            .. balances.Select(currency => $"{currencies.GetBalanceValue(currency)} {currency}"),
            .. game.Get<IInventoryService>().AllItems.Values.Select(static item => $"{item.Count} {item.Id}").Order(),
            $"items on {string.Join(' ', board.InnerItems.Keys.Order())}",
            $"houses {string.Concat(Enumerable.Range(0, 40).Select(board.GetRentValue))}"]);
    }
}
