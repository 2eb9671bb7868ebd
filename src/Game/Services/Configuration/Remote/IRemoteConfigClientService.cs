namespace Services.Configuration.Remote;

/// <summary>READY once all remote values are there.</summary>
public interface IRemoteConfigClientService : IService
{
    IRemoteConfigHandler RemoteConfigHandler { get; }
    string ActiveABTestsInfo { get; }
}
