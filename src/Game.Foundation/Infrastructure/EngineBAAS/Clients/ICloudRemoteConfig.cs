namespace Infrastructure.EngineBAAS.Clients;

/// <summary>Values that the makers may change while the game is out, as JSON texts by key.</summary>
public interface ICloudRemoteConfig
{
    void SetEnvironmentId(string environmentId);
    void SetPlayerIdentityToken(string identityToken);
    void SetUserId(string userId);
    void SetPlayerId(string playerId);

    /// <summary>Keys that the backend does not hold are missing from the answer.</summary>
    Task<IReadOnlyDictionary<string, string>> FetchConfigsAsync(UserAttributes user, AppAttributes app, FilterAttributes filter);
}

/// <summary>What the backend may choose values by. This game tells it nothing about its players.</summary>
public readonly record struct UserAttributes(bool Empty);

/// <inheritdoc cref="UserAttributes"/>
public readonly record struct AppAttributes(int Empty);

/// <param name="Key">The requested keys.</param>
public readonly record struct FilterAttributes(IReadOnlyList<string> Key, IReadOnlyList<string>? Type = null, IReadOnlyList<string>? SchemaId = null);
