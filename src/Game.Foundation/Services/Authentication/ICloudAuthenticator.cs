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
