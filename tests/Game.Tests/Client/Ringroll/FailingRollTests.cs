using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.Roll;
using Client.Gameplay.Ringroll.Roll.DiceCalculations;
using Client.Gameplay.Ringroll.RollMultiplier;
using Core.Common;
using Core.Registry;
using Game.Tests.Gameplay;
using Gameplay.Currencies;
using Services.Configuration;
using Services.Debugging.RuntimeDebugs;
using Services.Profile;

namespace Game.Tests.Client.Ringroll;

public sealed class FailingRollTests : IDisposable
{
    readonly EconomyGame _game = new();
    readonly List<string> _heard = [];

    public FailingRollTests()
    {
        ProfileComponentRegistry.Register<RingrollActorProfileComponent>();
        _game.RegisterBoardPrices();
        _game.Give(GameCurrencyConsts.DICE, 1);
    }

    [Fact]
    public void ARollThatCannotBeDecidedGivesTheDiceBack()
    {
        var service = Make(new Rolls(() => throw new InvalidOperationException("no slots")));
        service.SetRollLocked(true, null);
        Assert.True(service.IsRollLockAvailable);
        Roll(service);
        Assert.Equal(["Unknown"], _heard);
        Assert.Equal((1, 0), (_game.Currencies.GetBalanceValue(GameCurrencyConsts.DICE), Slot));
        Assert.False(service.IsRolling || service.IsAutorollLocked);
    }

    [Fact]
    public void ARollThatCannotBeShownCountsAndEnds()
    {
        var service = Make(new Rolls(() => new([3, 4], [0, 1, 2, 3, 4, 5, 6, 7], new(0, 1, 1), null, "Rent", SlotTypeEnum.Go, SlotTypeEnum.Rent)));
        service.DiceRdollStarted += _ => throw new InvalidOperationException("a curious listener");
        service.DiceRollEnded += () => throw new InvalidOperationException("another one");
        Roll(service);
        Assert.Equal(["rolled"], _heard);
        Assert.Equal((0, 7), (_game.Currencies.GetBalanceValue(GameCurrencyConsts.DICE), Slot));
        Assert.Equal(1, _game.Registry.GetInt(nameof(RegistryKeyEnum.RRRollsDoneInt), 0));

        Assert.False(service.IsRollLockAvailable);
        Roll(service);
        Assert.Equal(["rolled", "NotEnough"], _heard);
        Assert.Equal(7, Slot);
        Assert.False(service.IsRolling);
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void OnlyDiceThatWerePaidComeBackFromABrokenOffRoll(bool isFree)
    {
        var debug = _game.Regs.Need<IDebugService>();
        debug.IsDebugStorageOn = true;
        debug.SetBool(GameCurrencyService.MakeAllPurchasesSuccess, isFree);
        var service = Make(new Rolls(() => new([3, 4], [0, 7], new(0, 1, 1), null, "Rent", SlotTypeEnum.Go, SlotTypeEnum.Rent)));
        service.DiceRdollStarted += _ => service.GiveBackBrokenOffRoll();
        Roll(service);
        Assert.Equal(1, _game.Currencies.GetBalanceValue(GameCurrencyConsts.DICE));
    }

    int Slot => _game.Profile.GetProfileComponent<RingrollActorProfileComponent>().SlotIndex;

    void Roll(DiceRollService service) =>
        service.PurchaseRollDice("test", new Callback(() => _heard.Add("rolled"), fail => _heard.Add(fail.ReasonType.ToString())));

    /// <summary>A service without a board.</summary>
    DiceRollService Make(IRollInfoProvider rolls)
    {
        var multipliers = new MultiplierService(
            Config<DiceMultiplierConfig>(RingrollProjectConfigKeyEnum.Economy_DiceMultipliers), _game.Currencies, _game.Profile, _game.Inventory);
        return new(
            rolls, null!, null!, Config<DiceRollConfig>(RingrollProjectConfigKeyEnum.DiceRoll), multipliers, _game.Currencies, _game.Profile, _game.Screen,
            _game.Events, _game.Logs);
    }

    KeyedConfigProxy<T> Config<T>(RingrollProjectConfigKeyEnum key) => new(key.ToString(), _game.Configuration);

    public void Dispose() => _game.Dispose();

    sealed class Rolls(Func<DiceRollInfo> generate) : IRollInfoProvider
    {
        public DiceRollInfo GenerateRollInfo(int startSlotIndex, int diceCount, DiceRollSelectionEnum selectionType) => generate();
    }
}
