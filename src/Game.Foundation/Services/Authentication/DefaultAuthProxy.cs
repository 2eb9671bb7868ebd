namespace Services.Authentication;

/// <summary>How this platform signs its players in.</summary>
public interface IAuthProxy
{
    event Action? Changed;

    string PlayerIdentityName { get; }
    AuthData? AuthData { get; }
    bool IsAuthorized { get; }

    void TryPreInit();

    /// <summary>Signs in with the player's account on the platform. Ends when that has begun; the session may come later.</summary>
    Task AuthAsync();

    Task AnonymousAuthAsync();
}

/// <summary>Signs in with the player's account on the platform, where there are such accounts, or anonymously.</summary>
public sealed class DefaultAuthProxy : IAuthProxy
{
    readonly ILogsService _logsService;
    readonly ICloudAuthenticator _cloudAuthenticator;
    readonly IAuthIdentityProvider? _authIdentityProvider;

    public DefaultAuthProxy(ILogsService logsService, ICloudAuthenticator cloudAuthenticator, IAuthIdentityProvider? authIdentityProvider)
    {
        (_logsService, _cloudAuthenticator, _authIdentityProvider) = (logsService, cloudAuthenticator, authIdentityProvider);
        cloudAuthenticator.Changed += () => Changed?.Invoke();
    }

    public event Action? Changed;

    public string PlayerIdentityName => _authIdentityProvider is { IsAuthed: true } provider ? provider.PlayerName : "";
    public AuthData AuthData => _cloudAuthenticator.AuthData;
    public bool IsAuthorized => _cloudAuthenticator.IsAuthorized;

    public void TryPreInit() => _cloudAuthenticator.TryPreInit();

    public async Task AuthAsync()
    {
        if (_authIdentityProvider is not { } provider) return;
        _logsService.Info($"Authenticating START with {provider.ProviderType}");
        if (provider.IsAuthed) return;
        provider.Authed -= OnIdentityReceived;
        provider.Authed += OnIdentityReceived;
        try
        {
            await provider.AuthAsync();
        }
        catch (Exception error)
        {
            _logsService.Error($"[exception = {error}]");
        }
    }

    public Task AnonymousAuthAsync() => _cloudAuthenticator.AnonymousAuthAsync();

    void OnIdentityReceived()
    {
        _logsService.Info("The player's identity is known");
        Changed?.Invoke();
        AuthCloudAsync().Forget();
    }

    async Task AuthCloudAsync()
    {
        _logsService.Info("Authenticating with Cloud");
        try
        {
            await _cloudAuthenticator.SignInWithIdentityAsync(_authIdentityProvider!);
            if (_cloudAuthenticator.IsAuthorized) _logsService.Info("Successfully authenticated with Cloud");
        }
        catch (Exception error)
        {
            _logsService.Error($"[ex = {error}]");
        }
    }
}
