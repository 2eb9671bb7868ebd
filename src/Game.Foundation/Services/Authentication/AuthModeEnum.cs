namespace Services.Authentication;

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
