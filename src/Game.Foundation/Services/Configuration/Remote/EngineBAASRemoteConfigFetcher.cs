using Infrastructure.EngineBAAS.Clients;
using Services.Authentication;

namespace Services.Configuration.Remote;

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
