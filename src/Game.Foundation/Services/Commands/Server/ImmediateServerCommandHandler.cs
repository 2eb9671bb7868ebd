namespace Services.Commands.Server;

/// <summary>Executes each request inside the sender's call. There is no network behind it.</summary>
public sealed class ImmediateServerCommandHandler(IServerCommandRequestExecutorFactory executorFactory) : IServerCommandHandler
{
    public bool TryRequest(ServerCommandRequest request) => executorFactory.Create(request.CommandName).Execute(request);
}
