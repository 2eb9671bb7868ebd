using Core.Common;
using Core.Logging;
using Core.Patterns.Chains;
using Core.Probabilities;
using Core.UI.Fly;
using Core.UI.Popups;
using Gameplay.Rewards;
using Gameplay.Rewards.Applying;
using Gameplay.Rewards.Kinds;
using Gameplay.Rewards.Popup;

namespace Game.Tests.Gameplay.Rewards;

public sealed class RewardsServiceTests : IDisposable
{
    readonly EconomyGame _game = new();
    readonly List<string> _heard = [];

    [Fact]
    public void EachRewardReachesItsPlace()
    {
        int ran = 0;
        _game.Give("gold", 100);
        _game.Events.Subscribe<RewardEvents.RewardReceivedEvent>(received => _heard.Add($"{received.RequestPoint}: {received.RewardInfoString}"));
        Receive([
            new BalanceRewardData("dice", 5), new BalanceRewardData("gold", -40), new InventoryRewardData("shield", 2),
            new RegistryIntRewardData("stars", 3), new CallbackRewardData(() => ran++),
        ]);
        Assert.Equal((5, 60, 2, 3, 1), (Balance("dice"), Balance("gold"), (int)_game.Inventory.GetCount("shield"), _game.Registry.GetInt("stars", 0), ran));
        Assert.Equal(["test: balance dice 5 balance gold -40 inventory shield 2 registryint stars 3 Callback ", "given"], _heard);
    }

    [Fact]
    public void AMultiplierNeverChangesWhatAConfigurationHolds()
    {
        _game.Configuration.Update(nameof(RewardsProjectConfigKeyEnum.RewardsConfig), new RewardsConfig(new() { Multipliers = { ["balance_gold"] = 1.5f } }));
        var reward = new BalanceRewardData("gold", 5);
        Receive([reward]);
        Receive([reward]);
        Assert.Equal((16, 5), (Balance("gold"), reward.Count));
    }

    [Theory]
    [InlineData(PopupReceiveFlowEnum.RecieveBeforePopup, 7)]
    [InlineData(PopupReceiveFlowEnum.BeforeApplyAnimation, 0)]
    public void APopupTellsItsCallerWhenItIsClosedAndGivesOnce(PopupReceiveFlowEnum flow, int whileOpen)
    {
        Receive([new BalanceRewardData("gold", 7)], new PopupIdWrapper("GettingRewards"), flow);
        Assert.Equal(whileOpen, Balance("gold"));
        Assert.Empty(_heard);
        _game.Screen.ClosePopup();
        Assert.Equal(7, Balance("gold"));
        Assert.Equal(["given"], _heard);

        _game.Screen.CanOpenPopups = false;
        Receive([new BalanceRewardData("gold", 7)], new PopupIdWrapper("GettingRewards"), flow);
        Assert.Equal(14, Balance("gold"));
        Assert.Equal(["given", "given"], _heard);
    }

    [Fact]
    public void WhatABoxShowsIsWhatItGives()
    {
        _game.Configuration.Update(nameof(RewardsProjectConfigKeyEnum.LootboxesConfig), new LootboxesConfig
        {
            LootboxConfigs = { ["rare"] = new([Slot(1), Slot(1)]), ["epic"] = new([Slot(0)]) },
        });
        Receive([new LootboxRewardData(LootboxTypeEnum.rare)], new PopupIdWrapper("GettingRewards"), PopupReceiveFlowEnum.BeforeApplyAnimation);
        var shown = ((RewardsPopupOpenParams)_game.Screen.Popups[^1]).Rewards.GetUnpackedRewards();
        Assert.Equal(2, shown.Length);
        _game.Screen.ClosePopup();
        Assert.Equal(shown.Sum(reward => reward.Count), Balance("gold"));

        // Not configured, badly weighted, unheard of.
        Receive([
            new LootboxRewardData(LootboxTypeEnum.basic), new LootboxRewardData(LootboxTypeEnum.epic), new LootboxRewardData("nonsense", 1),
            new BalanceRewardData("dice", 1),
        ]);
        Assert.Equal(1, Balance("dice"));
        Assert.Equal(3, _game.Logs.Lines.Count(line => line.Level is LogslevelEnum.Error or LogslevelEnum.Exception));

        static AllProbabilities<RewardEntity> Slot(float weight) =>
            new([.. Enumerable.Range(1, 1000).Select(count => new ProbabilityData<RewardEntity>(weight, new BalanceRewardData("gold", count)))]);
    }

    [Fact]
    public void AFaultyApplierCostsNobodyElseTheirReward()
    {
        _game.Rewards.RegisterApplier(new Applier(_ => throw new InvalidOperationException()));
        Receive([new BalanceRewardData("gold", 1), new BalanceRewardData("gold", 2)]);
        Assert.Equal(3, Balance("gold"));
        Assert.Equal(["given"], _heard);
        Assert.Equal(2, _game.Logs.At(LogslevelEnum.Exception).Count());
    }

    [Fact]
    public void AStepGivesShowsAndFliesItsRewardBeforeTheChainGoesOn()
    {
        RunStep(new BalanceRewardData("gold", 10));
        Assert.Equal(10, Balance("gold"));
        Assert.Equal(["tooltip +10<sprite name=gold>", "fly 10 balance_gold to gold"], _game.Screen.Seen);
        _game.Host.Run(0.7f);
        Assert.Empty(_heard);
        _game.Host.Run(0.2f);
        Assert.Equal(["end"], _heard);

        RunStep(new BalanceRewardData("gold", -3));
        Assert.Equal(7, Balance("gold"));
        Assert.Equal("tooltip -3<sprite name=gold>", _game.Screen.Seen[^1]);
        Assert.Equal(["end", "end"], _heard);
    }

    [Fact]
    public void AChainWaitsForAnActionOnlyWhileSomebodyCarriesItOut()
    {
        RunStep(new CustomActionRewardData(RewardActionTypeEnum.GoToJail, 1));
        Assert.Equal(["end"], _heard);

        Callback? jail = null;
        _game.Rewards.RegisterApplier(new Applier(reward => (jail = reward.Callback) is not null));
        RunStep(new CustomActionRewardData(RewardActionTypeEnum.GoToJail, 1));
        _game.Host.Run(5);
        Assert.Equal(["end"], _heard);
        jail!.Success();
        Assert.Equal(["end", "end"], _heard);
    }

    [Fact]
    public void RewardsGivenInParallelEndTheirChainOnce()
    {
        Run(_game.Rewards.GetApplyRewardParallelChainHandler([new BalanceRewardData("gold", 1), new BalanceRewardData("dice", 2)], 1, "test", Origin));
        _game.Host.Run(2);
        Assert.Equal((1, 2), (Balance("gold"), Balance("dice")));
        Assert.Equal(["end"], _heard);
    }

    public void Dispose() => _game.Dispose();

    static DefaultFlyOriginProvider Origin => new(static _ => default);

    int Balance(string currency) => _game.Currencies.GetBalanceValue(currency);

    void Receive(RewardEntity[] rewards, IPopupId? popup = null, PopupReceiveFlowEnum flow = default) =>
        _game.Rewards.Receive(new(rewards, "test", new(_ => _heard.Add("given")), popup, ReceiveFlowType: flow));

    void RunStep(RewardEntity reward) => Run(_game.Rewards.GetApplyOneRewardChainHandler(new(reward, "test", new(Origin), new(), ApplyRewards: true)));

    void Run(ChainHandler step) => step.Run(new CallbackChainParams(new(() => _heard.Add("end"))));

    sealed class Applier(Func<RewardEntity, bool> apply) : IRewardApplier
    {
        public bool Apply(RewardEntity rewardEntity, string requestPoint) => apply(rewardEntity);
    }
}
