using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.Chargers;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.InSlotItems;
using Client.Gameplay.Ringroll.Profile;
using Client.Gameplay.Ringroll.Rent;
using Client.Gameplay.Ringroll.Roll;
using Client.Gameplay.Ringroll.RollMultiplier;
using Client.Gameplay.RoomBuild.Room;
using Engine;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Profile;
using Services.Profile.Inventory;

namespace Game.Tests.Client.Ringroll;

/// <summary>What happens on slots in the running game.</summary>
public sealed class SlotsOnBoardTests : IDisposable
{
    readonly MemoryFolder _folder = new();
    RunningGame _game;

    public SlotsOnBoardTests()
    {
        _game = new(_folder);
        _game.Host.Run(2);
    }

    RingrollProfileComponent Profile => _game.Get<IProfileService>().GetProfileComponent<RingrollProfileComponent>();

    /// <summary>Slots on which an item is to be seen.</summary>
    int[] Shown => [.. RingrollActivity.Instance.AllSlotsWithInslot
        .Where(slot => slot.SlotContainerViewModel.InnerItemContainer!.Container is { SceneObject.ActiveInTree: true, Children.Count: > 0 })
        .Select(slot => slot.SlotIndex)];

    [Theory]
    [InlineData(0), InlineData(0.1f), InlineData(1.5f), InlineData(6)]
    public void AChargerPaysOnceWheneverTheGameEnds(float endsAfter)
    {
        var charger = _game.Get<ChargerService>();
        for (int i = 0; i < 3; i++) charger.AddSlotIndex(8, 1);
        if (endsAfter > 0)
        {
            charger.CheckChargerCompleted();
            charger.CheckChargerCompleted();
            _game.Host.Run(endsAfter);
        }
        if (endsAfter > 5) Assert.Equal(Profile.InnerItems.Keys.Order(), Shown);
        Assert.Empty(_game.Errors);

        _game.Host.Engine.Quit();
        _game.Dispose();
        _game = new(_folder);
        _game.Host.Run(8);
        Assert.Empty(Profile.Charges);
        Assert.Equal([4, 0],
            [Profile.InnerItems.Values.Count(item => item.ContentIdParsed == InSlotItemTypeEnum.Cherry1), _game.Get<ChargerService>().CurrentChargesCount]);
        Assert.Equal(Profile.InnerItems.Keys.Order(), Shown);
    }

    /// <summary>The lock can cost more keys than the steps before it give.</summary>
    [Fact]
    public void BeforeALockTheChargerGivesAKey()
    {
        var rooms = _game.Get<IRoomService>();
        Build(rooms.CurrentRoomMaxBuildStep);
        GoToRoom(1);
        Build(rooms.CurrentRoomConfig!.LastUnblockStep - 2);
        Assert.False(GivesKey());
        Build(rooms.CurrentRoomConfig.LastUnblockStep - 1);
        Assert.True(GivesKey());
        // The player looks into the finished room.
        GoToRoom(-1);
        Assert.True(GivesKey());

        void Build(int step)
        {
            Assert.True(rooms.TryChangeRoomStep(step - rooms.SelectedRoomBuildStep));
            _game.Host.Run(6);
        }

        void GoToRoom(int delta)
        {
            Assert.True(rooms.TryChangeRoomIndex(delta, null));
            _game.Host.Run(6);
        }

        bool GivesKey() => _game.Get<ChargerService>().GetChargerRewards()
            .Exists(static reward => reward is InSlotItemRewardData { ItemTypeParsed: InSlotItemTypeEnum.Key });
    }

    [Fact]
    public void AChargeIsWorthItsOwnRoll()
    {
        var charger = RingrollActivity.Instance.FieldController.GetSlotViewModel<ChargerSlotViewModel>(SlotTypeEnum.Charger)!;
        var decided = charger.GetRewards();
        // The player chooses the multiplier of the next roll while the token walks.
        _game.Get<IRollMultiplierService>().IncrementMultiplier();
        _game.Get<IRewardsService>().Receive(new(decided, "test"));
        _game.Host.Run(1);
        Assert.Equal([1], Profile.Charges);
    }

    [Fact]
    public void AFullColourShowsItsStarUntilItHasPaid()
    {
        var rents = _game.Get<IRentService>();
        foreach (int slot in (int[])[11, 12]) rents.TryIncreaseRentLevel(slot, 3);
        Assert.Equal(0, Stars());
        rents.TryIncreaseRentLevel(14, 3);
        Assert.Equal(3, Stars());
        RingrollActivity.Instance.FieldController.GetSlotViewModel(12).RiseRewardsApplied();
        Assert.Equal(0, Stars());

        int Stars() => _game.Host.Scene.Objects.Count(static thing => thing is { Name: "star", ActiveInTree: true });
    }

    [Fact]
    public void GoTellsWhatItPaysAndPercentWhatItCosts()
    {
        Assert.Equal(("GO 240", "-24"), (Words(30), Words(26)));
        _game.Get<IGameCurrencyService>().ChangeBalance(new(GameCurrencyConsts.GOLD, 300, BalanceChangeTypeEnum.Deposit, "test"));
        Assert.Equal(("GO 240", "-60"), (Words(30), Words(26)));
        _game.Get<IRoomService>().TryChangeRoomIndex(1, null);
        _game.Host.Run(5);
        Assert.Equal("GO 336", Words(30));
        ((GoSlotView)ViewOf(30)).InfoChanged.Invoke("+326400$");
        Assert.Equal("GO 326K", Words(30));

        static ISlotView ViewOf(int slot) => RingrollActivity.Instance.FieldController.GetSlotViewModel(slot).View!;

        string Words(int slot) => string.Join(' ', _game.Host.Scene.Objects.Where(thing => thing.Transform.IsWithin(((Component)ViewOf(slot)).Transform))
            .Select(static thing => thing.Get<WorldLabel>()?.Text).Where(static text => text is not null));
    }

    /// <summary>From the second visit on, challenges end by themselves when nobody plays them.</summary>
    internal static void LeaveChallengesAlone(RunningGame game)
    {
        var registry = game.Get<IProfileService>().GetProfileComponent<RegistryProfileComponent>();
        registry.SetInt(nameof(RegistryKeyEnum.TowerEntersInt), 1);
        registry.SetInt(nameof(RegistryKeyEnum.LuckyBoxEntersInt), 1);
    }

    [Fact]
    public void AutomaticRollingGoesOnThroughAllThatCanHappenUntilItIsTapped()
    {
        const float longestRoll = 60;
        RollWeights.Save(_folder, [.. Enum.GetValues<SlotTypeEnum>().Select(static kind => (kind, kind switch
        {
            SlotTypeEnum.Charger => 4,
            SlotTypeEnum.Rent or SlotTypeEnum.Chance or SlotTypeEnum.Challenge => 1,
            _ => 3,
        }))]);
        _game.Dispose();
        _game = new(_folder);
        _game.Host.Run(2);
        LeaveChallengesAlone(_game);

        var seen = new HashSet<SlotTypeEnum>();
        int rolls = 0, laid = 0, collected = 0;
        double lastRoll = _game.Host.Clock.Seconds;
        Profile.InnerSlotChanged += (_, change) => _ = change.ChangeType == InventoryChangeTypeEnum.Removed ? collected++ : laid++;
        _game.Get<IGameCurrencyService>().ChangeBalance(new(GameCurrencyConsts.DICE, 100000, BalanceChangeTypeEnum.Deposit, "test"));
        var service = _game.Get<IDiceRollService>();
        service.DiceRdollStarted += roll =>
        {
            (rolls, lastRoll) = (rolls + 1, _game.Host.Clock.Seconds);
            seen.Add(roll.DestinationSlotType);
        };
        service.SetRollLocked(true, null);
        service.RequestRollDice("test", new());
        // Which slots come is chance.
        for (int i = 0; i < 800 || i < 4000 && seen.Count < Enum.GetValues<SlotTypeEnum>().Length; i++)
        {
            _game.Host.Run(1);
            Assert.True(_game.Host.Clock.Seconds - lastRoll < longestRoll, $"roll {rolls} never ended");
        }

        Assert.True(rolls > 40 && collected > 1, $"{rolls} rolls, {laid} items laid out, {collected} collected");
        Assert.Equal(laid - collected, Profile.InnerItems.Count);
        Assert.True(_game.Get<IInventoryService>().GetCount(nameof(InSlotItemTypeEnum.Cherry1)) >= collected);
        Assert.Equal(Enum.GetValues<SlotTypeEnum>().Order(), seen.Order());

        int rolled = rolls + 1;
        _game.Host.Until(() => rolls == rolled, "the next roll has not begun", longestRoll);
        _game.Host.Run(1);
        _game.Host.Tap("roll_dice");
        _game.Host.Run(longestRoll);
        Assert.Equal(rolled, rolls);
        Assert.Empty(_game.Errors);
    }

    public void Dispose() => _game.Dispose();
}
