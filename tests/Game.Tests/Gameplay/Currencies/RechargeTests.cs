using Engine;
using Gameplay.Currencies;

namespace Game.Tests.Gameplay.Currencies;

/// <summary>Dice refill one by one, every 480 seconds, up to 40.</summary>
public sealed class RechargeTests : IDisposable
{
    const int Cycle = 480;

    readonly MemoryFolder _folder = new();
    EconomyGame _game;

    public RechargeTests() => _game = new(_folder);

    [Theory]
    [InlineData(30, 1000, 32, 440)]
    [InlineData(39, 10_000, 40, 80)]
    [InlineData(45, 10_000, 45, Cycle)]
    [InlineData(30, -5000, 30, Cycle)]
    [InlineData(30, 0, 30, Cycle)]
    public void TimeAwayIsPaidOnceUpToTheCap(int before, int secondsAway, int after, float secondsLeft)
    {
        _game.Give("dice", before);
        Restart(secondsAway);
        Assert.Equal(after, Dice);
        Assert.InRange(Recharger.ElapsedInSec, secondsLeft - 1, secondsLeft);
        for (int i = 0; i < 3; i++) SwitchAwayAndBack();
        Restart(0);
        Assert.Equal(after, Dice);
        Assert.Equal(after >= 40, Recharger.IsMaxedOut);
    }

    [Fact]
    public void ShortSessionsAddUp()
    {
        for (int i = 0; i < 8; i++)
        {
            _game.Host.Run(30);
            Restart(91);
        }
        Assert.Equal(2, Dice);
    }

    [Fact]
    public void AClockThatWasSetBackTakesNothingFromTheTimeAway()
    {
        _game.Host.Run(30);
        _game.Host.Clock.UtcNow -= TimeSpan.FromHours(2);
        _game.Host.Run(30);
        Restart(3 * Cycle);
        Assert.Equal(3, Dice);
    }

    [Fact]
    public void ACycleOfPlayPaysOneAndBeginsTheNext()
    {
        var heard = new List<float>();
        Recharger.ElapsedChanged += heard.Add;
        _game.Host.Run(Cycle - 2);
        SwitchAwayAndBack();
        Assert.Equal(0, Dice);
        _game.Host.Run(3);
        Assert.Equal(1, Dice);
        Assert.All(heard, seconds => Assert.InRange(seconds, 0, Cycle));
        Restart(Cycle - 5);
        Assert.Equal(1, Dice);
        _game.Host.Run(6);
        Assert.Equal(2, Dice);
    }

    /// <summary>Another window is in front, and nobody tells the game that the machine sleeps, or that its clock was set.</summary>
    [Theory]
    [InlineData(8 * 3600, 40)]
    [InlineData(Cycle, 2)]
    [InlineData(-3600, 1)]
    public void ACycleEndsByTheDateAndNeverPaysLessThanWasPlayed(int secondsMoved, int after)
    {
        _game.Host.Platform.Window.IsFocused = false;
        _game.Host.Run(Cycle - 20);
        _game.Host.Clock.UtcNow += TimeSpan.FromSeconds(secondsMoved);
        _game.Host.Run(21);
        Assert.Equal(after, Dice);
        SwitchAwayAndBack();
        Assert.Equal(after, Dice);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TimeAtTheCapDoesNotCount(bool isSwitchedAway)
    {
        _game.Give("dice", 40);
        _game.Host.Frames(2);
        _game.Host.Clock.Advance(10 * Cycle);
        _game.Currencies.ChangeBalance(new("dice", 5, global::Gameplay.Currencies.BalanceChangeTypeEnum.Withdraw, "test"));
        if (isSwitchedAway) SwitchAwayAndBack();
        _game.Host.Frames(2);
        Assert.Equal(35, Dice);
        Assert.InRange(Recharger.ElapsedInSec, Cycle - 1, Cycle);
        Assert.Equal(new RechargeInfo(5, false, 40), _game.Currencies.GetBalanceModel("dice")!.GetRechargeInfo());
    }

    [Fact]
    public void TheCapRisesWithThePlayer()
    {
        _game.Give("dice", 40);
        _game.Registry.SetInt("DiceRechargeMaxIndexInt", 9);
        Assert.Equal(52, Recharger.MaxValue);
        _game.Host.Run(Cycle + 1);
        Assert.Equal(41, Dice);
    }

    [Fact]
    public void ACycleThatPaysNothingSwitchesRefillingOff()
    {
        _game.Configuration.Update("Economy_BalanceRecharge", new SoftBalanceRechargeConfig { RechargeConfigs = { ["dice"] = new(Cycle, 0) } });
        _game.Host.Run(2 * Cycle);
        SwitchAwayAndBack();
        Assert.Equal(0, Dice);
    }

    public void Dispose() => _game.Dispose();

    int Dice => _game.Currencies.GetBalanceValue("dice");
    BalanceRechargerModel Recharger => _game.Currencies.GetBalanceModel("dice")!.BalanceRecharger!;

    void Restart(int secondsAway) => _game = _game.Restart(secondsAway);

    void SwitchAwayAndBack()
    {
        _game.Host.Platform.Window.IsFocused = false;
        _game.Host.Frame();
        _game.Host.Platform.Window.IsFocused = true;
        _game.Host.Frame();
    }
}
