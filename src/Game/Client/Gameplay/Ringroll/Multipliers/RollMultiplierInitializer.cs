using Client.Gameplay.Ringroll.Configuration;
using Gameplay.Currencies;
using Services.Configuration;
using Services.Profile;
using Services.Profile.Inventory;

namespace Client.Gameplay.Ringroll.Multipliers;

public sealed class RollMultiplierInitializer(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoInstallStep0() => regs.Bind<IRollMultiplierService>(new MultiplierService(
        new KeyedConfigProxy<DiceMultiplierConfig>(nameof(RingrollProjectConfigKeyEnum.Economy_DiceMultipliers), regs.Resolve<IProjectConfigService>()!),
        regs.Resolve<IGameCurrencyService>()!, regs.Resolve<IProfileService>()!, regs.Resolve<IInventoryService>()!));
}
