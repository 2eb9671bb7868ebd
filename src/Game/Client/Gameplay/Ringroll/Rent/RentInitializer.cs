using Client.Gameplay.Ringroll.Configuration;
using Client.Gameplay.Ringroll.Field;
using Services.Configuration;
using Services.Profile;

namespace Client.Gameplay.Ringroll.Rent;

public sealed class RentInitializer(IRegs regs, ILogsService logsService) : InitChainHandler(logsService)
{
    protected override void LocalChainStepRun(ChainParams args)
    {
        var config = new KeyedConfigProxy<RentsConfig>(nameof(RingrollProjectConfigKeyEnum.Economy_RentsConfig), regs.Resolve<IProjectConfigService>()!);
        regs.Bind<IRentService>(new RentService(regs.Resolve<IProfileService>()!, config, regs.Resolve<IRingrollService>()!));
        regs.Bind<IRentAreaColorProvider>(new RentAreaColorProvider(config));
        Success(args);
    }
}
