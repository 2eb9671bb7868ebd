using System.Numerics;
using Client.Gameplay.Ringroll;
using Core.GameTime;
using Core.Logging;
using Core.Registry;
using Core.ServiceFramework;
using Core.UI.Layout;
using Engine;
using Gameplay.Conditions;
using Gameplay.Currencies;
using Gameplay.Currencies.Purchases;
using Gameplay.Rewards;
using Gameplay.Rewards.Kinds;
using Services.Ads;
using Services.JsonSerialization;
using Services.Profile;

namespace Game.Tests.Services;

/// <summary>As if somebody supplied advertisements: the game itself starts without them.</summary>
public sealed class AdsTests
{
    readonly MemoryFolder _folder = new();
    readonly List<string> _heard = [];

    [Theory]
    [InlineData("JailExit", "closed reward")]
    [InlineData("JailExit", "error NoInternet", false)]
    [InlineData("BuildRoom", "closed reward")] // where there is no rule
    [InlineData("JailExit", "reward closed", true, """{"isEnabled":false}""")]
    [InlineData("JailExit", "reward closed", true,
        """{"configs":[{"location":"JailExit","adType":"Rewarded","isOn":false},{"location":"JailExit","isOn":true}]}""")]
    [InlineData("JailExit", "closed reward", true, """{"configs":[{"location":"JailExit","adType":"Film","isOn":false}]}""")]
    public void WhoAsksForAnAdvertisementHearsWhatCameOfIt(string location, string heard, bool isOnline = true, string? config = null)
    {
        if (config is not null) _folder.WriteConfig("AdsRunConfig", config);
        using var game = Start();
        game.Host.Run(0.1f);
        game.Host.Platform.Network.IsReachable = isOnline;
        Ask(game, location);
        game.Host.Frames(3);
        Assert.Equal(heard, string.Join(' ', _heard));
    }

    [Theory]
    [InlineData("CatapultSlotSkip", "reward closed", false)]
    [InlineData("ShopPurchase", "reward closed", true)]
    [InlineData("BuildRoom", "error NotReady", false)]
    public void BeforeTheyAreReadyTheRuleSaysWhatToDo(string location, string heard, bool isPlayerTold)
    {
        using var game = Start();
        Ask(game, location);
        Assert.Equal(heard, string.Join(' ', _heard));
        game.Host.Run(1);
        Assert.Equal(isPlayerTold, game.Host.Element("close") is not null);
    }

    [Fact]
    public void APriceOfTwoIsPaidWithTheSecond()
    {
        using var game = Start();
        game.Host.Run(0.1f);
        var description = new GenericRequestDescription("hat", 0, "test");
        for (int watched = 0; watched < 2; watched++)
        {
            using var strategy = game.Get<PurchaseButtonStrategyFactory>().GetStrategy(PurchaseButtonStrategyEnum.ByWatchAds, "ads", "ShopPurchase")!;
            strategy.Setup(new([new("ads", 2)]), description);
            Assert.Equal(("ads", "-2"), strategy.PriceDescriptionInfo);
            strategy.Purchase(new(description, new(() => _heard.Add("bought"))));
            game.Host.Frames(3);
            Assert.Equal(watched, _heard.Count);
        }
        Assert.Equal(0, game.Balance("ads"));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void BannersThatWereBoughtAwayStayAway()
    {
        using var game = Start(new BannerSupplier());
        var activity = game.Get<IRingrollActivity>();
        _ = new AppRunStateBannerStrategy(activity);
        game.Host.Run(3);
        var offsets = game.Get<CanvasOffsetsProxy>();
        Assert.Equal(90, offsets.Offsets.Bottom);

        using var isRemoved = game.Get<IGameConditionsService>().CreateConditionModel(new AdsStatusConditionConfig(AdsStatusEnum.None));
        Assert.True(isRemoved.IsPassed);
        game.Get<IRewardsService>().Receive(new([new CustomActionRewardData(RewardActionTypeEnum.RemoveAds, 1)], "test"));
        game.Host.Frames(3);
        Assert.Equal(0, offsets.Offsets.Bottom);
        Assert.True(game.Get<IAdsService>().AdsStatusService.IsAdsRemoved);
        Assert.False(isRemoved.IsPassed);

        var saved = game.Get<IProfileService>().GetProfileComponent<AdsProfileComponent>();
        Assert.Contains("\"None, RemovedByIAP\"", game.Get<IJsonParserService>().Serialize(saved));
        var merged = (AdsProfileComponent)new AdsProfileComponent().Merge(new(new AdsProfileComponent(), saved, default, default));
        Assert.Equal(saved.AdsStatus, merged.AdsStatus);
        Assert.Empty(game.Errors);
    }

    void Ask(RunningGame game, string location) => game.Get<IAdsService>().RunAdCommand(new(location, new(
        failure => _heard.Add($"error {failure.ReasonType}"), rewardReceivedCallback: () => _heard.Add("reward"),
        closedCallback: () => _heard.Add("closed")), "test"));

    RunningGame Start(IAdsInitializer? supplier = null)
    {
        var game = new RunningGame(_folder);
        game.Host.Run(2);
        Assert.Null(GlobalRegs.Regs.Resolve<IAdsService>());
        var start = new ServiceInitParams("Ads", game.Get<IServicesController>(), new ServiceDeps([]), game.Get<IEngineLifecycle>());
        if (supplier is not null) GlobalRegs.Regs.Bind(supplier);
        new AdsIniter(GlobalRegs.Regs, game.Get<ILogsService>(), start).InstallStep0();
        return game;
    }

    sealed class BannerSupplier : IAdsInitializer, IAdsProxy
    {
        public Vector2 BannerSize => new(320, 90);
        public event Action<IAdUnit>? FullscreenAdEnded { add { } remove { } }

        public void Init(AdsInitCallback callback) => callback.Success(this);
        public void ShowAd(AdUnitTypeEnum adUnitType, AdArgs args) => args.Callback.Closed();
    }
}
