namespace Infrastructure.EngineBAAS;

/// <summary>A request that the cloud backend refused or could not answer.</summary>
public class CloudException(string message, int errorCode, Exception? cause = null) : Exception(message, cause)
{
    public int ErrorCode { get; } = errorCode;
}

/// <summary>The player's state does not allow the sign-in.</summary>
public sealed class CloudAuthenticationException(string message, int errorCode) : CloudException(message, errorCode)
{
    /// <summary>The player is signed in already, or is being signed in.</summary>
    public const int InvalidUserState = 10000;
}

/// <summary>Too many requests in too short a time.</summary>
public sealed class CloudRateLimitException(string message, int errorCode) : CloudException(message, errorCode);
