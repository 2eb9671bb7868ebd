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
