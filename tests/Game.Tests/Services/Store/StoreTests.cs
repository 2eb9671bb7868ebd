using Engine;
using Game.Tests.Gameplay;
using Infrastructure.Stores;
using Services.JsonSerialization;
using Services.Storage.Runtime;
using Services.Store;
using Services.Store.Products;

namespace Game.Tests.Services.Store;

public sealed class StoreTests
{
    const string Dice = "com.varnholtgames.quorin.dicesa";

    readonly MemoryFolder _folder = new();
    readonly List<string> _heard = [];

    [Fact]
    public void ThePacksHoldTheirAmountsAlsoAfterATripThroughJson()
    {
        using var game = Start();
        string[] amounts =
            [.. game.Store.AllProductConfigs.Values.Select(pack => $"{pack.DefaultReward0Count} + {pack.FirstBuyRewardsInfo?.FirstReward?.Count}")];
        Assert.Equal(
        [
            "40 + 32", "120 + 80", "160 + 120", "560 + 240", "1600 + 800", "4000 + 2000",
            "1500 + 1200", "4500 + 2100", "9000 + 4500", "18000 + 7500", "60000 + 27000", "142500 + 67500",
        ], amounts);
        Assert.Equal(("1.99USD", 0f), (game.Store.GetPriceInfo(Dice).PriceString, game.Store.GetDiscount(Dice)));
        Assert.Equal(19.64f, game.Store.GetDiscount(IAPConsts.DicePacks[1]), 0.005f);

        Assert.True(game.Json.TryDeserialize<IAPProductConfigsCollection>(game.Json.Serialize(IAPConsts.IAPProducts), out var read));
        Assert.Equal((12, "USD"), (read.Configs!.Length, game.Store.GetPriceInfo(read.Configs[3].Id).PriceString[^3..]));
        Assert.Equal(50, read.Configs[5].FirstBuyRewardsInfo!.Multiplier);
        Assert.Equal("balance_gold", read.Configs[^1].DefaultReward0!.RewardId);
    }

    [Fact]
    public void TheBonusComesWithTheFirstPurchaseAndAgainAfterALongTime()
    {
        using var game = Start();
        int[] days = [0, 0, 60, 61];
        var given = new List<int>();
        foreach (int day in days)
        {
            int before = game.Currencies.GetBalanceValue("dice");
            game.Host.Clock.UtcNow = game.Host.Clock.UtcNow.AddDays(day);
            Buy(game, Dice);
            given.Add(game.Currencies.GetBalanceValue("dice") - before);
        }
        Assert.Equal([72, 40, 40, 72], given);
        Assert.Equal(["yes", "yes", "yes", "yes"], _heard);
    }

    [Fact]
    public void WhatWasPaidForIsGivenOnceWheneverTheGameEnds()
    {
        // The game ended before it heard of the payment.
        var logs = new RecordedLogs();
        var store = new LocalStore(new SimpleFileIOService(_folder, logs), new JsonParserService(logs), static _ => 1, logs);
        store.InitiatePurchase(new(new(Dice, Dice, StoreProductType.Consumable), null));

        // It ends again before it can confirm, and then once more.
        for (int run = 0; run < 3; run++)
            using (var game = Start())
            {
                game.Host.Frames(3);
                Assert.Equal(72, game.Currencies.GetBalanceValue("dice"));
                if (run == 1) game.Host.Run(3);
            }
        Assert.Equal("[]", System.Text.Encoding.UTF8.GetString(_folder.Read("store_purchases.json")!));
    }

    [Fact]
    public void EveryPurchaseThatFailsIsReportedOnce()
    {
        var store = new SlowStore();
        using var game = Start(store);
        Buy(game, "com.varnholtgames.quorin.removeads");
        game.Cloud.IsConnected = false;
        Buy(game, Dice);
        game.Cloud.IsConnected = true;
        Buy(game, Dice);
        Buy(game, Dice);
        store.Refuse();
        store.Refuse();
        Assert.Equal(["NotFound", "NoInternet", "Custom", "Custom"], _heard);
        Assert.Equal(0, game.Currencies.GetBalanceValue("dice"));
    }

    [Fact]
    public void WhoeverBoughtLatelyIsAPayingPlayer()
    {
        using var game = Start();
        using var paying = game.Conditions.CreateConditionModel(PayingPlayersConsts.PAYING_PLAYER_CONDITION);
        Assert.False(paying.IsPassed);
        Buy(game, Dice);
        Assert.True(paying.IsPassed);
        game.Host.Clock.UtcNow = game.Host.Clock.UtcNow.AddDays(31);
        Assert.False(paying.IsPassed);
    }

    EconomyGame Start(IStoreLibrary? store = null)
    {
        var game = new EconomyGame(_folder, store: store);
        game.Host.Until(() => game.Store.IsReady, "the store is closed");
        return game;
    }

    void Buy(EconomyGame game, string product) =>
        game.Store.Purchase(new(product, "test", new(() => _heard.Add("yes"), failure => _heard.Add($"{failure.ReasonType}"))));

    /// <summary>A remote store that takes its time to answer.</summary>
    sealed class SlowStore : IStoreLibrary
    {
        StoreProduct? _bought;

        public AppStoreEnum Store => AppStoreEnum.GooglePlay;
        public bool NeedsInternet => true;
        public event Action<StoreProduct>? PurchaseDelivered { add { } remove { } }
        public event Action<StoreProduct, StorePurchaseFailure>? PurchaseFailed;
        public event Action<StoreProduct>? PurchaseDeferred { add { } remove { } }

        public Task<IReadOnlyList<StoreProduct>> InitializeAsync(IReadOnlyList<StoreProductDefinition> definitions) =>
            Task.FromResult<IReadOnlyList<StoreProduct>>([.. definitions.Select(static definition => new StoreProduct(definition, null))]);

        public void InitiatePurchase(StoreProduct product) => _bought = product;
        public void ConfirmPurchase(StoreProduct purchase) { }
        public void RestoreTransactions(Action<bool> answered) { }

        public void Refuse() => PurchaseFailed?.Invoke(_bought!, new(_bought!.Definition.Id, "UserCancelled", "no"));
    }
}
