using Client.Gameplay.Ringroll.Market;
using Client.Gameplay.Ringroll.Rewards;

namespace Client.Gameplay.Ringroll.Field.Items.Kinds;

/// <summary>Pays the more, the more laps the token has made since the last time.</summary>
public sealed class MarketSlotViewModel : BaseSlotViewModel
{
    readonly IMarketService _market;
    readonly MarketRingrollSlotConfig _config;

    public MarketSlotViewModel(MarketRingrollSlotConfig config, SlotContainerViewModel container, SlotServices services, IMarketService market)
        : base(config, container, services)
    {
        (_config, _market) = (config, market);
        market.Changed += Update;
    }

    /// <summary>The token leaves with its payout.</summary>
    public event Action? Reset;

    public string Title => Localize(_config.TitleKey);
    public int CyclesCount => _market.Cycles;
    public string CyclesInfo => $"{CyclesCount}";

    protected override IRewardsProvider GetRewardsProvider() => new MultiplierRewardsProvider(_market.GetMarketRewards(), MultiplierService);
    protected override void DoOnRewardApplied() => _market.ResetCycle();
    protected override void OnOccupationByActorEnded() => Reset?.Invoke();
}
