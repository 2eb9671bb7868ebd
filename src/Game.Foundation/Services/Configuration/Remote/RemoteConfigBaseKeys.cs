namespace Services.Configuration.Remote;

/// <summary>The keys under which the remote configuration describes itself.</summary>
/// <param name="RootConfigNameLayout">With "{0}" in place of the suffix of a device or a test.</param>
public sealed record RemoteConfigBaseKeys(
    string AbTestsKey, string ConfigByDeviceKey, string DevicesListKey, string RootConfigNameLayout, string ConfigVersionKey);
