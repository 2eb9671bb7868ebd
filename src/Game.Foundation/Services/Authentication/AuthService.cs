using Infrastructure.EngineBAAS;

namespace Services.Authentication;

/// <summary>The player's session with the cloud backend. READY once there is one.</summary>
public interface IAuthService : IService
{
    bool IsAuthorized { get; }
    AuthModeEnum AuthMode { get; }

    /// <summary>The player's name on the platform; empty without an account there.</summary>
    string PlayerIdentityName { get; }

    string PlayerId { get; }

    /// <summary>Never to be written anywhere.</summary>
    string AccessToken { get; }

    event Action? Changed;
}

/// <summary>
/// Tries the player's account on the platform first, then signs in anonymously, until there is a session. Attempts are not cancelled:
/// a late answer counts as well.
/// </summary>
public sealed class AuthService : Service, IAuthService
{
    readonly AuthParams _authParams;
    readonly IAuthProxy _authProxy;
    readonly IEventBus _eventBus;
    AuthServiceStateEnum _authServiceState;
    float _authWaitingTimeSec;
    int _timeoutsEndCount;

    public AuthService(AuthParams authParams, IAuthProxy authProxy, IEventBus eventBus, ServiceInitParams? serviceInitParams, ILogsService logsService)
        : base(serviceInitParams, logsService)
    {
        (_authParams, _authProxy, _eventBus) = (authParams, authProxy, eventBus);
        authProxy.Changed += () => Changed?.Invoke();
    }

    public event Action? Changed;

    public bool IsAuthorized => _authProxy.IsAuthorized;
    public AuthModeEnum AuthMode => _authProxy.AuthData?.AuthMode ?? AuthModeEnum.None;
    public string PlayerIdentityName => _authProxy.PlayerIdentityName;
    public string PlayerId => _authProxy.AuthData?.PlayerId ?? "";
    public string AccessToken => _authProxy.AuthData?.AccessToken ?? "";

    protected override Task InitAsyncInternal()
    {
        LogsService.Info($"[InitAsync started][IsAuthorized = {IsAuthorized}]");
        SetAuthState(AuthServiceStateEnum.AuthStartEntered);
        return Task.CompletedTask;
    }

    protected override void DoInitializeServiceTick(float deltaTimeSec)
    {
        if (_authProxy.IsAuthorized)
        {
            SetAuthState(AuthServiceStateEnum.AuthCompleteEntered);
            _eventBus.Fire(new AuthGameEvents.AuthenticateSuccessEvent(_authProxy.AuthData!));
            Ready();
            return;
        }
        switch (_authServiceState)
        {
            case AuthServiceStateEnum.AuthStartEntered:
                _authWaitingTimeSec = 0;
                SetAuthState(AuthServiceStateEnum.AuthWaiting);
                TryAuthAsync().Forget();
                break;
            case AuthServiceStateEnum.AuthWaiting when IsWaitOver(deltaTimeSec):
                LogsService.Verbose("AuthWaiting Timeout reached");
                SetAuthState(AuthServiceStateEnum.TimeoutEndEntered);
                break;
            case AuthServiceStateEnum.TimeoutEndEntered when ++_timeoutsEndCount >= _authParams.MaxTimeoutsCountBeforeAnonymousTry:
                LogsService.Verbose("AuthWaiting Max timeouts count reached. Trying anonymous auth");
                SetAuthState(AuthServiceStateEnum.AuthAnonymousEntered);
                break;
            case AuthServiceStateEnum.TimeoutEndEntered:
            case AuthServiceStateEnum.AuthRestartEntered:
                SetAuthState(AuthServiceStateEnum.AuthStartEntered);
                break;
            case AuthServiceStateEnum.AuthAnonymousEntered:
                _authWaitingTimeSec = 0;
                SetAuthState(AuthServiceStateEnum.AuthAnonymousWaiting);
                _authProxy.AnonymousAuthAsync().Forget();
                break;
            case AuthServiceStateEnum.AuthAnonymousWaiting when IsWaitOver(deltaTimeSec):
                LogsService.Verbose("AuthAnonymousWaiting Timeout reached");
                SetAuthState(AuthServiceStateEnum.AuthAnonymousEntered);
                break;
            case AuthServiceStateEnum.AuthFailEntered:
                SetAuthState(AuthServiceStateEnum.AuthRestartEntered);
                break;
        }
    }

    bool IsWaitOver(float deltaTimeSec) => (_authWaitingTimeSec += deltaTimeSec) >= _authParams.GetTimeoutInSeconds(_timeoutsEndCount);

    async Task TryAuthAsync()
    {
        try
        {
            _authProxy.TryPreInit();
            await _authProxy.AuthAsync();
        }
        catch (CloudAuthenticationException error) when (error.ErrorCode == CloudAuthenticationException.InvalidUserState)
        {
            LogsService.Verbose(error.Message);
        }
        catch (Exception error)
        {
            LogsService.Warning(error.Message);
        }
    }

    void SetAuthState(AuthServiceStateEnum state)
    {
        LogsService.Verbose($"[_authServiceState = {_authServiceState}] => [state = {state}]");
        _authServiceState = state;
    }
}

public enum AuthServiceStateEnum
{
    None = 0,
    AuthStartEntered = 1,
    AuthRestartEntered = 2,
    AuthWaiting = 3,
    AuthCompleteEntered = 4,
    AuthFailEntered = 5,
    TimeoutEndEntered = 6,
    AuthAnonymousEntered = 7,
    AuthAnonymousWaiting = 8,
}

/// <summary>How long each attempt to sign in may take, and after how many of them the player is signed in anonymously.</summary>
public sealed class AuthParams(int[] timeoutsInSeconds, int maxTimeoutsCountBeforeAnonymousTry)
{
    public int MaxTimeoutsCountBeforeAnonymousTry { get; } = maxTimeoutsCountBeforeAnonymousTry;

    /// <summary>The last time-out applies to all further attempts.</summary>
    public float GetTimeoutInSeconds(int timeoutsEndCount) =>
        timeoutsEndCount >= 0 && timeoutsEndCount < timeoutsInSeconds.Length ? timeoutsInSeconds[timeoutsEndCount] : timeoutsInSeconds[^1];
}
