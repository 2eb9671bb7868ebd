namespace Services.Configuration.Remote;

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
