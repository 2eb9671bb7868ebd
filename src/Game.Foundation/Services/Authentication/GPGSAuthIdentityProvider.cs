using Infrastructure.EngineBAAS;

namespace Services.Authentication;

/// <summary>The player's account on the platform.</summary>
public interface IAuthIdentityProvider
{
    event Action? Authed;

    string PlayerName { get; }
    AuthIdentityProviderTypeEnum ProviderType { get; }
    bool IsAuthed { get; }

    /// <summary>Ends when the sign-in has begun; <see cref="Authed"/> tells of its success.</summary>
    Task AuthAsync();
}

public enum AuthIdentityProviderTypeEnum
{
    None = 0,
    GPGS = 1,
    AppleGameCenter = 2,
}

/// <summary>The player's Google Play Games account.</summary>
public sealed class GPGSAuthIdentityProvider : IAuthIdentityProvider
{
    readonly IGamesService _gamesService;
    readonly ILogsService _logsService;

    public GPGSAuthIdentityProvider(IGamesService gamesService, ILogsService logsService)
    {
        (_gamesService, _logsService) = (gamesService, logsService);
        // The service's own diagnostics may contain sign-in codes, so they are never on for players.
        if (logsService.LogLevel >= LogslevelEnum.Verbose) gamesService.EnableDebugLogging();
        gamesService.Activate();
    }

    public event Action? Authed;

    public string PlayerName => _gamesService.UserDisplayName;
    public AuthIdentityProviderTypeEnum ProviderType => AuthIdentityProviderTypeEnum.GPGS;
    public bool IsAuthed => _gamesService.IsAuthenticated;

    /// <summary>Good for one sign-in to the cloud backend. Never to be written anywhere.</summary>
    public string AuthCode { get; private set; } = "";

    public Task AuthAsync()
    {
        _logsService.Verbose("Logging in with Google Play Games");
        _gamesService.SignIn(OnAuthCompleted);
        return Task.CompletedTask;
    }

    public override string ToString() => $"{nameof(GPGSAuthIdentityProvider)} ProviderType: {ProviderType} IsAuthed: {IsAuthed}";

    void OnAuthCompleted(GamesSignInStatusEnum signInStatus)
    {
        _logsService.Verbose($"[signInStatus = {signInStatus}]");
        if (signInStatus != GamesSignInStatusEnum.Success)
        {
            _logsService.Error("Failed to retrieve Google play games authorization code");
            return;
        }
        _gamesService.RequestServerSideAccess(forceRefreshToken: true, code =>
        {
            _logsService.Info("Authorization code received");
            AuthCode = code;
            Authed?.Invoke();
        });
    }
}
