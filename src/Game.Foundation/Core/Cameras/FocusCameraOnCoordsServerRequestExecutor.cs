using Services.Commands;
using Services.Commands.Server;

namespace Core.Cameras;

public sealed class FocusCameraOnCoordsServerRequestExecutor(IGameCommandsService gameCommandsService, ILogsService logsService)
    : ServerRequestExecutor(gameCommandsService, logsService)
{
    protected override GameCommand CreateCommand(ServerCommandRequest request) => new CameraFocusGameCommand(
        request.GetText(CommandParamEnum.CameraFocusTargetId), request.GetFloat(CommandParamEnum.CameraFocusDurationFloat),
        GameCommandsService, LogsService, request.Callback, request.RunArgs);
}
