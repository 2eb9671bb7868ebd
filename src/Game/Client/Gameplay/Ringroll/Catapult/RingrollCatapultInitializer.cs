using Client.Gameplay.Ringroll.Configuration;
using Core.Coroutines;
using Gameplay.Rewards;
using Services.Configuration;

namespace Client.Gameplay.Ringroll.Catapult;

public sealed class RingrollCatapultInitializer(IRegs regs, IRingrollActivity activity, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void OnBind()
    {
        var service = new CatapultService(
            new KeyedConfigProxy<CatapultConfig>(nameof(RingrollProjectConfigKeyEnum.Catapult), regs.Resolve<IProjectConfigService>()!),
            activity, regs.Resolve<ICoroutineService>()!, regs.Resolve<IEngineLifecycle>()!, LogsService);
        regs.Bind<ICatapultService>(service);
        regs.Resolve<IRewardsService>()!.RegisterApplier(service);
    }

    protected override void LocalChainStepRun(ChainParams args) => Success(args);
}
