using System.Numerics;
using Client.Gameplay;
using Core.Cameras;
using Core.Coroutines;
using Services.Commands;
using Services.Commands.Server;

namespace Client.Cameras;

public sealed class CameraServiceIniter(IRegs regs, ILogsService logsService) : InitHandler(logsService)
{
    protected override void DoPreInstall()
    {
        var cameraService = new CameraService(new CoordsByIdProvider(LogsService), regs.Need<ICoroutineService>(), LogsService);
        regs.Bind<ICameraService>(cameraService);
        regs.Need<IGameCommandsService>().RegisterExecutor(nameof(GameCommandEnum.FocusCameraOnCoords), cameraService);
    }

    protected override void DoInstallStep0() { }
}

public sealed class CoordsByIdProvider(ILogsService logsService) : ICoordsByIdProvider
{
    public Vector3 GetTargetCoords(string? targetId)
    {
        if (Enum.TryParse(targetId, out FocusCameraTargetIdEnum target))
            return target switch
            {
                FocusCameraTargetIdEnum.None or FocusCameraTargetIdEnum.Actor => Vector3.Zero,
                FocusCameraTargetIdEnum.ActiveRoomStepBlock => GetNextBuildStepCoords(),
                _ => throw new ArgumentOutOfRangeException(nameof(targetId), targetId, null),
            };
        logsService.Warning($"The camera knows no target \"{targetId}\" and looks at the middle");
        return Vector3.Zero;
    }

    static Vector3 GetNextBuildStepCoords() =>
        GlobalRegs.Regs.Need<IGameplayActivity>().RoomBuildActivity?.RoomService is { } rooms
        && rooms.TryGetRoomStepViewModel(rooms.CurrentRoomId, rooms.SelectedRoomBuildStep + 1, out var step)
            ? step.WorldCoordsOfView
            : Vector3.Zero;
}
