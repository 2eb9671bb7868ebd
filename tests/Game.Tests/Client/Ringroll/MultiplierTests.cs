using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.RollMultiplier;
using Game.Tests.Gameplay;
using Gameplay.Currencies;
using Services.Configuration;
using Services.Profile;

namespace Game.Tests.Client.Ringroll;

/// <summary>Which multiples of the price and the reward a player may roll for.</summary>
public sealed class MultiplierTests : IDisposable
{
    readonly EconomyGame _game = new();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(50, 0, "2 3 1 2")]
    [InlineData(2, 0, "2 1 2 1")]
    [InlineData(100, 3, "2 3 5 10 20 1")]
    [InlineData(1000, 20, "2 3 5 10 20 40 50 100 200 400 1")]
    public void TapsGoThroughWhatThePlayerMayChooseAndCanPay(int dice, int bonus, string seen)
    {
        var multipliers = Make(dice, bonus);
        Assert.Equal(seen, string.Join(' ', seen.Split(' ').Select(_ =>
        {
            multipliers.IncrementMultiplier();
            return multipliers.GetCurrentMultiplierInfo().BaseMultiplier;
        })));
    }

    [Fact]
    public void ItFallsWithTheDiceAndSurvivesAShorterList()
    {
        var multipliers = Make(100, bonus: 20);
        multipliers.TrySetMultiplierIndex(10);
        Assert.Equal(100, multipliers.GetCurrentMultiplierInfo().BaseMultiplier);
        _game.Give(GameCurrencyConsts.DICE, -98);
        multipliers.CheckThresholds();
        Assert.Equal((1, 2), (multipliers.GetCurrentMultiplierInfo().MultiplierIndex, multipliers.GetCurrentMultiplierInfo().BaseMultiplier));

        _game.Configuration.Values[nameof(RingrollProjectConfigKeyEnum.Economy_DiceMultipliers)] = new DiceMultiplierConfig { Multipliers = [1] };
        multipliers = Make(0, 0);
        multipliers.TrySetMultiplierIndex(1);
        multipliers.CheckThresholds();
        Assert.Equal(1, multipliers.GetCurrentMultiplierInfo().BaseMultiplier);
    }

    MultiplierService Make(int dice, int bonus)
    {
        if (dice > 0) _game.Give(GameCurrencyConsts.DICE, dice - _game.Currencies.GetBalanceValue(GameCurrencyConsts.DICE));
        _game.Registry.SetInt(nameof(RegistryKeyEnum.RollMaxMultiplierDeltaInt), bonus);
        return new(
            new KeyedConfigProxy<DiceMultiplierConfig>(nameof(RingrollProjectConfigKeyEnum.Economy_DiceMultipliers), _game.Configuration), _game.Currencies,
            _game.Profile, _game.Inventory);
    }
}
