namespace Services.Commands.Server;

public interface IServerCommandHandler
{
    /// <inheritdoc cref="IServerService.TryRequest"/>
    bool TryRequest(ServerCommandRequest request);
}
