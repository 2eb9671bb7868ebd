using Services.JsonSerialization;

namespace Core.Common;

/// <summary>The client's configuration, for those who need it before any service runs.</summary>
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
        // The game's own logger waits for this tag.
        var json = new JsonParserService(new LogsService(new ClientLogger(nameof(ClientConfig), LogslevelEnum.Error)));
        if (json.TryDeserialize<ClientConfig>(Resources.Load<string>(nameof(ClientConfig)), out var config)) return config.WithoutGaps();
        EngineConsole.Warning("Failed to load client config, using default values");
        return new();
    }
}
