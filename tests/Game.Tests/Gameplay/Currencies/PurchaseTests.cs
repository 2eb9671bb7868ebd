using Core.Common;
using Core.Logging;
using Core.Registry;
using Gameplay.Currencies;
using Gameplay.Currencies.Purchases;
using Services.Debugging.RuntimeDebugs;

namespace Game.Tests.Gameplay.Currencies;

public sealed class PurchaseTests : IDisposable, ISoftPurchaseErrorHandler
{
    readonly EconomyGame _game = new();
    readonly List<string> _heard = [];

    public PurchaseTests()
    {
        _game.Give("gold", 150);
        _game.Give("key", 1);
        _game.Currencies.SoftPurchaseErrorHandler = this;
        _game.Currencies.BalanceChanged += info => _heard.Add($"{info.BalanceType} {info.Delta} {info.RequestLocationInfo}");
        _game.Currencies.PurchaseEnded += result => _heard.Add($"ended {result.IsSuccess}");
        _game.Events.Subscribe<GameCurrencyGameEvents.SoftPurchaseSuccessEvent>(
            purchase => _heard.Add($"sold for {purchase.FirstPriceValue} {purchase.FirstCurrency}"));
        _game.Events.Subscribe<GameCurrencyGameEvents.SoftPurchaseFailedEvent>(failure => _heard.Add($"not sold, {failure.FailArgs.ReasonType}"));
    }

    [Fact]
    public void APriceIsPaidCurrencyByCurrencyBeforeAnybodyHearsOfTheGoods()
    {
        Buy(new Price([new("gold", 60), new("key", 1), new("gold", 40)]));
        Assert.Equal(["gold -100 button | chair", "key -1 button | chair", "yes", "sold for 60 gold", "ended True"], _heard);
        Assert.Equal((50, 0), Purse);
    }

    [Fact]
    public void WhatIsNotCoveredTakesNothingAndLeadsToHelp()
    {
        Buy(new Price([new("gold", 100), new("key", 2)]));
        Assert.Equal(["no, NotEnough", "help with chair at button", "not sold, NotEnough", "ended False"], _heard);
        Assert.Equal((150, 1), Purse);
    }

    [Fact]
    public void WithoutAPriceNothingIsSold()
    {
        Buy(null);
        Assert.Equal(["no, NotFound", "not sold, NotFound", "ended False"], _heard);
        Assert.False(_game.Currencies.TryPurchaseByStrategy(new(new GenericRequestDescription("nothing", 0, "button"))));
        Assert.False(_game.Currencies.TryPurchaseByStrategy(null));
    }

    [Fact]
    public void ABuyerThatFailsHasPaidAndTheOthersHearOfIt()
    {
        _game.Currencies.Purchase(new("chair", new FuncPrice(() => new([new("gold", 1)])), new(() => throw new InvalidOperationException()), "button"));
        Assert.Equal(["gold -1 button | chair", "sold for 1 gold", "ended True"], _heard);
        Assert.Single(_game.Logs.At(LogslevelEnum.Exception));
    }

    [Fact]
    public void ATesterCanMakeEverythingFree()
    {
        var debug = _game.Regs.Need<IDebugService>();
        debug.IsDebugStorageOn = true;
        debug.SetBool("MakeAllPurchasesSuccess", true);
        Buy(new Price([new("gold", 1000)]));
        Assert.Equal(["yes", "sold for 1000 gold"], _heard);
        Assert.Equal((150, 1), Purse);
    }

    [Fact]
    public void ADescribedProductIsBoughtAtItsCurrentPrice()
    {
        var roll = new GenericRequestDescription("product_roll", 1, "button");
        _game.RegisterBoardPrices();
        Assert.False(_game.Currencies.IsEnough(roll, out _));
        Assert.True(_game.Currencies.TryPurchaseByStrategy(new(roll, new(null, failure => _heard.Add($"{failure.ReasonType}")))));
        Assert.Equal("NotEnough", _heard[0]);
        _game.Give("dice", 3);
        Assert.True(_game.Currencies.IsEnough(roll, out var price) && price?.GetSumPrice("dice") == 1);
        _game.Currencies.TryPurchaseByStrategy(new(roll));
        Assert.Equal(2, _game.Currencies.GetBalanceValue("dice"));
    }

    void ISoftPurchaseErrorHandler.HandleError(string requestPoint, string productId, PurchaseFailArgs failArgs, Callback? callback) =>
        _heard.Add($"help with {productId} at {requestPoint}");

    public void Dispose() => _game.Dispose();

    (int Gold, int Keys) Purse => (_game.Currencies.GetBalanceValue("gold"), _game.Currencies.GetBalanceValue("key"));

    void Buy(Price? price) => _game.Currencies.Purchase(
        new("chair", new FuncPrice(() => price), new(() => _heard.Add("yes"), failure => _heard.Add($"no, {failure.ReasonType}")), "button"));
}
