using Client.Gameplay.Ringroll;
using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Field.Slots;
using Client.Gameplay.Ringroll.Market;
using Client.Gameplay.Ringroll.Roll.Chains;
using Client.Gameplay.Ringroll.RollMultiplier;
using Core.Logging;
using Core.Patterns.Chains;
using Gameplay.Rewards.Kinds;
using Services.Profile;
using Services.Profile.Inventory;
using Services.Storage.Session;

namespace Game.Tests.Client.Ringroll;

/// <summary>What the slots of the default board give.</summary>
public sealed class SlotPayTests : IDisposable
{
    readonly RunningGame _game = new();

    public void Dispose() => _game.Dispose();

    /// <summary>The first of its kind.</summary>
    static BaseSlotViewModel Find(SlotTypeEnum kind) => RingrollActivity.Instance.FieldController.GetSlotViewModel<BaseSlotViewModel>(kind)!;

    static string Pay(SlotTypeEnum kind) =>
        string.Join(" + ", Find(kind).GetRewards().Select(static reward => reward switch
        {
            BalanceRewardData balance => $"{balance.Count} {balance.BalanceType}",
            CustomActionRewardData action => $"{action.Count} {action.ActionTypeParsed}",
            _ => reward.GetType().Name,
        }));

    [Fact]
    public void EachKindPaysByItsOwnRuleAndTheMultiplier()
    {
        _game.Host.Run(1);
        var multipliers = _game.Get<IRollMultiplierService>();
        Assert.Equal(["240 gold", "30 gold", "150 gold + 1 dice"], new[] { SlotTypeEnum.Go, SlotTypeEnum.Rent, SlotTypeEnum.Market }.Select(Pay));

        // Three times by choice, twice by a booster.
        multipliers.TrySetMultiplierIndex(2);
        _game.Get<IInventoryService>().TryChangeItemCount("x2", 1, out _, "test");
        Assert.Equal((3, 6), (multipliers.GetCurrentMultiplierInfo().BaseMultiplier, multipliers.GetCurrentMultiplierInfo().TotalMultiplier));
        Assert.Equal(["1440 gold", "180 gold", "900 gold + 6 dice", "6 OpenChanceCard"],
            new[] { SlotTypeEnum.Go, SlotTypeEnum.Rent, SlotTypeEnum.Market, SlotTypeEnum.Chance }.Select(Pay));
        Assert.Contains(Pay(SlotTypeEnum.Challenge), new[] { "6 StartTower", "6 StartLuckyBox" });
        // What harms the player is never multiplied.
        Assert.Equal(["1 GoToJail", "1 Catapult", "-24 gold"], new[] { SlotTypeEnum.Jail, SlotTypeEnum.Catapult, SlotTypeEnum.Percent }.Select(Pay));
    }

    [Fact]
    public void ATileTellsWhenABoosterChangesWhatItPays()
    {
        _game.Host.Run(1);
        var slot = Find(SlotTypeEnum.Rent);
        var shown = new List<string>();
        slot.Updated += () => shown.Add(slot.MainBalanceRewardInfo);
        foreach (int delta in new[] { 1, -1 }) _game.Get<IInventoryService>().TryChangeItemCount("x2", delta, out _, "test");
        Assert.Equal(["+60$", "+30$"], shown);
    }

    [Theory]
    [InlineData(28, 5, 1), InlineData(26, 4, 1), InlineData(30, 4, 0), InlineData(31, 9, 0)]
    public void ALapCountsWhenTheTokenComesToItsStartAndTheMarketPaysForIt(int from, int total, int laps)
    {
        var session = _game.Get<ISessionDataStorage>();
        int[] steps = [.. Enumerable.Range(from, total + 1).Select(static slot => slot % 40)];
        new CheckFullCyclePassedChainHandler(steps, session, _game.Get<IProfileService>(), RingrollConsts.ActorStartSlotIndex, _game.Get<ILogsService>())
            .Run(new CallbackChainParams(null));
        var market = _game.Get<IMarketService>();
        Assert.Equal(1 + laps, market.Cycles);
        Assert.Equal(laps,
            _game.Get<IProfileService>().GetProfileComponent<RegistryProfileComponent>().GetInt(nameof(RegistryKeyEnum.BoardFullCyclesDoneInt), 0));
        Assert.Equal(laps == 0 ? "150 gold + 1 dice" : "300 gold + 1 dice", Pay(SlotTypeEnum.Market));
        Find(SlotTypeEnum.Market).RiseRewardsApplied();
        Assert.Equal(1, market.Cycles);
    }
}
