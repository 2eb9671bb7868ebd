namespace Services.Configuration.Remote;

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
