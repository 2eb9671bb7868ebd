using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Field;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.Profile;
using Client.Gameplay.Ringroll.Rent;
using Client.Gameplay.Ringroll.Roll.DiceCalculations;
using Core.Probabilities;
using Core.RandomValues;
using Engine;
using Game.Tests.Services;
using Game.Tests.Services.Profile;
using Services.Configuration;
using Services.JsonSerialization;
using Services.Profile;
using Services.Profile.Inventory;

namespace Game.Tests.Client.Ringroll;

public class BoardRulesTests
{
    readonly FakeConfiguration _configuration = new();
    readonly RecordedLogs _logs = new();

    public BoardRulesTests() => _configuration.RegisterDefaultValues(RingrollConsts.DEFAULT_CONFIGS);

    KeyedConfigProxy<T> Config<T>(RingrollProjectConfigKeyEnum key) => new(key.ToString(), _configuration);

    sealed class Ring(FieldPreset preset) : IRingrollItemConfigProvider, ISlotsCountProvider
    {
        public int SlotsCount => preset.SlotsCount;
        public RingrollSlotConfig GetSlotConfig(int index) => preset.GetSlotConfig(index);
    }

    [Fact]
    public void FromEverySlotTheTotalsComeAsOftenAsTheSlotsTheyLeadToWeigh()
    {
        RandomSource.Seed(3);
        var random = new RandomService();
        var ring = new Ring(Config<RingrollFieldConfig>(RingrollProjectConfigKeyEnum.RingrollField).Config.FieldPreset);
        var weights = Config<DiceRollProbs>(RingrollProjectConfigKeyEnum.Economy_RollProbabilities_Welcome).Config;
        var selector = new RollNumbersSelector(
            random, new ProbabilityService(random), Config<DiceRollConfig>(RingrollProjectConfigKeyEnum.DiceRoll),
            Config<EconomyDiceRollingConfig>(RingrollProjectConfigKeyEnum.Economy_DiceRoll), ring, ring, () => weights, _logs);

        const int rolls = 20000;
        for (int start = 0; start < ring.SlotsCount; start++)
        {
            var totals = new int[13];
            for (int i = 0; i < rolls; i++)
            {
                var dice = selector.GetDiceNumbers(start, 2, DiceRollSelectionEnum.ByStartSlot);
                Assert.True(dice is [>= 1 and <= 6, >= 1 and <= 6]);
                totals[dice.Sum()]++;
            }
            float Weight(int total) => weights.BySlotProbabilities[ring.GetSlotConfig((start + total) % ring.SlotsCount).SlotType];
            float sum = Enumerable.Range(2, 10).Sum(Weight);
            for (int total = 2; total <= 11; total++) Assert.Equal(Weight(total) / sum, totals[total] / (float)rolls, 0.015);
            Assert.Equal(0, totals[12]);
        }
    }

    [Fact]
    public void ARingWithoutWeightsStillLetsAPaidRollHappen()
    {
        var random = new RandomService();
        var ring = new Ring(Config<RingrollFieldConfig>(RingrollProjectConfigKeyEnum.RingrollField).Config.FieldPreset);
        var selector = new RollNumbersSelector(
            random, new ProbabilityService(random), Config<DiceRollConfig>(RingrollProjectConfigKeyEnum.DiceRoll),
            Config<EconomyDiceRollingConfig>(RingrollProjectConfigKeyEnum.Economy_DiceRoll), ring, ring, () => new(), _logs);
        Assert.Equal(2, selector.GetDiceNumbers(0, 2, DiceRollSelectionEnum.ByStartSlot).Count);
        Assert.Equal(3, selector.GetDiceNumbers(0, 3, DiceRollSelectionEnum.ByStartSlot).Count);
    }

    [Fact]
    public void TheDefaultBoardSurvivesBeingWrittenAndRead()
    {
        var json = new JsonParserService(_logs);
        json.RegisterConverter<RingrollSlotConfig>(new SlotTypeConverter());
        var board = Config<RingrollFieldConfig>(RingrollProjectConfigKeyEnum.RingrollField).Config;
        Assert.True(json.TryDeserialize<RingrollFieldConfig>(json.Serialize(board), out var read));
        Assert.Equal(
            board.FieldPreset.SlotConfigs.Select(slot => (slot.GetType(), slot.TemplateName)),
            read.FieldPreset.SlotConfigs.Select(slot => (slot.GetType(), slot.TemplateName)));
        Assert.Equal(40, read.FieldPreset.SlotsCount);
        Assert.Equal(
            ["corner_catapult", "corner_market", "corner_jail", "corner_go"],
            new[] { 0, 10, 20, 30 }.Select(i => read.FieldPreset.GetSlotConfig(i).TemplateName));
        Assert.Equal(RentGroupEnum.yellow, ((RentRingrollSlotConfig)read.FieldPreset.GetSlotConfig(1)).RentGroupParsed);
    }

    [Fact]
    public void AColourPaysForAllItsSlotsOnceItStandsAtTheTop()
    {
        using var game = new SavedGame(new MemoryFolder(), configuration: _configuration);
        ProfileComponentRegistry.Register<RingrollProfileComponent>();
        var field = new RingrollService(() => Config<RingrollFieldConfig>(RingrollProjectConfigKeyEnum.RingrollField).Config.FieldPreset);
        var rents = new RentService(game.Profile, Config<RentsConfig>(RingrollProjectConfigKeyEnum.Economy_RentsConfig), field);
        Assert.Equal([11, 12, 14], field.GetSlotIndexesByRentGroup(RentGroupEnum.green));

        var paid = new List<string>();
        foreach (int slot in (int[])[11, 11, 11, 11, 12, 12, 12, 14, 14, 14, 12])
        {
            paid.Add(string.Join("+", rents.GetRentRewardsProvider(slot).Do([]).Select(reward => $"{reward.Count}{reward.RewardId[^1]}")));
            if (rents.IsRentReadyToTake(RentGroupEnum.green)) rents.ResetRent(RentGroupEnum.green);
            else rents.TryIncrement(slot);
        }
        // Gold by level, the same again for a slot held at the top, then experience for each of the three slots and a first rent.
        Assert.Equal(["30d", "65d", "100d", "100d", "30d", "65d", "100d", "30d", "65d", "100d", "3p+30d"], paid);
        Assert.Equal(0, rents.GetRentValue(11));
        rents.TryIncreaseRentLevel(11, -1);
        Assert.Equal(0, rents.GetRentValue(11));
    }

    [Fact]
    public void TwoCopiesOfTheBoardKeepTheRicherOfBothAndACopyOfOneselfChangesNothing()
    {
        var mine = new RingrollProfileComponent();
        mine.SetRentValue(5, 2);
        mine.SetRentValue(7, 1);
        foreach (int charge in (int[])[1, 1, 3]) mine.AddCharge(charge);
        mine.ReplaceInSlotItem(4, "Cherry1", 2);
        var other = new RingrollProfileComponent();
        other.SetRentValue(5, 1);
        other.SetRentValue(9, 3);
        foreach (int charge in (int[])[1, 8]) other.AddCharge(charge);
        other.ReplaceInSlotItem(4, "Key", 1);
        other.ReplaceInSlotItem(6, "Key", 1);

        var merged = (RingrollProfileComponent)mine.Merge(new(mine, other, default, default));
        Assert.Equal([2, 1, 3], new[] { 5, 7, 9 }.Select(merged.GetRentValue));
        Assert.Equal([1, 1, 3, 8], merged.Charges);
        Assert.Equal(["Cherry1", "Key"], merged.InnerItems.OrderBy(item => item.Key).Select(item => item.Value.ContentId));
        Assert.Equal(mine.Charges, ((RingrollProfileComponent)mine.Merge(new(mine, mine, default, default))).Charges);

        var told = new List<(InventoryChangeTypeEnum, int)>();
        merged.InnerSlotChanged += (_, change) => told.Add((change.ChangeType, change.SlotIndex));
        merged.Replace(mine);
        Assert.Equal([(InventoryChangeTypeEnum.Removed, 6), (InventoryChangeTypeEnum.Created, 4)], told);
        Assert.Equal(0, merged.GetRentValue(9));

        // What an old copy doesn't have yet keeps its value.
        Assert.True(new JsonParserService(_logs).TryDeserialize<RingrollProfileComponent>(
            """{"type":"Ringroll","rev":900,"v":1,"rents":{"5":1}}""", out var old));
        merged.Replace(old);
        Assert.Equal((1, 0, 3, 1), (merged.GetRentValue(5), merged.GetRentValue(7), merged.Charges.Count, merged.InnerItems.Count));
        merged.Replace(new RingrollProfileComponent());
        Assert.Equal((0, 0, 0), (merged.GetRentValue(5), merged.Charges.Count, merged.InnerItems.Count));
    }
}
