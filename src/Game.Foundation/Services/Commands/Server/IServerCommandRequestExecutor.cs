namespace Services.Commands.Server;

/// <summary>Turns a request into a queued command.</summary>
public interface IServerCommandRequestExecutor
{
    /// <inheritdoc cref="IServerService.TryRequest"/>
    bool Execute(ServerCommandRequest request);
}
