namespace Services.Commands.Server;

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
