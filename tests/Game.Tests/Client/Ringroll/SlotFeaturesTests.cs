using System.Numerics;
using Client.Gameplay.Merge2;
using Client.Gameplay.Merge2.Merge2Field.Views;
using Client.Gameplay.Ringroll.Chargers;
using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Field;
using Client.Gameplay.Ringroll.InSlotItems;
using Client.Gameplay.Ringroll.Market;
using Client.Gameplay.Ringroll.Profile;
using Client.Gameplay.Ringroll.Rent;
using Client.Gameplay.Ringroll.Rent.Houses;
using Core.Coroutines;
using Core.Probabilities;
using Core.RandomValues;
using Core.Registry;
using Core.UI.Visibility;
using Engine;
using Game.Tests.Gameplay;
using Gameplay.Rewards;
using Services.Configuration;
using Services.Database.PooledTemplates;
using Services.Profile;
using Services.Storage.Session;

namespace Game.Tests.Client.Ringroll;

/// <summary>What stands and lies on slots, without a board.</summary>
public sealed class SlotFeaturesTests : IDisposable
{
    readonly EconomyGame _game = new();

    public SlotFeaturesTests() => ProfileComponentRegistry.Register<RingrollProfileComponent>();

    public void Dispose() => _game.Dispose();

    RingrollProfileComponent Profile => _game.Profile.GetProfileComponent<RingrollProfileComponent>();
    KeyedConfigProxy<T> Config<T>(RingrollProjectConfigKeyEnum key) => new(key.ToString(), _game.Configuration);

    [Theory]
    [InlineData(7, 7), InlineData(8, 6), InlineData(1, 4)]
    public void AGridOpensRingByRingAndEveryCellOnce(int countX, int countZ)
    {
        var opened = new List<(int X, int Z)>();
        var ringEnds = new List<int>();
        var animator = new Merge2FieldAnimator(() => countX, () => countZ, (x, z, _) => opened.Add((x, z)), _game.Regs.Need<ICoroutineService>(), 0.1f);
        animator.SetVisible(true);
        Assert.Equal([(countX / 2, countZ / 2)], opened);
        _game.Host.Run(0.05f);
        // It starts over, without a second run beside it.
        animator.SetVisible(true);
        opened.Clear();
        opened.Add((countX / 2, countZ / 2));
        _game.Host.Run(1);
        Assert.Equal(countX * countZ, opened.Count);
        Assert.Equal(countX * countZ, opened.Distinct().Count());
        int[] rings = [.. opened.Select(cell => Math.Max(Math.Abs(cell.X - countX / 2), Math.Abs(cell.Z - countZ / 2)))];
        Assert.Equal(rings.Order(), rings);
    }

    // ---- houses ----------------------------------------------------------------------------

    [Fact]
    public void HousesFollowTheRentOfTheirSlotAlsoWhileTheyAreStillBeingMade()
    {
        var board = new RingrollService(() => Config<RingrollFieldConfig>(RingrollProjectConfigKeyEnum.RingrollField).Config.FieldPreset);
        var rents = new RentService(_game.Profile, Config<RentsConfig>(RingrollProjectConfigKeyEnum.Economy_RentsConfig), board);
        var group = board.GetRentGroupBySlotIndex(1);
        var houses = new Houses();
        var place = new SceneObject("houses");
        var view = place.Add(new RentHousesView { HousesContainer = place.Transform, DefaultAreaWidth = 0.5f });
        var model = new RentHousesViewModel(1, _game.Profile, group, houses, rents);
        view.Init(model);
        rents.TryIncrement(1);
        Assert.Equal("", houses.Seen);
        _game.Host.Run(0.1f);
        Assert.Equal("green at -0.25", houses.Seen);

        rents.TryIncrement(1);
        Assert.Equal("green at -0.25, green at 0", houses.Seen);
        rents.TryIncrement(21);
        Assert.Equal("green at -0.25, green at 0", houses.Seen);
        rents.SetAllRentsByGroup(group, 3);
        Assert.Equal("red at 0", houses.Seen);
        model.Hide();
        Assert.Equal("", houses.Seen);
        model.Reset();
        Assert.Equal((0, ""), (rents.GetRentValue(1), houses.Seen));
    }

    /// <summary>Makes houses that take a frame to arrive.</summary>
    sealed class Houses : ITemplatesPool
    {
        readonly List<House> _made = [];

        public string Seen => string.Join(", ", _made.Where(house => house.IsVisible).Select(house => $"{house.SceneObject.Name} at {house.Place.X:0.##}"));

        public async Task<SceneObject?> GetInstanceAsync(string? templateName)
        {
            await MainLoop.NextFrame();
            var house = new SceneObject(templateName!["house_".Length..]).Add<House>();
            _made.Add(house);
            return house.SceneObject;
        }

        public void ReturnInstanceToPool(SceneObject? instance) { }
    }

    sealed class House : Component, IRentHouseView
    {
        public bool IsVisible { get; private set; }
        public Vector3 Place { get; private set; }
        public void SetVisible(VisibilityParams visibility) => IsVisible = visibility.IsVisible;
        public void SetCoords(Vector3 coords) => Place = coords;
        public void SetParent(Transform? root) { }
        public void SetRotation(Quaternion rotation) { }
        public void SetLocalRotation(Quaternion rotation) { }
    }

    // ---- items -----------------------------------------------------------------------------

    [Fact]
    public void AnItemPaysWhatThePlayerCanUseAndGoesOnlyWhenItWasPaid()
    {
        bool hasEnoughKeys = false;
        var random = new RandomService();
        var items = new InSlotItemsService(
            _game.Profile, new ProbabilityService(random),
            new RewardConverter(Config<RewardConvertConfig>(RingrollProjectConfigKeyEnum.Economy_InSlotRewardConvertConfig), random), () => hasEnoughKeys,
            Config<InSlotItemsConfig>(RingrollProjectConfigKeyEnum.Economy_InslotConfig));
        var slot = new InSlotItemViewModel(new Houses(), _game.Profile, _game.Logs, items);
        slot.Init(3, null).Forget();
        string Pays() => string.Join(", ", slot.GetInslotRewards().Select(reward => reward.ShortInfo));
        Assert.Equal("", Pays());

        Profile.ReplaceInSlotItem(3, nameof(InSlotItemTypeEnum.Key), 1);
        Assert.Equal("balance key 1", Pays());
        hasEnoughKeys = true;
        var converted = Enumerable.Range(0, 60).Select(_ => slot.GetInslotRewards().Single()).ToArray();
        Assert.Equal(["balance dice 1", "balance gold 10"], converted.Select(reward => reward.ShortInfo).Distinct().Order());
        Assert.All(converted, reward => Assert.Equal(1, reward.CombineGroup));
        _game.Configuration.Update(nameof(RingrollProjectConfigKeyEnum.Economy_InslotConfig), new InSlotItemsConfig { UnlockItemRewardBaseCount = 2 });
        Assert.Equal("balance key 2", Pays());

        // The landing itself puts something new here.
        slot.HoldForToken();
        Profile.ReplaceInSlotItem(3, nameof(InSlotItemTypeEnum.Candy1), 1);
        slot.ClearPaidItem();
        Assert.Equal("inventory Candy1 1", Pays());
        slot.HoldForToken();
        slot.ClearPaidItem();
        Assert.Equal("", Pays());
    }

    // ---- the market ------------------------------------------------------------------------

    [Fact]
    public void TheMarketPaysMoreWithEveryLapUntilItHasPaid()
    {
        var session = new SessionDataStorage();
        var market = new MarketService(session, _game.Profile, Config<MarketConfig>(RingrollProjectConfigKeyEnum.Economy_MarketConfig));
        int first = Gold(), last = first;
        for (int lap = 2; lap <= 32; lap++)
        {
            session.IncrementValue(RingrollConsts.RingrollFullCyclesPassedCount, 1, out _);
            Assert.Equal(lap, market.Cycles);
            Assert.True(Gold() > last, $"lap {lap} pays {Gold()} after {last}");
            last = Gold();
        }
        session.IncrementValue(RingrollConsts.RingrollFullCyclesPassedCount, 8, out _);
        Assert.Equal(last, Gold());
        market.ResetCycle();
        Assert.Equal((1, first), (market.Cycles, Gold()));

        int Gold() => market.GetMarketRewards().Do([]).First(reward => reward.RewardId == "balance_gold").Count;
    }

    // ---- chargers --------------------------------------------------------------------------

    [Theory]
    [InlineData("1 1 1", null, false, "inslotitem Cherry1 x4")]
    [InlineData("1 5 10", M2ContentEnum.Candy3, false, "inslotitem Candy1 x17")]
    [InlineData("2 2 2", M2ContentEnum.Cookie4, true, "inslotitem Cookie1 x7, inslotitem Key x1")]
    public void AFullChargerGivesWhatTheMergeBoardNeeds(string charges, M2ContentEnum? mostBlocked, bool isKeyDue, string expected)
    {
        var blocked = mostBlocked is { } most
            ? new Dictionary<M2ContentEnum, int> { [M2ContentEnum.None] = 30, [M2ContentEnum.Cookie2] = 2, [most] = 5, [M2ContentEnum.Cherry2] = 1 }
            : null;
        var charger = new ChargerService(
            _game.Profile, _game.Screen, _game.Rewards, Config<ChargerConfig>(RingrollProjectConfigKeyEnum.Economy_ChargerConfig), _game.Screen,
            _game.Regs.Need<ICoroutineService>(), null!, null!, () => isKeyDue, () => blocked, _game.Logs);
        int begun = 0;
        charger.Begun += _ => begun++;
        foreach (string charge in charges.Split(' '))
        {
            Assert.Empty(_game.Screen.Seen);
            charger.AddSlotIndex(8, int.Parse(charge));
            charger.CheckChargerCompleted();
        }
        Assert.Equal(["CompleteChargerSlot "], _game.Screen.Seen);
        Assert.Equal(1, begun);
        Assert.Equal(expected, string.Join(", ", charger.GetChargerRewards().Select(reward => reward.ShortInfo)));
    }
}
