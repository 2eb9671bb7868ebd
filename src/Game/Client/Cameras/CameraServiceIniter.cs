using Core.Cameras;
using Core.Coroutines;
using Services.Commands;
using Services.Commands.Server;

namespace Client.Cameras;

public sealed class CameraServiceIniter(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoPreInstall()
    {
        var cameraService = new CameraService(new CoordsByIdProvider(LogsService), regs.Resolve<ICoroutineService>()!, LogsService);
        regs.Bind<ICameraService>(cameraService);
        regs.Resolve<IGameCommandsService>()!.RegisterExecutor(nameof(GameCommandEnum.FocusCameraOnCoords), cameraService);
    }

    protected override void DoInstallStep0() { }
}
