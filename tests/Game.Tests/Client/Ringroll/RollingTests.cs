using System.Numerics;
using Client.Gameplay;
using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.Actor;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.Profile;
using Client.Gameplay.Ringroll.Rent;
using Client.Gameplay.Ringroll.Roll;
using Core.Cameras;
using Core.Events;
using Engine;
using Gameplay.Currencies;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Analytics;
using Services.Commands;
using Services.Commands.Server;
using Services.Profile;
using Services.Profile.Inventory;

namespace Game.Tests.Client.Ringroll;

/// <summary>Rolls in the whole game.</summary>
public sealed class RollingTests : IDisposable
{
    readonly MemoryFolder _disk = new();
    RunningGame _game = null!;
    double _rollSeconds;

    IRingrollActivity Board => _game.Get<IRingrollActivity>();
    IDiceRollService Rolls => _game.Get<IDiceRollService>();
    IGameCurrencyService Currencies => _game.Get<IGameCurrencyService>();
    IInventoryService Inventory => _game.Get<IInventoryService>();
    RingrollActorProfileComponent Token => _game.Get<IProfileService>().GetProfileComponent<RingrollActorProfileComponent>();
    int RollsDone => _game.Get<IProfileService>().GetProfileComponent<RegistryProfileComponent>().GetInt(nameof(RegistryKeyEnum.RRRollsDoneInt), 0);
    int Dice => Currencies.GetBalanceValue(GameCurrencyConsts.DICE);
    int Gold => Currencies.GetBalanceValue(GameCurrencyConsts.GOLD);

    [Fact]
    public void AHundredRollsEndAndTheBooksAgree()
    {
        Start();
        Currencies.ChangeBalance(new(GameCurrencyConsts.DICE, 1000, BalanceChangeTypeEnum.Deposit, "test"));
        var books = new Dictionary<string, int> { [GameCurrencyConsts.DICE] = Dice, [GameCurrencyConsts.GOLD] = Gold };
        EventBus.Instance.Subscribe<RewardEvents.RewardReceivedEvent>(given =>
        {
            foreach (var reward in given.Rewards.OfType<BalanceRewardData>())
                if (books.ContainsKey(reward.BalanceType)) books[reward.BalanceType] += reward.Count;
        });
        Currencies.PurchaseEnded += purchase =>
        {
            if (purchase is { IsSuccess: true, Price: { } price })
                foreach (string currency in books.Keys) books[currency] -= price.GetSumPrice(currency);
        };
        DiceRollInfo? last = null;
        EventBus.Instance.Subscribe<DiceRollGameEvents.DiceRollEndEvent>(roll => last = roll.DiceRollInfo);
        SlotsOnBoardTests.LeaveChallengesAlone(_game);

        for (int i = 0; i < 100; i++)
        {
            bool isInHurry = Inventory.GetCount("speedup") > 0;
            Assert.Equal(CommandResult.Success, Roll());
            Assert.Equal(Token.SlotIndex, last!.LastIndex);
            if (last.DestinationSlotType != SlotTypeEnum.Rent || last.Rewards!.Count > 1 || isInHurry) continue;
            // The dice, the steps, the slot's joy, and the flight of the reward.
            Assert.Equal(3.9 + 0.2 * last.DiceNumbersTotal, _rollSeconds, 0.15);
            AssertTokenStandsOn(last.LastIndex);
        }
        Assert.Equal(100, RollsDone);
        Assert.Equal(books, new() { [GameCurrencyConsts.DICE] = Dice, [GameCurrencyConsts.GOLD] = Gold });
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void EachRollIsReportedAsItIsPlayed()
    {
        Start(onlySlots: SlotTypeEnum.Rent);
        var reports = new Reports();
        _game.Get<IAnalyticsService>().Register(reports);
        Inventory.TryChangeItemCount("x4", 1, out _, "test");
        IReadOnlyList<int> dice = [];
        Rolls.DiceRdollStarted += roll => dice = roll.DiceNumbers;
        Token.SlotIndex = 38;
        Roll();
        Assert.Equal(
            $"multiplier_total=4 multiplier_base=1 numbers={dice[0]}  |  {dice[1]}  |   numbers_total={dice.Sum()} "
                + $"request_point=Rent first_index=38 last_index={Token.SlotIndex}",
            Assert.Single(reports.Rolls));
    }

    [Fact]
    public void ARollIsDecidedAndSavedBeforeAnythingMoves()
    {
        Start();
        _game.Host.Tap("roll_dice");
        _game.Host.Frames(10);
        int destination = Token.SlotIndex;
        Assert.NotEqual(0, destination);
        AssertTokenStandsOn(0);

        // The game is killed before the slot has paid, so the roll costs no die.
        _game.Dispose();
        Start();
        Assert.Equal((destination, 50, 1), (Token.SlotIndex, Dice, RollsDone));
        AssertTokenStandsOn(destination);
        Assert.Equal(CommandResult.Success, Roll());
    }

    [Theory]
    [InlineData("DiceRoll", """{"diceCount":2,"defaultResultSelectionType":"ByStartSlot"}""", SlotTypeEnum.Rent)]
    [InlineData("DiceRoll", """{"maxSideNumber":6,"defaultResultSelectionType":"ByStartSlot"}""", SlotTypeEnum.Rent)]
    [InlineData("DiceRoll", """{"diceCount":0,"maxSideNumber":0}""", SlotTypeEnum.Charger)]
    [InlineData("ChallengeConfig", """{"probs":[]}""", SlotTypeEnum.Challenge)]
    [InlineData("ChallengeConfig", """{"probs":[{"probabilities":[null]}]}""", SlotTypeEnum.Challenge)]
    [InlineData("Economy_ChargerConfig", "{}", SlotTypeEnum.Rent)]
    [InlineData("Economy_DiceMultipliers", """{"defaultMaxIndex":2}""", SlotTypeEnum.Rent)]
    [InlineData("Economy_DiceRoll", """{"oneDiceRollNumberProbabilities":{}}""", SlotTypeEnum.Rent)]
    [InlineData("Economy_DiceRoll", """{"rollBySlotProbsConfigs":{"configNames":[null]}}""", SlotTypeEnum.Rent)]
    [InlineData("RingrollField", """{"fieldPreset":{"gridX":11,"gridY":11}}""", SlotTypeEnum.Rent)]
    public void WhateverARemoteValueLeavesOutARollEndsAndNothingIsGivenForNothing(string key, string value, SlotTypeEnum destination)
    {
        // Dice that are each drawn by themselves show a 4.
        _disk.WriteConfig("Economy_DiceRoll", """
            {"rollBySlotProbsConfigs":{"rollbackConfigName":"Economy_RollProbabilities_Default"},
            "oneDiceRollNumberProbabilities":{"probabilities":[{"probability":1,"value":4}]}}
            """);
        _disk.WriteConfig(key, value);
        Start(destination);
        _game.Host.Run(3);
        Assert.Empty(_game.Get<IProfileService>().GetProfileComponent<RingrollProfileComponent>().InnerItems);
        Assert.Equal(CommandResult.Success, Roll());
        Assert.NotEqual(0, Token.SlotIndex);
        Assert.Equal((49, 1), (Dice, RollsDone));
        Assert.Equal(destination, Board.GetCurrentSlotViewModel().SlotType);
    }

    [Fact]
    public void TheHouseThatARollHasBuiltIsSavedAtItsEnd()
    {
        Start(onlySlots: SlotTypeEnum.Rent);
        Roll();
        int slot = Token.SlotIndex;
        _game.Host.Frame();

        // The game is killed.
        _game.Dispose();
        Start();
        Assert.Equal(1, _game.Get<IRentService>().GetRentValue(slot));
    }

    [Fact]
    public void AutomaticRollingGoesOnUntilTheDiceAreGoneOrItIsUnlocked()
    {
        Start(onlySlots: SlotTypeEnum.Rent);
        Currencies.ChangeBalance(new(GameCurrencyConsts.DICE, 46, BalanceChangeTypeEnum.Withdraw, "test"));
        Rolls.SetRollLocked(true, null);
        Roll();
        Assert.True(Rolls.IsRolling);
        _game.Host.Until(() => RollsDone == 2, "no second roll");
        Rolls.SetRollLocked(false, null);
        _game.Host.Run(8);
        Assert.Equal((2, false), (RollsDone, Rolls.IsRolling));

        Rolls.SetRollLocked(true, null);
        Roll();
        _game.Host.Run(20);
        Assert.Equal((4, 0), (RollsDone, Dice));
        Assert.False(Rolls.IsRolling || Rolls.IsAutorollLocked);
    }

    /// <summary>The multiplier still asks for three. The press must not open the shop.</summary>
    [Fact]
    public void TheFirstDieThatComesBackCanBeRolled()
    {
        Start(onlySlots: SlotTypeEnum.Rent);
        Currencies.ChangeBalance(new(GameCurrencyConsts.DICE, Dice - 3, BalanceChangeTypeEnum.Withdraw, "test"));
        Board.MultiplierService.TrySetMultiplierIndex(2);
        Assert.Equal((CommandResult.Success, 0), (Roll(), Dice));
        _game.Host.Run(1);
        Currencies.ChangeBalance(new(GameCurrencyConsts.DICE, 1, BalanceChangeTypeEnum.Deposit, "test"));
        _game.Host.Tap("roll_dice");
        _game.Host.Run(1);
        Assert.Equal((2, 0), (RollsDone, Dice));
    }

    [Fact]
    public void AShieldTakesTheBlowAndIsGone()
    {
        Start(onlySlots: SlotTypeEnum.Percent);
        Inventory.TryChangeItemCount("shield", 1, out _, "test");
        Roll();
        Assert.Equal((6, 200, 0f), (Token.SlotIndex, Gold, Inventory.GetCount("shield")));
        Token.SlotIndex = 0;
        Roll();
        Assert.Equal(6, Token.SlotIndex);
        Assert.InRange(Gold, 100, 199);
    }

    [Theory]
    [InlineData("dice"), InlineData("token"), InlineData("slots"), InlineData("camera"), InlineData("screen"), InlineData("listeners")]
    public void WhateverIsMissingAPaidRollEndsAndTheNextOneIsPossible(string missing)
    {
        Start(onlySlots: SlotTypeEnum.Rent);
        switch (missing)
        {
            case "dice":
                Board.DicesController = null!;
                break;
            case "token":
                Board.ActorViewController.ActorContainerView.ThisSceneObject!.Destroy();
                break;
            case "slots":
                Board.FieldController.View!.Container.SceneObject.Destroy();
                break;
            case "camera":
                _game.Get<ICameraService>().ActiveCamera!.CameraInst.SceneObject.Destroy();
                break;
            case "screen":
                Board.ActivityScreenController = null!;
                break;
            default:
                Rolls.ActorArrivedAtDestination += () => throw new InvalidOperationException("a listener");
                Rolls.RollingStateChanged += () => throw new InvalidOperationException("another one");
                break;
        }
        for (int rolls = 1; rolls <= 2; rolls++)
        {
            Assert.Equal(CommandResult.Success, Roll());
            _game.Host.Run(1);
            Assert.Equal((rolls, 50 - rolls, false), (RollsDone, Dice, Rolls.IsRolling));
        }
    }

    [Fact]
    public void WhoLeavesTheBoardRightAfterARollSeesTheNextModeAsAlways()
    {
        Start(onlySlots: SlotTypeEnum.Rent);
        Roll();
        _game.Host.Until(() => !Rolls.IsRolling, "the board does not come to rest");
        _game.Get<IServerService>().SwitchMode(GameplayStateCommandEnum.SwitchToBuild);
        _game.Host.Run(3);
        var camera = _game.Get<ICameraService>().ActiveCamera!;
        Assert.False(Board.IsActive);
        Assert.Equal(129, camera.GetZoom());
    }

    CommandResult Roll()
    {
        CommandResult? result = null;
        // A roll may have led to something: a full charger, a visit to the jail.
        _game.Host.Until(() => !_game.Get<IGameCommandsService>().AllCommands.Any(), "the game is busy", 120);
        double start = _game.Host.Clock.Seconds;
        Board.RequestRollDice(nameof(DiceRollPointEnum.DiceRollManually), new(end => result = end));
        _game.Host.Until(() => result is not null, $"the roll to slot {Token.SlotIndex} has not ended", 60);
        _rollSeconds = _game.Host.Clock.Seconds - start;
        return result!.Value;
    }

    void AssertTokenStandsOn(int slot) =>
        Assert.Equal(0, Vector3.Distance(Board.FieldController.GetSlotViewSurfaceCoords(slot), Board.ActorViewController.ActorWorldCoords), 0.001f);

    /// <param name="onlySlots">The kind of slot that every roll leads to.</param>
    void Start(SlotTypeEnum? onlySlots = null)
    {
        if (onlySlots is { } slots) RollWeights.Save(_disk, (slots, 1));
        _game = new(_disk);
        _game.Host.Run(2);
    }

    public void Dispose() => _game.Dispose();

    sealed class Reports : IAnalyticsHandler
    {
        public List<string> Rolls { get; } = [];
        public AnalyticsTypeEnum AnalyticsType => AnalyticsTypeEnum.Firebase;

        public void LogEvent(string eventName, Dictionary<string, object?> parameters)
        {
            if (eventName == "dice_roll_started") Rolls.Add(string.Join(' ', parameters.Take(7).Select(static entry => $"{entry.Key}={entry.Value}")));
        }
    }
}
