namespace Services.Commands.Server;

/// <param name="executors">By the names of the requests that carry parameters. All others become generic commands.</param>
public sealed class ServerCommandExecutorFactory(
    IGameCommandsService commandsService, IReadOnlyDictionary<string, IServerCommandRequestExecutor> executors, ILogsService logsService)
    : IServerCommandRequestExecutorFactory
{
    public IServerCommandRequestExecutor Create(string command)
    {
        logsService.Verbose($"Attempting to create executor for command: {command}");
        if (executors.TryGetValue(command, out var executor))
        {
            logsService.Verbose($"Executor found for command: {command}");
            return executor;
        }
        logsService.Verbose($"No executor found for command: {command}, using GenericServerRequestExecutor");
        return new GenericServerRequestExecutor(commandsService, logsService);
    }
}
