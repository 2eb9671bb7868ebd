namespace Core.Common;

/// <summary>What this installation is called, as it stands in the built-in resource of the same name.</summary>
public sealed record ClientConfig
{
    public string AppTag { get; init; } = "QV";
    public string AppIdApple { get; init; } = "";
    public StringByKeyConfig AppId { get; init; } = new();
    public StringByKeyConfig AppVersion { get; init; } = new();

    /// <summary>A file may name a member and leave it empty.</summary>
    public ClientConfig WithoutGaps() => this with
    {
        AppTag = AppTag ?? new ClientConfig().AppTag,
        AppIdApple = AppIdApple ?? "",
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
