using Services.Configuration.Remote;
using Services.JsonSerialization;

namespace Infrastructure.EngineBAAS;

/// <summary>Values that the developers can change after the release, as JSON texts by key.</summary>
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

/// <summary>
/// A folder of NAME.json files, which are read at startup. Each replaces the default configuration NAME. All of them are used, unless the folder also
/// has an "arootconfig.json" that says which.
/// </summary>
public sealed class LocalRemoteConfig(IDataFolder folder, IJsonParserService json, ILogsService logs) : ICloudRemoteConfig
{
    const string RootName = "arootconfig", Extension = ".json";

    public void SetEnvironmentId(string environmentId) { }
    public void SetPlayerIdentityToken(string identityToken) { }
    public void SetUserId(string userId) { }
    public void SetPlayerId(string playerId) { }

    public Task<IReadOnlyDictionary<string, string>> FetchConfigsAsync(UserAttributes user, AppAttributes app, FilterAttributes filter)
    {
        string[] names = [.. folder.List("*" + Extension).Select(static file => file[..^Extension.Length])];
        var texts = new Dictionary<string, string>();
        foreach (string key in filter.Key)
        {
            // A key may come from a configuration, so it must not lead to a file outside the folder.
            if (names.Contains(key) && Read(key) is { } text) texts[key] = text;
            else if (key == RootName) texts[key] = MakeRoot(names);
        }
        return Task.FromResult<IReadOnlyDictionary<string, string>>(texts);
    }

    string? Read(string name)
    {
        // PowerShell writes UTF-16. The reader knows it by its first bytes.
        using var reader = new StreamReader(new MemoryStream(folder.Read(name + Extension) ?? []));
        string text = reader.ReadToEnd();
        if (json.IsValidJson(text)) return text;
        logs.Error($"{name}{Extension} in {folder.Path} is no valid JSON: it is left out.");
        return null;
    }

    string MakeRoot(string[] names)
    {
        var root = new RootConfig();
        if (names.Length > 0) root.KeysByVersion["*"] = new() { Keys = names };
        return json.Serialize(root);
    }
}
