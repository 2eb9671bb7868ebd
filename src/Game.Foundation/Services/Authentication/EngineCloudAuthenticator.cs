using Infrastructure.EngineBAAS;

namespace Services.Authentication;

/// <summary>Signs the player in to the cloud backend and remembers how.</summary>
public interface ICloudAuthenticator
{
    /// <summary>The session as it is now.</summary>
    AuthData AuthData { get; }

    bool IsAuthorized { get; }

    event Action? Changed;

    void TryPreInit();
    Task AnonymousAuthAsync();
    Task SignInWithIdentityAsync(IAuthIdentityProvider authIdentityProvider);
}

/// <summary>Errors of the backend are only logged; the caller sees that there is no session.</summary>
public sealed class EngineCloudAuthenticator(ICloudSignIn signIn, ILogsService logsService) : ICloudAuthenticator
{
    bool _isPreInited;
    AuthModeEnum _authMode;

    public event Action? Changed;

    public bool IsAuthorized { get; private set; }

    public AuthData AuthData => new(
        IsAuthTaskSuccess: true,
        _authMode,
        signIn.PlayerId,
        signIn.AccessToken,
        signIn.Profile,
        signIn.SessionTokenExists,
        signIn.IsAuthorized,
        signIn.IsSignedIn,
        (ulong)(signIn.PlayerInfo?.CreatedAt?.ToUnixTimeSeconds() ?? 0),
        signIn.PlayerInfo?.Identities);

    public void TryPreInit()
    {
        if (_isPreInited) return;
        _isPreInited = true;
        signIn.SignInFailed += args => logsService.Error($"[args = {args}]");
        signIn.Expired += () => logsService.Error("The session has expired");
        signIn.SignedIn += () =>
        {
            IsAuthorized = true;
            logsService.Verbose("Signed in");
        };
        signIn.SignInCodeReceived += signInCodeInfo => logsService.Verbose($"[signInCodeInfo = {signInCodeInfo}]");
    }

    public async Task AnonymousAuthAsync()
    {
        logsService.Verbose("Signing in anonymously");
        if (signIn.IsAuthorized)
        {
            logsService.Verbose("Already authorized.");
            return;
        }
        try
        {
            await signIn.SignInAnonymouslyAsync(createAccount: true);
            TrySetAuthMode(AuthModeEnum.EngineAnonymous);
        }
        catch (CloudException error)
        {
            logsService.Error($"[ex = {error}]");
        }
    }

    public async Task SignInWithIdentityAsync(IAuthIdentityProvider authIdentityProvider)
    {
        logsService.Verbose($"[authIdentityProvider = {authIdentityProvider}]");
        if (authIdentityProvider is GPGSAuthIdentityProvider provider) await SignInWithGPGSAuthCode(provider.AuthCode);
        else logsService.Error($"Unknown identity provider: {authIdentityProvider}");
    }

    async Task SignInWithGPGSAuthCode(string googleAuthCode)
    {
        logsService.Verbose("Signing in with the account of the games service");
        try
        {
            await signIn.SignInWithGooglePlayGamesAsync(googleAuthCode, createAccount: true);
            TrySetAuthMode(AuthModeEnum.EngineByGooglePlayGames);
            logsService.Verbose($"[PlayerId = {signIn.PlayerId}]");
        }
        catch (CloudException error)
        {
            logsService.Exception($"[ex = {error.Message}]", error);
        }
    }

    void TrySetAuthMode(AuthModeEnum authMode)
    {
        _authMode = authMode;
        logsService.Verbose($"[_authMode = {authMode}]");
        Changed?.Invoke();
    }
}
