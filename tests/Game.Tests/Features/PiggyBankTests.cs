using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.Roll;
using Core.Events;
using Features.PiggyBank;
using Gameplay.Conditions;
using Services.Profile;
using Services.Storage.Runtime;

namespace Game.Tests.Features;

public sealed class PiggyBankTests
{
    [Theory]
    [InlineData(0, 1, 1)]
    [InlineData(10, 1, 11)]
    [InlineData(10, 3, 12)] // halves go to the even neighbour
    [InlineData(10, 5, 12)]
    [InlineData(10, 7, 14)]
    [InlineData(479, 100, 480)]
    [InlineData(0, int.MaxValue, 480)]
    public void EachRollFillsTheBankByItsMultiplier(int before, int multiplier, int after)
    {
        var prize = ((PiggyBankConfig)PiggyBankConsts.DEFAULT_CONFIGS[nameof(PiggyBankProjectConfigKeyEnum.Economy_PiggyBankConfig)]!).PrizeDescriptions[0];
        Assert.Equal(after, prize.Fill(before, multiplier));
        Assert.Equal(after + 500, (prize with { MinValue = after + 500 }).Fill(before, multiplier));
    }

    [Fact]
    public void ThePigOnTheBoardGrowsWithTheRollsAndAnEmptyOneSellsNothing()
    {
        using var game = new RunningGame();
        game.Host.Run(3);
        game.Host.Tap("piggy bank");
        game.Host.Run(1);
        Assert.True(game.Shows("Still hungry"));
        Assert.Null(game.Host.Element("buy"));
        game.Host.Tap("close");
        game.Host.Run(1);

        var bank = game.Get<IPiggyBankService>();
        using var isWorthwhile = game.Get<IGameConditionsService>().CreateConditionModel(
            new PiggyBankRewardCountReachedConditionConfig(20, CompareTypeEnum.GEQUAL));
        int passed = 0;
        isWorthwhile.ConditionPassed += () => passed++;
        Roll(21);
        Assert.Equal((21, 2), (bank.MainRewardCount, passed));
        Assert.True(game.Shows("+21"));
        game.Host.Tap("piggy bank");
        game.Host.Run(1);
        Assert.Equal("$2.99", game.Text("price"));

        game.Host.Tap("buy");
        game.Host.Run(3);
        Assert.Equal(0, bank.MainRewardCount);
        game.Host.Tap("piggy bank");
        game.Host.Run(1);
        Assert.Null(game.Host.Element("card"));
        game.Host.Tap("close");
        game.Host.Run(1);
        Roll(2);
        game.Host.Tap("piggy bank");
        game.Host.Run(1);
        Assert.Equal("+2", game.Text("count"));
        Assert.Equal(1, game.Host.Element("card")!.Transform.LocalScale.X);
        Assert.Empty(game.Errors);

        static void Roll(int times)
        {
            for (int i = 0; i < times; i++)
                EventBus.Instance.Fire(new DiceRollGameEvents.DiceRollStartEvent(new([1], [0, 1], new(0, 1, 1), null, "", SlotTypeEnum.Go, SlotTypeEnum.Go)));
        }
    }

    [Fact]
    public void TheNewerBankIsKeptAsAWhole()
    {
        PiggyBankProfileComponent older = new(), newer = new();
        older.SetCollectedValue("dice", 300);
        older.SetCollectedValue("gold", 5);
        newer.SetCollectedValue("dice", 100);
        newer.SetCollectedValue("key", 1);
        newer.ResetCollectedValues();
        foreach (var (a, b) in (ReadOnlySpan<(ProfileComponent, ProfileComponent)>)[(older, newer), (newer, older)])
            Assert.Equal(
                [new("dice", 0), new("key", 0)],
                ((PiggyBankProfileComponent)a.Merge(new(a, b, DataSourceEnum.Remote, DataSourceEnum.Current))).CollectedRewards);
    }
}
