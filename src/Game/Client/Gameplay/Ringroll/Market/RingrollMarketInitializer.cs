using Client.Gameplay.Ringroll.Configuration;
using Services.Configuration;
using Services.Profile;
using Services.Storage.Session;

namespace Client.Gameplay.Ringroll.Market;

public sealed class RingrollMarketInitializer(IRegs regs, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void OnBind() => regs.Bind<IMarketService>(new MarketService(
        regs.Resolve<ISessionDataStorage>()!, regs.Resolve<IProfileService>()!,
        new KeyedConfigProxy<MarketConfig>(nameof(RingrollProjectConfigKeyEnum.Economy_MarketConfig), regs.Resolve<IProjectConfigService>()!)));

    protected override void LocalChainStepRun(ChainParams args) => Success(args);
}
