namespace Infrastructure.EngineBAAS;

/// <summary>The player's session with the cloud backend. Operations fail with a <see cref="CloudException"/>.</summary>
public interface ICloudSignIn
{
    event Action? SignedIn;
    event Action<CloudException>? SignInFailed;
    event Action? Expired;
    event Action<SignInCodeInfo>? SignInCodeReceived;

    bool IsAuthorized { get; }
    bool IsSignedIn { get; }
    bool SessionTokenExists { get; }
    string PlayerId { get; }
    string AccessToken { get; }
    string Profile { get; }
    CloudPlayerInfo? PlayerInfo { get; }

    Task SignInAnonymouslyAsync(bool createAccount);
    Task SignInWithGooglePlayGamesAsync(string serverAuthCode, bool createAccount);
}

/// <param name="Identities">The linked accounts, as the kind of each and the player's id there.</param>
public sealed record CloudPlayerInfo(DateTimeOffset? CreatedAt, IReadOnlyList<(string TypeId, string UserId)>? Identities);

/// <summary>A code by which another device may join this account: as secret as a password.</summary>
public sealed record SignInCodeInfo(string SignInCode, DateTimeOffset Expiration)
{
    public override string ToString() => $"sign-in code, valid until {Expiration:u}";
}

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
