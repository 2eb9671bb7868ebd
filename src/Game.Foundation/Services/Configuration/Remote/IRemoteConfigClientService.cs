namespace Services.Configuration.Remote;

/// <summary>READY once all remote values are there, or the game has to do without them.</summary>
public interface IRemoteConfigClientService : IService
{
    IRemoteConfigHandler RemoteConfigHandler { get; }
    string ActiveABTestsInfo { get; }
}
