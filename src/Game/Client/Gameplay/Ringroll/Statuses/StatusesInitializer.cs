using Client.Gameplay.Ringroll.Multipliers;
using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Statuses;

public sealed class StatusesInitializer(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoInstallStep0() =>
        regs.Bind<IStatusesService>(new StatusesService(regs.Resolve<IInventoryService>()!, regs.Resolve<IRollMultiplierService>()!));
}
