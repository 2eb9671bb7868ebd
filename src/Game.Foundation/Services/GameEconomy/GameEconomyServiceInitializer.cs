using Gameplay.Currencies;
using Gameplay.PlayerInfo;
using Services.Debugging.RuntimeDebugs;
using Services.Profile;
using Services.Profile.Inventory;
using Services.Storage.Runtime.Repository;

namespace Services.GameEconomy;

public sealed class GameEconomyServiceInitializer(IRegs regs, ILogsService logsService, ServiceInitParams serviceInitArgs) : InitHandler(logsService)
{
    protected override void DoInstallStep0()
    {
        regs.Bind<IGameEconomyService>(new GameEconomyService(serviceInitArgs, LogsService));
        regs.Resolve<IDebugService>()?.AddDebugPanel(new DebugPanelConfigurer_EconomyRecorder(CreateRecorder));
    }

    EconomyRecorder CreateRecorder() => new(
        regs.Resolve<IGameCurrencyService>()!, regs.Resolve<IProfileService>()!, regs.Resolve<IInventoryService>()!,
        regs.ResolveLazy<IPlayerInfoService>(), regs.Resolve<IEngineLifecycle>()!, regs.Resolve<IFileIOService>()!);
}
