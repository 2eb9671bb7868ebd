namespace Infrastructure.EngineBAAS;

/// <summary>The platform's player accounts. A player has the same account in all games.</summary>
public interface IGamesService
{
    bool IsAuthenticated { get; }
    string UserDisplayName { get; }

    void EnableDebugLogging();
    void Activate();
    void SignIn(Action<GamesSignInStatusEnum> completed);

    /// <param name="received">Gets a code that is good for one sign-in to the cloud backend.</param>
    void RequestServerSideAccess(bool forceRefreshToken, Action<string> received);
}

public enum GamesSignInStatusEnum
{
    Success = 0,
    InternalError = 1,
    Canceled = 2,
}
