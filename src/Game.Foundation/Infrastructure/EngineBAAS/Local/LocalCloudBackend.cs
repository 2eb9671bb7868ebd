using Infrastructure.EngineBAAS.Clients;
using Services.JsonSerialization;
using Services.Storage.Runtime.Repository;

namespace Infrastructure.EngineBAAS.Local;

/// <summary>
/// Stands in for the cloud on this machine, so that the game needs no network: everything is ready from the start and answers at once.
/// </summary>
public sealed class LocalCloudBackend(IDataFolder data, IFileIOService files, IJsonParserService json, ILogsService logs) : ICloudBackend
{
    public CloudInitStateEnum State => CloudInitStateEnum.Initialized;
    public ICloudSignIn SignIn { get; } = new LocalSignIn();
    public ICloudSave Save { get; } = new LocalCloudSave(files, json);
    public ICloudFunctions Functions { get; } = new LocalCloudFunctions();
    public ICloudRemoteConfig RemoteConfig { get; } = new LocalRemoteConfig(data.Folder("remoteconfig"), json, logs);
    public ICloudAnalytics Analytics { get; } = new LocalCloudAnalytics(files, json);
    public IGamesService? GamesService => null;

    public Task InitializeAsync() => Task.CompletedTask;
}
