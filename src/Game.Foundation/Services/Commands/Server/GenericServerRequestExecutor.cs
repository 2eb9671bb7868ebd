namespace Services.Commands.Server;

/// <summary>For requests that say all by their name.</summary>
public sealed class GenericServerRequestExecutor(IGameCommandsService gameCommandsService, ILogsService logsService)
    : ServerRequestExecutor(gameCommandsService, logsService)
{
    protected override GameCommand CreateCommand(ServerCommandRequest request) =>
        new GenericGameCommand(request.CommandName, GameCommandsService, LogsService, request.Callback, request.RunArgs);
}
