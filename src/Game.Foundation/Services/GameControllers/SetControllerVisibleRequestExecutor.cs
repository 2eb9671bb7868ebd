using Services.Commands;
using Services.Commands.Server;

namespace Services.GameControllers;

public sealed class SetControllerVisibleRequestExecutor(IGameCommandsService gameCommandsService, ILogsService logsService)
    : ServerRequestExecutor(gameCommandsService, logsService)
{
    protected override GameCommand CreateCommand(ServerCommandRequest request) => new SetActivityVisibleGameCommand(
        GameCommandsService, LogsService, request.Callback, request.RunArgs,
        request.GetText(CommandParamEnum.ControllerNameString) ?? "", request.GetBool(CommandParamEnum.ControllerIsOnBool));
}
