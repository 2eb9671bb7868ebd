using Core.Events;
using Core.GameTime;
using Core.ServiceFramework;
using Engine;
using Infrastructure.EngineBAAS;
using Services.Authentication;

namespace Game.Tests.Services.Authentication;

public sealed class AuthTests : IDisposable
{
    readonly TestHost _host = new();
    readonly RecordedLogs _logs = new();
    readonly Cloud _cloud = new();
    readonly Games _games = new();
    readonly List<AuthData> _successes = [];

    public AuthTests() => EventBus.Instance.Subscribe<AuthGameEvents.AuthenticateSuccessEvent>(success => _successes.Add(success.AuthData));

    public void Dispose() => _host.Dispose();

    [Fact]
    public void WithoutAnyAnswerTheAttemptsGoOnByTheTable()
    {
        _cloud.IsOffline = true;
        var service = Start();
        List<(int Second, string Line)> waits = [];
        for (int second = 0; second < 34; second++)
        {
            int before = _logs.Lines.Count;
            _host.Run(1);
            waits.AddRange(_logs.Lines.Skip(before).Where(line => line.Text.EndsWith("Timeout reached")).Select(line => (second, line.Text)));
        }
        Assert.Equal(
            [(3, "AuthWaiting Timeout reached"), (8, "AuthWaiting Timeout reached"), (16, "AuthWaiting Timeout reached"),
                (24, "AuthAnonymousWaiting Timeout reached"), (32, "AuthAnonymousWaiting Timeout reached")], waits);
        Assert.Equal((false, AuthModeEnum.None), (service.IsReady, service.AuthMode));

        _cloud.IsOffline = false;
        _host.Run(8);
        Assert.Equal((true, AuthModeEnum.EngineAnonymous), (service.IsReady, service.AuthMode));
        Assert.Single(_successes);
    }

    [Fact]
    public void APlatformAccountBringsTheSessionAndNoSecretIsWritten()
    {
        var service = Start();
        _host.Run(1);
        Assert.False(service.IsReady);
        _games.Answer!(GamesSignInStatusEnum.Success);
        _host.Run(1);
        Assert.Equal((true, AuthModeEnum.EngineByGooglePlayGames, "Ann", "player-1"),
            (service.IsReady, service.AuthMode, service.PlayerIdentityName, service.PlayerId));
        Assert.Equal("SECRET-TOKEN", service.AccessToken);
        Assert.Equal("SECRET-CODE", _cloud.UsedCode);
        _cloud.TellSignInCode(new("SECRET-JOIN", default));
        Assert.DoesNotContain(_logs.Lines, line => line.Text.Contains("SECRET"));
        Assert.DoesNotContain("SECRET", _successes.Single().ToString());
    }

    AuthService Start()
    {
        var controller = new ServicesController();
        controller.Start();
        var lifecycle = new SceneObject("lifecycle").Add<EngineLifecycle>();
        var proxy = new DefaultAuthProxy(_logs, new EngineCloudAuthenticator(_cloud, _logs), new GPGSAuthIdentityProvider(_games, _logs));
        return new(new([3, 5, 8], 3), proxy, EventBus.Instance, new("Auth", controller, new ServiceDeps([]), lifecycle), _logs);
    }

    sealed class Cloud : ICloudSignIn
    {
        public bool IsOffline { get; set; }
        public string? UsedCode { get; private set; }

        public event Action? SignedIn;
        public event Action<CloudException>? SignInFailed { add { } remove { } }
        public event Action? Expired { add { } remove { } }
        public event Action<SignInCodeInfo>? SignInCodeReceived;

        public bool IsAuthorized { get; private set; }
        public bool IsSignedIn => IsAuthorized;
        public bool SessionTokenExists => IsAuthorized;
        public string PlayerId => IsAuthorized ? "player-1" : "";
        public string AccessToken => IsAuthorized ? "SECRET-TOKEN" : "";
        public string Profile => "default";
        public CloudPlayerInfo? PlayerInfo => null;

        public void TellSignInCode(SignInCodeInfo info) => SignInCodeReceived?.Invoke(info);

        public Task SignInAnonymouslyAsync(bool createAccount)
        {
            if (IsOffline) return Task.FromException(new CloudException("offline", 1));
            IsAuthorized = true;
            SignedIn?.Invoke();
            return Task.CompletedTask;
        }

        public Task SignInWithGooglePlayGamesAsync(string serverAuthCode, bool createAccount)
        {
            UsedCode = serverAuthCode;
            return SignInAnonymouslyAsync(createAccount);
        }
    }

    sealed class Games : IGamesService
    {
        public Action<GamesSignInStatusEnum>? Answer { get; private set; }
        public bool IsAuthenticated { get; private set; }
        public string UserDisplayName => "Ann";

        public void EnableDebugLogging() { }
        public void Activate() { }

        public void SignIn(Action<GamesSignInStatusEnum> completed) => Answer = status =>
        {
            IsAuthenticated = status == GamesSignInStatusEnum.Success;
            completed(status);
        };

        public void RequestServerSideAccess(bool forceRefreshToken, Action<string> received) => received("SECRET-CODE");
    }
}
