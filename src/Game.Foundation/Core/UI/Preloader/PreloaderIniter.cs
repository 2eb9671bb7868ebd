using Services.Commands;
using Services.Commands.Server;

namespace Core.UI.Preloader;

public sealed class PreloaderIniter(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoPreInstall()
    {
        var preloader = new PreloaderService(regs.Resolve<IEventBus>()!);
        regs.Bind<IPreloaderService>(preloader);
        regs.Resolve<IGameCommandsService>()!.RegisterExecutor(nameof(GameCommandEnum.HidePreloader), preloader);
    }

    protected override void DoInstallStep0() { }
}
