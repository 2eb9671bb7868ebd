namespace Services.Commands.Server;

/// <summary>
/// The one door for requests to other features. A request is turned into a queued command at once; the answer comes later, through its callback.
/// </summary>
public interface IServerService : IService
{
    /// <summary>
    /// False when the add rule refused the command because of one that is queued already: then the callback is never called.
    /// </summary>
    bool TryRequest(ServerCommandRequest request);
}
