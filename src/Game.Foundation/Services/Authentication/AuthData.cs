namespace Services.Authentication;

/// <summary>The cloud session at one moment.</summary>
/// <param name="UserCreatedAt">Unix seconds; 0 when unknown.</param>
/// <param name="Identities">The linked accounts, as the kind of each and the player's id there.</param>
public sealed record AuthData(
    bool IsAuthTaskSuccess,
    AuthModeEnum AuthMode,
    string PlayerId,
    string AccessToken,
    string Profile,
    bool SessionTokenExists,
    bool IsAuthorized,
    bool IsSignedIn,
    ulong? UserCreatedAt,
    IReadOnlyList<(string TypeId, string UserId)>? Identities)
{
    /// <summary>For logs, so without the access token.</summary>
    public override string ToString() =>
        $"[PlayerId={PlayerId} | Profile={Profile} | SessionTokenExists={SessionTokenExists} | IsAuthorized={IsAuthorized}"
        + $" | IsSignedIn={IsSignedIn} | UserCreatedAt={UserCreatedAt}]";
}

/// <summary>How the player came to the session. The names are sent to analytics.</summary>
public enum AuthModeEnum
{
    None = 0,
    EngineAnonymous = 1,
    EngineByAppleGameCenter = 2,
    EngineByGooglePlayGames = 3,
}

public static class AuthModeEnumExtensions
{
    /// <summary>The text key that names the account in the settings.</summary>
    public static string ToAuthLocKey(this AuthModeEnum mode) => mode switch
    {
        AuthModeEnum.EngineByAppleGameCenter => "SETTINGS_AUTH_ENGINE_GAMECENTER",
        AuthModeEnum.EngineByGooglePlayGames => "SETTINGS_AUTH_ENGINE_GOOGLEPLAY",
        _ => "SETTINGS_AUTH_NONE",
    };
}
