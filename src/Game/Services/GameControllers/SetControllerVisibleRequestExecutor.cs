using Services.Commands;
using Services.Commands.Server;

namespace Services.GameControllers;

public sealed class SetControllerVisibleRequestExecutor(IGameCommandsService gameCommandsService, ILogsService logsService)
    : ServerRequestExecutor(gameCommandsService, logsService)
{
    protected override GameCommand CreateCommand(ServerCommandRequest request)
    {
        string name = request.Parameters.GetValueOrDefault(nameof(CommandParamEnum.ControllerNameString))?.ToString() ?? "";
        _ = bool.TryParse(request.Parameters.GetValueOrDefault(nameof(CommandParamEnum.ControllerIsOnBool))?.ToString(), out bool isVisible);
        return new SetActivityVisibleGameCommand(GameCommandsService, LogsService, request.Callback, request.RunArgs, name, isVisible);
    }
}
