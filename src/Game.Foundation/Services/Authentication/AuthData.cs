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
