using System.Text.RegularExpressions;
using Core.Utilities;
using Services.JsonSerialization;
using Services.UserInfo;

namespace Services.Configuration.Remote;

public interface IRemoteConfigHandler
{
    IRemoteConfigData ConfigData { get; }

    /// <summary>The names of the active tests, or nothing.</summary>
    string ActiveABTestsInfo { get; }

    /// <summary>Loads all values that are meant for this player, device and version. Fails when that is not possible; what was loaded stays.</summary>
    Task InitAsync(CancellationToken cancellationToken = default);
}

public sealed class EngineRemoteConfigHandler(
    RemoteConfigBaseKeys remoteConfigBaseKeys,
    IRemoteConfigFetcher remoteConfigFetcher,
    IUserInfoService userInfoService,
    ILogsService logsService,
    IJsonParserService jsonParserService,
    VersionConfigParser versionConfigParser) : IRemoteConfigHandler
{
    /// <summary>Shorter texts, such as "{}", stand for no configuration.</summary>
    const int ShortestRoot = 3;

    public IRemoteConfigData ConfigData { get; } = new EngineRemoteConfigData();
    public string ActiveABTestsInfo => ConfigData.ABTests?.ToString() ?? "";

    public async Task InitAsync(CancellationToken cancellationToken = default)
    {
        if (!remoteConfigFetcher.SetupAuthData()) throw new InvalidOperationException("Auth service is not authorized");

        if (await FetchAsync<ConfigVersion>(remoteConfigBaseKeys.ConfigVersionKey, cancellationToken) is { } version)
        {
            ConfigData.ConfigVersion = version;
            logsService.Verbose($"Config version = {version}");
        }
        await AddRootAsync(await GetDeviceSuffixAsync(cancellationToken), cancellationToken);

        ConfigData.ABTests = await FetchAsync<ABTestsConfig>(remoteConfigBaseKeys.AbTestsKey, cancellationToken);
        foreach (string test in ConfigData.ABTests?.ActiveTests ?? []) await AddRootAsync($"_{test}", cancellationToken);
    }

    /// <summary>Some devices read configurations of their own.</summary>
    async Task<string> GetDeviceSuffixAsync(CancellationToken cancellationToken)
    {
        var devices = await FetchAsync<Dictionary<string, string?>>(remoteConfigBaseKeys.DevicesListKey, cancellationToken);
        if (devices?.GetValueOrDefault(userInfoService.DeviceUid) is not { } device) return "";
        var suffixes = await FetchAsync<Dictionary<string, string?>>(remoteConfigBaseKeys.ConfigByDeviceKey, cancellationToken);
        return suffixes?.GetValueOrDefault(device) is { Length: > 0 } suffix ? $"_{suffix}" : "";
    }

    async Task AddRootAsync(string suffix, CancellationToken cancellationToken)
    {
        string name = remoteConfigBaseKeys.RootConfigNameLayout.FormatWith(suffix);
        logsService.Verbose($"Fetching root config: {name}");
        string text = await FetchTextAsync(name, cancellationToken);
        if (text.Length < ShortestRoot || !jsonParserService.TryDeserialize<RootConfig>(text, out var root))
            throw new InvalidOperationException("Failed to fetch root config");

        var values = await LoadVersionSpecificConfigsAsync(suffix, GetConfigKeys(root), cancellationToken);
        logsService.Verbose($"Add Root config = {name} {string.Join("  |  ", values)}");
        ConfigData.AddConfigs(values);
    }

    string[] GetConfigKeys(RootConfig rootConfig)
    {
        var match = rootConfig.KeysByVersion.FirstOrDefault(entry => versionConfigParser.IsVersionMatch(entry.Key)).Value;
        string[] keys = [.. (match?.Keys ?? []).OfType<string>()];
        if (keys.Length == 0) logsService.Info("No config keys found for current version");
        return keys;
    }

    async Task<Dictionary<string, string>> LoadVersionSpecificConfigsAsync(string suffix, string[] keys, CancellationToken cancellationToken)
    {
        var values = new Dictionary<string, string>();
        if (keys.Length == 0 || await GetConfigAsync(keys, cancellationToken) is not { } result) return values;
        foreach (string key in keys)
        {
            // A key that is listed but not there must not wipe out its default.
            if (result.TryGetValue(key, out string? rawJson) && rawJson != RemoteConfigFetchResult.Missing) values[RemoveSuffix(key, suffix)] = rawJson;
        }
        return values;
    }

    /// <summary>Removes only whole parts of the name: "_b" is removed from the end of "Shop_bonus_b", but not from "_bonus".</summary>
    static string RemoveSuffix(string key, string suffix) => suffix.Length == 0 ? key : Regex.Replace(key, Regex.Escape(suffix) + "(?=_|$)", "");

    /// <summary>Null when the text can't be read. A key that the service does not hold gives an empty object.</summary>
    async Task<T?> FetchAsync<T>(string key, CancellationToken cancellationToken) where T : class =>
        jsonParserService.TryDeserialize<T>(await FetchTextAsync(key, cancellationToken), out var value) ? value : null;

    async Task<string> FetchTextAsync(string key, CancellationToken cancellationToken)
    {
        var result = await GetConfigAsync([key], cancellationToken) ?? throw new InvalidOperationException($"No answer for {key}");
        return result.TryGetValue(key, out string? text) ? text : "";
    }

    async Task<RemoteConfigFetchResult?> GetConfigAsync(string[] keys, CancellationToken cancellationToken)
    {
        try
        {
            return await remoteConfigFetcher.FetchConfigAsync(new(keys), cancellationToken);
        }
        catch (Exception error)
        {
            logsService.LogByFunc(LogslevelEnum.Error, () => $"Failed to get config: {error.Message}", error);
            return null;
        }
    }
}

/// <summary>What has been loaded so far.</summary>
public interface IRemoteConfigData
{
    ConfigVersion? ConfigVersion { get; set; }
    ABTestsConfig? ABTests { get; set; }

    /// <summary>JSON texts by configuration key.</summary>
    IReadOnlyDictionary<string, string> AllConfigs();

    /// <summary>Replaces earlier values of the same keys.</summary>
    void AddConfigs(IReadOnlyDictionary<string, string> configs);
}

public sealed class EngineRemoteConfigData : IRemoteConfigData
{
    readonly Dictionary<string, string> _configs = [];

    public ConfigVersion? ConfigVersion { get; set; }
    public ABTestsConfig? ABTests { get; set; }

    public IReadOnlyDictionary<string, string> AllConfigs() => _configs;

    public void AddConfigs(IReadOnlyDictionary<string, string> configs)
    {
        foreach (var (key, value) in configs) _configs[key] = value;
    }
}

/// <summary>The keys under which the remote configuration describes itself.</summary>
/// <param name="RootConfigNameLayout">With "{0}" in place of the suffix of a device or a test.</param>
public sealed record RemoteConfigBaseKeys(
    string AbTestsKey, string ConfigByDeviceKey, string DevicesListKey, string RootConfigNameLayout, string ConfigVersionKey);
