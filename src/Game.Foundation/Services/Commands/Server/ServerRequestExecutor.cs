namespace Services.Commands.Server;

/// <summary>Turns a request into a queued command.</summary>
public interface IServerCommandRequestExecutor
{
    /// <inheritdoc cref="IServerService.TryRequest"/>
    bool Execute(ServerCommandRequest request);
}

/// <summary>Base of the executors: they only say which command a request stands for.</summary>
public abstract class ServerRequestExecutor(IGameCommandsService gameCommandsService, ILogsService logsService) : IServerCommandRequestExecutor
{
    protected IGameCommandsService GameCommandsService { get; } = gameCommandsService;
    protected ILogsService LogsService { get; } = logsService;

    public bool Execute(ServerCommandRequest request)
    {
        if (CreateCommand(request) is { } command) return GameCommandsService.TryQueueCommand(command);
        request.Callback?.Done(CommandResult.Fail);
        return true;
    }

    /// <summary>
    /// Creates the command, with the request's callback and run parameters. If a parameter is missing, it logs an error and returns null: the request
    /// then fails at once.
    /// </summary>
    protected abstract GameCommand? CreateCommand(ServerCommandRequest request);
}

/// <summary>For requests without parameters.</summary>
public sealed class GenericServerRequestExecutor(IGameCommandsService gameCommandsService, ILogsService logsService)
    : ServerRequestExecutor(gameCommandsService, logsService)
{
    protected override GameCommand CreateCommand(ServerCommandRequest request) =>
        new GenericGameCommand(request.CommandName, GameCommandsService, LogsService, request.Callback, request.RunArgs);
}
