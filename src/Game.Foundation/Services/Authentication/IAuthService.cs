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
