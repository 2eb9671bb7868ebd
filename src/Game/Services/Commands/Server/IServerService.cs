namespace Services.Commands.Server;

/// <summary>
/// The one door for requests to other features. A request is turned into a queued command at once; the answer comes later, through its callback.
/// </summary>
public interface IServerService : IService
{
    void TryRequest(ServerCommandRequest request);
}
