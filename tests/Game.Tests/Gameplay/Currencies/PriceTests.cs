using Core.Logging;
using Gameplay.Currencies;
using Gameplay.Currencies.PriceTables;
using Services.Configuration;
using static Gameplay.Currencies.PriceTables.RangeByNormalizedCurve.InterpolationTypeEnum;

namespace Game.Tests.Gameplay.Currencies;

public sealed class PriceTests : IDisposable
{
    readonly EconomyGame _game = new();

    [Theory]
    [InlineData(340, 800, 10, linear, 0.3f, 470)]
    [InlineData(340, 800, 10, linear, 0.7f, 660)]
    [InlineData(340, 800, 10, linear, 1.5f, 800)]
    [InlineData(0, 100, 1, cubic, 0.5f, 50)]
    [InlineData(0, 100, 1, quadratic, 0.25f, 25)]
    [InlineData(0, 100, 0, linear, 0.5f, 50)]
    [InlineData(-900, 100, 1, linear, 0, 0)]
    [InlineData(0, float.PositiveInfinity, 1, linear, 1, int.MaxValue)]
    public void ARangedPriceFollowsItsCurve(float a, float b, int precision, RangeByNormalizedCurve.InterpolationTypeEnum curve,
        float progress, int expected) =>
        Assert.Equal(expected, new RangeByNormalizedCurve(a, b, precision, curve).Evaluate(progress));

    [Theory]
    [InlineData(0, 0, 1, 100)]
    [InlineData(1, 0, 1, 186)]
    [InlineData(5, 0, 1, 454)]
    [InlineData(2, 4, 0.5f, 100)]
    [InlineData(int.MaxValue, 0, 1, 1000)]
    public void ASmoothPriceGrowsTowardsItsCap(int level, int offset, float exponent, int expected)
    {
        _game.Configuration.Update("Economy_ParametricPrices", new ParametricPricesConfig
        {
            ParametricPrices =
            {
                ["house"] = new SmoothGrowthWithCapParametricPriceConfig
                {
                    StartPrice = 100, MaxPrice = 1000, GrowthRate = 0.1f, ExponentialFactor = exponent, Offset = offset, BalanceType = "gold",
                },
            },
        });
        Assert.Equal(expected, _game.GetPrice("House", level)?.GetSumPrice("gold"));
    }

    [Theory]
    [InlineData(10000, 4, 1500)]
    [InlineData(20000, 4, 2000)]
    [InlineData(30, 0, 4)]
    [InlineData(10, 0, 2)]
    public void APercentPriceIsAShareOfTheBalanceUpToACap(int gold, int level, int expected)
    {
        _game.Configuration.Update("Economy_PercentConfig", new PercentConfig { MaxWithdrawCount = { [1] = 300, [3] = 2000, [5] = 6000 } });
        _game.Give("gold", gold);
        _game.GoToRoom(level);
        Assert.Equal(expected, _game.Currencies.PercentService.GetWidthdrawDelta("gold", 15));
    }

    [Fact]
    public void TheFirstTableThatNamesAProductDecidesThenTheFormula()
    {
        _game.Configuration.Update("Economy_ParametricPrices", Read<ParametricPricesConfig>("""
            {"parametricPrices":{"step":{"parametricFormulaType":"NormalizedCurve","balanceId":"gold",
                "ranges":{"1":{"a":10,"b":20,"precision":1,"curve":"linear"}}}}}
            """));
        Register("""
            {"prices":{"step":{"prices":{"3":[{"cur":"gold","val":5,"type":"delta"},{"cur":"key","val":1},{"cur":"gold","val":2}]}},
                "House":{"prices":{"0":[]}}}}
            """);
        Register("""{"prices":{"step":{"prices":{"4":[{"cur":"gold","val":99,"type":"delta"}]}}}}""");

        var price = _game.GetPrice("STEP", 3, multiplier: 3)!;
        Assert.Equal([("gold", 21), ("key", 3)], price.AggregatedPrices.Select(entry => (entry.Key, entry.Value)));
        Assert.Equal((5, "5 (gold)  |  1 (key)  |  2 (gold)"), (price.FirstPriceValue, price.ToString()));
        Assert.Equal(15, Price(new Step(index: 1, progress: 0.5f, level: 4))?.GetSumPrice("gold"));

        Assert.Null(Price(new Step(index: 2, progress: 0.5f, level: 4)));
        Assert.Contains("Curve with index 2 not found.", Assert.Single(_game.Logs.At(LogslevelEnum.Error)));
        Assert.Null(_game.GetPrice("step", 4));
        Assert.Null(_game.GetPrice("house", 0));
    }

    [Theory]
    [InlineData(int.MaxValue, int.MaxValue, int.MaxValue)]
    [InlineData(int.MaxValue, -3, 0)]
    [InlineData(-5, 1, 0)]
    public void NoPriceEverPaysThePlayer(int value, int multiplier, int expected) =>
        Assert.Equal(expected, new Price([new("gold", value), new("gold", value)], multiplier).GetSumPrice("gold"));

    public void Dispose() => _game.Dispose();

    Price? Price(PurchaseRequestDescription description) => _game.Currencies.TryGetPrice(description, out var price) ? price : null;

    void Register(string table)
    {
        _game.Configuration.Values[table] = Read<LeveledPricesConfig>(table);
        _game.Currencies.RegisterPrices(new KeyedConfigProxy<LeveledPricesConfig>(table, _game.Configuration));
    }

    T Read<T>(string json)
    {
        Assert.True(_game.Json.TryDeserialize<T>(json, out var read));
        return read;
    }

    sealed class Step(int index, float progress, int level) : ParametricPurchaseRequestDescription("test")
    {
        public override int Index => index;
        public override float NormalizedCurrentToMax => progress;
        public override string GetProductId() => "step";
        public override int GetProductLevel() => level;
    }
}
