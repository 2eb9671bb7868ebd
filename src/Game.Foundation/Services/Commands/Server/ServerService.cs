namespace Services.Commands.Server;

/// <summary>
/// All requests to other features go through this service. A request becomes a queued command at once; the answer comes later, through its callback.
/// </summary>
public interface IServerService : IService
{
    /// <summary>False when the add rule refused the command because of one that is queued already: then the callback is never called.</summary>
    bool TryRequest(ServerCommandRequest request);
}

public sealed class ServerService(IServerCommandHandler commandHandler, ILogsService logsService, ServiceInitParams? serviceInitParams)
    : Service(serviceInitParams, logsService), IServerService
{
    public bool TryRequest(ServerCommandRequest request) => commandHandler.TryRequest(request);

    protected override Task InitAsyncInternal()
    {
        Ready();
        return Task.CompletedTask;
    }
}

public interface IServerCommandHandler
{
    /// <inheritdoc cref="IServerService.TryRequest"/>
    bool TryRequest(ServerCommandRequest request);
}

/// <summary>Executes each request inside the sender's call. There is no network behind it.</summary>
public sealed class ImmediateServerCommandHandler(IServerCommandRequestExecutorFactory executorFactory) : IServerCommandHandler
{
    public bool TryRequest(ServerCommandRequest request) => executorFactory.Create(request.CommandName).Execute(request);
}

public interface IServerCommandRequestExecutorFactory
{
    IServerCommandRequestExecutor Create(string command);
}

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
