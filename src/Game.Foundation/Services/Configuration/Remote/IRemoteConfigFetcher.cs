using System.Diagnostics.CodeAnalysis;

namespace Services.Configuration.Remote;

public interface IRemoteConfigFetcher
{
    /// <summary>False while the player is not signed in.</summary>
    bool SetupAuthData();

    /// <summary>Null when the player is not signed in, the fetch was cancelled or failed.</summary>
    Task<RemoteConfigFetchResult?> FetchConfigAsync(ConfigRequestInfo configRequestInfo, CancellationToken cancellationToken = default);
}

public readonly record struct ConfigRequestInfo(params string[] Keys);

/// <summary>A JSON text for every requested key: "{}" for those that the service does not hold.</summary>
public sealed class RemoteConfigFetchResult(IReadOnlyDictionary<string, string> texts)
{
    public const string Missing = "{}";

    public bool TryGetValue(string key, [NotNullWhen(true)] out string? rawJson) => texts.TryGetValue(key, out rawJson);
}
