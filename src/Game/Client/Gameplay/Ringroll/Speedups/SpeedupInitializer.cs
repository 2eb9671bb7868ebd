using Client.Gameplay.Ringroll.Configuration;
using Services.Configuration;
using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Speedups;

public sealed class SpeedupInitializer(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Bind<ISpeedupService>(new SpeedupService(
        regs.Resolve<IInventoryService>()!,
        new KeyedConfigProxy<SpeedupsConfig>(nameof(RingrollProjectConfigKeyEnum.SpeedupsConfig), regs.Resolve<IProjectConfigService>()!)));
}
