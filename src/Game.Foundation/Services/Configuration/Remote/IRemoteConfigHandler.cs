namespace Services.Configuration.Remote;

public interface IRemoteConfigHandler
{
    IRemoteConfigData ConfigData { get; }

    /// <summary>The names of the active tests, or nothing.</summary>
    string ActiveABTestsInfo { get; }

    /// <summary>Loads all values that are meant for this player, device and version. Fails when that is not possible; what was loaded stays.</summary>
    Task InitAsync(CancellationToken cancellationToken = default);
}
