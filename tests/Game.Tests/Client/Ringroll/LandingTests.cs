using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.Dices;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.Rent;
using Client.Gameplay.Ringroll.Roll;
using Engine;
using Gameplay.Currencies;
using Services.Profile;
using Services.Profile.Inventory;

namespace Game.Tests.Client.Ringroll;

/// <summary>Whole rolls in the whole game that end on the slots where something happens to the token.</summary>
public sealed class LandingTests : IDisposable
{
    readonly MemoryFolder _folder = new();
    RunningGame _game = null!;

    public void Dispose() => _game.Dispose();

    /// <param name="destination">Where the first roll ends.</param>
    /// <param name="start">Some steps before it.</param>
    /// <param name="seen">What the player has to see then.</param>
    /// <param name="atMost">Seconds until the roll after that.</param>
    [Theory]
    [InlineData(SlotTypeEnum.Jail, 15, "jail_roll", 60)]
    [InlineData(SlotTypeEnum.Catapult, 35, "catapult_skip", 50)]
    [InlineData(SlotTypeEnum.Chance, 14, "front", 20)]
    public void AutomaticRollingGoesOnBehindWhateverHappens(SlotTypeEnum destination, int start, string seen, float atMost)
    {
        Begin(destination, start);
        int rolls = 0;
        bool wasSeen = false;
        var service = _game.Get<IDiceRollService>();
        service.DiceRdollStarted += _ => rolls++;
        service.SetRollLocked(true, null);
        Roll();
        _game.Host.Until(() =>
        {
            wasSeen |= _game.Host.Element(seen) is not null;
            return rolls == 2;
        }, "the next roll has not begun", atMost);
        Assert.True(wasSeen);
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void TheTokenFliesOutOfSightAndCanBeCalledBackForMoneyAsLongAsItFlies()
    {
        Begin(SlotTypeEnum.Catapult, 35);
        var finger = _game.Host.Element("roll_dice")!.RectTransform!.ScreenRect.Center;
        Roll();
        _game.Host.Until(() => _game.Text("time") is "00:29", "the token does not fly");
        // The roll button was here a moment ago, and an impatient finger taps on.
        for (int i = 0; i < 20; i++)
        {
            _game.Host.Run(0.25f);
            _game.Host.TapAt(finger);
        }
        Assert.Equal(1000, Balance);
        Assert.True(TokenHeight > 10);
        _game.Host.Run(0.5f);
        _game.Host.Tap("catapult_skip");
        Assert.Equal(850, Balance);
        _game.Host.Frame();
        // The panel is still on its way out.
        _game.Host.Tap("catapult_skip");
        Assert.Equal(850, Balance);
        for (int frame = 0; frame < 180; frame++, _game.Host.Frame())
            // The settings button comes back before the roll is over, but can't be pressed until then.
            Assert.False(_game.Get<IDiceRollService>().IsRolling && _game.Host.Element("open_settings") is { } settings && CanvasGroup.Allows(settings));
        Assert.True(TokenHeight < 2);
        Assert.Equal(SlotTypeEnum.Catapult, _game.Get<IRingrollActivity>().GetCurrentSlotViewModel().SlotType);
        Assert.False(_game.Get<IDiceRollService>().IsRolling);
        Assert.Empty(_game.Errors);
    }

    [Theory]
    [InlineData(SlotTypeEnum.Jail, 15, "jail_pay")]
    [InlineData(SlotTypeEnum.Catapult, 35, "catapult_skip")]
    public void APanelSaysWhatWasPaidUntilItHasLeft(SlotTypeEnum destination, int start, string pay)
    {
        // So many dice are never all equal.
        _folder.WriteConfig("JailViewConfig", """{"dicesCount":9}""");
        Begin(destination, start);
        Roll();
        _game.Host.Until(() => _game.Host.Element(pay) is { } button && CanvasGroup.Allows(button), "there is nothing to pay", 60);
        _game.Host.Run(1.5f);
        _game.Host.Tap(pay);
        _game.Host.Run(0.1f);
        Assert.Equal(850, Balance);
        Assert.StartsWith("150<", _game.Text("amount"));
    }

    [Theory]
    [InlineData(SlotTypeEnum.Jail, 15, "jail_roll")]
    [InlineData(SlotTypeEnum.Catapult, 35, "catapult_skip")]
    [InlineData(SlotTypeEnum.Chance, 14, "front")]
    public void WhoClosesTheGameThereFindsEverythingAsItWasAndCanRoll(SlotTypeEnum destination, int start, string seen)
    {
        Begin(destination, start);
        Roll();
        _game.Host.Until(() => _game.Host.Element(seen) is not null, "the token has not arrived");
        _game.Host.Run(2);
        string has = Possessions;
        _game.Host.Engine.Quit();
        _game.Dispose();

        _game = new(_folder);
        _game.Host.Run(3);
        Assert.Equal(has, Possessions);
        Assert.Equal(destination, _game.Get<IRingrollActivity>().GetCurrentSlotViewModel().SlotType);
        Assert.Equal(DiceViewTypeEnum.standard, _game.Get<IProfileService>().GetProfileComponent<DiceProfileComponent>().ViewType);
        // The cage is closed again only when the token has left.
        var bars = _game.Host.Scene.Objects.First(static thing => thing.Name == "bars").Transform;
        Assert.Equal(destination == SlotTypeEnum.Jail, bars.LocalPosition.Y < -0.5f);
        int rolls = 0;
        _game.Get<IDiceRollService>().DiceRdollStarted += _ => rolls++;
        _game.Host.Tap("roll_dice");
        _game.Host.Run(1);
        Assert.Equal(1, rolls);
    }

    /// <param name="shields">Left of two. One goes only where it protects.</param>
    [Theory]
    [InlineData(SlotTypeEnum.Rent, 0, 2)]
    [InlineData(SlotTypeEnum.Jail, 15, 1)]
    public void ARollUsesUpOneOfEachBooster(SlotTypeEnum destination, int start, int shields)
    {
        Begin(destination, start);
        var inventory = _game.Get<IInventoryService>();
        string[] boosters = ["x2", "speedup", "shield"];
        foreach (string booster in boosters) inventory.TryChangeItemCount(booster, 2, out _, "test");
        RollToTheEnd();
        _game.Host.Run(1);
        Assert.Equal([1, 1, shields], boosters.Select(booster => (int)inventory.GetCount(booster)));
        Assert.Null(_game.Host.Element("jail_roll"));
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void AColourFullOfHousesPaysExperienceForEachOfItsSlots()
    {
        Begin(SlotTypeEnum.Rent, 0);
        var rents = _game.Get<IRentService>();
        foreach (var colour in Enum.GetValues<RentGroupEnum>()) rents.SetAllRentsByGroup(colour, rents.MaxRentLevel);
        int before = _game.Balance(GameCurrencyConsts.EXP);
        RollToTheEnd();
        var landed = (RentSlotViewModel)_game.Get<IRingrollActivity>().GetCurrentSlotViewModel();
        Assert.Equal(before + rents.GetRentSlotsCount(landed.RentGroup), _game.Balance(GameCurrencyConsts.EXP));
        Assert.Equal((1030, 0), (Balance, rents.GetRentValue(landed.SlotIndex)));
    }

    int Balance => _game.Balance(GameCurrencyConsts.GOLD);
    string Possessions => string.Join(", ", _game.Get<IInventoryService>().AllItems.Values.Select(item => $"{item.Count} {item.Id}").Order()
        .Append($"{Balance} gold").Append($"{_game.Balance(GameCurrencyConsts.DICE)} dice"));
    float TokenHeight => _game.Get<IRingrollActivity>().ActorViewController.ActorContainerView.CenterContainer.Position.Y;

    void Begin(SlotTypeEnum destination, int start)
    {
        RollWeights.Save(_folder, (destination, 1000000), (SlotTypeEnum.Rent, 1));
        _game = new(_folder);
        _game.Host.Run(3);
        _game.Get<IProfileService>().GetProfileComponent<RingrollActorProfileComponent>().SlotIndex = start;
        var currencies = _game.Get<IGameCurrencyService>();
        currencies.ChangeBalance(new(GameCurrencyConsts.DICE, 100, BalanceChangeTypeEnum.Deposit, "test"));
        currencies.ChangeBalance(new(GameCurrencyConsts.GOLD, 1000 - Balance, BalanceChangeTypeEnum.Deposit, "test"));
    }

    void Roll() => _game.Get<IRingrollActivity>().RequestRollDice("test", new());

    void RollToTheEnd()
    {
        Roll();
        _game.Host.Run(1);
        _game.Host.Until(() => !_game.Get<IDiceRollService>().IsRolling, "the roll does not end");
    }
}
