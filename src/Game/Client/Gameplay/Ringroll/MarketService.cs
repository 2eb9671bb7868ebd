using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Field.Slots.Rewards;
using Gameplay.Rewards;
using Services.Configuration;
using Services.JsonSerialization;
using Services.Profile;
using Services.Storage.Session;

namespace Client.Gameplay.Ringroll.Market;

/// <summary>The market pays more with every lap that has passed since it paid last.</summary>
public interface IMarketService
{
    event Action? Changed;

    /// <summary>Laps to be paid, from 1.</summary>
    int Cycles { get; }

    IRewardsProvider GetMarketRewards();

    /// <summary>To be called when the market has paid: the laps are counted anew.</summary>
    void ResetCycle();
}

public sealed class MarketService : IMarketService
{
    readonly ISessionDataStorage _session;
    readonly IProfileService _profileService;
    readonly IConfigProxy<MarketConfig> _config;
    int _lastResetCyclesCount;

    public MarketService(ISessionDataStorage session, IProfileService profileService, IConfigProxy<MarketConfig> config)
    {
        (_session, _profileService, _config) = (session, profileService, config);
        session.IntChanged += (key, _) =>
        {
            if (key == RingrollConsts.RingrollFullCyclesPassedCount) Changed?.Invoke();
        };
    }

    public event Action? Changed;

    int TotalCycles => _session.TryGetInt(RingrollConsts.RingrollFullCyclesPassedCount, out int count) ? count : 0;

    public int Cycles => Math.Max(1, TotalCycles - _lastResetCyclesCount + 1);

    public IRewardsProvider GetMarketRewards() => new DefaultRewardsProvider(_config.Config.Rewards.GetRewards(Cycles, _profileService.GlobalProgressLevelInt));

    public void ResetCycle()
    {
        _lastResetCyclesCount = TotalCycles;
        Changed?.Invoke();
    }
}

public sealed record MarketConfig
{
    /// <summary>By the number of laps.</summary>
    [JsonMember("_rewards")]
    public MultipliedRewardsConfig Rewards { get; init; } = new();
}

public sealed class RingrollMarketInitializer(IRegs regs, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void OnBind() => regs.Bind<IMarketService>(new MarketService(
        regs.Need<ISessionDataStorage>(), regs.Need<IProfileService>(),
        regs.Config<MarketConfig>(RingrollProjectConfigKeyEnum.Economy_MarketConfig)));

    protected override void LocalChainStepRun(ChainParams args) => Success(args);
}
