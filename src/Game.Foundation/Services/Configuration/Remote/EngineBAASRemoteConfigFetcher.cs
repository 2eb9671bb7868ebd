using System.Diagnostics.CodeAnalysis;
using Infrastructure.EngineBAAS;
using Services.Authentication;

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

public sealed class EngineBAASRemoteConfigFetcher(
    ICloudRemoteConfig remoteConfig, IAuthService authService, IEnvironmentIdProvider environmentIdProvider, ILogsService logsService)
    : IRemoteConfigFetcher
{
    public bool SetupAuthData()
    {
        if (!authService.IsAuthorized)
        {
            logsService.Warning("Not authorized - skipping remote config initialization");
            return false;
        }
        if (environmentIdProvider.GetEnvironmentIdOrNull() is { Length: > 0 } environment) remoteConfig.SetEnvironmentId(environment);
        remoteConfig.SetPlayerIdentityToken(authService.AccessToken);
        remoteConfig.SetUserId(authService.PlayerId);
        remoteConfig.SetPlayerId(authService.PlayerId);
        return true;
    }

    public async Task<RemoteConfigFetchResult?> FetchConfigAsync(ConfigRequestInfo configRequestInfo, CancellationToken cancellationToken = default)
    {
        if (!SetupAuthData() || cancellationToken.IsCancellationRequested) return null;
        try
        {
            var texts = await remoteConfig.FetchConfigsAsync(default, default, new(configRequestInfo.Keys));
            return new(configRequestInfo.Keys.Distinct().ToDictionary(
                static key => key, key => texts.GetValueOrDefault(key, RemoteConfigFetchResult.Missing)));
        }
        catch (Exception error)
        {
            logsService.LogByFunc(LogslevelEnum.Error, () => $"Failed to fetch config: {error.Message}", error);
            return null;
        }
    }
}

public interface IEnvironmentIdProvider
{
    string? GetEnvironmentIdOrNull();
}

/// <summary>Has no id, so that the service uses its default environment.</summary>
public sealed class EnvironmentIdProvider : IEnvironmentIdProvider
{
    public string? GetEnvironmentIdOrNull() => null;
}
