namespace Infrastructure.EngineBAAS.Clients;

/// <summary>The outside services that keep accounts, saves and remote values. The game runs on the local ones unless others are bound before the start-up.</summary>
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
