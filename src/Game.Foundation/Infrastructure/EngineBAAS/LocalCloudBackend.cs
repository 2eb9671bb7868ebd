using Services.JsonSerialization;
using Services.Storage.Runtime;

namespace Infrastructure.EngineBAAS;

/// <summary>
/// The outside services that keep accounts, saves and remote values. The game runs on the local ones unless others are bound before the start-up.
/// </summary>
public interface ICloudBackend
{
    CloudInitStateEnum State { get; }

    /// <summary>Needed once, before any of the services is used.</summary>
    Task InitializeAsync();

    ICloudSignIn SignIn { get; }
    ICloudSave Save { get; }
    ICloudFunctions Functions { get; }
    ICloudRemoteConfig RemoteConfig { get; }
    ICloudAnalytics Analytics { get; }

    /// <summary>The platform's own player accounts; null where there are none.</summary>
    IGamesService? GamesService { get; }
}

public enum CloudInitStateEnum
{
    Uninitialized = 0,
    Initializing = 1,
    Initialized = 2,
}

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
