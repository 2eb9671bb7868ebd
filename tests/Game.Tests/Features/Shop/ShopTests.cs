using Core.UI.Popups;
using Features.Shop.Limits;
using Features.Shop.Products;
using Game.Tests.Gameplay;
using Gameplay.Rewards.Kinds;
using Services.Store.Products;

namespace Game.Tests.Features.Shop;

public sealed class ShopTests : IDisposable
{
    EconomyGame _game = null!;

    [Fact]
    public void TheShopHoldsTheTwelvePacksAndGivesWhatItShows()
    {
        Open([]);
        var products = _game.Shop.AllProductModels;
        Assert.Equal([.. IAPConsts.DicePacks, .. IAPConsts.GoldPacks], products.Select(product => product.Id));
        var pack = products[1];
        Assert.Equal(("4.99USD", 120), (pack.PriceInfo?.PriceString, pack.RewardCount));
        Assert.Equal(("+80<sprite name=dice>", "20%"), (pack.FirstPurchaseBonusInfo, pack.DiscountInfo?.Info));
        pack.Buy("test");
        Assert.Equal((200, false), (_game.Currencies.GetBalanceValue("dice"), pack.IsFirstPurchaseBonusAvailable));
        Assert.Equal(["popup GettingRewards"], _game.Screen.Seen);
    }

    [Theory]
    [InlineData("gold", 40, 60, 5)]
    [InlineData("gold", 101, 100, 0)]
    // Nobody can show an advertisement.
    [InlineData("ADS", 1, 100, 0)]
    public void AProductForACurrencyIsPaidAndHandedOverOrNeither(string currency, int price, int goldLeft, int keys)
    {
        Sell(new() { Id = "keys", Prices = [new(currency, price)], Rewards = [new([new BalanceRewardData("key", 5)])] }).Buy("test");
        Assert.Equal((goldLeft, keys), (_game.Currencies.GetBalanceValue("gold"), _game.Currencies.GetBalanceValue("key")));
        Assert.Equal(price > 100, _game.Screen.Popups.SingleOrDefault() is InfoPopupOpenParams { Info: "PURCHASE_NOT_ENOUGH" });
    }

    [Fact]
    public void WhatNamesNoPriceIsNoGift()
    {
        Sell(new() { Id = "keys", Prices = [], Rewards = [new([new BalanceRewardData("key", 5)])] }).Buy("test");
        Assert.Equal(0, _game.Currencies.GetBalanceValue("key"));
    }

    [Fact]
    public void ALimitHoldsUntilTheNextIntervalOfTheDay()
    {
        var product = Sell(
            new() { Id = "keys", Prices = [new("gold", 1)], Rewards = [new([new BalanceRewardData("key", 1)])] }, new LimitCountInIntervalConfig(2, 3600));
        Assert.Equal("0/2", product.RuntimeLimitInfo);
        for (int i = 0; i < 3; i++) product.Buy("test");
        Assert.Equal((2, "39:30"), (_game.Currencies.GetBalanceValue("key"), product.RuntimeLimitInfo));

        _game.Host.Clock.UtcNow = new DateTime(2030, 5, 1, 11, 0, 1);
        _game.Host.Run(1.1f);
        product.Buy("test");
        Assert.Equal((3, "1/2"), (_game.Currencies.GetBalanceValue("key"), product.RuntimeLimitInfo));
    }

    [Theory]
    [InlineData(-2 * 24 * 60, 3600, "39:29")]
    [InlineData(0, 3 * 24 * 3600, "61:39:29")]
    public void ALimitTellsTheTimeToTheNextBorderWhateverTheClockDid(int clockMovedByMinutes, int seconds, string left)
    {
        var product = Sell(
            new() { Id = "keys", Prices = [new("gold", 1)], Rewards = [new([new BalanceRewardData("key", 1)])] }, new LimitCountInIntervalConfig(1, seconds));
        product.Buy("test");
        _game.Host.Clock.UtcNow = _game.Host.Clock.UtcNow.AddMinutes(clockMovedByMinutes);
        _game.Host.Run(1.1f);
        Assert.Equal(left, product.RuntimeLimitInfo);
    }

    [Fact]
    public void ALimitCountsOnBeforeTheShopIsOpened()
    {
        Open(Catalogue(new() { Id = "keys", Prices = [new("gold", 1)] }, new LimitCountInIntervalConfig(1, 3600)));
        _game.LocalDatabase.SetInt("limit_keys", 1);
        _game.Host.Clock.UtcNow = new DateTime(2030, 5, 1, 11, 0, 1);
        _game.Host.Run(1.1f);
        Assert.False(_game.Shop.AllProductModels.Single().IsLimitReached);
    }

    [Fact]
    public void WhoeverOpensTheShopHearsWhenItIsClosed()
    {
        int closed = 0;
        Open([]);
        _game.Shop.TryOpenShop("test", new(), new(() => closed++));
        Assert.Equal(0, closed);
        _game.Screen.ClosePopup();
        Assert.Equal(1, closed);
    }

    public void Dispose() => _game.Dispose();

    void Open(Dictionary<string, object?> configuration)
    {
        _game = new(now: new DateTime(2030, 5, 1, 10, 20, 30), configuration: configuration);
        _game.Host.Until(() => _game.Shop.IsReady, "the shop is closed");
    }

    ShopProductModel Sell(SoftProductConfig product, ProductLimitConfig? limit = null)
    {
        Open(Catalogue(product, limit));
        _game.Give("gold", 100);
        return _game.Shop.AllProductModels.Single();
    }

    /// <summary>With all that a careless editor leaves in one: the first of two with the same id counts, and empty entries don't.</summary>
    static Dictionary<string, object?> Catalogue(SoftProductConfig product, ProductLimitConfig? limit) => new()
    {
        [nameof(ShopProjectConfigKeyEnum.Economy_SoftProductsConfig)] =
            new SoftProductConfigsCollection { Configs = [null!, product, new() { Id = product.Id }] },
        [nameof(ShopProjectConfigKeyEnum.ShopProducts)] = (ShopProductConfig[])[null!, new() { Id = "unknown" }, new() { Id = product.Id, Limit = limit }],
    };
}
