using Infrastructure.EngineBAAS.Clients;

namespace Infrastructure.EngineBAAS.Local;

/// <summary>One anonymous player per installation.</summary>
public sealed class LocalSignIn : ICloudSignIn
{
    public event Action? SignedIn;

    // A session on the own machine neither fails nor ends, and there is no other device to join it.
    public event Action<CloudException>? SignInFailed { add { } remove { } }
    public event Action? Expired { add { } remove { } }
    public event Action<SignInCodeInfo>? SignInCodeReceived { add { } remove { } }

    public bool IsAuthorized { get; private set; }
    public bool IsSignedIn => IsAuthorized;
    public bool SessionTokenExists => true;
    public string PlayerId => Device.Id;
    public string AccessToken => "";
    public string Profile => "default";
    public CloudPlayerInfo? PlayerInfo => null;

    public Task SignInAnonymouslyAsync(bool createAccount)
    {
        IsAuthorized = true;
        SignedIn?.Invoke();
        return Task.CompletedTask;
    }

    public Task SignInWithGooglePlayGamesAsync(string serverAuthCode, bool createAccount) =>
        Task.FromException(new CloudAuthenticationException("There are no platform accounts on this machine.", 0));
}
