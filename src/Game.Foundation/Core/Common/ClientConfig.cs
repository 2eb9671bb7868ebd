using Services.JsonSerialization;

namespace Core.Common;

/// <summary>Names, ids and keys of this installation, read from the built-in resource of the same name.</summary>
public sealed record ClientConfig
{
    public string AppTag { get; init; } = "QV";

    // These two have no effect.
    public string AppIdApple { get; init; } = "";
    public StringByKeyConfig AppId { get; init; } = new();

    public StringByKeyConfig AppVersion { get; init; } = new();

    /// <summary>Host of the service that tells whether the player's region requires consent. If empty, every player is asked for it.</summary>
    public string RegionCheckHost { get; init; } = "";

    // Keys of external libraries. A library without a key is off.
    public string AppMetricaApiKey { get; init; } = "";
    public string TenjinSdkKey { get; init; } = "";
    public string KochavaAppGuid { get; init; } = "";

    /// <summary>Replaces members that the file sets to null.</summary>
    public ClientConfig WithoutGaps() => this with
    {
        AppTag = AppTag ?? new ClientConfig().AppTag,
        AppIdApple = AppIdApple ?? "",
        RegionCheckHost = RegionCheckHost ?? "",
        AppMetricaApiKey = AppMetricaApiKey ?? "",
        TenjinSdkKey = TenjinSdkKey ?? "",
        KochavaAppGuid = KochavaAppGuid ?? "",
        AppId = Filled(AppId, "appId"),
        AppVersion = Filled(AppVersion, "appVersion"),
    };

    static StringByKeyConfig Filled(StringByKeyConfig? config, string name)
    {
        if (config is { Values: not null, DefaultValue: not null }) return config;
        EngineConsole.Warning(config is null
            ? $"ClientConfig.{name} was null after load/construction. Initializing to default."
            : $"ClientConfig.{name}.Values was null. Initializing dictionary.");
        return new(config?.Values, config?.DefaultValue ?? "");
    }
}

/// <summary>The client's configuration, for code that needs it before any service runs.</summary>
public static class ClientConfigUtils
{
    static ClientConfig? _config;

    static ClientConfigUtils() => TestReset.Register(static () => _config = null);

    public static ClientConfig Config => _config ??= LoadConfig();

    public static string PlatformName => "Desktop";
    public static string StoreName => "GooglePlay";

    /// <summary>Names the loggers and the saved files.</summary>
    public static string APP_TAG => Config.AppTag;
    public static string APP_ID => Config.AppId.GetValue(PlatformName);
    public static string APP_ID_APPLE => Config.AppIdApple;
    public static string APP_VERSION => Config.AppVersion.GetValue(PlatformName);

    static ClientConfig LoadConfig()
    {
        // A logger of its own, because the game's logger needs the tag from this configuration.
        var json = new JsonParserService(new LogsService(new ClientLogger(nameof(ClientConfig), LogslevelEnum.Error)));
        if (json.TryDeserialize<ClientConfig>(Resources.Load<string>(nameof(ClientConfig)), out var config)) return config.WithoutGaps();
        EngineConsole.Warning("Failed to load client config, using default values");
        return new();
    }
}

public sealed class StringByKeyConfig(Dictionary<string, string>? values, string defaultValue = "")
{
    public StringByKeyConfig() : this(null) { }

    public Dictionary<string, string> Values { get; init; } = values ?? [];
    public string DefaultValue { get; set; } = defaultValue;

    public bool HasKey(string key) => Values.ContainsKey(key);

    public string GetValue(string key)
    {
        if (Values.TryGetValue(key, out string? value)) return value;
        EngineConsole.Warning($"StringByKeyConfig: No value found for key '{key}'. Returning default value '{DefaultValue}'.");
        return DefaultValue;
    }

    public void SetValue(string key, string value)
    {
        if (!string.IsNullOrEmpty(key)) Values[key] = value;
    }
}
