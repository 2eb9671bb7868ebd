using Client.Gameplay.Ringroll.ChanceCards;
using Client.Gameplay.Ringroll.ChanceCards.Popup;
using Client.Gameplay.Ringroll.Speedups;
using Core.Common;
using Core.Probabilities;
using Engine;
using Game.Tests.Gameplay;
using Gameplay.Conditions;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Profile.Inventory;

namespace Game.Tests.Client.Ringroll;

public sealed class ChanceCardsTests : IDisposable
{
    const string Only = "only";

    EconomyGame _game = new();
    int _ended;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void ACardGivesWhatWasDrawnOnceEvenIfTheGameEndsInFrontOfIt()
    {
        Start(new BalanceRewardData("dice", 2));
        Land(multiplier: 3);
        Assert.Equal(6, _game.Currencies.GetBalanceValue("dice"));
        Assert.Equal(0, _ended);
        _game.Screen.ClosePopup();
        Assert.Equal(["popup OpenCard", "tooltip +6<sprite name=dice>", "fly 6 balance_dice to dice"], _game.Screen.Seen);
        Assert.Equal((1, 6), (_ended, _game.Currencies.GetBalanceValue("dice")));

        Land(multiplier: 1);
        _game = _game.Restart(1);
        Assert.Equal(8, _game.Currencies.GetBalanceValue("dice"));
    }

    [Fact]
    public void ASpeedupClosesLaterCardsSoonerAndNotTheOneThatGivesIt()
    {
        Start(new InventoryRewardData("speedup", 4));
        Land(multiplier: 1);
        Land(multiplier: 1);
        float[] delays = [.. _game.Screen.Popups.Cast<OpenCardOpenParams>().Select(card => card.SkipDelay)];
        Assert.Equal(3, delays[0]);
        Assert.Equal(3 / 2.4f, delays[1], 3);
    }

    [Fact]
    public void ARollGoesOnWhenThereIsNoCardToDrawOrToShow()
    {
        Start(new InventoryRewardData("speedup", 1));
        _game.Screen.CanOpenPopups = false;
        Land(multiplier: 1);
        Assert.Equal((1, 1), (_ended, (int)_game.Inventory.GetCount("speedup")));

        _game.Configuration.Update(Only, new ChanceCardsProbabilitiesConfig(new([new(1, ChanceCardTypeEnum.shield)])));
        Land(multiplier: 1);
        Assert.Equal(2, _ended);
    }

    /// <summary>The x2 card gives this; the shield card, though much likelier, has nothing to give.</summary>
    void Start(RewardEntity reward)
    {
        _game.Configuration.Values[Only] = new ChanceCardsProbabilitiesConfig(new([new(1, ChanceCardTypeEnum.x2), new(1000, ChanceCardTypeEnum.shield)]));
        _game.Configuration.Values[nameof(ChanceCardConfigKeyEnum.Economy_ChanceCards)] = new ChanceCardsConfig(
            new ConditionedConfig(Only, []), new() { [ChanceCardTypeEnum.x2] = new(new([new ProbabilityData<RewardEntity[]>(1, [reward])])) }, 3);
        new SpeedupInitializer(_game.Regs, _game.Logs).InstallStep0();
        new ChanceCardsInitializer(_game.Regs, _game.Logs).InstallStep0();
    }

    void Land(int multiplier) => _game.Rewards.Receive(new(
        [new CustomActionRewardData(RewardActionTypeEnum.OpenChanceCard, multiplier, new Callback(() => _ended++, _ => _ended++))], "Chance"));
}

public sealed class ChanceCardPopupTests
{
    [Fact]
    public void TheCardClosesByItselfOrByATapAndItsPrizeIsThere()
    {
        using var game = new RunningGame();
        int ended = 0;
        Land();
        game.Host.Run(1);
        Assert.NotNull(game.Host.Element("front"));
        game.Host.Run(2.5f);
        Assert.Equal(1, ended);
        Assert.Null(game.Host.Element("front"));

        Land();
        // A finger that still taps to roll must not take a card that the player hasn't seen yet.
        game.Host.Run(0.6f);
        game.Host.Tap("background");
        game.Host.Run(0.4f);
        Assert.Equal(1, ended);
        game.Host.Tap("background");
        Assert.Equal(2, ended);
        Assert.NotEmpty(game.Get<IInventoryService>().AllItems);

        void Land() => game.Get<IRewardsService>().Receive(new(
            [new CustomActionRewardData(RewardActionTypeEnum.OpenChanceCard, 1, new Callback(() => ended++))], "Chance"));
    }

    [Theory]
    [InlineData("dices", "50/40", "5[24]/40")]
    [InlineData("speedup", "", "4")]
    public void WhatTheCardGivesIsSeenOnlyWhenItIsTaken(string card, string before, string after)
    {
        var folder = new MemoryFolder();
        folder.WriteConfig("Economy_ChanceCards_Welcome", $$$"""{"probabilities":{"probabilities":[{"probability":1,"value":"{{{card}}}"}]}}""");
        using var game = new RunningGame(folder);
        game.Host.Run(2);
        game.Get<IRewardsService>().Receive(new([new CustomActionRewardData(RewardActionTypeEnum.OpenChanceCard, 1)], "Chance"));
        game.Host.Run(1);
        Assert.Equal(before, Counter());
        game.Host.Tap("background");
        game.Host.Run(3);
        Assert.Matches($"^{after}$", Counter());

        string Counter() => game.Host.Element(card == "dices" ? "dice" : card)?.GetInChildren<Label>()?.Text ?? "";
    }
}
