namespace Services.Authentication;

/// <summary>The player's account on the platform.</summary>
public interface IAuthIdentityProvider
{
    event Action? Authed;

    string PlayerName { get; }
    AuthIdentityProviderTypeEnum ProviderType { get; }
    bool IsAuthed { get; }

    /// <summary>Ends when the sign-in has begun; <see cref="Authed"/> tells of its success.</summary>
    Task AuthAsync();
}

public enum AuthIdentityProviderTypeEnum
{
    None = 0,
    GPGS = 1,
    AppleGameCenter = 2,
}
